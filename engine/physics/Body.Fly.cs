namespace Wick;

public sealed partial class Body
{
    const float Bounce = 0.35f, Friction = 0.5f;

    // Slower than this for half a second, a thing lies still and costs nothing.
    const float Slow = 0.15f, Settle = 0.5f;

    float still;

    static readonly List<Hit> onTheWay = [];

    // What it touches in this step, and did in the one before: only a new touch is told.
    readonly List<Collider> touching = [], touched = [];
    Vector3 before;

    void Fly(Collider shape, float seconds)
    {
        if (still > Settle) return;
        if (Gravity) velocity.Y -= Fall * seconds;
        if (shape.Trigger)
        {
            Object.Position += velocity * seconds;
            return;
        }

        shape.Update();
        var solid = shape.Solid;
        var way = velocity * seconds;
        Space.Find(solid.Center + way / 2, Vector3.Zero, solid.Reach + Vector3.Abs(way) / 2 + new Vector3(solid.Half.Length()), Solids(Object.Layer), near);
        near.RemoveAll(static collider => collider.Trigger);

        var center = solid.Center + Stop(solid.Center, way);
        var turn = Turn(spin * seconds);
        var rotation = Quaternion.Normalize(turn * Object.Rotation);
        solid = new(center, rotation, solid.Half, solid.Round);
        for (int round = 0; round < 4; round++)
            foreach (var collider in near) center += Hit(solid, collider, center);

        bool slow = velocity.LengthSquared() < Slow * Slow && spin.LengthSquared() < 1;
        still = slow ? still + seconds : 0;
        if (still > Settle) velocity = spin = Vector3.Zero;
        Object.Rotation = rotation;
        Object.Position += center - Object.ToWorld(shape.Center);
    }

    /// <summary>A fast thing ends its way at the first surface instead of behind it.</summary>
    static Vector3 Stop(Vector3 from, Vector3 way)
    {
        float length = way.Length();
        if (length < 0.05f) return way;
        float free = length;
        foreach (var collider in near)
            if (collider.Solid.Ray(from, way / length, free, out float distance, out _)) free = MathF.Max(0, distance - Skin);
        return way * (free / length);
    }

    /// <summary>Bounces the corners that are inside another shape off it; answers how far the whole has to move out.</summary>
    Vector3 Hit(in Solid solid, Collider collider, Vector3 center)
    {
        var push = Vector3.Zero;
        float deepest = Skin;
        int corners = solid.Half == Vector3.Zero ? 1 : 8;
        for (int i = 0; i < corners; i++)
        {
            var corner = solid.ToWorld(solid.Half * new Vector3((i & 1) * 2 - 1, (i & 2) - 1, (i & 4) / 2 - 1));
            float depth = Depth(collider.Solid, center, corner, solid.Round, out var normal);
            if (depth <= 0) continue;
            Touch(collider);
            Push(solid, corner - normal * solid.Round, normal);
            if (depth <= deepest) continue;
            deepest = depth;
            push = normal * (depth - Skin);
        }
        return push;
    }

    /// <summary>How deep a corner is in another shape, seen from the middle: behind a thin wall is deep in it, not free.</summary>
    static float Depth(in Solid other, Vector3 center, Vector3 corner, float round, out Vector3 normal)
    {
        float arm = corner.Length();
        if (arm > 0 && other.Ray(center, corner / arm, arm, out float free, out normal))
            return round - Vector3.Dot(corner * (1 - free / arm), normal);
        return round - other.Gap(center + corner, Vector3.Zero, out normal, out _);
    }

    /// <summary>Stops a point of the body that moves into a surface, and slows it along the surface.</summary>
    void Push(in Solid solid, Vector3 arm, Vector3 normal)
    {
        var speed = velocity + Vector3.Cross(spin, arm);
        float into = -Vector3.Dot(speed, normal);
        if (into <= 0) return;
        float push = into * (into > 1 ? 1 + Bounce : 1) / Resistance(solid, arm, normal);
        Kick(solid, arm, normal * push);

        speed = velocity + Vector3.Cross(spin, arm);
        var slide = speed - normal * Vector3.Dot(speed, normal);
        float sliding = slide.Length();
        if (sliding < 1e-4f) return;
        slide /= sliding;
        Kick(solid, arm, slide * -MathF.Min(sliding / Resistance(solid, arm, slide), push * Friction));
    }

    void Kick(in Solid solid, Vector3 arm, Vector3 push)
    {
        velocity += push;
        spin += Turned(solid, Vector3.Cross(arm, push));
    }

    static float Resistance(in Solid solid, Vector3 arm, Vector3 normal) =>
        1 + Vector3.Dot(Vector3.Cross(Turned(solid, Vector3.Cross(arm, normal)), arm), normal);

    /// <summary>The spin that a turning push gives to a box of mass 1.</summary>
    static Vector3 Turned(in Solid solid, Vector3 push)
    {
        var size = solid.Half + new Vector3(solid.Round);
        size *= size;
        var inertia = new Vector3(size.Y + size.Z, size.X + size.Z, size.X + size.Y) / 3;
        return solid.ToWorld(solid.ToLocal(push) / inertia);
    }

    static Quaternion Turn(Vector3 angles)
    {
        float angle = angles.Length();
        return angle < 1e-6f ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(angles / angle, angle);
    }

    // ---- whom it tells

    void Touch(Collider collider)
    {
        if (touching.Contains(collider)) return;
        touching.Add(collider);
        if (!touched.Contains(collider)) Contacts.Strike(Shape!, collider);
    }

    /// <summary>A flying trigger is told about solid things and characters between where it was and where it is.</summary>
    internal void FindContacts()
    {
        if (Object.Layer == Layer.Debris && Shape is { Trigger: true, Awake: true } shape) Pass(shape);
        if (still > Settle) return;
        touched.Clear();
        touched.AddRange(touching);
        touching.Clear();
    }

    void Pass(Collider shape)
    {
        var place = Object.Position;
        var way = place - before;
        // Standing still it still touches what comes to it.
        if (way.LengthSquared() < 1e-6f) way = new(0, -0.001f, 0);
        shape.Update();
        float radius = MathF.Max(shape.Solid.Round, shape.Solid.Half.X);
        Physics.SweepSphereAll(before, radius, way, way.Length(), Solids(Layer.Debris) | 1 << Layer.Usable, onTheWay, Object);
        foreach (var hit in onTheWay)
            if (!hit.Collider.Trigger || hit.Object.Layer == Layer.Character && hit.Object.Get<Body>() != null) Touch(hit.Collider);
        before = place;
    }
}
