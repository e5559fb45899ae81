namespace Tallowmark;

/// <summary>
/// Where the player is, as two short numbers: "12.637:12.650". The world keeps the same places in a longer form,
/// "15002.637:15002.650", from which the map's own corner is taken off for showing.
/// </summary>
public partial class csUI
{
    public const int MapCorner = 14990000;

    /// <summary>The place that the code was written for, and the code. Indoors it is that of the building's door.</summary>
    public int com_pos_x, com_pos_z;
    public string this_code = "";
    Label lab_code;

    /// <summary>The stored place that is shown indoors, for as long as the two numbers above are 0.</summary>
    string building_code = "";

    void CompassUpdate()
    {
        if (!Use.GetPI().IsOutdoors)
        {
            if (Use.GetBuildingInfo(Use.GetPI().building)?.code is { Length: > 0 } code && (code != building_code || com_pos_x != 0)) SetCompassUpdate(code);
            return;
        }
        var centre = csManager.mapinfo[1, 1];
        if (centre.map == null) return;
        var place = PlaceInCell(centre.map);
        int x = centre.map_x * 100 + (int)MathF.Round(place.X), z = centre.map_z * 100 + (int)MathF.Round(place.Z);
        if (x == com_pos_x && z == com_pos_z) return;
        (com_pos_x, com_pos_z) = (x, z);
        ShowCode(Code(x) + ":" + Code(z));
    }

    /// <summary>Where the player stands in a cell, from its south-west corner, 0 to 100 eastwards and northwards.</summary>
    static Vector3 PlaceInCell(SceneObject cell) => csManager.tr_player.Position - cell.Position + new Vector3(50, 0, 50);

    void SetCompassUpdate(string code_temp)
    {
        if (CodeToSimple(code_temp) is not { } code) return;
        ShowCode(code);
        building_code = code_temp;
        // Back in the street the player's own place is written again, also at the very same spot.
        com_pos_x = com_pos_z = 0;
    }

    /// <summary>The short form of a stored code; null for a text that is none.</summary>
    static string? CodeToSimple(string code_temp) => ReadCode(code_temp) is var (x, z) ? Code(x) + ":" + Code(z) : null;

    /// <summary>The two numbers of a code, in either form.</summary>
    public static (int X, int Z)? ReadCode(string code)
    {
        var parts = code.Replace(".", "").Split(':');
        return parts.Length >= 2 && int.TryParse(parts[0], out int x) && int.TryParse(parts[1], out int z) ? (x, z) : null;
    }

    static string Code(int place)
    {
        int away = place - MapCorner;
        return $"{away / 1000:00}.{Math.Abs(away % 1000):000}";
    }

    void ShowCode(string code)
    {
        map_code.Text = Use.GetLocal(Text.Position) + InRed(code);
        lab_code.Text = this_code = code;
    }
}
