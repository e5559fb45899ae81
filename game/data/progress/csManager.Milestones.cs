using System.Runtime.InteropServices;
using System.Text.Json;

namespace Tallowmark;

/// <summary>What the player has achieved, noted in a file of their own. Nothing leaves the machine.</summary>
public partial class csManager
{
    /// <summary>One line for each milestone: its name, and how far the player was by then.</summary>
    static string Milestones => Path.Combine(App.DataFolder, "milestones.jsonl");

    public void SendCustomAnalystics(string milestone)
    {
        var settings = Use.GetBI();
        Dictionary<string, object> facts = new()
        {
            ["Country"] = BaseData.language_ori,
            ["Device"] = "Desktop:" + RuntimeInformation.OSDescription,
            ["Version"] = typeof(csManager).Assembly.GetName().Version!.ToString(3),
            ["Quality"] = settings.quality,
            ["PlayTime"] = settings.totaltime,
        };
        if (milestone != "TutorialClear")
        {
            facts["LevelTotal"] = Counted(Deed.Death);
            facts["MapOpen"] = Counted(Deed.PlaceFound);
            facts["BuildingOpen"] = Counted(Deed.HouseFound) + Counted(Deed.ShelterFound);
            facts["JournalGet"] = Counted(Deed.ChapterRead);
        }
        try { File.AppendAllText(Milestones, JsonSerializer.Serialize(new { Event = milestone, Facts = facts }) + "\n"); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Info($"{milestone} is not noted: {error.Message}"); }

        static int Counted(Deed deed) => Use.GAI().GetValueOrDefault(((int)deed).ToString())?.count ?? 0;
    }
}
