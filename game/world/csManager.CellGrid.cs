namespace Tallowmark;

/// <summary>
/// The city is a grid of cells, each 100 units wide. The three by three round the player are live; they stand in
/// <see cref="mapinfo"/>, the centre at [1, 1], and move on as the player walks.
/// </summary>
public partial class csManager
{
    const int CellSize = 100;

    /// <summary>One live cell, or nothing where the map has none.</summary>
    public class MapInfo
    {
        public int map_x, map_z;
        public SceneObject? map;

        public void Reset() => (map_x, map_z, map) = (0, 0, null);
        public void SetPosition(int map_x_temp, int map_z_temp) => (map_x, map_z) = (map_x_temp, map_z_temp);
        public void SetMapObj(SceneObject? map_temp) => map = map_temp;
        internal void Take(MapInfo other) => (map_x, map_z, map) = (other.map_x, other.map_z, other.map);
    }

    public static readonly MapInfo[,] mapinfo = NewGrid();

    public static string CellId(int x, int z) => $"{x:000000}{z:000000}";

    public static (int X, int Z) CellPlace(string id) => (int.Parse(id[..6]), int.Parse(id[6..]));

    static MapInfo[,] NewGrid()
    {
        var grid = new MapInfo[3, 3];
        for (int i = 0; i < 9; i++) grid[i / 3, i % 3] = new();
        return grid;
    }

    static void ResetGrid()
    {
        foreach (var cell in mapinfo) cell.Reset();
        buildinginfo.Reset();
    }

    /// <summary>The cell of that id, if it is one of the nine.</summary>
    public static SceneObject? LiveCell(string id)
    {
        foreach (var cell in mapinfo)
            if (cell.map != null && CellId(cell.map_x, cell.map_z) == id) return cell.map;
        return null;
    }

    /// <summary>The cell that the player is in. What a run keeps of it is only brought up to date at doors and when it is saved.</summary>
    public static string CentreId => CellId(mapinfo[1, 1].map_x, mapinfo[1, 1].map_z);

    /// <summary>The cell below the player's feet: the block follows only some steps behind its border.</summary>
    public static (int X, int Z) CellBelow
    {
        get
        {
            var centre = mapinfo[1, 1];
            var way = centre.map != null && Use.GetPI().IsOutdoors ? (tr_player.Position - centre.map.Position) / CellSize : default;
            return (centre.map_x + (int)MathF.Round(way.X), centre.map_z + (int)MathF.Round(way.Z));
        }
    }

    /// <summary>An offset in the world, as it lies in a cell that stands turned by so many quarters.</summary>
    public static Vector3 MapPosRot(Vector3 vec_rot, int rot) => rot switch
    {
        0 => vec_rot,
        1 => new(-vec_rot.Z, vec_rot.Y, vec_rot.X),
        2 => new(-vec_rot.X, vec_rot.Y, -vec_rot.Z),
        3 => new(vec_rot.Z, vec_rot.Y, -vec_rot.X),
        _ => new(0, vec_rot.Y, 0),
    };

    /// <summary>A point of a cell as the map writes it: "15002.662:15002.642".</summary>
    static string CalBuildingCode(int mapx, int mapz, float rot_y, float door_x, float door_z)
    {
        int x = (int)MathF.Round(door_x), z = (int)MathF.Round(door_z);
        (x, z) = ((int)MathF.Round(rot_y / 90) & 3) switch { 1 => (z, -x), 2 => (-x, -z), 3 => (-z, x), _ => (x, z) };
        return Half(mapx * CellSize + x + CellSize / 2) + ":" + Half(mapz * CellSize + z + CellSize / 2);

        static string Half(int units) => $"{units / 1000:00000}.{units % 1000:000}";
    }
}
