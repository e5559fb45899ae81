namespace Master;

public static partial class GameData
{
    // What a workbench makes of a costume.
    public partial class CostumeData
    {
        /// <summary>A new costume of the same row with the modifications of this one. It is never a wreck.</summary>
        public CostumeData Remodelled(int dex, Random dice)
        {
            var row = BaseData.CostumeData[index];
            var costume = Roll(row, dice);
            costume.SetGrade(RemodelGrade(dex, dice), row, dice);
            costume.Modify(gm.Order());
            costume.CapResistances();
            costume.time = time;
            return costume;
        }

        static int RemodelGrade(int dex, Random dice)
        {
            int grade = GradeRoll(dex, dice) switch { < 60 => 1, < 80 => 0, < 90 => 2, < 95 => 3, _ => 5 };
            return PlayerExists ? grade : 1;
        }

        public void Improve(int dex, Random dice)
        {
            if (hm != 4)
            {
                Strip();
                Modify(Propose(tries: 4 + dex, dice, roll => roll switch
                {
                    < 81 => 0,
                    < 88 => Rainproof,
                    < 92 => carrymax == MostCells ? 0 : Pockets,
                    < 96 => Padding,
                    _ => Plates,
                }));
            }
            CapResistances();
        }
    }
}
