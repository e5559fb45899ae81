namespace Tallowmark.Content;

/// <summary>Documents and scenes that the journal's table puts into a building.</summary>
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
}
