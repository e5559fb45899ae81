namespace Wick;

public sealed partial class Body
{
    /// <summary>What a walker steps up by itself, on ground.</summary>
    internal const float Climb = 0.6f;

    // A walker sinks in by this much, so that it keeps touching what it stands on.
    const float Skin = 0.005f;

    // Steeper than this (about 53 degrees) nobody stands.
    const float Flat = 0.6f;

    Vector3 steps;

    /// <summary>
    /// Takes a step. A free walker makes it in the next physics step, as far as walls let it, an upward part included;
    /// a kinematic one is there at once, feet on the ground.
    /// </summary>
    public void MoveBy(Vector3 delta)
    {
        if (!kinematic)
        {
            steps += delta / (Time.Delta > 0 ? Time.Delta : 1 / 60f);
            return;
        }
        var place = Object.Position + delta;
        if (Physics.Ray(place + Vector3.UnitY, -Vector3.UnitY, 2, Layer.Mask(Layer.Ground), out var ground)) place.Y = ground.Point.Y;
        Object.Position = place;
    }

    /// <summary>The steps made until now are walked; new ones are for the next time.</summary>
    internal void EndSteps() => steps = Vector3.Zero;

    void Walk(CapsuleCollider capsule, float seconds)
    {
        if (Gravity) velocity.Y = MathF.Max(velocity.Y - Fall * seconds, -30);
        var way = (steps + velocity) * seconds;
        if (!float.IsFinite(way.LengthSquared())) return;

        capsule.Update();
        var (start, along) = capsule.Solid.Core;
        float radius = capsule.Solid.Round;
        Space.Find(start + along / 2 + way / 2, Vector3.Zero, capsule.Solid.Reach + Vector3.Abs(way) / 2 + new Vector3(0.1f), Solids(Object.Layer), near);

        // Never farther than half a body at once, so that no wall is thin enough to slip through.
        int parts = 1 + (int)(way.Length() / (radius * 0.8f));
        var moved = Vector3.Zero;
        for (int part = 0; part < parts; part++)
        {
            moved += way / parts;
            for (int round = 0; round < 3 && PushOut(start, along, radius, ref moved); round++) { }
        }
        if (moved.LengthSquared() > 1e-7f) Object.Position += moved;
    }

    /// <summary>Moves the walker out of everything it is in; false when it was in nothing.</summary>
    bool PushOut(Vector3 start, Vector3 along, float radius, ref Vector3 moved)
    {
        bool pushed = false;
        foreach (var collider in near)
        {
            if (collider.Trigger || collider.Object == Object) continue;
            float depth = radius - collider.Solid.Gap(start + moved, along, out var normal, out var on);
            if (depth <= Skin) continue;
            pushed = true;
            float flat = MathF.Sqrt(normal.X * normal.X + normal.Z * normal.Z);
            var touch = on - normal * (radius - depth);
            float feet = start.Y + moved.Y - radius;

            if (collider.Object.Layer == Layer.Character) Shove(collider.Object, normal, depth, ref moved);
            else if (normal.Y > Flat) Land(depth / normal.Y, ref moved);
            else if (normal.Y > 0 && collider.Object.Layer == Layer.Ground && touch.Y - feet < Climb)
            {
                // Up over the edge of a step, as high as the round end of the capsule rests on it.
                float aside = flat * (radius - depth);
                Land(touch.Y + MathF.Sqrt(radius * radius - aside * aside) - on.Y, ref moved);
            }
            else if (flat < 0.3f)
            {
                moved.Y -= depth;
                velocity.Y = MathF.Min(velocity.Y, 0);
            }
            else moved += new Vector3(normal.X, 0, normal.Z) * ((depth - Skin) / (flat * flat));
        }
        return pushed;
    }

    void Land(float rise, ref Vector3 moved)
    {
        moved.Y += MathF.Max(0, rise - Skin);
        velocity.Y = MathF.Max(velocity.Y, 0);
    }

    /// <summary>Two people in one place: both give way, unless one can't be moved.</summary>
    static void Shove(SceneObject other, Vector3 normal, float depth, ref Vector3 moved)
    {
        normal.Y = 0;
        normal = normal.LengthSquared() > 1e-6f ? Vector3.Normalize(normal) : Vector3.UnitX;
        if (other.Get<Body>() is not { Kinematic: false })
        {
            moved += normal * depth;
            return;
        }
        moved += normal * (depth / 2);
        other.Position -= normal * (depth / 2);
    }
}
