namespace Tallowmark;

/// <summary>The interior that the player is in. It is filled within the message that shows it.</summary>
public partial class csBuilding : csPlace
{
    public string num_mybuilding = "";

    /// <summary>Where one comes in and goes out.</summary>
    Vector3 vec_doorexit;

    protected override bool Indoors => true;

    GameData.BuildingInfo Record => Use.GetBuildingInfo(num_mybuilding)!;

    /// <summary>Ordinary buildings and special houses: people come and go, things get lost.</summary>
    bool IsOpen => Record.type is BuildingType.House or BuildingType.StoryHouse;

    protected override (List<string> People, List<string> Things) Saved => (Record.charlist, Record.itemlist);

    protected override string TableName => Record.index.ToString();

    protected override void Created()
    {
        base.Created();
        foreach (var spot in tr_new.Children)
        {
            if (spot.Get<csGenGizmo>() is not { itemtype: csGenGizmo.ItemType.Door, item_index: 0 }) continue;
            vec_doorexit = spot.Position;
            break;
        }
    }

    public void NewGen(string id)
    {
        Begin(id);
        Record.time = 0;
        foreach (var marker in Markers()) Fill(marker);
        WelcomeEarlier();
        Ready();
    }

    public void OldGen(string id)
    {
        Begin(id);
        foreach (var person in Record.charlist.ToArray())
            if (Use.CCD(person) is { } character) Try($"character {person}", () => Restore(person, character));
        foreach (var thing in Record.itemlist.ToArray())
            if (Use.GID(thing) is { } item) Restore(thing, item);
        if (IsOpen && Use.isMBOpen(id)) Try("newcomers", LongTimeGen);
        Ready();
    }

    void Begin(string id)
    {
        num_mybuilding = id;
        name_bank = "Building_" + Record.index;
        num_written = Record.charlist.Count;
    }

    void Ready()
    {
        Try("light", LightActive);
        Try("scenes", EventActive);
        Try("walls", ProWallGen);
        Try("story", StoryChecks);
    }

    /// <summary>People who came in from the street before the player ever did. Small rooms have space for them only by the door.</summary>
    void WelcomeEarlier()
    {
        foreach (var id in Record.charlist)
        {
            if (Use.CCD(id) is not { } character) continue;
            var place = FreeSpot(20, Anywhere, People, Layer.All) is { } spot ? Object.ToLocal(spot) : AwayFromDoor(Vector3.Zero);
            Try($"character {id}", () => Appear(id, character.chartype, place, TurnAt(place), dead: Rand.Range(0, 100) <= 3));
        }
    }

    void Restore(string id, GameData.CharacterInfo character)
    {
        int roll = Stays(character) ? 100 : Rand.Range(0, 100);
        Barter.Renew(character);
        var place = AwayFromDoor(character.pos.ToVector());
        var person = Appear(id, character.chartype, place, TurnAt(place), dead: roll < 4);
        if (roll is < 4 or > 7) return;
        // Gone out into the street meanwhile.
        csManager.mapinfo[1, 1].map?.Send(nameof(csMap.DoorOut), person);
    }

    /// <summary>Who has no place yet gets one near the door, and nobody stands right before it.</summary>
    Vector3 AwayFromDoor(Vector3 place)
    {
        if (place.LengthSquared() <= 0.01f) place = Object.ToLocal(DoorInGen(vec_doorexit));
        for (int i = 0; i < 21 && Vector3.Distance(Object.ToWorld(place), vec_doorexit) <= 2; i++) place = Object.ToLocal(DoorInGen(vec_doorexit));
        return place;
    }

    /// <summary>Nobody has their eyes on the door: who comes in has a moment to look round.</summary>
    protected override Vector3 TurnAt(Vector3 place)
    {
        var away = place - Object.ToLocal(vec_doorexit);
        return new(0, MathF.Atan2(away.X, away.Z) * 180 / MathF.PI + Rand.Range(-45, 46), 0);
    }
}
