namespace Master;

/// <summary>The city: its cells, buildings and stations.</summary>
public static partial class BaseData
{
    /// <summary>Big maps of 30 x 30 cells, by their z + x * 10000.</summary>
    public static Dictionary<int, BigMapInfo> BigMapData;
    public static List<int> BigMapName;
    /// <summary>Big maps whose cells are loaded.</summary>
    public static List<int> BigMapNameLoading;
    /// <summary>Cells by their id: x and z with six digits each.</summary>
    public static Dictionary<string, MapInfo> MapList;
    /// <summary>How each cell template looks on the map, by template number.</summary>
    public static Dictionary<int, SmallMapInfo> SmallMapName;
    public static List<int> SmallMapNameList;
    public static Dictionary<int, BuildingInfo> BuildingList;
    public static List<int> BuildingIndexList;
    public static Dictionary<int, SubwayInfo> SubwayList;

    public class BigMapInfo
    {
        public string name;
    }

    public class MapInfo
    {
        /// <summary>Number of the cell's template.</summary>
        public int mapnum;
        /// <summary>Quarter turns, 0 to 3.</summary>
        public int rot_y;
    }

    public class SmallMapInfo
    {
        public int index;
        public int map;
        /// <summary>Colours of 5 x 5 tiles, row by row from the south.</summary>
        public int[] color;
        /// <summary>1 when the template is loaded before play begins.</summary>
        public int load;
    }

    public class BuildingInfo
    {
        public int index;
        public int type;
        public int lowtype;
        /// <summary>Text that names the place to whoever comes in, 0 for none.</summary>
        public int name;
        /// <summary>Where its door stands: the id of a cell, or the row of another building.</summary>
        public string genname;
    }

    public class SubwayInfo
    {
        public int index;
        public int type;
        public int lowtype;
        public int name;
        /// <summary>Hours from the start of the line.</summary>
        public int time;
        /// <summary>Id of the cell where the entrance stands.</summary>
        public string genname;
        public float[] map_offset;
        public float[] map_marker;
    }

    public static void MapInit(Dictionary<string, string> info_ori)
    {
        foreach (var row in TableRow.Of(info_ori, "BigMapListData"))
        {
            var place = row.Ints("name");
            int number = place[1] + place[0] * 10000;
            BigMapName.Add(number);
            row.Add(BigMapData, number, new BigMapInfo { name = row.Text("name") });
            MapListLoading(info_ori, place[0], place[1]);
        }
        foreach (var row in TableRow.Of(info_ori, "SmallMapListData"))
        {
            var map = row.Fill(new SmallMapInfo { color = [.. row.Marked("color").Select(digit => digit - '0')] });
            SmallMapNameList.Add(map.map);
            row.Add(SmallMapName, map.map, map);
        }
    }

    /// <summary>Reads the 30 x 30 cells of one big map. Its first line is the northernmost row.</summary>
    public static void MapListLoading(Dictionary<string, string> info_ori, int big_x, int big_z)
    {
        string table = $"MapData_{big_x}_{big_z}";
        var rows = TableRow.Of(info_ori, table).ToArray();
        if (rows.Length < 30) throw new FormatException($"{table} has less than 30 rows.");
        for (int x = big_x * 30; x < big_x * 30 + 30; x++)
        {
            string column = $"x {x}";
            for (int z = 0; z < 30; z++)
            {
                if (rows[29 - z].Text(column) == "") continue;
                var cell = rows[29 - z].Ints(column);
                MapList.Add($"{x:000000}{big_z * 30 + z:000000}", new MapInfo { mapnum = cell[0], rot_y = cell[1] });
            }
        }
        BigMapNameLoading.Add(big_z + big_x * 10000);
    }

    public static void Buildinginit(Dictionary<string, string> info_ori)
    {
        Load(info_ori, "BuildingData", BuildingList, (row, building) => building.genname = row.Marked("genname"));
        BuildingIndexList.AddRange(BuildingList.Keys);
    }

    public static void Subwaylnit(Dictionary<string, string> info_ori) => Load(info_ori, "SubwayData", SubwayList, (row, station) =>
    {
        station.genname = row.Marked("genname");
        station.map_offset = row.Position("map_offset");
        station.map_marker = row.Position("map_marker");
    });
}
