namespace Master;

public static partial class GameData
{
    /// <summary>How many watches the player has held, and what was bought for the next.</summary>
    public class DefenceInfo
    {
        /// <summary>The number of the next watch.</summary>
        public int stage;
        public string building = "";
        public string outdoor = "";
        /// <summary>
        /// Levels bought, by group (1 barricade, 2 rapid-fire gun, 3 sniper rifle, 4 claymores) and row 1 to 5.
        /// Group 4 row 3 is a stock: claymores still to be used.
        /// </summary>
        public int[,] upgrade = new int[5, 6];
        public string minigun = "";
        public string sniper = "";
        /// <summary>Ids of rewards that wait to be collected, the oldest first.</summary>
        public List<string> result = [];

        public DefenceInfo() => Reset();

        public void Reset()
        {
            stage = 1;
            building = outdoor = "";
            upgrade = new int[5, 6];
            minigun = sniper = "";
            result = [];
        }

        public void SetUpgrade(int num_item, int num_choice) => upgrade[num_item, num_choice]++;
        public void SetMinigun(string id) => minigun = id;
        public void SetSniper(string id) => sniper = id;
        public void StageClear() => stage++;
        public void AddResult(string id) => result.Add(id);
        public void GetResult(string id) => result.Remove(id);
    }

    /// <summary>The watch that is being kept, or the last one. It is never saved.</summary>
    public class DefenceInfoGame
    {
        public bool ok_clear;
        /// <summary>Enemies of this battle, and how many of them are dead.</summary>
        public int num_defence_limit;
        public int num_defence_kill;
        public int num_defence_coin;
        /// <summary>Ids of what the battle brought; none before the first battle has ended.</summary>
        public List<string>? result;

        /// <summary>A won battle: coins, up to three weapons, and the next watch.</summary>
        public void Clear()
        {
            result = [];
            num_defence_coin += Math.Min(2 * DI.stage + 5, 200);
            int rolls = Math.Min(DI.stage / 10 + 1, 3);
            for (int i = 0; i < rolls; i++) WinWeapon(result);
            DI.StageClear();
        }

        /// <summary>A lost battle; the coins of fallen enemies stay.</summary>
        public void Fail() => result = [];

        static void WinWeapon(List<string> won)
        {
            int row = ItemGenNum(Weapon, WeaponData.Melee);
            if (row == 0) return;
            string weapon = NewItem(Weapon, row, 1);
            won.Add(weapon);
            DI.AddResult(weapon);
        }
    }
}
