using System.Collections;

namespace Tallowmark;

public partial class csHuman
{
    /// <summary>Looks now and then whether the character has fallen out of the world. Then it is gone, with all it carried.</summary>
    protected IEnumerator PosCheck_Co()
    {
        // Not at once: who comes to life is still being made.
        do yield return Wait.Game(0.6f);
        while (Object.LocalPosition.Y >= -100);
        if (Use.CCD(num_mychar) == null) yield break;

        StopCoroutinesD("WeaponOutput_Co", "MeleeAttack_Co", "AttackWound_Co", "ActiveObj_Co", "DropObj_Co", "Reload_Co",
            "SitDown_Co", "SitUp_Co", "FearDown_Co", "FearUp_Co", "DressUp_Co", "BombInstall_Co");
        this_action = ActionState.Dead;
        this_actionsub = ActionStateSub.NoWeapon;
        capcol_this.Enabled = false;
        ri_this.Kinematic = true;
        StandUnarmed();
        ani_this.SetBool("Death_b", true);
        ok_flash = false;
        obj_flash?.SetActive(false);
        SetOutline(0, 0);
        DestroyThings();
        Use.CCDD(num_mychar);
    }
}
