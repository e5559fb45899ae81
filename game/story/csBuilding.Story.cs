using static Master.GameData;
using static Master.GameData.ActiveData;

namespace Tallowmark;

/// <summary>What the story puts into certain interiors, once.</summary>
public partial class csBuilding
{
    void StoryChecks()
    {
        foreach (var marker in Markers())
        {
            int paper = marker.itemtype == csGenGizmo.ItemType.Journal ? marker.item_index * 1000 + marker.item_amout : 0;
            if (Tale.WaitsFor(paper) is not 0 and var first && Use.Knows(first)) Lay(paper, marker.Object.LocalPosition, marker.Object.LocalAngles.Y);
        }
        switch (Record.index)
        {
            case Site.OsksWarehouse when Tale.Has(Mission.CityHall) && !Has(item => item.activeinfo?.type == Radio):
                InstanceGen(new(Item, Active, 45, 1, new(-7.56f, 0.2f, -0.29f), -170));
                break;
            case Site.WickCellar when !Has(item => item.doorinfo is { } door && Use.GetBuildingInfo(door.building_conect)?.index == Site.WatchRoom):
                InstanceGen(new(Item, Door, BuildingType.WatchRoom, Site.WatchRoom, new(2.44f, 0, 2.81f), 180));
                break;
            case Site.MilitaryBase:
                Lay(Story.PlateThree, new(2.84f, 0, -12.51f), -105.2f);
                break;
            case Site.LowerBunker when Tale.Has(Mission.OnceMore):
                tr_char.Broadcast(nameof(csBrain.StandStill));
                break;
            case Site.AssistantsHouse when Tale.Has(Mission.Assistant):
                Lay(Story.ElevenMinutes, new(6.32f, 0, -7.44f), -25.5f);
                break;
        }
    }

    void Lay(int paper, Vector3 place, float yaw)
    {
        if (!Use.Knows(paper) && !Has(item => item.journalinfo?.num == paper)) InstanceGen(Arrival.OfPaper(paper, place, yaw));
    }

    /// <summary>While the player still reads, the dead break through two walls.</summary>
    public static void BreakIn() => Break("Dust_0", new(1.46f, 0, 14.98f), new(13.71f, 0, 24.37f));

    /// <summary>Six of the dead come down with the ceiling.</summary>
    public static void BreakThroughRoof() =>
        Break("Dust_1", new(6.14f, 7, -6.71f), new(6.56f, 7, -2.17f), new(8.21f, 7, 4.04f), new(5.57f, 7, -1.11f), new(11.98f, 7, -7.76f), new(5.45f, 7, 5.07f));

    static void Break(string dust, params Vector3[] holes)
    {
        if (csManager.buildinginfo.building is not { } house) return;
        foreach (var hole in holes)
        {
            house.Send(nameof(csPlace.InstanceGen), new Arrival(csPlace.Character, Zombie, 0, 1, hole));
            csBank.ShowEffect(dust, house.ToWorld(hole)).SetParent(house.Need("Eff"));
        }
        new Cue("House_4", csManager.obj_player, Follow: true).Play();
    }
}
