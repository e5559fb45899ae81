using static Master.GameData.WeaponData;

namespace Tallowmark;

/// <summary>How people fight: whom they turn on, with which weapon, and how fast they come.</summary>
public abstract partial class csPerson
{
    protected override void ActiveSearchDetect()
    {
        // In a fight the living look for a nearer enemy now and then only.
        if (AI_state is AIState.Attack or AIState.AttackDetour) timing_searchrot = 0;
        if (FindEnemy(dis_search) is not { } enemy || enemy == obj_target && AI_state is AIState.Attack or AIState.AttackDetour) return;
        if (Happens(Temper.FearsSight)) AIRunAway();
        else TurnOn(enemy, Temper.Patience);
    }

    protected override void ChooseWeapon(float distance)
    {
        var (hand, other) = (Weapon, Use.GIDW(Human.weaponslot[1]));
        bool shoots = hand.type == Gun && !ok_reload;
        if (distance > Temper.GunFrom && hand.type is Melee or Hands && other is { type: Gun, maginammo: > 0 })
        {
            if (Happens(Temper.TakesGun)) QuickWeaponChange();
        }
        else if (distance < Temper.BladeTo && shoots && other.type == Melee && Happens(Temper.TakesBlade)) QuickWeaponChange();
        else if (shoots && hand.maginammo <= 0 && RoundsFor(hand) == null) QuickWeaponChange();
    }

    protected override bool Rushes(float distance) => Rand.Range(0, 20) >= (distance < 10 ? 16 : 9);
}
