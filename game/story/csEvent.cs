namespace Tallowmark;

/// <summary>A place of the story: a volume that begins a scene when the player comes in, once and when its time has come.</summary>
public class csEvent : csStoryVolume
{
    /// <summary>Number of the document whose table row says where the scene plays.</summary>
    public int num_myevent;

    protected override void PlayerCame()
    {
        switch (num_myevent)
        {
            case Story.OnTheSquare:
                if (Tale.Has(Mission.CityHall) && IsNew(Story.OnTheSquare))
                    csManager.LiveCell(Use.GetJournal(Story.OnTheSquare)!.genname)?.Send(nameof(csMap.DestoryObj));
                break;
            case Story.BehindShutters:
                // He speaks once for each time that the player comes in.
                Object.Get<BoxCollider>()!.Enabled = false;
                Tale.MeetOldMan();
                break;
            case Story.DoorWithLamp:
                if (IsNew(Story.DoorWithLamp)) csManager.obj_uiboss.Send(nameof(csUI.SpotScreen), 1);
                break;
            default:
                if (!Use.Knows(num_myevent)) Scene(num_myevent);
                break;
        }
    }

    /// <summary>Notes it, and says whether it was new.</summary>
    static bool IsNew(int number)
    {
        bool isNew = !Use.Knows(number);
        GameData.JournalInit(number);
        return isNew;
    }
}
