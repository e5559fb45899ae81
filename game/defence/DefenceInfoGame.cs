namespace Master;

public static partial class GameData
{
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
