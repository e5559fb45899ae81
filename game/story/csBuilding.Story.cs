using static Master.GameData;
using static Master.GameData.ActiveData;

namespace Tallowmark;

/// <summary>What the story puts into certain interiors, once.</summary>
public partial class csBuilding
{
    void StoryChecks()
    {
        switch (Record.index)
        {
            case 120 when Tale.Has(Mission.CityHall) && !Has(item => item.activeinfo?.type == Radio):
                InstanceGen(new(Item, Active, 45, 1, new(-7.56f, 0.2f, -0.29f), -170));
                break;
            case 122 when !Has(item => item.doorinfo is { } door && Use.GetBuildingInfo(door.building_conect)?.index == 299):
                InstanceGen(new(Item, Door, BuildingType.WatchRoom, 299, new(2.44f, 0, 2.81f), 180));
                break;
            case 147:
                Paper(308, 63, new(2.84f, 0, -12.51f), -105.2f);
                break;
            case 161 when Tale.Has(Mission.OnceMore):
                tr_char.Broadcast(nameof(csBrain.StandStill));
                break;
            case 263 when Tale.Has(Mission.Assistant):
                Paper(302, 62, new(6.32f, 0, -7.44f), -25.5f);
                break;
        }
    }

    void Paper(int group, int number, Vector3 place, float yaw)
    {
        int key = group * 1000 + number;
        if (Use.Knows(key) || Has(item => item.journalinfo?.num == key)) return;
        InstanceGen(new(Item, Journal, group, number, place, yaw));
    }
}
