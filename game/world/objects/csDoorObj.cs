using static Master.BuildingType;

namespace Tallowmark;

/// <summary>A door between the street and an interior, or between two interiors. A sign over it says what lies behind.</summary>
public class csDoorObj : csEntrance
{
    static readonly string[] signs = ["Shelter_Ani", "House_Ani", "Field_Ani", "Exit_Ani", "Defence_Ani", "Ammo_Ani"];

    readonly SceneObject[] obj_marker = new SceneObject[signs.Length];

    int num_mytype;

    /// <summary>Where it was put: distances are measured from there.</summary>
    Vector3 vec_this;

    /// <summary>The player is near enough to see the sign.</summary>
    bool ok_active;
    float timing_player;

    GameData.DoorData Record => Use.GIDD(num_myitem);

    protected override void Created()
    {
        Find("Ground_Ani");
        for (int i = 0; i < signs.Length; i++) obj_marker[i] = Object.Need(signs[i]);
    }

    public void SetDoorNum(string num)
    {
        num_myitem = num;
        num_mytype = Record.type;
        vec_this = Object.Position;
        SetMarker();
    }

    /// <summary>The door leads somewhere else than before.</summary>
    public void SetMarker()
    {
        DeActive();
        ActiveObj();
    }

    void DeActive()
    {
        ok_active = false;
        foreach (var marker in obj_marker) marker.SetActive(false);
        ani_groundmarker.Stop();
        light_point.Enabled = false;
    }

    void ActiveObj()
    {
        ok_active = true;
        Object.Need(Sign).SetActive(true);
        ani_groundmarker.Play();
        light_point.Enabled = num_mytype == Shelter;
        ShowKnown(Record.building_conect);
    }

    string Sign => Record.type switch
    {
        Outside when Record.building_conect != "" => "Exit_Ani",
        Outside or FarExit => "Field_Ani",
        Shelter => "Shelter_Ani",
        CartridgeShop => "Ammo_Ani",
        WatchRoom => "Defence_Ani",
        _ => "House_Ani",
    };

    protected override void Frame()
    {
        if (csManager.tr_player == null || num_myitem == "") return;
        if (num_mytype == Shelter) WatchNight();
        timing_player += Time.Delta;
        if (timing_player <= 0.5f) return;
        timing_player = 0;
        bool near = Vector3.Distance(csManager.tr_player.Position, vec_this) < 50;
        if (near && !ok_active) ActiveObj();
        else if (!near && ok_active) DeActive();
        if (near) ShowKnown(Record.building_conect);
    }

    // ---- who comes to it

    /// <summary>The player looks for a door, and this is it.</summary>
    public void ActiveSearchDoor() => csManager.obj_player.Send(nameof(csPlayer.DoorActive), (num_myitem, Object));

    /// <summary>The player only runs into doors in a panic. Other people decide for themselves whether they go in.</summary>
    protected override void Entered(SceneObject other)
    {
        if (other.Tag == "PLAYER" && csManager.obj_player.Get<csPlayer>() is { ok_mental: true }) ActiveSearchDoor();
        else if (other.Tag is "NORMAL" or "SOLDIER" or "OUTLAW" or "TRADER") other.TrySend("NPCInDoor", num_myitem);
    }
}
