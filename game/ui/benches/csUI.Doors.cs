namespace Tallowmark;

/// <summary>What a door does once the player stands at it: lead out, lead in, or stay shut until the story opens it.</summary>
public partial class csUI
{
    /// <summary>The door at which the player stands.</summary>
    public string num_doorthis = "";
    public SceneObject? obj_doorthis;

    public void SetPlayerDoorActive((string Id, SceneObject Door) door)
    {
        PlayerMessageClose();
        (num_doorthis, obj_doorthis) = door;
    }

    public void PlayerDoorActive()
    {
        var door = Use.GIDD(num_doorthis);
        int building = Use.GetBuildingInfo(door.building_conect)?.index ?? 0;
        switch (door.type)
        {
            case 0 or 6:
                csManager.obj_this.Send(nameof(csManager.BuildingOut), num_doorthis);
                break;
            case 1 or 2 or 5:
                GoIn();
                break;
            case 3 when Refusal(building) is > 0 and var message:
                MessageOpen(message);
                break;
            case 4 when StoryRefusal(building) is > 0 and var message:
                MessageOpen(message);
                break;
            case 3 or 4:
                GoIn();
                break;
            case 9 when Use.isMBOpen("LabolatoryOpen"):
                csManager.obj_this.Send(nameof(csManager.DefenceInRoom), new object?[] { num_doorthis, obj_doorthis });
                break;
            case 9:
                csManager.obj_player.Send(nameof(csPlayer.SetMove));
                // The page says why it is locked.
                TotalMenuOpen(13);
                break;
            default:
                // It leads nowhere: the player may walk on.
                csManager.obj_player.Send(nameof(csPlayer.SetMove));
                break;
        }
    }

    void GoIn() => csManager.obj_this.Send(nameof(csManager.BuildingIn), (num_doorthis, obj_doorthis!));

    /// <summary>The pop-up that says why a building is still closed, 0 when it is open.</summary>
    static int Refusal(int building) => building switch
    {
        132 => Without(308017, 1),
        137 => Without(302022, 2),
        142 => Without(303020, 7),
        143 => Without(308048, 6),
        145 => Without(308057, 8),
        147 => Without(308059, 9),
        156 => Without(308075, 23),
        157 => Without(308077, 20),
        158 => Use.Knows(308077) ? Without(308078, 18) : 19,
        159 => Without(308079, 22),
        161 => Use.isMBOpen("LaboHacking") ? 0 : 21,
        _ => 0,
    };

    int StoryRefusal(int building)
    {
        if (building == 265) return Without(302063, 15);
        if (building != 243) return 0;
        if (Use.Knows(308038)) return Without(303017, 5);
        // A paper hangs at the door.
        GameData.JournalInit(308038);
        JournalUpdate();
        JournalListReset();
        JournalList(308038);
        return 4;
    }

    static int Without(int journal, int message) => Use.Knows(journal) ? 0 : message;
}
