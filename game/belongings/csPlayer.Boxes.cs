using static Master.GameData.ActiveData;

namespace Tallowmark;

/// <summary>What the player has opened, be it a box, a body or a bench: its panel comes, and goes again.</summary>
public partial class csPlayer
{
    public void GetActiveObj(string id)
    {
        csManager.obj_uiboss.Send(nameof(csUI.ActiveOpen), id);
        // Searching the dead is hard to bear.
        int shock = Use.GIDA(id).type switch { Corpse => 3, OldCorpse => 1, _ => 0 };
        if (shock > 0) Human.GetBuff(Effect.Shock, shock);
    }

    /// <summary>The panel closes. Whoever is being fought meanwhile stays the target.</summary>
    public void CloseActiveObj()
    {
        if (obj_target is { Layer: Layer.Character }) return;
        ActivePointerIcon("PointerOff");
        if (obj_target == null) return;
        obj_target.TrySend("CloseActive");
        obj_target = null;
        this_actionsub = ActionStateSub.NoWeapon;
    }

    /// <summary>The same, but only for somebody who stands bent over a box.</summary>
    public void CloseActiveObjBox()
    {
        if (this_actionsub == ActionStateSub.ActiveObjWait) CloseActiveObj();
    }
}
