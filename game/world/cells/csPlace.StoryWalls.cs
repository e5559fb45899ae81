namespace Tallowmark;

/// <summary>Walls that close a way until the story opens it. They stand beside the place, not in it, and go back with it.</summary>
public abstract partial class csPlace
{
    readonly List<SceneObject> obj_wall = [];

    protected void ProWallGen()
    {
        obj_wall.Clear();
        foreach (var marker in Marked("Pro", csUsePro.StandsIn)) obj_wall.Add(Raise("UsePro", marker, nameof(csUsePro.SetWall)));
    }

    /// <summary>The story has gone on: some of the walls may open.</summary>
    public void UseProReset()
    {
        foreach (var wall in obj_wall) wall.Send(nameof(csUsePro.OnOffCheck));
    }

    /// <summary>The markers of what belongs here: templates stand in many places and mark what belongs to any of them.</summary>
    protected IEnumerable<csGenGizmo> Marked(string group, Func<string, int, bool> standsIn)
    {
        foreach (var spot in Object.Find(group)?.Children ?? [])
            if (spot.Get<csGenGizmo>() is { } marker && standsIn(TableName, marker.item_index)) yield return marker;
    }

    protected static SceneObject Raise(string name, csGenGizmo marker, string message)
    {
        var wall = csBank.Take(name);
        (wall.Position, wall.Angles, wall.LocalScale) = (marker.Object.Position, marker.Object.Angles, Vector3.One);
        wall.SetActive(true);
        wall.Send(message, marker.item_index);
        return wall;
    }

    protected virtual void ReturnGates() => GiveAll("UsePro", obj_wall);

    protected static void GiveAll(string name, List<SceneObject> walls)
    {
        foreach (var wall in walls) csBank.Give(name, wall);
        walls.Clear();
    }
}
