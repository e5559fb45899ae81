namespace Tallowmark.Content;

/// <summary>Documents and scenes that the journal's table puts into a building.</summary>
sealed partial class Premises
{
    // groups of the journal, a kind of page, a hint
    const int FirstPaper = 302, Moments = 308, TextPage = 1, ComesWithStory = 2;

    /// <summary>Scenes that wait for something found in the same building.</summary>
    static readonly Dictionary<int, int> waits = new()
    {
        [301003] = 302001,
        [301004] = 302001,
        [301016] = 308018,
        [301018] = 302028,
        [301022] = 301021,
        [308059] = 308058,
    };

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
    public static int WaitsFor(int scene) => waits.GetValueOrDefault(scene);

    IEnumerable<KeyValuePair<int, BaseData.JournalInfo>> Journal() =>
        BaseData.JournalList.Where(row => row.Value.gentype == 2 && row.Value.genname == Row.ToString()).OrderBy(row => row.Key);

    /// <summary>Chapters and moments are scenes; keepsakes, which are numbered among the moments, are things.</summary>
    static bool IsScene(BaseData.JournalInfo row) => row.type is < FirstPaper or > Moments || row.type == Moments && row.texttype == TextPage;
}
