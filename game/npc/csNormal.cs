namespace Tallowmark;

/// <summary>A survivor.</summary>
public class csNormal : csPerson
{
    public csNormal() => list_hit.AddRange(["ZOMBIE", "OUTLAW"]);

    protected override float LookOut => 0.5f;
}
