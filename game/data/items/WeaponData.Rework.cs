namespace Master;

public static partial class GameData
{
    // What a workbench makes of a weapon.
    public partial class WeaponData
    {
        /// <summary>A new weapon of the same row with the modifications and the loaded cartridges of this one.</summary>
        public WeaponData Remodelled(int dex, Random dice)
        {
            var row = BaseData.WeaponData[index];
            var weapon = Roll(row, dice);
            weapon.SetGrade(type is 1 or 2 ? RemodelGrade(dex, dice) : 1, row);
            weapon.Modify(gm.Order());
            weapon.maginammo = maginammo;
            return weapon;
        }

        static int RemodelGrade(int dex, Random dice)
        {
            int grade = GradeRoll(dex, dice) switch { < 60 => 1, < 75 => 2, < 80 => 3, < 85 => 4, < 90 => 5, < 95 => 6, _ => 7 };
            return grade <= 2 || PlayerExists ? grade : 1;
        }

        public void Improve(int dex, Random dice)
        {
            if (type != 2) return;
            // The last one first: one of them changes the weight by a factor, the others by an amount.
            foreach (int modification in Enumerable.Reverse(gm)) Unfit(modification);
            gm.Clear();
            Modify(Propose(dex + 6, dice, roll => roll switch
            {
                < 76 => 0,
                < 82 => 1,
                < 87 => 2,
                < 91 => 3,
                < 95 => 4,
                < 98 => 5,
                _ => 6,
            }));
        }

        void Unfit(int modification)
        {
            switch (modification)
            {
                case 1:
                    accuracy /= 1.1f;
                    weight -= 0.4f;
                    price -= 2;
                    break;
                case 2:
                    noise /= 0.5f;
                    weight -= 0.4f;
                    recoil /= 0.9f;
                    price -= 3;
                    break;
                case 3:
                    mag = (int)MathF.Round(mag / 1.3f);
                    rt /= 1.15f;
                    weight -= 0.6f;
                    price -= 5;
                    break;
                case 4:
                    accuracy /= 1.1f;
                    weight -= 0.4f;
                    price -= 4;
                    break;
                case 5:
                    weight /= 0.7f;
                    rt /= 0.8f;
                    recoil /= 0.8f;
                    dura /= 0.85f;
                    durathis /= 0.85f;
                    price -= 3;
                    break;
                case 6:
                    dammin /= 0.9f;
                    dammax /= 1.15f;
                    accuracy /= 0.8f;
                    duradecre /= 1.2f;
                    weight -= 0.8f;
                    price -= 6;
                    break;
            }
        }
    }
}
