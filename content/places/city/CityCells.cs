namespace Tallowmark.Content;

/// <summary>
/// Every cell of the maps by its number. Ordinary ones say all in their digits: the district, the closed sides, and a look.
/// The maps deal out the looks so that the same street comes back after eight cells at the earliest and the same story
/// after six, and that every third cell of a street has every third look: there the crossing is quiet, so that the others count.
/// </summary>
static class CityCells
{
    /// <summary>Where every first life begins, and its player looks round.</summary>
    public const int First = 106;

    /// <summary>Long walls of the story reach over from the cells beside these.</summary>
    static readonly (int Number, int Side)[] reachedByWalls = [(794, CityWays.South)];

    [Template("Prefab/Map/Map_{n}")]
    static SceneObject? Make(int number) => number switch
    {
        > 900 and <= 920 => StoryCells.Make(number),
        1300 => Harbour.Make(),
        2991 or 2992 => FirstStreet.Make(number),
        2999 => Battlefield.Make(),
        > 100 and < 900 when number % 10 > 0 => Ordinary(number),
        _ => null,
    };

    static SceneObject Ordinary(int number)
    {
        var borders = new Border[4];
        int[] closed = CityWays.ClosedSides(number);
        foreach (int side in closed) borders[side] = Border.Closed;
        foreach (var (reached, side) in reachedByWalls)
            if (reached == number) borders[side] = Border.Clear;
        bool atRim = closed.Length > 0;
        // by the tens: first the nine of 0, then those of 9, 8, 7 and 6
        int look = number % 10 + (atRim ? 0 : (10 - number / 10 % 10) % 10 * 9);
        bool quiet = look % 3 == 1;
        return Cell.Make(number, District.All[number / 100 - 1], borders, cell =>
        {
            // on the maps most neighbours have the other one
            cell.OwnBlock = cell.District.OpenBlocks[(atRim ? look : (look - 1) / 3) % 2];
            // each look but the quiet ones takes the next; those at the rim begin behind twelve others
            var stories = cell.District.Stories;
            cell.Incident = quiet ? Landmarks.In(number) : stories[((atRim ? 12 : 0) + look - 2 - (look - 2) / 3) % stories.Length];
            cell.Danger = Cell.DangerIn(number);
            // The long ways of the story lead through these, on foot.
            cell.Lonely = number is >= 200 and < 500;
            cell.KeepSpots();
            cell.KeepDocumentSpots();
            WhiteMarks.Paint(cell, number);
            foreach (int side in DoorsAndStations.GatesAt(number)) cell.KeepGate(side);
            foreach (var place in DoorsAndStations.DoorsInto(number)) cell.StoryDoor(place);
            foreach (int station in DoorsAndStations.StationsIn(number)) cell.Station(station);
            cell.CrossroadScenes();
            cell.Fill();
            if (number != First) return;
            cell.CornerFinds();
            cell.ShelterSign();
            cell.CigaretteEnds();
        });
    }
}

/// <summary>What the tables put into the cells of a number: many cells share one.</summary>
static class DoorsAndStations
{
    /// <summary>Buildings whose street door is in such a cell: row and type of each.</summary>
    public static IEnumerable<(int Row, int Type)> DoorsInto(int number) =>
        from building in BaseData.BuildingList ?? []
        where IsCell(building.Value.genname, number)
        select (building.Key, building.Value.type);

    public static IEnumerable<int> StationsIn(int number) =>
        from station in BaseData.SubwayList ?? []
        where IsCell(station.Value.genname, number)
        select station.Key;

    /// <summary>Sides of such a cell where a gate of the story stands, in it or just beyond.</summary>
    public static IEnumerable<int> GatesAt(int number) =>
        from gate in CityWays.Gates.Keys
        where IsCell(gate.Cell, number)
        select gate.Side;

    public static bool IsCell(string place, int number) => place.Length == 12 && BaseData.MapList.TryGetValue(place, out var cell) && cell.mapnum == number;
}
