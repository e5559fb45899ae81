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

    // ---- doors and stations

    /// <summary>The player stands at a door. In a panic only somebody who runs for a door takes it.</summary>
    public void DoorActive((string Id, SceneObject) door)
    {
        csManager.obj_uiboss.Send(nameof(csUI.SetPlayerDoorActive), door);
        // Nobody sets off again before the last journey is over: who stopped here for it would stand for ever.
        if (csManager.Travels) return;
        bool flees = ok_mental && num_mentaleff == Fit.Door;
        if (!flees && (ok_mental || !ok_move)) return;
        if (flees) Escape();
        SetStop();
        csManager.obj_uiboss.Send(nameof(csUI.PlayerDoorActive));
    }

    /// <summary>Out of sight of it all, the player calms down, unless much of the panic is left.</summary>
    void Escape()
    {
        if (timing_mentaleff <= 4) RegainNerve();
        else (timing_mentaleff, num_mentaleff, num_mentaleffbefore) = (2, Fit.Choose, Fit.Door);
    }

    public void SubwayActive((string Id, SceneObject) station)
    {
        if (csManager.Travels || !ok_move || ok_mental) return;
        WeaponInput();
        csManager.obj_uiboss.Send(nameof(csUI.PlayerSubwayActive), station);
    }
}
