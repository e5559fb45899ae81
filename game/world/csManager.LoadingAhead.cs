using System.Collections;

namespace Tallowmark;

/// <summary>Loads the templates of cells near the centre before they are needed.</summary>
public partial class csManager
{
    // Cells round the centre in rings of equal walking distance, each clockwise from the north.
    static readonly (int X, int Z)[] spiral =
    [
        (0, 1), (1, 0), (0, -1), (-1, 0),
        (0, 2), (1, 1), (2, 0), (1, -1), (0, -2), (-1, -1), (-2, 0), (-1, 1),
        (0, 3), (1, 2), (2, 1), (3, 0), (2, -1), (1, -2), (0, -3), (-1, -2), (-2, -1),
    ];

    IEnumerator MapLoadingCenterPos_Co() => LoadAhead(cells: 11, most: int.MaxValue);

    /// <summary>While the player is busy with a panel, a few templates more cost nothing.</summary>
    public void MapLoadingCount(int map_num) => Start(nameof(MapLoadingCount_Co), map_num);

    IEnumerator MapLoadingCount_Co(int map_num) => LoadAhead(spiral.Length, map_num);

    static IEnumerator LoadAhead(int cells, int most)
    {
        var (x, z) = (mapinfo[1, 1].map_x, mapinfo[1, 1].map_z);
        foreach (var (dx, dz) in spiral[..cells])
        {
            if (Use.GetMapList(CellId(x + dx, z + dz)) is not { } row || csBank.Obj_Bank.ContainsKey("Map_" + row.mapnum)) continue;
            while (!csBank.Ready("Map", "Map_" + row.mapnum)) yield return null;
            yield return null;
            yield return null;
            if (--most <= 0) yield break;
        }
    }

    /// <summary>Whether the cell so many steps from the centre can be built at once.</summary>
    static bool Ready(int dx, int dz) => Template(dx, dz) is not { } template || csBank.Ready("Map", template);

    static string? Template(int dx, int dz) =>
        Use.GetMapList(CellId(mapinfo[1, 1].map_x + dx, mapinfo[1, 1].map_z + dz)) is { } row ? "Map_" + row.mapnum : null;

    /// <summary>Has the cells made that come next, whichever way the player walks.</summary>
    static void PrepareAround()
    {
        HashSet<string> next = [];
        for (int dx = -2; dx <= 2; dx++)
            for (int dz = -2; dz <= 2; dz++)
                if (Template(dx, dz) is { } template) next.Add(template);
        csBank.Prepare("Map", next);
    }
}
