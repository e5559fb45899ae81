namespace Tallowmark.Bench;

/// <summary>
/// What weapons are worth: fights of a player of the first level against one, two and four of the dead, and of several levels
/// against one outlaw.
/// </summary>
static class Duels
{
    static readonly int[] weapons = [28, 1, 7, 14, 15, 22, 24], guns = [10, 15, 16], levels = [1, 13, 22, 32, 44];

    /// <param name="rows">Weapons, by commas; 28 is bare hands.</param>
    /// <param name="seconds">How long each fight goes on; 0 is until the last one falls.</param>
    public static int WithTheDead(int fights, string? rows, float seconds)
    {
        if (!Game.Open(window: false)) return 1;
        var place = Begin();
        Console.WriteLine("weapon                   dead   life lost    killed   seconds   lost 50   blows met   enemies apart");
        foreach (int weapon in rows?.Split(',').Select(int.Parse) ?? weapons)
            foreach (int dead in (int[])[1, 2, 4])
                Print(weapon, dead, [.. Enumerable.Range(1000 * dead, fights).Select(seed => Duel.Fight(place, weapon, seed, () => Horde(dead, seed), seconds))]);
        return 0;
    }

    /// <summary>Side by side before the player, other ones each time.</summary>
    static csBrain[] Horde(int dead, int seed) =>
        [.. Enumerable.Range(0, dead).Select(i => Duel.Enemy(1 + (seed + i) % 8, (i - (dead - 1) / 2f) * .6f))];

    static void Print(int weapon, int dead, Duel[] duels)
    {
        float lost = duels.Average(duel => duel.Lost), unsure = MathF.Sqrt(duels.Average(duel => (duel.Lost - lost) * (duel.Lost - lost)) / duels.Length);
        Console.Write($"{Name(weapon),-24} {dead}   {lost,5:F1} ±{unsure,4:F1}   {duels.Average(duel => duel.Killed),6:F2}   {duels.Average(duel => duel.Seconds),6:F1}");
        Console.Write($"   {duels.Count(duel => duel.Lost >= 50),3} of {duels.Length}");
        Console.Write(duels.Any(duel => duel.Met > 0) ? $"   {100 * duels.Sum(duel => duel.Met) / duels.Sum(duel => duel.Blows),4} %" : "        ");
        Console.WriteLine(dead > 1 ? $"   {duels.Sum(duel => duel.Apart) / MathF.Max(duels.Sum(duel => duel.Looks), 1):F2}" : "");
    }

    /// <summary>What one outlaw costs, in per cent of a life.</summary>
    public static int WithOutlaws(int fights, string? rows)
    {
        if (!Game.Open(window: false)) return 1;
        var place = Begin();
        Console.WriteLine($"{"level",-24}{string.Join("", levels.Select(level => $"{level,6}  "))}");
        foreach (int weapon in rows?.Split(',').Select(int.Parse) ?? guns)
        {
            Console.Write($"{Name(weapon),-24}");
            foreach (int level in levels)
            {
                Grow(level);
                float lost = Enumerable.Range(0, fights).Average(seed => Duel.Fight(place, weapon, seed, () => [Duel.Appear(GameData.Outlaw, 0, 0)]).Lost);
                Console.Write($"{100 * lost / Use.CCDH("1").lifemax,6:F0} %");
            }
            Console.WriteLine();
        }
        return 0;
    }

    static string Name(int weapon) => Use.GetLocal(BaseData.WeaponData[weapon].name);

    /// <summary>The middle of a street, and rounds for every gun.</summary>
    static Vector3 Begin()
    {
        Game.ToPlay();
        Game.Travel("150025150028");
        // Nobody learns from it, or the last fight would be an easier one.
        foreach (var deed in BaseData.AchievementList.Values) deed.maxlevel = 0;
        for (int row = 1; row <= 5; row++) Use.CCDH("1").carryitem.Add(GameData.NewItem(GameData.UseItem, row, 99));
        return csManager.mapinfo[1, 1].map!.Position with { Y = csManager.tr_player.Position.Y };
    }

    /// <summary>Half of what was learnt made the player tougher, half stronger.</summary>
    static void Grow(int level)
    {
        var me = Use.CCDH("1");
        me.survivallevel = level;
        me.StateResetAll();
        (me.AHD.state_fitnessadd, me.AHD.state_strengthadd) = (me.state_add / 2, me.state_add - me.state_add / 2);
        me.StateUp();
    }
}
