namespace Tallowmark;

/// <summary>Writes down what is here, and gives everything back to the pool at the end.</summary>
public abstract partial class csPlace
{
    /// <summary>
    /// How many of the saved people were here when the list was last written. Those behind them have come in since, by doors
    /// elsewhere, and will be met on the next visit.
    /// </summary>
    protected int num_written;

    /// <summary>A place that is still being filled is first filled to the end.</summary>
    protected virtual void FinishFilling() { }

    /// <summary>Makes the saved lists say what stands here now. Nothing else changes.</summary>
    public void Collect()
    {
        FinishFilling();
        var guests = ClearLists();
        foreach (var person in tr_char.Children)
        {
            if (person.Get<csHero>() != null || IsDead(person)) continue;
            person.Send(nameof(csHuman.SetThis), (Object, Indoors));
            if (person.Get<csZombieDefence>() == null) Save(person);
        }
        foreach (var thing in tr_obj.Children) SaveThing(thing);
        AddGuests(guests);
    }

    /// <summary>The player has gone: everything is written down and given back, at last the place itself.</summary>
    public virtual void ReturnBank()
    {
        FinishFilling();
        var guests = ClearLists();
        List<SceneObject> leaving = [];
        foreach (var person in tr_char.Children)
        {
            if (person.Get<csHero>() != null) continue;
            leaving.Add(person);
            if (!IsDead(person)) Save(person);
        }
        foreach (var thing in tr_obj.Children)
        {
            leaving.Add(thing);
            Leave(thing);
        }
        AddGuests(guests);
        foreach (var one in leaving) one.Send("ReturnBank");
        foreach (var effect in tr_eff.Children) csBank.Give(effect.Name, effect);
        ReturnGates();
        csBank.BankMapInOut(name_bank, 1, Object);
    }

    /// <summary>Writes down a thing that is about to leave with the place.</summary>
    protected virtual void Leave(SceneObject thing)
    {
        if (thing.Get<csActveObj>() is { } box && Use.GID(box.num_myitem) is { activeinfo.index: PlayerCorpse }) thing.Find("Obj")?.SetActive(true);
        SaveThing(thing);
    }

    /// <summary>Answers who has come in since they were written.</summary>
    List<string> ClearLists()
    {
        var guests = Saved.People[num_written..];
        Saved.People.Clear();
        Saved.Things.Clear();
        return guests;
    }

    void AddGuests(List<string> guests)
    {
        num_written = Saved.People.Count;
        Saved.People.AddRange(guests);
    }

    static bool IsDead(SceneObject person) => person.Get<CapsuleCollider>() is not { Enabled: true };

    void Save(SceneObject person)
    {
        if (person.Get<csHuman>() is not { } human || Use.CCD(human.num_mychar) is not { } record) return;
        Write(record.pos, person.LocalPosition);
        Saved.People.Add(human.num_mychar);
    }

    /// <summary>Bombs, lures and the like have no record and are gone afterwards.</summary>
    void SaveThing(SceneObject thing)
    {
        var id = ItemOf(thing);
        if (Use.GID(id) is not { } record) return;
        Write(record.pos, thing.LocalPosition);
        Write(record.rot, thing.LocalAngles);
        Saved.Things.Add(id);
    }

    protected static string ItemOf(SceneObject thing) =>
        thing.Get<csDropObj>()?.num_myitem ?? thing.Get<csActveObj>()?.num_myitem ?? thing.Get<csEntrance>()?.num_myitem ?? "";

    protected static void Write(GameData.Vector3Save record, Vector3 value) => record.SetVector3(value.X, value.Y, value.Z);
}
