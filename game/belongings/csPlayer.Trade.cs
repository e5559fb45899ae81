namespace Tallowmark;

/// <summary>The player and a trader turn to each other, and part again.</summary>
public partial class csPlayer
{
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
