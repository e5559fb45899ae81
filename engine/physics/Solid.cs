namespace Wick;

/// <summary>
/// The one shape that all colliders are in the world: a turned box with rounded edges. Without extents it is a sphere,
/// with one it is a capsule, without rounding a box.
/// </summary>
readonly partial struct Solid
{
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
