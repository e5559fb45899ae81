namespace Wick;

readonly partial struct Solid
{
    /// <summary>Closer than this is a touch.</summary>
    const float Touch = 0.0005f;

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
}
