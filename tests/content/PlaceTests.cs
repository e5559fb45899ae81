/*
 * Checks that cells and buildings named in the tables exist in the city. The tests put each
 * mismatch into faults and call AssertNone last, so one run lists them all; a test that left out
 * that call would pass whatever it found. Cells are named by twelve characters, and city gives the
 * number of the template that stands there, above 0 for a real place.
 */
namespace Tallowmark.Tests;

/// <summary>Whatever a table sends the player to must be there.</summary>
public class PlaceTests
{
    readonly Faults faults = new();
    readonly City city = new();
    readonly Table buildings = new("BuildingData");

    /// <summary>
    /// The fields above are constructed before this body runs, so making them must not depend on
    /// either call.
    /// </summary>
    public PlaceTests()
    {
        RealTables.Load();
        City.OpenAll();
    }

    [Fact]
    public void Places_exist()
    {
        foreach (var row in buildings.Rows)
        {
            var place = row.Marked("genname");
            // Type 2 has no place of its own and must say "0"; other types need a cell or another
            // building.
            faults.Expect(row["type"] == "2" ? place == "0" : IsPlace(place), row, "genname", "no such cell or building");
            faults.Expect(row["type"] != "1" || place.Length == 12, row, "genname", "a shelter needs a door to the street");
        }
        foreach (var row in new Table("JournalData").Rows)
        {
            var place = row.Marked("genname");
            // "Null" is refused first, so the switch never tries to parse it as a number.
            faults.Expect(row["genname"] != "Null" && row["gentype"] switch
            {
                "1" => city[place] > 0,
                "2" => buildings[int.Parse(place)] != null,
                _ => place == "0",
            }, row, "genname", "no such place");
        }
        var stations = new Table("SubwayData").Rows;
        foreach (var row in stations)
            faults.Expect(city[row.Marked("genname")] > 0 && stations.Count(s => s["genname"] == row["genname"]) == 1, row, "genname", "a cell of its own for every station");
        faults.AssertNone();
    }

    /// <summary>
    /// Twelve characters are a cell; anything shorter or longer is read as the index of a building
    /// and has to be a number.
    /// </summary>
    bool IsPlace(string place) => place.Length == 12 ? city[place] > 0 : buildings[int.Parse(place)] != null;

    [Fact]
    public void The_map_is_whole()
    {
        var pictures = new Table("SmallMapListData").Rows;
        foreach (var row in pictures)
            faults.Expect(row.Marked("color") is { Length: 25 } colours && colours.All(char.IsDigit), row, "color", "25 digits");
        foreach (var cell in city.Cells)
            faults.Expect(pictures.Exists(row => row.Int("map") == city[cell]), $"SmallMapListData.csv has no row for {city[cell]}, the template of {cell}");

        // supply boxes fall on any cell of this rectangle
        for (int x = 150023; x <= 150048; x++)
            for (int z = 150024; z <= 150045; z++)
                faults.Expect(city[csManager.CellId(x, z)] is > 0 and <= 1000, $"MapData: {csManager.CellId(x, z)} is no ordinary cell");
        // Three by three cells, with 2999 in the middle and 1300 in the eight around it.
        for (int x = 30009; x <= 30011; x++)
            for (int z = 30025; z <= 30027; z++)
                faults.Expect(city[csManager.CellId(x, z)] == (x == 30010 && z == 30026 ? 2999 : 1300), $"MapData: {csManager.CellId(x, z)} belongs to the defence battlefield");
        faults.Expect(city["030010030015"] == 2991 && city["030011030015"] == 2992, "MapData: the first street is missing");
        // Only the first row is checked, because its position in the table is what matters.
        foreach (var (big, i) in new Table("BigMapListData").Rows.Select((row, i) => (row, i)))
            faults.Expect(i > 0 || big["name"] == "1000_1000", big, "name", "the first street's map comes first");
        faults.AssertNone();
    }

    /// <summary>Cells with one number are the same street, wreck for wreck.</summary>
    [Fact]
    public void Nobody_comes_back_to_the_same_street_within_seven_cells()
    {
        foreach (var start in city.Cells.Where(cell => city[cell] < 900))
        {
            // Holding the start from the beginning keeps the way back to it from being reported as
            // a repetition.
            HashSet<string> seen = [start];
            // Each round goes one cell further. The loop runs over a copy, since seen grows
            // meanwhile, and Add is true only for a new cell, so a cell is checked once, with the
            // fewest steps that lead to it.
            for (int steps = 1; steps <= 7; steps++)
                foreach (var cell in seen.ToList())
                    for (int side = 0; side < 4; side++)
                        if (CityWays.IsWay(cell, side) && seen.Add(CityWays.Beyond(cell, side)))
                            faults.Expect(city[CityWays.Beyond(cell, side)] != city[start], $"MapData: {city[start]} stands at {start} and {steps} cells further, at {CityWays.Beyond(cell, side)}");
        }
        faults.AssertNone();
    }

    /// <summary>A code is the cell and the spot in it, in thousands of units, counted from a corner far outside the city.</summary>
    [Fact]
    public void Missions_lead_to_places()
    {
        foreach (var row in new Table("MissionData").Rows)
        {
            var codes = row["code"].Split('_');
            // How many places the mission needs: for codetypes 3 and 7 as many as Tale counts for
            // it, for 8 two, otherwise one.
            int least = row.Int("codetype") switch { 3 or 7 => Tale.CountedBy((Mission)(501000 + row.Int("lowtype"))).Length, 8 => 2, _ => 1 };
            faults.Expect(codes.Length >= least, row, "code", $"this codetype needs {least} places");
            foreach (var code in row["detour"] == "0" ? codes : [.. codes, .. row["detour"].Split('_')])
            {
                // The slices below need this form, so a malformed code is reported and passed over
                // instead of throwing.
                if (code.Length != 13 || code[6] != ':') { faults.Expect(false, row, "code", "six characters on each side"); continue; }
                var (x, z) = (Units(code[..6]), Units(code[7..]));
                // A cell is 100 units wide. "12.345" becomes 12345, which is column 150023 and
                // spot 45 within it.
                var cell = csManager.CellId(149900 + x / 100, 149900 + z / 100);
                faults.Expect(city[cell] is > 0 and <= 1000, row, "code", $"{code} lies in {cell}, outside the city");
                // the spot where the door of most houses stands
                if ((x % 100, z % 100) == (65, 59))
                    faults.Expect(buildings.Rows.Exists(b => b.Marked("genname") == cell), row, "code", $"{code} points at a door, but no building names {cell}");
            }
        }
        faults.AssertNone();
    }

    /// <summary>
    /// Dropping the point turns thousands into units, which works only with three digits after it.
    /// </summary>
    static int Units(string code) => int.Parse(code.Replace(".", ""));
}
