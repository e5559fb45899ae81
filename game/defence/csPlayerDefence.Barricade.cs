namespace Tallowmark;

/// <summary>The barricade takes every hit for the player, and claymores clear the ground before it.</summary>
public partial class csPlayerDefence
{
    public override void AttackHit(Blow blow)
    {
        if (!ok_active || blow.Missed) return;
        var barricade = Use.GIDW(GameData.Barricade);
        float harm = Math.Max(blow.Damage - Rand.Range(0, barricade.range), 1);
        barricade.durathis -= harm;
        bool holds = barricade.durathis > 0;
        csManager.obj_uiboss.Send(nameof(csUI.ActiveHit), holds ? harm : 200);
        if (holds) return;
        DefenceEnd();
        this_action = ActionState.Dead;
        csManager.obj_this.Send(nameof(csManager.DefenceDead));
    }

    /// <summary>Fires a claymore: whoever stands near or before the player, and can be seen, is hit.</summary>
    public void ClaymoreUse()
    {
        Log.Info("UseClaymore");
        ref int stock = ref Use.GetDI().upgrade[4, 3];
        if (stock < 1)
        {
            Tell(Use.GetLocal(Text.NoClaymore));
            return;
        }
        stock--;
        var claymore = Use.GIDW(GameData.Claymore);
        candidates.Clear();
        Gather(Eye + claymore.range / 2 * Object.Forward, claymore.range);
        foreach (var victim in candidates)
        {
            if (!IsInSight(victim)) continue;
            bool critical = Rand.Range(0, 100f) < 10;
            float damage = Rand.Range(claymore.dammin, claymore.dammax) * (critical ? Rand.Range(1.5f, 2.5f) : 1);
            new Blow("Gun", Object, "Bomb", damage, critical).Strike(victim);
        }
        Count(Deed.ClaymoreFired);
        PlaySound("Bomb_4");
        csBank.ShowEffect("Bomb_6", Object.Position + 0.4f * Object.Forward, Object.Angles);
        csBank.ShowEffect("Bomb_7", Object.Position + 1.5f * Object.Forward, Object.Angles);
        csManager.obj_uiboss.Send(nameof(csUI.UseClaymore));
    }
}
