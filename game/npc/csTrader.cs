namespace Tallowmark;

/// <summary>Somebody who has things to sell.</summary>
public class csTrader : csPerson
{
    public csTrader() => list_hit.AddRange(["ZOMBIE", "OUTLAW"]);

    protected override float LookOut => 0.52f;
}
