namespace Tallowmark;

/// <summary>Somebody who lives on what others have. A few don't spare their own kind.</summary>
public class csOutlaw : csPerson
{
    public csOutlaw()
    {
        list_hit.AddRange(["PLAYER", "NORMAL", "ZOMBIE", "SOLDIER", "TRADER"]);
        if (Rand.Range(0, 100) > 90) list_hit.Add("OUTLAW");
    }

    protected override float LookOut => 0.54f;
}
