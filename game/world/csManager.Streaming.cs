using System.Collections;

namespace Tallowmark;

/// <summary>Builds the live cells, and moves them on with the player.</summary>
public partial class csManager
{
    // Where the centre cell's middle stands below the cells' parent.
    int pos_mapcenter_x, pos_mapcenter_z;

    // The way round the block: the centre first, then its neighbours in a ring.
    static readonly (int X, int Z)[] ring = [(0, 0), (0, 1), (1, 1), (1, 0), (1, -1), (0, -1), (-1, -1), (-1, 0), (-1, 1)];

    float mapchange_timing;

    /// <summary>The block moves, or a journey is under way.</summary>
    public bool ok_mapchange;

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
}
