using static Tallowmark.Content.UsableObjects;

namespace Tallowmark.Content;

/// <summary>What the story puts into a building: documents and scenes by the journal's table, and spots that it needs.</summary>
sealed partial class Premises
{
    // groups of the journal, a kind of page, a hint
    const int FirstPaper = 302, Moments = 308, TextPage = 1, ComesWithStory = 2;

    /// <summary>Numbers of the documents that lie here from the start.</summary>
    public IEnumerable<int> Papers =>
        from row in Journal()
        where !IsScene(row.Value) && row.Value.pro != ComesWithStory
        select row.Key;

    /// <summary>Numbers of the scenes that begin here when the player walks in.</summary>
    public IEnumerable<int> Scenes =>
        from row in Journal()
        where IsScene(row.Value)
        select row.Key;

    /// <summary>What a scene waits for, if that is here; else 0.</summary>
    public int WaitsFor(int scene) => Tale.WaitsFor(scene) is var cause && Journal().Any(row => row.Key == cause) ? cause : 0;

    IEnumerable<KeyValuePair<int, BaseData.JournalInfo>> Journal() =>
        BaseData.JournalList.Where(row => row.Value.gentype == 2 && row.Value.genname == Row.ToString()).OrderBy(row => row.Key);

    /// <summary>Chapters and moments are scenes; keepsakes, which are numbered among the moments, are things.</summary>
    static bool IsScene(BaseData.JournalInfo row) => row.type is < FirstPaper or > Moments || row.type == Moments && row.texttype == TextPage;

    // ---- where the story puts something, wherever the furniture would like to stand

    static Spot[] SpotsOf(int row) => row switch
    {
        // what somebody new is told to search
        Site.FirstLesson => [On(Furniture.Of(KitchenCupboard, Colors.Teal, Colors.Wood, usable: true), 1.31f, -2.69f) with { Back = Side.East }],
        Site.OsksWarehouse => [Free(-7.56f, -.29f), Free(-7.65f, -2.6f)],
        Site.LampLine => [Free(-24.3f, 15.5f), Free(-24.44f, 8.82f)],
        Site.Motel => [Free(-7, 4.8f)],
        Site.Hermitage => [Free(5.35f, -6.21f)],
        Site.Checkpoint => [On(HomeFurniture.Stand(1.21f), 11.63f, 5)],
        Site.UnclesHouse => [Free(-13.32f, 7.2f)],
        // the dead come through the ceiling
        Site.PoliceStation => [Free(6.14f, -6.71f), Free(6.56f, -2.17f), Free(8.21f, 4.04f), Free(5.57f, -1.11f), Free(11.98f, -7.76f), Free(5.45f, 5.07f)],
        Site.CityHall => [On(HomeFurniture.Stand(1.6f), -8.37f, 10.13f)],
        Site.MilitaryBase => [Free(2.84f, -12.51f)],
        // a giant
        Site.TestHall => [new(new(-6.08f, 6.25f), 2)],
        Site.LowerBunker => [On(WorksFurniture.Hatch, -7, -7), Free(-7, -9.4f)],
        Site.YellowHouse => [Free(1.46f, 14.98f), Free(13.71f, 24.37f)],
        Site.OsksHouse => [On(HomeFurniture.Stand(1.2f), -10.17f, -7.31f)],
        Site.AssistantsHouse => [Free(6.32f, -7.44f)],
        Site.EngineersHouse => [Free(-2.2f, -1.43f)],
        Site.WatchRoom => [new(new(-1.5f, -1.5f), 1.6f)],
        _ => [],
    };

    static Spot Free(float x, float z) => new(new(x, z), .9f);

    static Spot On(Furniture what, float x, float z) => new(new(x, z), 0, what);
}
