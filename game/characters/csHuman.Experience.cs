namespace Tallowmark;

/// <summary>What the player learns by staying alive.</summary>
public partial class csHuman
{
    /// <summary>Gives the player experience, whoever was the occasion. Nothing counts in the tutorial.</summary>
    public void GetExp(int num_exp)
    {
        if (Use.GetBI().tutorial != 1) return;
        var player = Use.CCDH("1");
        int level = player.survivallevel;
        player.GetExp(num_exp);
        if (player.survivalexp < player.survivalexpnext) return;
        player.LevelUp();
        if (!IsPlayer || player.survivallevel == level) return;
        Tell(Use.GetLocal(548));
        for (; level < player.survivallevel; level++) Count(402, 3);
    }

    /// <summary>What the player learns by fighting. It is told as one sum when the fight is over.</summary>
    protected void LearnInFight(int exp)
    {
        if (exp < 1) return;
        num_battleexp += exp;
        GetExp(exp);
    }

    // Everybody who sees the player asks for it, several times a second.
    static readonly object[] battle = ["Battle", 0];

    protected static void BattleMusic() => csManager.obj_this.Send(nameof(csManager.ActiveMusic), battle);

    /// <summary>Counts a deed of the player. A reward that it brings shows in their stats at once.</summary>
    public static void Count(int type, int lowtype, int target = 0)
    {
        if (Use.SetAchievement(type, lowtype, target)) csManager.RefreshPlayer();
    }
}
