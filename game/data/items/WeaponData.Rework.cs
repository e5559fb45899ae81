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
            weapon.SetGrade(type is Melee or Gun ? RemodelGrade(dex, dice) : 1, row);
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
            if (type != Gun) return;
            Strip();
            Modify(Propose(tries: 6 + dex, dice, roll => roll switch
            {
                < 76 => 0,
                < 82 => RedDot,
                < 87 => Silencer,
                < 91 => BigMagazine,
                < 95 => LaserSight,
                < 98 => LightFrame,
                _ => HotLoad,
            }));
        }
    }
}
