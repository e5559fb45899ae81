namespace Tallowmark;

/// <summary>Doors and stations: how near one must be, and what happens there.</summary>
public partial class csPlayer
{
    readonly List<SceneObject> doors = [];
    float timing_doorcheck;

    /// <summary>Shows the button for doors while one is near.</summary>
    void LookForDoors()
    {
        timing_doorcheck -= Time.Delta;
        if (timing_doorcheck > 0) return;
        timing_doorcheck = 0.1f;
        bool near = Physics.Overlap(Object.Position + Vector3.UnitY, 1.7f, Layer.Mask(Layer.Door), doors) > 0;
        csManager.obj_uiboss.Send(nameof(csUI.DoorButtonOnOff), near);
    }

    /// <summary>Opens the door, or goes to the station, at which the player stands.</summary>
    public void ActiveSearchDoor(int state)
    {
        if (Physics.Overlap(Object.Position + Vector3.UnitY, 1.8f, Layer.Mask(Layer.Door), doors) == 0)
        {
            Tell(Use.GetLocal(Text.NoDoorHere));
            return;
        }
        // A blow that is cut short doesn't hold the player any longer.
        if (Running(nameof(MeleeAttack_Co))) this_action = ActionState.Idle;
        StopCoroutineD(nameof(MeleeAttack_Co));
        DropEverything();
        var door = doors[0];
        if (door.Tag == "DOOR") door.Send(nameof(csDoorObj.ActiveSearchDoor));
        else if (door.Tag == "SUBWAY") door.Send(nameof(csSubwayObj.ActiveSearchSubway));
    }

    /// <summary>The player stands at a door. In a panic only somebody who runs for a door takes it.</summary>
    public void DoorActive((string Id, SceneObject) door)
    {
        csManager.obj_uiboss.Send(nameof(csUI.SetPlayerDoorActive), door);
        // Nobody sets off again before the last journey is over: who stopped here for it would stand for ever.
        if (csManager.Travels) return;
        bool flees = ok_mental && num_mentaleff == Fit.Door;
        if (!flees && (ok_mental || !ok_move)) return;
        if (flees) Escape();
        SetStop();
        csManager.obj_uiboss.Send(nameof(csUI.PlayerDoorActive));
    }

    public void SubwayActive((string Id, SceneObject) station)
    {
        if (csManager.Travels || !ok_move || ok_mental) return;
        WeaponInput();
        csManager.obj_uiboss.Send(nameof(csUI.PlayerSubwayActive), station);
    }
}
