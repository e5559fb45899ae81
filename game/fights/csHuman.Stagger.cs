using System.Collections;
using static Master.GameData;

namespace Tallowmark;

/// <summary>How a body answers a hit: a twitch, or a stagger that interrupts what the character was doing, and a slower pace for a while.</summary>
public partial class csHuman
{
    // For every kind of weapon, by its lowtype, the throw of 0 to 99 above which a hit makes somebody stagger, and the one
    // above which they turn on who dealt it. In order: short, medium and long blades; pistol, SMG, shotgun, rifle, sniper
    // rifle, minigun; fists; claws, slam, and the swing and the crush of the big dead.
    static readonly Dictionary<int, (int[] Stagger, int[] Turn)> nerves = new()
    {
        [Survivor] = ([80, 65, 55, 88, 90, 85, 88, 86, 94, 75, 85, 75, 65, 55], [80, 70, 60, 97, 94, 90, 92, 90, 97, 75, 85, 80, 75, 70]),
        [Outlaw] = ([90, 80, 70, 94, 96, 92, 92, 90, 97, 95, 95, 90, 85, 75], [80, 70, 60, 96, 95, 92, 93, 90, 97, 95, 60, 50, 40, 30]),
        [Soldier] = ([85, 70, 60, 92, 95, 80, 90, 85, 96, 90, 95, 90, 85, 75], [75, 65, 55, 95, 90, 85, 90, 85, 95, 90, 75, 65, 55, 45]),
        [Zombie] = ([90, 75, 50, 92, 95, 75, 88, 40, 95, 92, 95, 95, 85, 75], [95, 90, 85, Never, Never, Never, Never, Never, Never, 90, Never, Never, Never, Never]),
        [Trader] = ([90, 80, 70, 94, 96, 92, 92, 90, 97, 95, 95, 90, 85, 75], [80, 70, 60, 96, 95, 92, 93, 90, 97, 95, 60, 50, 40, 30]),
    };

    protected const int Never = 100;

    /// <summary>So near, a shotgun throws people back.</summary>
    const float PointBlank = 6;

    /// <summary>However many hits follow each other, they slow nobody for longer.</summary>
    const float LongestSlow = 10;

    /// <summary>What is left of a slow-down.</summary>
    float num_slowtime;

    /// <summary>Staggers or twitches from a hit. The answer is whether it is reason enough to turn on the attacker.</summary>
    protected bool Reel(Blow blow)
    {
        if (blow.Explodes) AttackWound();
        if (blow.Explodes || blow.Missed || blow.Arm is not { } arm) return false;
        var (stagger, turn) = nerves[Human.type];
        bool falters = Exceeds(stagger, arm), turns = Exceeds(turn, arm);
        bool thrown = arm.lowtype == GameData.WeaponData.Shotgun && !Human.IsBig && Vector3.Distance(Object.Position, blow.Attacker.Position) < PointBlank;
        if (thrown)
        {
            Stop(nameof(ThrowBack_Co));
            Start(nameof(ThrowBack_Co), blow.Attacker);
        }
        if (thrown || falters || blow.Critical) AttackWound();
        else AttackSmall();
        return turns;
    }

    /// <summary>Small shot from near throws anybody back by a step or two.</summary>
    IEnumerator ThrowBack_Co(SceneObject attacker)
    {
        var way = Object.Position - attacker.Position;
        way = way.X == 0 && way.Z == 0 ? -Object.Forward : Vector3.Normalize(way with { Y = 0 });
        for (float speed = 14; speed > 0; speed -= 60 * Time.Delta)
        {
            ri_this.MoveBy(way * speed * Time.Delta);
            yield return null;
        }
    }

    protected static bool Exceeds(int[] thresholds, GameData.WeaponData arm) =>
        arm.lowtype >= 1 && arm.lowtype <= thresholds.Length && Rand.Range(0, 100) > thresholds[arm.lowtype - 1];

    /// <summary>A twitch; the character goes on with what it does.</summary>
    protected void AttackSmall()
    {
        ani_this.SetInt("Hit_i", Rand.Range(1, 4));
        ani_this.SetTrigger("Hit_s");
    }

    /// <summary>Breaks off whatever the character does; it takes it up again afterwards.</summary>
    protected void AttackWound()
    {
        // The next hit may come before the reload went on.
        ok_reloading |= ok_reload;
        StopWork();
        StopCoroutinesD(nameof(Reload_Co), nameof(WeaponOutput_Co), nameof(MeleeAttack_Co), nameof(SitUp_Co), nameof(FearUp_Co));
        StartCoroutineD(nameof(AttackWound_Co));
    }

    IEnumerator AttackWound_Co()
    {
        Interrupt();
        ani_this.SetTrigger("Hit_t");
        ani_this.SetInt("MovingState", 0);
        timing_rof = Weapon.rof;
        switch (this_actionnext)
        {
            case ActionState.Melee or ActionState.Gun:
                timing_rof = 0;
                this_actionsub = ActionStateSub.ReadyWeapon;
                break;
            case ActionState.ActiveObj:
                this_actionsub = ActionStateSub.ActiveObjMove;
                break;
            case ActionState.DropObj:
                this_actionsub = ActionStateSub.DropObjMove;
                break;
        }
        yield return Wait.Game(0.75f);

        timing_nowmoving = 0;
        TakeUp();
    }

    /// <summary>
    /// Holds the character for a reaction. What it did before follows, unless that is cut short by it: another reaction,
    /// sitting or sitting down, a change of clothes.
    /// </summary>
    void Interrupt()
    {
        if (this_action == ActionState.Delay) return;
        this_actionnext = this_action is ActionState.Sit or ActionState.NoAction or ActionState.Dress ? ActionState.Idle : this_action;
        this_action = ActionState.Delay;
    }

    /// <summary>Goes on with what a reaction has interrupted, the weapon and the reload too.</summary>
    void TakeUp()
    {
        this_action = this_actionnext;
        this_actionnext = ActionState.Idle;
        if (this_actionsub == ActionStateSub.ChangeWeapon) QuickWeaponChange();
        else if (ok_reloading) GunReload();
        ok_reloading = false;
        if (this_action is ActionState.Melee or ActionState.Gun && !ok_weapon) WeaponOutput();
    }

    // ---- a slower pace after a hit

    protected virtual void SlowDown(Blow blow)
    {
        if (blow.Explodes) return;
        // Spit slows like a wooden bat.
        var row = BaseData.WeaponData[blow.Arm?.index ?? 7];
        // Hits in a row keep somebody slow much longer than each alone.
        Slow(row.slow / 100f, Math.Min((num_slowtime + row.slowtime / 10f) * 2, LongestSlow));
    }

    /// <summary>Takes a part of its pace away for so many seconds.</summary>
    protected void Slow(float part, float seconds)
    {
        (speed_walkslow, num_slowtime) = (1 - part, seconds);
        Stop(nameof(Slow_Co));
        Start(nameof(Slow_Co));
    }

    IEnumerator Slow_Co()
    {
        while (num_slowtime > 0)
        {
            num_slowtime -= Time.Delta;
            yield return null;
        }
        num_slowtime = 0;
        speed_walkslow = 1;
    }
}
