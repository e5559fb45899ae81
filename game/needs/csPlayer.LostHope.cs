using System.Collections;
using static Master.GameData.WeaponData;

namespace Tallowmark;

/// <summary>The player gives up. Everything is settled at once; only the screen takes its time.</summary>
public partial class csPlayer
{
    IEnumerator LostHope_Co()
    {
        if (this_action == ActionState.Dead) yield break;
        ok_active = false;
        num_end = Text.LostHope;
        SetStop();
        Tell(Use.GetLocal(Text.AllHopeGone));
        csManager.obj_uiboss.Send(nameof(csUI.PlayerLostHope));
        var sound = LastSound();

        LetGo();
        SplashMaybe(3);
        var fall = FallOf(Rand.Range(1, 5));
        if (Use.GetBI().tutorial != 0) LeaveCorpse(csPlace.PlayerCorpse, Remains.OfHopeless, fall);
        CountDeath();
        csManager.obj_this.Send(nameof(csManager.PlayerLostHope));
        yield return Wait.Game(4.5f);

        csManager.obj_uiboss.Send(nameof(csUI.PadeOnOff), true);
        yield return Wait.Game(2.5f);

        Blood(Object.Position);
        Blood(Object.Position);
        ani_this.SetInt("Death_i", fall.Number);
        PlaySound(sound);
        yield return Wait.Game(3);

        csManager.obj_uiboss.Send(nameof(csUI.PadeOnOff), false);
    }

    /// <summary>A shot, if there is a gun with something to load, else a blow.</summary>
    string LastSound()
    {
        foreach (var id in Human.carryitem)
            if (Use.GID(id) is { weaponinfo: { type: Gun } gun } && RoundsFor(gun) != null)
                return gun.lowtype == Pistol ? "Pistol_Bullet_" + Rand.Range(0, 2) : "Rifle_Bullet_" + Rand.Range(2, 4);
        return "MeleeHit_0";
    }
}
