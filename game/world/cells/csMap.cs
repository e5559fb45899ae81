using System.Collections;

namespace Tallowmark;

/// <summary>One live cell of the city. It fills over a few frames and says when it is ready.</summary>
public partial class csMap : csPlace
{
    /// <summary>So many things cost a frame each; the rest comes at once.</summary>
    const int SlowThings = 6;

    public string num_mymap = "";

    /// <summary>The cell is filled.</summary>
    public bool ok_loading;

    /// <summary>The yard.</summary>
    public bool ok_defence;

    IEnumerator? filling;
    Routine? routine;

    protected override bool Indoors => false;

    GameData.MapInfo Record => Use.GetMapInfo(num_mymap)!;

    protected override (List<string> People, List<string> Things) Saved => (Record.charlist, Record.itemlist);

    protected override string TableName => num_mymap;

    public void NewGen(string id)
    {
        Begin(id);
        Record.time = 0;
        GenGates();
        Run(NewGen_Co());
    }

    public void OldGen(string id)
    {
        Begin(id);
        if (ok_loading) return;
        // Before what lies here: it must end up on the right side of them.
        GenGates();
        Run(OldGen_Co());
    }

    void Begin(string id)
    {
        num_mymap = id;
        int template = Use.GetMapList(id)!.mapnum;
        name_bank = "Map_" + template;
        ok_defence = template == 2999;
        num_written = Record.charlist.Count;
    }

    void Run(IEnumerator steps)
    {
        ok_loading = false;
        filling = ToTheEnd(steps);
        routine = Start(filling);
    }

    /// <summary>Whatever fails on the way, the cell gets its last touches, and nobody is kept waiting for it.</summary>
    IEnumerator ToTheEnd(IEnumerator steps)
    {
        for (bool more = true; more;)
        {
            more = false;
            Try("the rest", () => more = steps.MoveNext());
            if (more) yield return null;
        }
        Try("light", LightActive);
        Try("scenes", EventActive);
        Try("supply", SupplyActive);
        ok_loading = true;
    }

    protected override void FinishFilling()
    {
        if (ok_loading || filling == null) return;
        Stop(routine);
        while (filling.MoveNext()) { }
    }

    void GenGates()
    {
        Try("walls", ProWallGen);
        Try("barricades", DestoryGen);
    }

    IEnumerator NewGen_Co()
    {
        var markers = Markers();
        for (int i = 0; i < markers.Count; i++)
        {
            Fill(markers[i]);
            if (i < SlowThings - 1 && markers[i].choice == csGenGizmo.Choice.Item) yield return null;
        }
    }

    public override void ReturnBank()
    {
        base.ReturnBank();
        ok_loading = false;
    }

    protected override void NowHere(string id, SceneObject thing)
    {
        Write(Use.GID(id)!.pos, thing.LocalPosition);
        Record.itemlist.Add(id);
    }
}
