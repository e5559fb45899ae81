using System.Collections;
using static Master.GameData;
using static Master.GameData.WeaponData;

namespace Tallowmark;

/// <summary>One swing of a blade, a fist or a claw. It hits who stands right ahead when it comes down, friend or foe.</summary>
public partial class csHuman
{
    /// <summary>What the blade draws into the air. The weapon may be changed in mid blow.</summary>
    SceneObject? trail;

    protected IEnumerator MeleeAttack_Co()
    {
        StopHands();
        var weapon = Weapon;
        if (!Exert(weapon)) yield break;
        this_actionsub = ActionStateSub.ReadyWeapon;
        Interrupt();
        trail = HandOf(weapon)?.Find("Trail");
        trail?.SetActive(true);

        var (raise, follow) = Swing(weapon.lowtype);
        float speed = 1 + 0.002f * Quickness;
        timing_rof = weapon.rof * 0.0015f * Quickness;
        ani_this.SetTrigger("Melee_t");
        ani_this.SetFloat("Melee_f", speed);
        yield return Wait.Game(raise / speed);

        PlaySound("Melee_" + SwingSound(weapon.lowtype));
        Physics.SweepBoxAll(Object.Position + Shoulder, new(0.1f), Quaternion.Identity, Object.Forward, weapon.range - 0.1f, Layer.Mask(Layer.Character), struck, Object);
        if (FirstStruck() is { } hit && list_hitall.Contains(hit.Object.Tag)) Reach(weapon, hit);
        yield return Wait.Game(follow / speed);

        trail?.SetActive(false);
        yield return null;

        // A stagger in which it began may be over by now, and what followed has been taken up.
        if (this_action == ActionState.Delay) this_action = this_actionnext;
        if (this_actionsub == ActionStateSub.ChangeWeapon)
        {
            this_actionsub = ActionStateSub.ReadyWeapon;
            QuickWeaponChange();
        }
        else if (this_action is ActionState.Melee or ActionState.Gun) this_actionsub = ActionStateSub.ReadyWeapon;
    }

    /// <summary>Blows and bullets pass this one by.</summary>
    protected virtual bool Spares(SceneObject somebody) => false;

    /// <summary>Somebody is within reach. Even then a blow may miss.</summary>
    void Reach(GameData.WeaponData weapon, Hit hit)
    {
        WearOut(weapon, 0.7f);
        BlowReached(weapon);
        var id = Human.weaponslot[0];
        if (SwingChance(weapon) < Rand.Range(0, 1f))
        {
            new Blow("Miss", Object, id, 0, false).Strike(hit.Object);
            return;
        }
        float damage = SwingDamage(weapon);
        bool critical = IsCritical(weapon, ref damage);
        new Blow(weapon.type == Melee ? "Melee" : "Hand", Object, id, damage, critical).Strike(hit.Object);
        ShowImpact(ok_defence ? "GunHitObj_0" : "GunHit_0", hit.Point + 0.4f * Object.Forward, hit.Normal);
        PlaySound("MeleeHit_" + HitSound(weapon));
        BlowHit(weapon, damage);
    }

    protected virtual void BlowReached(GameData.WeaponData weapon) { }

    protected virtual void BlowHit(GameData.WeaponData weapon, float damage) { }

    protected virtual float SwingDamage(GameData.WeaponData weapon)
    {
        var human = Human;
        float damage = Rand.Range(weapon.dammin, weapon.dammax) * (1 + 0.0075f * human.state_strength);
        if (human.IsBig) damage *= Rand.Range(1.25f, 1.75f);
        // The city keeps up with the player.
        return damage + Use.CCDH("1").survivallevel / (human.type == Zombie ? 15 : 20);
    }

    /// <summary>Accuracy and skill, and now and then a lucky hand.</summary>
    float SwingChance(GameData.WeaponData weapon)
    {
        float chance = Closer(weapon.accuracy, 0.002f * Quickness);
        return Closer(chance, SwingLuck(Rand.Range(0, 100)));

        static float Closer(float chance, float part) => chance + (1 - chance) * part;
    }

    /// <summary>The part of what could miss that a throw of 0 to 99 makes good.</summary>
    protected virtual float SwingLuck(int luck) => luck >= 75 ? 0.5f : luck >= 50 ? 0.3f : 0;

    // The kinds, by lowtype: short, medium and long blades; fists (10); claws, slam, and the swing and the crush of the big dead.

    /// <summary>Seconds until a weapon of that kind comes down, and until one has it up again.</summary>
    static (float Raise, float Follow) Swing(int lowtype) => lowtype switch
    {
        1 => (0.3f, 0.35f),
        2 => (0.45f, 0.45f),
        3 => (0.6f, 0.65f),
        10 => (0.25f, 0.3f),
        11 => (0.8f, 0.6f),
        12 => (1.2f, 0.7f),
        13 => (1.4f, 0.7f),
        14 => (1.4f, 0.9f),
        _ => (0, 0),
    };

    static int SwingSound(int lowtype) => lowtype switch
    {
        1 => Rand.Range(0, 2),
        2 => Rand.Range(6, 8),
        3 => Rand.Range(10, 12),
        10 => 3,
        13 => 6,
        14 => 5,
        _ => Rand.Range(8, 10),
    };

    static int HitSound(GameData.WeaponData weapon)
    {
        var clips = BaseData.WeaponData[weapon.index].hit;
        return clips.Length == 1 ? clips[0] : clips[Rand.Range(0, clips.Length)];
    }
}
