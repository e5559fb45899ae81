namespace Wick;

/// <summary>Where an object is: x right, y up, z forward; turned by yaw, then pitch, then roll, in degrees.</summary>
public sealed partial class SceneObject
{
    const float ToRadians = MathF.PI / 180;

    Vector3 localPosition, localAngles, localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity;
    bool anglesStale, worldStale = true;
    Matrix4x4 world;
    Quaternion worldRotation;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value) return;
            localPosition = value;
            PoseChanged();
        }
    }

    /// <summary>Pitch, yaw, roll as x, y, z; read back as written, within 0 to 360.</summary>
    public Vector3 LocalAngles
    {
        get
        {
            if (anglesStale)
            {
                localAngles = ToAngles(localRotation);
                anglesStale = false;
            }
            return localAngles;
        }
        set
        {
            value = new(Wrap(value.X), Wrap(value.Y), Wrap(value.Z));
            if (localAngles == value && !anglesStale) return;
            localAngles = value;
            localRotation = ToRotation(value);
            anglesStale = false;
            PoseChanged();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value) return;
            localRotation = value;
            anglesStale = true;
            PoseChanged();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value) return;
            localScale = value;
            PoseChanged();
        }
    }

    public Vector3 Position
    {
        get => parent == null ? localPosition : World.Translation;
        set => LocalPosition = parent == null ? value : parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get
        {
            if (worldStale) ComputeWorld();
            return worldRotation;
        }
        set => LocalRotation = parent == null ? value : Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value);
    }

    public Vector3 Angles
    {
        get => parent == null ? LocalAngles : ToAngles(Rotation);
        set
        {
            if (parent == null || parent.Rotation.IsIdentity) LocalAngles = value;
            else Rotation = ToRotation(value);
        }
    }

    /// <summary>The size in the world, as far as turned parents allow to say it in three numbers.</summary>
    public Vector3 Scale => parent == null ? localScale : parent.Scale * localScale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>From this object's own space to the world's.</summary>
    public ref readonly Matrix4x4 World
    {
        get
        {
            if (worldStale) ComputeWorld();
            return ref world;
        }
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, World);

    public Vector3 ToLocal(Vector3 point) =>
        Matrix4x4.Invert(World, out var inverse) ? Vector3.Transform(point, inverse) : point - Position;

    /// <summary>Turns the object's forward axis toward a point.</summary>
    public void LookAt(Vector3 point)
    {
        var way = point - Position;
        if (way.LengthSquared() < 1e-10f) return;
        float flat = MathF.Sqrt(way.X * way.X + way.Z * way.Z);
        Angles = new(MathF.Atan2(-way.Y, flat) / ToRadians, MathF.Atan2(way.X, way.Z) / ToRadians, 0);
    }

    public static Quaternion ToRotation(Vector3 angles) =>
        Quaternion.CreateFromYawPitchRoll(angles.Y * ToRadians, angles.X * ToRadians, angles.Z * ToRadians);

    /// <summary>Computed angles are rounded to a thousandth, for callers count quarter turns.</summary>
    public static Vector3 ToAngles(Quaternion rotation)
    {
        var forward = Vector3.Transform(Vector3.UnitZ, rotation);
        float pitch = MathF.Asin(Math.Clamp(-forward.Y, -1, 1));
        if (MathF.Abs(forward.Y) > 0.99999f)
        {
            // Looking straight up or down, yaw and roll are one turn: all of it is given to the yaw.
            var right = Vector3.Transform(Vector3.UnitX, rotation);
            return new(Round(pitch), Round(MathF.Atan2(-right.Z, right.X)), 0);
        }
        float yaw = MathF.Atan2(forward.X, forward.Z);
        float roll = MathF.Atan2(Vector3.Transform(Vector3.UnitX, rotation).Y, Vector3.Transform(Vector3.UnitY, rotation).Y);
        return new(Round(pitch), Round(yaw), Round(roll));
    }

    static float Round(float radians) => Wrap(MathF.Round(radians / ToRadians, 3));

    static float Wrap(float degrees)
    {
        if (degrees is >= 0 and < 360) return degrees;
        degrees %= 360;
        if (degrees < 0) degrees += 360;
        return degrees >= 360 ? 0 : degrees;
    }

    void Place(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        PoseChanged();
        var above = parent?.Scale ?? Vector3.One;
        LocalScale = new(Over(scale.X, above.X), Over(scale.Y, above.Y), Over(scale.Z, above.Z));
        if (Rotation != rotation) Rotation = rotation;
        Position = position;

        static float Over(float size, float by) => by == 0 ? size : size / by;
    }

    void ComputeWorld()
    {
        var local = Matrix4x4.CreateFromQuaternion(localRotation);
        local.M11 *= localScale.X; local.M12 *= localScale.X; local.M13 *= localScale.X;
        local.M21 *= localScale.Y; local.M22 *= localScale.Y; local.M23 *= localScale.Y;
        local.M31 *= localScale.Z; local.M32 *= localScale.Z; local.M33 *= localScale.Z;
        local.Translation = localPosition;
        if (parent == null)
        {
            world = local;
            worldRotation = localRotation;
        }
        else
        {
            world = local * parent.World;
            worldRotation = parent.worldRotation * localRotation;
        }
        worldStale = false;
    }

    /// <summary>An object's world pose is fresh only while its parents' are, so a stale one has only stale ones below it.</summary>
    void PoseChanged()
    {
        if (worldStale) return;
        worldStale = true;
        foreach (var component in components) component.Moved();
        foreach (var child in children) child.PoseChanged();
    }
}
