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
            var place = row.Ints(1);
            int number = place[1] + place[0] * 10000;
            BigMapName.Add(number);
            row.Add(BigMapData, number, new BigMapInfo { name = row.Text(1) });
            MapListLoading(info_ori, place[0], place[1]);
        }
        foreach (var row in TableRow.Of(info_ori, "SmallMapListData"))
        {
            SmallMapNameList.Add(row.Int(1));
            row.Add(SmallMapName, row.Int(1), new SmallMapInfo
            {
                index = row.Int(0),
                map = row.Int(1),
                color = [.. row.Marked(2).Select(digit => digit - '0')],
                load = row.Int(3),
            });
        }
    }

    /// <summary>Reads the 30 x 30 cells of one big map. Its first line is the northernmost row.</summary>
    public static void MapListLoading(Dictionary<string, string> info_ori, int big_x, int big_z)
    {
        string table = $"MapData_{big_x}_{big_z}";
        var lines = TableRow.Lines(info_ori, table);
        for (int z = 0; z < 30; z++)
        {
            int line = 30 - z;
            if (line >= lines.Length) throw new FormatException($"{table} has less than 30 rows.");
            var row = new TableRow(table, line, lines[line]);
            for (int x = 0; x < 30; x++)
            {
                if (row.Text(x + 1) == "") continue;
                var cell = row.Ints(x + 1);
                MapList.Add($"{big_x * 30 + x:000000}{big_z * 30 + z:000000}", new MapInfo { mapnum = cell[0], rot_y = cell[1] });
            }
        }
        BigMapNameLoading.Add(big_z + big_x * 10000);
    }

    public static void Buildinginit(Dictionary<string, string> info_ori)
    {
        foreach (var row in TableRow.Of(info_ori, "BuildingData"))
        {
            BuildingIndexList.Add(row.Int(0));
            row.Add(BuildingList, row.Int(0), new BuildingInfo
            {
                index = row.Int(0),
                type = row.Int(2),
                lowtype = row.Int(3),
                genname = row.Marked(4),
            });
        }
    }

    public static void Subwaylnit(Dictionary<string, string> info_ori)
    {
        foreach (var row in TableRow.Of(info_ori, "SubwayData"))
        {
            row.Add(SubwayList, row.Int(0), new SubwayInfo
            {
                index = row.Int(0),
                type = row.Int(1),
                lowtype = row.Int(2),
                name = row.Int(3),
                time = row.Int(4),
                genname = row.Marked(5),
                map_offset = row.Position(6),
                map_marker = row.Position(7),
            });
        }
    }
}
