namespace Wick;

/// <summary>
/// The one shape that all colliders are in the world: a turned box with rounded edges. Without extents it is a sphere,
/// with one it is a capsule, without rounding a box.
/// </summary>
readonly struct Solid
{
    /// <summary>Closer than this is a touch.</summary>
    const float Touch = 0.0005f;

    public readonly Vector3 Center, Half;
    public readonly float Round;
    readonly Vector3 x, y, z;

    public Solid(Vector3 center, Quaternion rotation, Vector3 half, float round)
    {
        Center = center;
        Half = half;
        Round = round;
        x = Vector3.Transform(Vector3.UnitX, rotation);
        y = Vector3.Transform(Vector3.UnitY, rotation);
        z = Vector3.Transform(Vector3.UnitZ, rotation);
    }

    /// <summary>How far the shape reaches from its middle along the world's axes.</summary>
    public Vector3 Reach => Vector3.Abs(x) * Half.X + Vector3.Abs(y) * Half.Y + Vector3.Abs(z) * Half.Z + new Vector3(Round);

    /// <summary>A capsule's straight part as start and way; what a sphere has of it is a point.</summary>
    public (Vector3 Start, Vector3 Along) Core => (Center - y * Half.Y, y * (2 * Half.Y));

    public Vector3 ToLocal(Vector3 way) => new(Vector3.Dot(way, x), Vector3.Dot(way, y), Vector3.Dot(way, z));

    public Vector3 ToWorld(Vector3 way) => x * way.X + y * way.Y + z * way.Z;

    /// <summary>
    /// The room between this shape and a line from a point along a way, negative inside. The normal points to the line,
    /// <paramref name="on"/> is the place on the line that comes nearest.
    /// </summary>
    public float Gap(Vector3 start, Vector3 along, out Vector3 normal, out Vector3 on)
    {
        var from = ToLocal(start - Center);
        var way = ToLocal(along);
        float part = along == Vector3.Zero ? 0 : Nearest(from, way);
        var place = from + way * part;
        var outside = place - Vector3.Clamp(place, -Half, Half);
        float distance = outside.Length();
        on = start + along * part;
        if (distance > 1e-6f)
        {
            normal = ToWorld(outside / distance);
            return distance - Round;
        }
        // The line runs through the core: the shortest way out is through the nearest side.
        var depth = Half - Vector3.Abs(place);
        if (depth.X <= depth.Y && depth.X <= depth.Z) normal = place.X < 0 ? -x : x;
        else if (depth.Z <= depth.Y) normal = place.Z < 0 ? -z : z;
        else normal = place.Y < 0 ? -y : y;
        return -MathF.Min(depth.X, MathF.Min(depth.Y, depth.Z)) - Round;
    }

    /// <summary>The first touch of a line with a radius that moves in a direction. A radius and a length of 0 make it a ray.</summary>
    public bool Sweep(Vector3 start, Vector3 along, float radius, Vector3 direction, float length, out float distance, out Vector3 normal, out Vector3 point)
    {
        distance = 0;
        for (int i = 0; ; i++)
        {
            float gap = Gap(start + direction * distance, along, out normal, out var on) - radius;
            point = on - normal * (gap + radius);
            if (gap < Touch) return true;
            // Both shapes are convex: they can't meet before the plane between them is crossed.
            float closing = -Vector3.Dot(normal, direction);
            if (closing <= 0 || i == 32) return false;
            distance += gap / closing;
            if (distance > length) return false;
        }
    }

    /// <summary>A ray that starts outside; one that starts inside passes.</summary>
    public bool Ray(Vector3 from, Vector3 direction, float length, out float distance, out Vector3 normal)
    {
        if (Round > 0) return Sweep(from, Vector3.Zero, 0, direction, length, out distance, out normal, out _) && distance > 0;

        Vector3 start = ToLocal(from - Center), way = ToLocal(direction);
        // Along a side that it doesn't move toward, a ray is in for ever or never.
        Vector3 over = new(Over(way.X), Over(way.Y), Over(way.Z));
        Vector3 a = (-Half - start) * over, b = (Half - start) * over;
        Vector3 near = Vector3.Min(a, b), far = Vector3.Max(a, b);
        distance = MathF.Max(near.X, MathF.Max(near.Y, near.Z));
        normal = distance == near.X ? x * -MathF.Sign(way.X) : distance == near.Y ? y * -MathF.Sign(way.Y) : z * -MathF.Sign(way.Z);
        return distance >= 0 && distance <= MathF.Min(length, MathF.Min(far.X, MathF.Min(far.Y, far.Z)));
    }

    /// <summary>The first touch of a box that moves without turning.</summary>
    public bool SweepBox(in Solid box, Vector3 direction, float length, out float distance, out Vector3 normal, out Vector3 point)
    {
        if (Round > 0)
        {
            // Seen from the box, this capsule comes the other way.
            var (start, along) = Core;
            bool met = box.Sweep(start, along, Round, -direction, length, out distance, out normal, out point);
            normal = -normal;
            point += direction * distance;
            return met;
        }

        distance = 0;
        normal = -direction;
        point = default;
        float leave = length;
        var between = Center - box.Center;
        ReadOnlySpan<Vector3> mine = [x, y, z], its = [box.x, box.y, box.z];
        for (int i = 0; i < 15; i++)
        {
            var axis = i < 3 ? mine[i] : i < 6 ? its[i - 3] : Vector3.Cross(mine[(i - 6) / 3], its[(i - 6) % 3]);
            if (axis.LengthSquared() < 1e-6f) continue;
            float room = Vector3.Dot(between, axis), speed = Vector3.Dot(direction, axis);
            float reach = Along(axis) + box.Along(axis);
            if (MathF.Abs(speed) < 1e-9f)
            {
                if (MathF.Abs(room) > reach) return false;
                continue;
            }
            float near = (room - MathF.CopySign(reach, speed)) / speed, far = (room + MathF.CopySign(reach, speed)) / speed;
            if (near > distance)
            {
                distance = near;
                normal = Vector3.Normalize(axis) * -MathF.Sign(speed);
            }
            leave = MathF.Min(leave, far);
            if (distance > leave) return false;
        }
        var local = ToLocal(box.Center + direction * distance - Center);
        point = Center + ToWorld(Vector3.Clamp(local, -Half, Half));
        return true;
    }

    static float Over(float way) => MathF.Abs(way) < 1e-9f ? 1e9f : 1 / way;

    float Along(Vector3 axis) =>
        MathF.Abs(Vector3.Dot(axis, x)) * Half.X + MathF.Abs(Vector3.Dot(axis, y)) * Half.Y + MathF.Abs(Vector3.Dot(axis, z)) * Half.Z;

    /// <summary>Which part of a line comes nearest to the core, 0 to 1. The distance is a valley with one lowest stretch.</summary>
    float Nearest(Vector3 from, Vector3 way)
    {
        if (Slope(from, way, 0, out _) > 0) return 0;
        if (Slope(from, way, 1, out _) < 0) return 1;
        float low = 0, high = 1, part = 0.5f;
        for (int i = 0; i < 16; i++)
        {
            float slope = Slope(from, way, part, out float bend);
            if (MathF.Abs(slope) < 1e-6f) break;
            if (slope > 0) high = part;
            else low = part;
            part -= slope / bend;
            if (!(part > low && part < high)) part = (low + high) / 2;
        }
        return part;
    }

    float Slope(Vector3 from, Vector3 way, float part, out float bend)
    {
        var place = from + way * part;
        var outside = place - Vector3.Clamp(place, -Half, Half);
        var steep = new Vector3(outside.X != 0 ? way.X : 0, outside.Y != 0 ? way.Y : 0, outside.Z != 0 ? way.Z : 0);
        bend = Vector3.Dot(steep, steep);
        return Vector3.Dot(outside, way);
    }
}
