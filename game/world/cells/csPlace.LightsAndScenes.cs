namespace Tallowmark;

/// <summary>Which lights burn here, and which scenes play.</summary>
public abstract partial class csPlace
{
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

    /// <summary>Whether a document's table row puts it, or the scene of the same number, into this place.</summary>
    bool Holds(BaseData.JournalInfo row) => row.gentype == (Indoors ? 2 : 1) && row.genname == TableName;
}
