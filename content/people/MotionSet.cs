namespace Tallowmark.Content;

/// <summary>Which clips a kind of person uses. Where there are several, each person keeps one of them.</summary>
public sealed record MotionSet(string[] Stand, string[] Walk, string[] Run, string[] Rest, Sac Sac = Sac.None)
{
    public static readonly MotionSet
        Survivor = new(["stand"], ["walk"], ["run"], ["stand"]),
        Soldier = new(["stand"], ["walk_soldier"], ["run_soldier"], ["rest1", "rest2", "rest3"]),
        Trader = new(["stand"], ["walk_trader"], ["run_trader"], ["stand"]),
        Dead = new(["dead1", "dead2"], ["shamble1", "shamble2", "limp1", "shamble3", "shamble4", "limp2"],
            ["hunt1", "hunt2", "hunt3", "hunt4", "hunt5"], ["dead_rest"]),
        Spitter = Dead with { Sac = Sac.Throat },
        Giant = new(["big"], ["big_walk"], ["big_run"], ["big"]),
        Bomber = new(["bloat"], ["bloat_walk"], ["bloat_walk"], ["bloat"], Sac.Belly);

    public bool Spits => Sac == Sac.Throat;
}

/// <summary>What swells on somebody.</summary>
public enum Sac { None, Belly, Throat }
