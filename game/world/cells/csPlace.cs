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

    protected override void Created()
    {
        tr_char = Object.Need("Char");
        tr_obj = Object.Need("Obj");
        tr_new = Object.Need("New");
        tr_light = Object.Need("Light");
        tr_eff = Object.Need("Eff");
        tr_event = Object.Find("Event");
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
