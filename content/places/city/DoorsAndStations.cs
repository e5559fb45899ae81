namespace Tallowmark.Content;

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
