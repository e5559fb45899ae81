namespace Tallowmark;

/// <summary>A soldier.</summary>
public class csSoldier : csPerson
{
    public csSoldier() => list_hit.AddRange(["ZOMBIE", "OUTLAW"]);

    protected override float LookOut => 0.53f;
}
