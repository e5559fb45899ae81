using static Master.GameData.ActiveData;

namespace Tallowmark;

/// <summary>What the player has reached hands itself over, and its panel opens.</summary>
public partial class csPlayer
{
    // ---- containers and other things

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

    // ---- traders

    /// <summary>A trader has turned to the player, who may be busy with something else by now.</summary>
    public void ActiveTrade((SceneObject Trader, string Id) offer)
    {
        if (TradesWith(offer.Trader)) csManager.obj_uiboss.Send(nameof(csUI.TradeOpen), offer);
    }

    public void CloseTrade()
    {
        this_action = ActionState.Idle;
        obj_target?.TrySend(nameof(DeActiveTrade));
        obj_target = null;
    }

    public void DeActiveTrade()
    {
        this_action = ActionState.Idle;
        obj_target = null;
    }
}
