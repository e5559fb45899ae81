namespace Tallowmark;

/// <summary>A place of the story: a volume that begins a scene when the player comes in, once and when its time has come.</summary>
public class csEvent : csStoryVolume
{
    const int Giant = 392001, OldMan = 398001, FirstDoor = 399001;

    /// <summary>Number of the document whose table row says where the scene plays.</summary>
    public int num_myevent;

    protected override void PlayerCame()
    {
        switch (num_myevent)
        {
            case Giant:
                if (Tale.Has(Mission.CityHall) && IsNew(Giant)) csManager.LiveCell(Use.GetJournal(Giant)!.genname)?.Send(nameof(csMap.DestoryObj));
                break;
            case OldMan:
                // He speaks once for each time that the player comes in.
                Object.Get<BoxCollider>()!.Enabled = false;
                MeetOldMan();
                break;
            case FirstDoor:
                if (IsNew(FirstDoor)) csManager.obj_uiboss.Send(nameof(csUI.SpotScreen), 1);
                break;
            default:
                if (!Use.Knows(num_myevent)) Scene(num_myevent);
                break;
        }
    }

    static void MeetOldMan()
    {
        if (!Tale.Has(Mission.OldMan)) Scene(OldMan);
        else if (!Use.Knows(308055)) Scene(IsNew(397001) ? 397001 : 396001);
        else if (IsNew(395001)) Scene(395001);
    }

    /// <summary>Notes it, and says whether it was new.</summary>
    static bool IsNew(int number)
    {
        bool isNew = !Use.Knows(number);
        GameData.JournalInit(number);
        return isNew;
    }
}
