namespace Master;

public static partial class GameData
{
    /// <summary>The weather of the coming hours is rolled 40 at a time: rain first, mist from the rain, brightness from both.</summary>
    public partial class EnvironmentInfo
    {
        const int Block = 40;

        /// <summary>For each state of rain, what the next hour may bring: a roll of 100 below the first number gives the second.</summary>
        static readonly (int below, int state)[][] rainAfter =
        [
            [(100, 1)],
            [(93, 1), (96, 2), (98, 3), (100, 7)],
            [(66, 1), (81, 2), (91, 3), (96, 4), (100, 5)],
            [(36, 2), (61, 3), (81, 4), (91, 7), (100, 1)],
            [(46, 2), (76, 4), (91, 5), (96, 6), (100, 1)],
            [(71, 1), (81, 2), (91, 5), (96, 8), (100, 2)],
            [(51, 3), (76, 4), (91, 6), (96, 7), (100, 8)],
            [(51, 2), (76, 3), (91, 5), (96, 7), (100, 1)],
            [(51, 6), (76, 2), (91, 3), (100, 1)],
        ];

        /// <summary>The mist that comes with each state of rain.</summary>
        static readonly (int below, int state)[][] mistWith =
        [
            [(100, 1)],
            [(86, 1), (96, 2), (100, 6)],
            [(66, 1), (91, 3), (100, 4)],
            [(81, 1), (96, 4), (100, 6)],
            [(41, 1), (81, 2), (100, 3)],
            [(81, 2), (100, 3)],
            [(41, 2), (81, 5), (100, 8)],
            [(36, 2), (71, 3), (96, 1), (100, 5)],
            [(36, 2), (71, 7), (96, 1), (100, 4)],
        ];

        public void SetRain()
        {
            var random = RandomGenerator.New();
            for (int i = 0; i < Block; i++) rainnext.Add(Roll(random, rainAfter, rainnext[^1]));
        }

        public void SetMist()
        {
            var random = RandomGenerator.New();
            var mist = new int[Block];
            for (int i = 0; i < Block; i++) mist[i] = Roll(random, mistWith, rainnext[^(Block - i)]);
            // The hours are counted on from now, beyond midnight too: most blocks have no such morning.
            for (int i = 0; i < Block; i++) mist[i] = Math.Min(mist[i] + MorningMist(time_hour + i, random.Next(100)), 6);
            for (int i = 0; i < Block; i++) mist[i] = Math.Min(mist[i] + RareMist(random.Next(999999)), 6);
            mistnext.AddRange(mist);
        }

        public void SetBright()
        {
            var random = RandomGenerator.New();
            for (int i = 0; i < Block; i++)
            {
                int rain = rainnext[^(Block - i)];
                int mist = mistnext[^(Block - i)];
                int bright = 6;
                for (int n = 1; n < rain; n++) if (random.Next(100) > 90) bright--;
                for (int n = 1; n < mist; n++) if (random.Next(100) > 95) bright--;
                brightnext.Add(Math.Max(bright, 1));
            }
        }

        static int Roll(Random random, (int below, int state)[][] table, int before)
        {
            int roll = random.Next(100);
            var row = table[before is >= 1 and <= 8 ? before : 0];
            return row.First(chance => roll < chance.below).state;
        }

        static int MorningMist(int hour, int roll) => hour switch
        {
            6 => roll <= 50 ? 1 : roll <= 75 ? 2 : 3,
            7 => roll <= 75 ? 1 : roll <= 90 ? 2 : 3,
            8 => roll <= 75 ? 1 : 2,
            _ => 0,
        };

        /// <summary>Now and then mist is a degree thicker than it should be, and very seldom several.</summary>
        static int RareMist(int roll) => 6 - roll.ToString().Length;
    }
}
