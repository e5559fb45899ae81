using static Master.GameData;

namespace Tallowmark;

/// <summary>Being hit, for everybody but the player: what armour leaves of it, how the body answers, what the killer is told.</summary>
public partial class csHuman
{
    /// <summary>Somebody hits this character. The dead feel nothing.</summary>
    public virtual void AttackHit(Blow blow)
    {
        if (this_action == ActionState.Dead || Use.CCD(num_mychar) is not { humaninfo: var human }) return;
        // A death deletes the record.
        var report = (human.type, csPlayer.Worth(human));
        if (blow.Missed) ActiveText(Use.GetLocal(Text.Miss), 0);
        else AttackHitReal(blow with { Damage = Withstand(human, blow) });

        if (this_action == ActionState.Dead) blow.Attacker.TrySend(nameof(csPlayer.NpcKill), report);
        else if (this_action != ActionState.NoAction) WoundAndAgrre(blow);
    }

    /// <summary>How the character takes a hit that it has survived. Brains add whom it turns on and whether it runs.</summary>
    protected virtual void WoundAndAgrre(Blow blow) => Reel(blow);

    static float Withstand(GameData.HumanData human, Blow blow)
    {
        float armour = blow.Kind switch
        {
            "Melee" => human.meleereg,
            // Fists go past the jackets of survivors and traders.
            "Hand" when human.type is Outlaw or Soldier or Zombie => human.meleereg,
            "Gun" => human.gunreg,
            _ => 0,
        };
        // One grade of weapons is made for the dead.
        bool bane = human.type == Zombie && blow.Arm is { hm: 6 };
        return blow.Damage * (1 - armour) * (bane ? 1.5f : 1);
    }
}
