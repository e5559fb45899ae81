namespace Tallowmark.Tests;

/// <summary>The city of the real tables.</summary>
sealed class City
{
    public const string Start = "150026150026";

    public IEnumerable<string> Cells => BaseData.MapList.Keys;

    /// <summary>The number of the cell's template, 0 where there is no ground.</summary>
    public int this[string cell] => Use.GetMapList(cell)?.mapnum ?? 0;

    /// <summary>All this has happened: gates that wait for it stand open.</summary>
    public static void Open(IEnumerable<string> openers)
    {
        foreach (var opener in openers) Use.MBOpen(opener);
    }

    /// <summary>Every gate stands open.</summary>
    public static void OpenAll() => Open(StoryWall.All.Values.Select(wall => wall.Opener));
}
