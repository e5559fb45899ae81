namespace Wick;

/// <summary>
/// Questions to the scene. They find enabled colliders of active objects on the mask's layers, triggers included, exactly
/// as things stand at that moment. Directions need no length of their own; a zero direction finds nothing.
/// Lists are emptied first and sorted by distance; all results are in before the caller moves or removes anything.
/// </summary>
public static partial class Physics
{
    static readonly List<Collider> near = [];
    static readonly List<Hit> hits = [];
    static readonly List<(float Distance, int Number, SceneObject Object)> around = [];

    // What stands in a walker's way is solid somewhere between these heights. People step over what is lower.
    static readonly Vector3 shins = new(0, 0.8f, 0), shinsToHead = new(0, 1.4f, 0);

    /// <summary>The nearest thing on a line. What holds the start is passed over: shots begin in their shooter.</summary>
    public static bool Ray(Vector3 from, Vector3 direction, float length, int mask, out Hit hit)
    {
        RayAll(from, direction, length, mask, hits);
        return First(out hit);
    }

    public static int RayAll(Vector3 from, Vector3 direction, float length, int mask, List<Hit> found)
    {
        found.Clear();
        if (!Aim(ref direction)) return 0;
        Space.Find(from, direction * length, Vector3.Zero, mask, near);
        foreach (var collider in near)
            if (collider.Solid.Ray(from, direction, length, out float distance, out var normal))
                found.Add(new(collider.Object, collider, from + direction * distance, normal, distance));
        return Sort(found);
    }

    /// <summary>The first thing that a moving ball meets; what it begins in is met at distance 0.</summary>
    public static bool SweepSphere(Vector3 from, float radius, Vector3 direction, float length, int mask, out Hit hit)
    {
        SweepSphereAll(from, radius, direction, length, mask, hits);
        return First(out hit);
    }

    public static int SweepSphereAll(Vector3 from, float radius, Vector3 direction, float length, int mask, List<Hit> found, SceneObject? self = null) =>
        SweepCapsuleAll(from, from, radius, direction, length, mask, found, self);

    /// <summary>All that a moving capsule meets, but for the caller itself. It is given by the middles of its two round ends.</summary>
    public static int SweepCapsuleAll(Vector3 low, Vector3 high, float radius, Vector3 direction, float length, int mask, List<Hit> found, SceneObject? self = null)
    {
        found.Clear();
        if (!Aim(ref direction)) return 0;
        var along = high - low;
        Space.Find((low + high) / 2, direction * length, Vector3.Abs(along) / 2 + new Vector3(radius), mask, near);
        foreach (var collider in near)
            if (collider.Object != self && collider.Solid.Sweep(low, along, radius, direction, length, out float distance, out var normal, out var point))
                found.Add(new(collider.Object, collider, point, normal, distance));
        return Sort(found);
    }

    /// <summary>All that a moving box meets, but for the caller itself. It keeps its turn.</summary>
    public static int SweepBoxAll(Vector3 center, Vector3 half, Quaternion rotation, Vector3 direction, float length, int mask, List<Hit> found, SceneObject? self = null)
    {
        found.Clear();
        if (!Aim(ref direction)) return 0;
        Solid box = new(center, rotation, half, 0);
        Space.Find(center, direction * length, box.Reach, mask, near);
        foreach (var collider in near)
            if (collider.Object != self && collider.Solid.SweepBox(box, direction, length, out float distance, out var normal, out var point))
                found.Add(new(collider.Object, collider, point, normal, distance));
        return Sort(found);
    }

    /// <summary>The objects of all colliders that a ball touches, the nearest first, the caller's own too, once for each collider.</summary>
    public static int Overlap(Vector3 center, float radius, int mask, List<SceneObject> found)
    {
        found.Clear();
        around.Clear();
        Space.Find(center, Vector3.Zero, new(radius), mask, near);
        foreach (var collider in near)
            if (collider.Solid.Gap(center, Vector3.Zero, out _, out _) <= radius)
                around.Add((Vector3.DistanceSquared(collider.Object.Position, center), collider.Number, collider.Object));
        around.Sort(static (a, b) => a.Distance != b.Distance ? a.Distance.CompareTo(b.Distance) : a.Number - b.Number);
        foreach (var (_, _, thing) in around) found.Add(thing);
        return found.Count;
    }

    /// <summary>Whether a ball touches anything at all.</summary>
    public static bool IsFree(Vector3 center, float radius, int mask)
    {
        Space.Find(center, Vector3.Zero, new(radius), mask, near);
        foreach (var collider in near)
            if (collider.Solid.Gap(center, Vector3.Zero, out _, out _) <= radius) return false;
        return true;
    }

    /// <summary>Whether a person can stand there.</summary>
    internal static bool HasRoom(Vector3 feet, float radius, int mask)
    {
        Vector3 start = feet + shins, along = shinsToHead;
        Space.Find(start + along / 2, Vector3.Zero, along / 2 + new Vector3(radius), mask, near);
        foreach (var collider in near)
            if (!collider.Trigger && collider.Solid.Gap(start, along, out _, out _) < radius) return false;
        return true;
    }

    /// <summary>Whether a person gets from one place to another in a straight line.</summary>
    internal static bool IsWayFree(Vector3 from, Vector3 to, float radius, int mask)
    {
        var direction = to - from;
        float length = direction.Length();
        if (!Aim(ref direction)) return true;
        Vector3 start = from + shins, along = shinsToHead;
        Space.Find(start + along / 2, direction * length, along / 2 + new Vector3(radius), mask, near);
        foreach (var collider in near)
            if (!collider.Trigger && collider.Solid.Sweep(start, along, radius, direction, length, out _, out _, out _)) return false;
        return true;
    }

    static bool Aim(ref Vector3 direction)
    {
        float length = direction.Length();
        if (!(length > 1e-6f)) return false;
        direction /= length;
        return true;
    }

    static bool First(out Hit hit)
    {
        hit = hits.Count > 0 ? hits[0] : default;
        return hits.Count > 0;
    }

    static int Sort(List<Hit> found)
    {
        if (found.Count > 1)
            found.Sort(static (a, b) => a.Distance != b.Distance ? a.Distance.CompareTo(b.Distance) : a.Collider.Number - b.Collider.Number);
        return found.Count;
    }
}

/// <summary>What a ray or a sweep met. The normal points away from what was hit; distance 0 means "began in it".</summary>
public readonly record struct Hit(SceneObject Object, Collider Collider, Vector3 Point, Vector3 Normal, float Distance);
