namespace Tallowmark;

/// <summary>
/// What a cell of the city and an interior have in common. The component sits on the place's object while the place is
/// live and owns everything in it: it fills the place on the first visit, brings things back on later ones, writes down
/// what is there, and gives everything back to the pool when the player has gone.
/// </summary>
public abstract partial class csPlace : Component
{
    protected SceneObject tr_char, tr_obj, tr_new, tr_light, tr_eff;
    protected SceneObject? tr_event;

    /// <summary>The queue of the pool that the place itself goes back to.</summary>
    protected string name_bank = "";

    protected abstract bool Indoors { get; }

    /// <summary>Ids of the people and the things that belong to the place while it isn't live.</summary>
    protected abstract (List<string> People, List<string> Things) Saved { get; }

    /// <summary>What the tables call this place: the id of a cell, the row of a building.</summary>
    protected abstract string TableName { get; }

    /// <summary>Whether a document's table row puts it, or the scene of the same number, into this place.</summary>
    bool Holds(BaseData.JournalInfo row) => row.gentype == (Indoors ? 2 : 1) && row.genname == TableName;

    protected override void Created()
    {
        tr_char = Object.Need("Char");
        tr_obj = Object.Need("Obj");
        tr_new = Object.Need("New");
        tr_light = Object.Need("Light");
        tr_eff = Object.Need("Eff");
        tr_event = Object.Find("Event");
    }

    /// <summary>Decides anew which lights, fires and clouds are on. Some always are, most by chance.</summary>
    public void LightActive()
    {
        foreach (var light in tr_light.Children)
        {
            bool always = light.Name is "Light" or "Fire" or "Virus_F" || light.Name == "Virus_N" && Indoors;
            if (always || Rand.Range(0, 3) == 0) light.Send("Active", !Indoors);
            else light.Send("Reset");
        }
    }

    /// <summary>
    /// Switches on the scenes that play here, and what bears this place's name. Templates stand in many places and carry those of
    /// all of them.
    /// </summary>
    protected void EventActive()
    {
        if (tr_event == null) return;
        foreach (var trigger in tr_event.Children)
        {
            bool here = trigger.Name == TableName || trigger.Get<csEvent>() is { } scene && Use.GetJournal(scene.num_myevent) is { } row && Holds(row);
            trigger.SetActive(here);
            if (here && trigger.Get<BoxCollider>() is { } volume) volume.Enabled = true;
        }
    }

    public void SetLife()
    {
        if (tr_char.ChildCount > 0) tr_char.Broadcast(nameof(csHuman.SetLifeStateOption));
    }

    /// <summary>One thing that fails is named in the log; the rest of the place goes on without it.</summary>
    protected void Try(string what, Action act)
    {
        try { act(); }
        catch (Exception error) { Log.Error($"{Object}: {what} is left out: {error}"); }
    }
}
