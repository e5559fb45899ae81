using static Master.GameData.UseItemData;

namespace Tallowmark;

/// <summary>The line of the HUD that says what to do next, how much of it is done, and where one gets through.</summary>
public partial class csUI
{
    /// <summary>What the line was written for: the tutorial or a mission, what the player knows, has met and lacks, the cell, the language.</summary>
    (bool, Mission, int, int, bool, bool, int, int, int)? mission_shown;

    /// <summary>Houses that a remark names.</summary>
    const int BombHut = 118, Church = 144, WickHall = 153, YellowHouse = 236, Workshop = 243;

    /// <summary>How far behind the text of a task lies the one for its second half.</summary>
    const int SecondStep = 50;

    public void PlayerMissionSubUpdate()
    {
        var mission = Tale.Latest;
        var here = csManager.mapinfo[1, 1];
        var now = (InTutorial, mission, Use.GJI().Count, GameData.MBOpen.Count, HasNoBomb(mission), LacksHome(mission), here.map_x, here.map_z, BaseData.language);
        if (now == mission_shown) return;
        mission_shown = now;
        lab_mission.Text = InTutorial ? Use.GetLocal(438) : MissionText(mission) + Remark(mission);
    }

    static string MissionText(Mission mission)
    {
        if (Use.GetMission((int)mission) is not { } row) return Use.GetLocal(894);
        var text = Use.GetLocal(IsHalfDone(mission) ? row.text + SecondStep : row.text);
        var counted = Tale.CountedBy(mission);
        int found = counted.Count(Use.Knows);
        if (mission == Mission.ThreeSheets && found == counted.Length) return Use.GetLocal(691);
        return counted.Length == 0 ? text : $"{text}\n[9e0d0d]({found}/{counted.Length})[-]";
    }

    static bool IsHalfDone(Mission mission) => Tale.FirstHalfOf(mission) is var half && (Use.GJI().ContainsKey(half) || Use.isMBOpen(half));

    /// <summary>Death may have taken the bomb that is needed.</summary>
    static bool LacksBomb(Mission mission) => HasNoBomb(mission) && !IsHalfDone(mission) && (mission == Mission.Fire || Use.Knows(308072));

    /// <summary>During the two tasks that take one. Asked in every frame.</summary>
    static bool HasNoBomb(Mission mission) =>
        mission is Mission.Fire or Mission.WorksTunnel && !Use.CCDH("1").carryitem.Exists(static id => Use.GID(id)?.useiteminfo?.type == Bombs)
        && csManager.obj_player.Get<csPlayer>() is not { AwaitsBlast: true };

    static bool LacksHome(Mission mission) => mission == Mission.LastShift && Use.GetPI().shelter_building == "";

    /// <summary>What is missing, where one gets through if the straight way is shut, or what the player has found out about it.</summary>
    static string Remark(Mission mission) => mission switch
    {
        Mission.LastShift when LacksHome(mission) => Hint(1324),
        _ when LacksBomb(mission) => Hint(1249, BombHut),
        Mission.OnceMore when Use.Knows(308062) => Hint(221),
        // its arrow stays at the gate
        Mission.EightLetters when IsHalfDone(mission) => Hint(2731, WickHall),
        _ when GateOnTheWay(mission) is { } gate => Hint(gate.Way, gate.Place, gate.Side),
        // the compass leads to their doors only twice
        Mission.FourDoors when Use.Knows(308004) => Hint(1337),
        Mission.ThreeSheets when Use.Knows(308039) => "",
        Mission.ThreeSheets when Use.Knows(303017) => Hint(1322, Workshop),
        Mission.ThreeSheets when Use.Knows(308038) => Hint(1321, YellowHouse),
        Mission.TwoWitnesses when !Use.Knows(308048) => Hint(1250, Church),
        Mission.CityHall when Use.isMBOpen("CityHallOpen") && !Use.Knows(308057) => Hint(1251),
        Mission.NobodyHome => Hint(Use.Knows(308059) ? 1253 : 1252),
        Mission.WickHouse => Hint(1335),
        Mission.NoCurrent when !IsHalfDone(mission) => Hint(1254),
        Mission.Down when !IsHalfDone(mission) => Hint(1255),
        Mission.WorksTunnel when Use.Knows(308072) && !IsHalfDone(mission) => Hint(1323),
        _ => "",
    };

    static StoryWall? GateOnTheWay(Mission mission)
    {
        if (GoalOf(mission) is not { } goal) return null;
        return CityWays.NextGate(csManager.CentreId, csManager.CellId((MapCorner + goal.X) / 100, (MapCorner + goal.Z) / 100));
    }

    static string Hint(int text) => Hint(Use.GetLocal(text));

    static string Hint(int text, int building) => Hint(text, BaseData.BuildingList[building].genname, side: -1);

    /// <summary>With the place, the middle of a cell or of one of its sides, as it stands under the map.</summary>
    static string Hint(int text, string cell, int side)
    {
        var (x, z) = csManager.CellPlace(cell);
        int east = side == CityWays.East ? 100 : side == CityWays.West ? 0 : 50, north = side == CityWays.North ? 100 : side == CityWays.South ? 0 : 50;
        return Hint($"{Use.GetLocal(text)}, {Code(100 * x + east)}:{Code(100 * z + north)}");
    }

    static string Hint(string text) => $"\n({text})";
}
