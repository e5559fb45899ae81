namespace Master;

public static partial class GameData
{
    // How a costume comes out of its table row; the item factory and the workbench both make costumes this way.
    public partial class CostumeData
    {
        /// <summary>The grade that never wears.</summary>
        public const int Everlasting = 5;

        /// <summary>A plain costume of the row, its durability and resistances a little off the row's.</summary>
        public static CostumeData Roll(BaseData.CostumeDataOrigin row, Random dice) => new()
        {
            index = row.index,
            name = row.name,
            type = row.type,
            lowtype = row.lowtype,
            dura = row.dura * (0.85f + 0.3f * dice.NextSingle()),
            durathis = row.dura * dice.NextSingle(),
            meleereg = row.meleereg * 0.01f * (0.9f + 0.2f * dice.NextSingle()),
            gunreg = row.gunreg * 0.01f * (0.9f + 0.2f * dice.NextSingle()),
            bioreg = row.bioreg * 0.01f * (0.9f + 0.2f * dice.NextSingle()),
            weight = row.weight * 0.1f,
            walkspeedbonus = row.walkspeedbonus * 0.01f,
            carrymax = row.carrymax,
            price = row.price,
            inven = row.inven,
            time = BI.totaltime,
        };

        /// <summary>The grade and modifications of a new costume. The better ones need an experienced player.</summary>
        public void DrawQuality(BaseData.CostumeDataOrigin row, Random dice)
        {
            SetGrade(DrawGrade(dice), row, dice);
            if (hm != Rags) Modify(DrawModifications(dice));
            CapResistances();
        }

        static int DrawGrade(Random dice)
        {
            var (grade, level) = dice.Next(0, 100) switch
            {
                < 50 => (1, 0),
                < 75 => (0, 16),
                < 90 => (2, 31),
                < 94 => (3, 46),
                < 98 => (5, 36),
                _ => (Rags, 0),
            };
            return PlayerLevel >= level ? grade : 1;
        }

        SortedSet<int> DrawModifications(Random dice)
        {
            var drawn = new SortedSet<int>();
            for (int chances = 1; chances <= 4; chances++)
            {
                int number = dice.Next(0, 100);
                if (dice.Next(0, chances) != 0 || number < 71) continue;

                var (modification, level) = number switch
                {
                    < 80 => (Rainproof, 16),
                    < 90 => (Pockets, 36),
                    < 96 => (Padding, 31),
                    _ => (Plates, 31),
                };
                if (modification == Pockets && carrymax == MostCells) continue;
                if (PlayerLevel >= level) drawn.Add(modification);
            }
            return drawn;
        }

        /// <summary>Gives a freshly rolled costume its quality grade.</summary>
        public void SetGrade(int grade, BaseData.CostumeDataOrigin row, Random dice)
        {
            hm = grade;
            switch (grade)
            {
                case 1:
                    dura *= 0.7f;
                    durathis = dura * dice.NextSingle();
                    price -= 3;
                    break;
                case 2:
                    dura *= 0.7f;
                    durathis = dura * dice.NextSingle();
                    weight -= 0.3f;
                    walkspeedbonus += 0.03f;
                    break;
                case 3:
                    dura *= 1.3f;
                    durathis = dura * dice.NextSingle();
                    weight += 0.5f;
                    price += 4;
                    break;
                case Rags:
                    Wreck();
                    break;
                case Everlasting:
                    dura = durathis = row.dura;
                    meleereg = row.meleereg * 0.01f;
                    gunreg = row.gunreg * 0.01f;
                    bioreg = row.bioreg * 0.01f;
                    price += 5;
                    break;
            }
        }

        /// <summary>Leaves rags: something to wear, with room for five things.</summary>
        public void Wreck()
        {
            hm = Rags;
            gm.Clear();
            dura = durathis = 0;
            weight = 0.5f;
            walkspeedbonus = meleereg = gunreg = bioreg = 0;
            carrymax = 5;
            price = 2;
        }

        /// <summary>Nothing protects better than wholly.</summary>
        public void CapResistances()
        {
            meleereg = Math.Min(meleereg, 1);
            gunreg = Math.Min(gunreg, 1);
            bioreg = Math.Min(bioreg, 1);
        }
    }
}
