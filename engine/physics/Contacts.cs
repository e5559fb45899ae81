namespace Wick;

/// <summary>
/// Who came to whom. Characters and sensors are looked for in volumes and doors after each step; everything found is
/// told at the end, unless the telling itself has switched it off meanwhile.
/// </summary>
static class Contacts
{
    readonly record struct Meeting(Collider Told, Collider Other, bool Solid, bool Mutual);

    static readonly int volumes = Layer.Mask(Layer.Volume, Layer.Door);

    static readonly List<Collider> sensors = [], near = [];
    static readonly List<Meeting> meetings = [];

    /// <summary>Keeps an eye on the colliders that notice doors.</summary>
    public static void Watch(Collider collider)
    {
        sensors.Remove(collider);
        if (collider.Awake && collider.Object.Layer == Layer.Sensor) sensors.Add(collider);
    }

    /// <summary>A flying thing touched something: it alone is told.</summary>
    public static void Strike(Collider flying, Collider struck) => meetings.Add(new(flying, struck, Solid: !flying.Trigger, Mutual: false));

    public static void Find()
    {
        Space.Measure();
        foreach (var body in Physics.Bodies)
        {
            body.FindContacts();
            if (body.Object.Layer == Layer.Character && body.Shape is CapsuleCollider capsule)
                Visit(capsule, volumes, counts: capsule is { Awake: true, Trigger: false });
        }
        foreach (var sensor in sensors) Visit(sensor, Layer.Mask(Layer.Door), counts: true);
    }

    public static void Tell()
    {
        foreach (var (told, other, solid, mutual) in meetings)
        {
            if (!told.Awake || !other.Awake) continue;
            Tell(told.Object, other.Object, solid);
            if (mutual && told.Awake && other.Awake) Tell(other.Object, told.Object, solid);
        }
        meetings.Clear();
    }

    /// <summary>
    /// Finds the volumes that somebody has newly come into. Being switched off doesn't take them out: only leaving does,
    /// or the volume's own switch.
    /// </summary>
    static void Visit(Collider visitor, int mask, bool counts)
    {
        var inside = visitor.Inside ??= [];
        if (!visitor.Awake) visitor.Update();
        for (int i = inside.Count - 1; i >= 0; i--)
        {
            var (volume, life) = inside[i];
            if (!volume.Awake || volume.Life != life || !Meet(volume, visitor)) inside.RemoveAt(i);
        }
        if (!counts) return;

        Space.Find(visitor.Solid.Center, Vector3.Zero, visitor.Solid.Reach, mask, near);
        foreach (var volume in near)
        {
            if (inside.Contains((volume, volume.Life)) || !Meet(volume, visitor)) continue;
            inside.Add((volume, volume.Life));
            meetings.Add(new(volume, visitor, Solid: false, Mutual: true));
        }
    }

    static bool Meet(Collider volume, Collider visitor)
    {
        var (start, along) = visitor.Solid.Core;
        return volume.Solid.Gap(start, along, out _, out _) <= visitor.Solid.Round;
    }

    static void Tell(SceneObject told, SceneObject other, bool solid)
    {
        if (solid) told.Notify(nameof(Component.Struck), other, static (component, by) => component.Struck(by));
        else told.Notify(nameof(Component.Entered), other, static (component, who) => component.Entered(who));
    }
}
