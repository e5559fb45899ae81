namespace Tallowmark;

/// <summary>Somebody who has things to sell.</summary>
public class csTrader : csPerson
{
    public enum AIState { TradeWait = 16 }

    public AIState AI_state;

    public csTrader() => list_hit.AddRange(["ZOMBIE", "OUTLAW"]);

    protected override float LookOut => 0.52f;
}
