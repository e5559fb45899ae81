using static Master.GameData;

namespace Tallowmark;

/// <summary>What the player learns by staying alive, and by fighting.</summary>
public partial class csPlayer
{
    /// <summary>Learned in this fight; told when it is over.</summary>
    int num_battleexp;

    /// <summary>Nothing counts in the tutorial.</summary>
    public void GetExp(int num_exp)
    {
        if (Use.GetBI().tutorial != 1) return;
        var player = Human;
        int level = player.survivallevel;
        player.GetExp(num_exp);
        if (player.survivalexp < player.survivalexpnext) return;
        player.LevelUp();
        if (player.survivallevel == level) return;
        Tell(Use.GetLocal(Text.NewLevel));
        for (; level < player.survivallevel; level++) Count(Deed.LevelGained);
    }

    void SurviveSecond()
    {
        GetExp(1);
        Count(Deed.SecondSurvived);
        Count(Deed.SecondPlayed);
        if (this_action == ActionState.Sit) Count(Deed.SecondSeated);
    }

    /// <summary>Gives experience and says so.</summary>
    void Learn(int exp)
    {
        GetExp(exp);
        if (Use.GetBI().tutorial == 1) Tell(Use.GetLocal(Text.Experience) + "+" + exp);
    }

    void LearnInFight(int exp)
    {
        if (exp < 1) return;
        num_battleexp += exp;
        GetExp(exp);
    }

    /// <summary>What killing somebody teaches.</summary>
    public static int Worth(GameData.HumanData human)
    {
        int first = human.type switch { Survivor => 50, Outlaw => 75, Soldier => 85, Zombie => 70, Trader => 80, _ => 0 };
        double grown = Math.Log10(Math.Max(human.survivallevel, 1));
        int worth = (int)((grown * grown + 1) * first);
        return human.IsBig ? 4 * worth : worth;
    }

    protected override void EndFight()
    {
        base.EndFight();
        if (Use.GetBI().tutorial != 1 || num_battleexp < 1) return;
        Tell(Use.GetLocal(Text.Experience) + "+" + num_battleexp);
        num_battleexp = 0;
    }
}
