using System.Collections;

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

    // Where the centre cell's middle stands below the cells' parent.
    int pos_mapcenter_x, pos_mapcenter_z;

    // The way round the block: the centre first, then its neighbours in a ring.
    static readonly (int X, int Z)[] ring = [(0, 0), (0, 1), (1, 1), (1, 0), (1, -1), (0, -1), (-1, -1), (-1, 0), (-1, 1)];

    float mapchange_timing;

    /// <summary>The block moves, or a journey is under way.</summary>
    public bool ok_mapchange;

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

    /// <summary>Builds the whole block round the centre's coordinates.</summary>
    IEnumerator StartMapGen_Co()
    {
        pos_mapcenter_x -= CellSize;
        pos_mapcenter_z -= CellSize;
        yield return null;
        foreach (var (dx, dz) in ring)
        {
            while (!Ready(dx, dz)) yield return null;
            Build(dx, dz);
            yield return null;
            yield return null;
        }
        Discover(CentreId);
        PrepareAround();
    }

    /// <summary>Puts the cell so many steps from the centre into the grid; false where the city has none.</summary>
    bool Build(int dx, int dz)
    {
        var (x, z) = (mapinfo[1, 1].map_x + dx, mapinfo[1, 1].map_z + dz);
        if (Use.GetMapList(CellId(x, z)) is not { } row) return false;
        var record = mapinfo[1 + dx, 1 + dz];
        record.SetPosition(x, z);
        record.SetMapObj(MapGen(CellId(x, z), pos_mapcenter_x + dx * CellSize, pos_mapcenter_z + dz * CellSize, row.mapnum, row.rot_y));
        return true;
    }

    static SceneObject MapGen(string num_mapindex, int pos_x, int pos_z, int num_map, int rot_y)
    {
        var cell = csBank.BankMapInOut("Map_" + num_map, 2, null)!;
        cell.SetParent(obj_fieldboss, keepPose: false);
        cell.LocalPosition = new(pos_x, 0, pos_z);
        cell.LocalAngles = new(0, rot_y * 90, 0);
        cell.LocalScale = Vector3.One;
        cell.SetActive(true);
        cell.Add<csMap>();
        bool known = Use.GetMapInfo(num_mapindex) != null;
        if (!known) GameData.MapDic[num_mapindex] = new();
        cell.Send(known ? nameof(csMap.OldGen) : nameof(csMap.NewGen), num_mapindex);
        return cell;
    }

    /// <summary>Has the player walked far enough into a neighbour to move the block?</summary>
    void MapChange()
    {
        if (!Use.GetPI().IsOutdoors || mapinfo[1, 1].map is not { } centre) return;
        mapchange_timing += Time.Delta;
        if (mapchange_timing <= 0.2f) return;
        mapchange_timing = -2;
        if (tr_player.Position.Y < -5) return;

        var way = tr_player.Position - centre.Position;
        // Eight steps behind the border: who walks along it doesn't move the block to and fro.
        int direction = way.X > 58 ? 1 : way.X < -58 ? 2 : way.Z > 58 ? 3 : way.Z < -58 ? 4 : 0;
        if (direction == 0 || Target(direction) is not { } target) return;
        if (Closed(target))
        {
            // Along a place that can't be the centre, the block follows the other axis instead, and sooner.
            direction = direction <= 2
                ? way.Z > 35 ? 3 : way.Z < -35 ? 4 : 0
                : way.X > 35 ? 1 : way.X < -35 ? 2 : 0;
            if (direction == 0 || Target(direction) is not { } other || Closed(other)) return;
        }
        Start(nameof(MapGen_Co), direction);

        static BaseData.MapInfo? Target(int direction)
        {
            var (x, z) = Step(direction);
            var record = mapinfo[1 + x, 1 + z];
            return Use.GetMapList(CellId(record.map_x, record.map_z));
        }

        static bool Closed(BaseData.MapInfo row) => row.mapnum is >= 1300 and <= 2000;
    }

    static (int X, int Z) Step(int direction) => direction switch { 1 => (1, 0), 2 => (-1, 0), 3 => (0, 1), _ => (0, -1) };

    /// <summary>Moves the block by a row or column: 1 +x, 2 -x, 3 +z, 4 -z.</summary>
    IEnumerator MapGen_Co(int num_dir)
    {
        ok_mapchange = true;
        try
        {
            var (x, z) = Step(num_dir);
            yield return null;

            // The side that stays behind. The grid names every live cell at any time, for the game may be saved at any time.
            for (int k = 0; k < 3; k++)
            {
                var left = x != 0 ? mapinfo[1 - x, k] : mapinfo[k, 1 - z];
                if (left.map == null) continue;
                left.map.Send(nameof(csMap.ReturnBank));
                left.Reset();
                yield return null;
            }
            Shift(x, z);
            obj_player.Send(nameof(csPlayer.SetThis), (mapinfo[1, 1].map!, false));
            pos_mapcenter_x += x * CellSize;
            pos_mapcenter_z += z * CellSize;

            // The side that comes into reach.
            (int X, int Z)[] side = [.. from k in (int[])[-1, 0, 1] select x != 0 ? (x, k) : (k, z)];
            foreach (var (dx, dz) in side)
                while (!Ready(dx, dz)) yield return null;
            // The copies would soon make it necessary; now it has a frame of its own.
            GC.Collect(1);
            yield return null;
            foreach (var (dx, dz) in side)
            {
                if (!Build(dx, dz)) continue;
                yield return null;
                yield return null;
            }
            if (Discover(CentreId)) RewardDiscovery(Text.NewQuarter);
            PrepareAround();
            yield return null;
            WalkingMusic();
        }
        finally
        {
            mapchange_timing = -0.5f;
            ok_mapchange = false;
        }
    }

    static void Shift(int x, int z)
    {
        var before = NewGrid();
        for (int i = 0; i < 9; i++) before[i / 3, i % 3].Take(mapinfo[i / 3, i % 3]);
        for (int i = 0; i < 3; i++)
            for (int j = 0; j < 3; j++)
            {
                if (i + x is >= 0 and < 3 && j + z is >= 0 and < 3) mapinfo[i, j].Take(before[i + x, j + z]);
                else mapinfo[i, j].Reset();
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
}
