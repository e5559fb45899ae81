namespace Tallowmark.Tests;

/// <summary>Plays the story on paper: everything that a document, a scene or a door asks for can be had, in some order, until the last mission.</summary>
public class StoryTests
{
    /// <summary>
    /// What is gained, what must be held for it, and where. Without a place, it is where the table puts the first
    /// thing gained. Words stand for what the game remembers besides documents and missions.
    /// </summary>
    const string Steps = """
        302001 501002          |                             |
        301003                 | 302001                      |
        302007                 | 301003                      |
        302008                 | 301003                      |
        501003                 | 302007 302008               | anywhere
        308003                 | 302008                      |
        308004                 | 302008                      |
        308014                 | 302008                      |
        301009 501004 308017   | 302008                      |
        308018 501005          |                             |
        308022                 | 308018                      |
        308023 501006          |                             |
        302022 501007          | 308023                      |
        303004 501008          |                             |
        308025                 | 303004                      |
        302028 501009          | 308025                      |
        308027 501010          | 302028                      |
        301021 501011          |                             |
        308031                 | 301021                      |
        303014 501012          | 308031                      |
        308033 501013          | 303014                      |
        308034                 | 308033                      |
        302034 501014          | 308034                      |
        308037                 | 302034                      |
        302037 501015          | 308037                      |
        308040                 | 302037                      |
        303018 501016          | 308040                      |
        308043 501017          | 303018                      |
        302040 501018          | 308043                      |
        308044                 |                             |
        308045                 |                             |
        303017                 |                             |
        308039                 |                             |
        308046 501019          | 308039 308044 308045        | 118
        BunkerOpen             | 308046                      | 150037150038
        301024 501020          |                             |
        303020 501021          |                             |
        303021                 |                             |
        301026 501022          | 303021                      | 142
        301027                 | 303021                      |
        302045 501023          | 301027                      |
        301028                 | 302045                      |
        303023 501024          | 301028                      |
        308048                 |                             |
        308051                 |                             |
        308052                 |                             |
        501025                 | 308051 308052               | anywhere
        397001 501026 308053   | 501025                      | 120
        308054                 | 308053                      |
        308055                 | 308054                      | 249
        395001 501027          | 308055                      | 120
        CityHallOpen 308057    | 501027                      | 150040150040
        308058 501028          |                             |
        393001 501029          | 501028                      | 120
        301029 501030          | 308058                      |
        308059                 | 308058                      |
        303025                 |                             |
        308062                 |                             |
        501031                 | 303025 308062               | anywhere
        308065 501032          | 501031                      | 150042150026
        308066                 |                             |
        308067 501033          | 308066                      | 150042150026
        302056                 |                             |
        302057                 |                             |
        302058                 |                             |
        308069 501034          | 302056 302057 302058 501033 | anywhere
        308070 501035          |                             |
        302062 501036          | 501035                      |
        308071                 | 302062                      |
        302063 501037          | 308071                      |
        Tunnel                 | 308046                      | 150045150035
        308063                 |                             |
        308068                 |                             |
        308074 501038          |                             |
        501039                 | 501038 308063 308068        | anywhere
        LabolatoryOpen         | 501039 308067 308070 308074 | 150042150026
        301031 501040          |                             |
        LaboHacking            |                             | 160
        301032 501041          |                             |
        301033 501042          | 501041 308062               | anywhere
        308075                 |                             |
        308077                 |                             |
        308078                 |                             |
        308079                 |                             |
        308064                 |                             |
        """;

    /// <summary>Doors that stay shut, or are not even there, until something is held.</summary>
    static readonly Dictionary<string, string[]> doors = """
        115 308027, 132 308017, 134 308022, 137 302022, 139 BunkerOpen, 142 303020, 143 308048, 145 CityHallOpen 308057,
        147 308059, 149 308065, 156 308075, 157 308077, 158 308077 308078, 159 308079, 161 LaboHacking, 243 303017, 265 Tunnel 302063
        """.Split(',').Select(door => door.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)).ToDictionary(door => door[0], door => door[1..]);

    readonly Table journals = new("JournalData"), missions = new("MissionData"), buildings = new("BuildingData");
    readonly HashSet<string> held = ["301002", "501001"];
    ICollection<string> ground = [];

    public StoryTests() => RealTables.Load();

    [Fact]
    public void The_story_can_be_finished()
    {
        var open = Steps.Split('\n').Select(line => Array.ConvertAll(line.Split('|'), part => part.Split(' ', StringSplitOptions.RemoveEmptyEntries))).ToList();
        while (true)
        {
            ground = Walk();
            var next = open.Find(step => step[1].All(held.Contains) && CanReach(Place(step)));
            if (next == null) break;
            held.UnionWith(next[0]);
            open.Remove(next);
        }
        Assert.True(open.Count == 0, "Never happens: " + string.Join(", ", open.Select(step => step[0][0])));
        var known = journals.Rows.Concat(missions.Rows).Select(row => row.StoryKey.ToString()).ToHashSet();
        Assert.DoesNotContain(held, key => char.IsDigit(key[0]) && !known.Contains(key));
        Assert.All(missions.Rows, row => Assert.Contains(row.StoryKey.ToString(), held));
        Assert.All(journals.Rows, row => Assert.True(CanReach(Home(row)), $"JournalData.csv, row {row["index"]}: nobody gets to {row["genname"]}"));
    }

    [Fact]
    public void Gates_hold_until_the_story_opens_them()
    {
        string[] openers = ["", "501003", "501012", "501022", "501031", "501034", "LabolatoryOpen"];
        var cells = Array.ConvertAll(openers, opener => { held.Add(opener); return Walk().Count; });
        // West Bank, + Old Town, + the two northern districts, + Centre, + Wick Row, + Tunnel Quarter, + Wick House
        Assert.Equal([48, 192, 330, 452, 495, 555, 572], cells);
    }

    /// <summary>Every cell that can be walked to from the start.</summary>
    ICollection<string> Walk()
    {
        City.Open(held);
        return CityWays.From(City.Start).Keys;
    }

    string Place(string[][] step)
    {
        if (step[2].Length > 0) return step[2][0];
        var row = journals.Rows.Find(row => row.StoryKey.ToString() == step[0][0]);
        Assert.True(row != null && row["gentype"] != "0", $"JournalData.csv: {step[0][0]} needs a place");
        return Home(row!);
    }

    static string Home(Row journal) => journal["gentype"] == "0" ? "anywhere" : journal.Marked("genname");

    /// <summary>A cell must be walked to; a building needs an open door in a place that can be reached.</summary>
    bool CanReach(string place)
    {
        if (place == "anywhere") return true;
        if (place.Length == 12) return ground.Contains(place);
        return doors.GetValueOrDefault(place, []).All(held.Contains) && CanReach(buildings[int.Parse(place)]!.Marked("genname"));
    }
}
