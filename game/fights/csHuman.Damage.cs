using static Master.GameData;

namespace Tallowmark;

/// <summary>
/// A hit: what armour leaves of it, and what that does to anybody: life, pain, bleeding, and at last death. The player's clothes
/// have had their part before.
/// </summary>
public partial class csHuman
{
    // What a hit does to the player and to all others, by difficulty.
    static readonly float[] harmToPlayer = [1, 0.75f, 1.33f, 1.66f, 2.5f], harmToOthers = [1, 1.33f, 0.75f, 0.6f, 2.5f];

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
        bool bane = human.type == Zombie && blow.Arm is { hm: WeaponData.Snuffers };
        return blow.Damage * (1 - armour) * (bane ? 1.5f : 1);
    }

    /// <summary>Takes a hit from which armour has had its part already.</summary>
    protected void AttackHitReal(Blow blow)
    {
        var human = Human;
        if (blow.Damage >= 0)
        {
            if (!blow.Explodes && HasBackTo(blow.Attacker)) blow = blow with { Damage = blow.Damage * Rand.Range(1.25f, 1.75f), Critical = true };
            int difficulty = Use.GetBI().difficulty;
            if (IsPlayer) blow = blow with { Damage = blow.Damage * harmToPlayer[difficulty] };
            human.life -= blow.Damage * (IsPlayer || ok_defence ? 1 : harmToOthers[difficulty]);

            Hurt(human, blow);
            SlowDown(blow);
            ActiveText($"{(int)blow.Damage}", blow.Critical ? 1 : 0);
        }
        timing_restore = 4;
        Bleed(human, blow);

        if (human.life <= 0) DieOf(blow);
        else
        {
            ShowLife();
            if (IsPlayer) Jolt(Math.Min(0.05f * blow.Damage, 0.5f));
        }
    }

    /// <summary>So many hits of a hundred are critical, without luck.</summary>
    protected virtual float CriticalChance(GameData.WeaponData weapon) => weapon.critical;

    /// <summary>Says whether a hit that it deals is critical, and makes it so.</summary>
    bool IsCritical(GameData.WeaponData weapon, ref float damage)
    {
        if (Rand.Range(0, 100f) >= CriticalChance(weapon) * (1 + 0.004f * Willpower)) return false;
        damage *= Rand.Range(1.25f, Human.AHD == null ? 1.75f : 1.75f + 0.01f * Dexterity);
        if (weapon.hm == WeaponData.Deadly) damage *= 1.3f;
        return true;
    }

    bool HasBackTo(SceneObject attacker) =>
        (Object.Forward - Vector3.Normalize(Object.Position - attacker.Position)).LengthSquared() <= 0.1f;

    static void Hurt(GameData.HumanData human, Blow blow)
    {
        int pain = blow.Kind switch
        {
            "Hand" => (int)(blow.Damage / 20),
            "Melee" => (int)(blow.Damage / 15),
            "Gun" => (int)(blow.Damage / 10),
            _ => 0,
        };
        if (blow.Critical) pain += 2;
        if (pain >= 1) human.GetBuff(Effect.Pain, pain);
    }

    void Bleed(GameData.HumanData human, Blow blow)
    {
        int level;
        if (human.state_fitness == 0) level = Rand.Range(0, 3);
        else
        {
            float wound = blow.Damage * (blow.Critical ? 2 : 1) * blow.Kind switch { "Hand" => 0.5f, "Melee" => 0.75f, "Gun" => 1, _ => 0 };
            wound *= 1 + 1f / (human.state_fitness + (IsPlayer ? human.AHD.achi_fitness : 0));
            level = Rand.Range(0, 250f) < wound ? Math.Min((int)MathF.Ceiling(wound / 20), 5) : 0;
        }
        if (level < 1) return;
        human.GetBuff(Effect.Bleeding, level);
        Splash(1.5f);
    }

    protected virtual void DieOf(Blow blow) => StartCoroutineD(nameof(Dead_Co));

    /// <summary>Shakes the player's view.</summary>
    protected static void Jolt(float strength) => csManager.obj_this.Send(nameof(csManager.CameraMoving), (2, strength));
}
