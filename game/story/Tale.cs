using static Master.BuildingType;
using static Master.GameData;
using static Tallowmark.Mission;

namespace Tallowmark;

/// <summary>The player's tasks, under the numbers by which the table and saved games know them.</summary>
public enum Mission
{
    LastShift = 501001, Crew, FourDoors, SpareKey, MrsAlbers, BedSeventeen, Lantern, Surveyor, BackWay, Underpass,
    TwoMoths, Northward, Checkpoint, WhiteMarks, Sidings, Bunker, Rubble, ThreeSheets, Fire, Below,
    OtherEnd, Uncle, Church, TwoWitnesses, OldMan, Errand, CityHall, Radio, Orders, NobodyHome,
    WickHouse, NoCurrent, ThreeLetters, AdelaRusk, Assistant, Engineer, WorksTunnel, Nameplate, EightLetters, Down,
    OnceMore, LastStation,
}

/// <summary>
/// The story, from the first morning to the last train, in the order in which it is lived. Papers and scenes are named by their rows
/// in the journal's table, where their places stand; where a task leads stands in the table of missions.
/// </summary>
public static partial class Tale
{
    /// <summary>One step of the story: it is done when the player has read all of its papers and scenes, in whatever order.</summary>
    sealed record Step(params int[] Read)
    {
        /// <summary>Its scene plays only for who has this paper.</summary>
        public int After { get; init; }

        /// <summary>What its scene brings into the world.</summary>
        public Arrival[] Brings { get; init; } = [];

        /// <summary>It counts only during this task; what was read before is not lost.</summary>
        public Mission During { get; init; }

        /// <summary>What else happens when its scene begins, and when it is done.</summary>
        public Action? First { get; init; }
        public Action? Then { get; init; }

        /// <summary>The scene that follows at once.</summary>
        public int Plays { get; init; }

        /// <summary>The task that begins.</summary>
        public Mission Gives { get; init; }

        /// <summary>What ends the first half of the task, a paper or a deed. From then on the text 50 numbers further on says what is left.</summary>
        public string FirstHalf { get; init; } = "";

        /// <summary>Scenes and papers of which the task says how many are found.</summary>
        public int[] Counts { get; init; } = [];

        /// <summary>Walls in the streets that the task opens.</summary>
        public int[] Walls { get; init; } = [];

        /// <summary>Buildings whose doors it opens. Until then they answer with this pop-up.</summary>
        public (int Building, int Message)[] Doors { get; init; } = [];

        /// <summary>Under which names it is noted: usually, and if all had been read before it counted.</summary>
        public string Milestone { get; init; } = "";
        public string Early { get; init; } = "";
    }

    static readonly Step[] steps =
    [
        // ---- who carried me here?
        new(301002) { Gives = LastShift, Then = ExplainOnce },
        new(302001) { Gives = Crew, Milestone = "MyCompany" },
        new(301003) { After = 302001, Brings = [Paper(302007, -24.3f, 0, 15.5f, 147), Paper(302008, -24.44f, 0, 8.82f, -130)] },
        new(301004) { After = 302001 },
        new(302007, 302008) { Gives = FourDoors, Counts = [308003, 308004, 308014, 301009], Walls = [1] },
        new(308003) { After = 302008 },
        new(308004) { After = 302008 },
        new(308014) { After = 302008 },
        new(301009) { After = 302008, Gives = SpareKey, Then = FindKey },
        new(308017) { Doors = [(132, 1)] },

        // ---- home, and who lived next door
        new(308018) { Plays = 301015, Gives = MrsAlbers, FirstHalf = "308022", Milestone = "MyHome" },
        new(301016) { After = 308018 },
        new(308022) { After = 308018, Brings = [DoorTo(134, StoryPlace, -23.9f, -37.15f, 180)] },
        new(308023) { Gives = BedSeventeen },
        new(302022) { Gives = Lantern, Doors = [(137, 2)], Milestone = "Hospitel" },
        new(303004) { Gives = Surveyor, FirstHalf = "308025", Milestone = "Refuge" },
        new(308025) { After = 303004, Brings = [Paper(302028, 5.35f, 0, -6.21f, 175)] },
        new(302028) { Gives = BackWay, Milestone = "Hermitage" },
        new(301018) { After = 302028 },
        new(308027) { After = 302028, Brings = [DoorTo(115, Shelter, 28.42f, 42.4f, 270)], Gives = Underpass },
        new(301021) { Gives = TwoMoths, FirstHalf = "308031", Milestone = "Tunnel" },
        new(301022) { After = 301021 },
        new(308031) { After = 301021, Brings = [Paper(303014, -7, 0, 4.8f, 140)] },

        // ---- northward, to the bunker
        new(303014) { Gives = Northward, Walls = [11], Milestone = "Motel" },
        new(308033) { After = 303014, Gives = Checkpoint },
        new(308034) { After = 308033, Brings = [Paper(302034, 11.63f, 1.21f, 5, -35)] },
        new(302034) { Gives = WhiteMarks, FirstHalf = "308037", Milestone = "North" },
        new(308037) { After = 302034, Brings = [Paper(302037, 6.8f, 0, 41.3f, -120)] },
        new(302037) { Gives = Sidings, FirstHalf = "308040" },
        new(308040) { After = 302037, Brings = [Paper(303018, 38.42f, 0, 20.4f, 100)] },
        new(303018) { Gives = Bunker, Milestone = "FindBunker" },
        new(308043) { After = 303018, Brings = [Paper(302040, -29.92f, 0, 41.38f, 100)], Gives = Rubble, Milestone = "BlockBunker" },
        new(302040) { Gives = ThreeSheets, Counts = [308039, 308044, 308045] },
        new(303017) { Doors = [(243, 5)], Then = BreakIn },
        // the first bomb that one builds
        new(308046) { Gives = Fire, FirstHalf = "BunkerOpen" },
        new(301024) { Gives = Below, Milestone = "BunkerIn" },
        new(303020) { Gives = OtherEnd, FirstHalf = "303021", Doors = [(142, 7)] },

        // ---- the centre, and who still lives there
        new(301026) { After = 303021, Gives = Uncle, FirstHalf = "301027", Walls = [12, 13, 14, 15], Milestone = "UncleHouse", Then = MeasureWays },
        new(301027) { After = 303021, Brings = [Paper(302045, -13.32f, 0, 7.2f, -46.41f)] },
        new(302045) { Gives = Church, FirstHalf = "301028" },
        new(301028) { After = 302045, Brings = [Paper(303023, 39.66f, 0.31f, 28.98f, -120)] },
        new(303023) { Gives = TwoWitnesses, Counts = [308051, 308052], Milestone = "Church" },
        new(308048) { Doors = [(143, 6)] },
        new(308049) { First = BreakThroughRoof },
        new(308051, 308052) { Gives = OldMan },
        new(397002) { Gives = Errand, Milestone = "OldMan", Then = TakeNote },
        new(308054) { After = 308053, Brings = [Paper(308055, -10.17f, 1.2f, -7.31f, 45)] },
        new(395003) { Gives = CityHall, Walls = [16] },
        new(308057) { Doors = [(145, 8)] },
        new(308058) { Gives = Radio },
        new(308059) { After = 308058, Brings = [Paper(308060, -8.37f, 1.6f, 10.13f, 117)], Doors = [(147, 9)] },
        new(393005) { Gives = Orders, Milestone = "MillitaryBase", Then = TakeDrop },
        new(301029) { After = 308058, Gives = NobodyHome },

        // ---- Wick House, whose gate asks for a word
        new(303025, 308062) { Gives = WickHouse, Walls = [2] },
        new(308065) { Brings = [DoorTo(149, StoryPlace, 8.13f, 30.23f, 270)], Gives = NoCurrent, FirstHalf = "308066", Milestone = "LaboFirst" },
        new(308067) { Gives = ThreeLetters, Counts = [302056, 302057, 302058] },
        new(302056, 302057, 302058) { During = ThreeLetters, Plays = 308069 },
        new(308069) { Gives = AdelaRusk, Walls = [20, 21], Milestone = "FineName" },
        new(308070) { Gives = Assistant },
        new(302062) { Gives = Engineer },
        new(308071) { After = 302062, Brings = [Paper(302063, -2.2f, 0, -1.43f, 190)] },
        new(302063) { Gives = WorksTunnel, FirstHalf = "Tunnel", Doors = [(265, 15)] },
        new(308074) { Gives = Nameplate, Counts = [308070, 308074, 308063, 308068] },
        new(308063, 308068) { During = Nameplate, Gives = EightLetters, FirstHalf = "LabolatoryOpen", Milestone = "LaboEnd", Early = "LaboIn" },

        // ---- the last train
        new(301031) { Gives = Down, FirstHalf = "LaboHacking" },
        new(308075) { Doors = [(156, 23)] },
        new(308077) { Doors = [(157, 20), (158, 19)] },
        new(308078) { Doors = [(158, 18)] },
        new(308079) { Doors = [(159, 22)] },
        new(301032) { First = Hush, Gives = OnceMore },
        new(301033) { Gives = LastStation, Milestone = "LastStation", Then = HearStation },
    ];
}
