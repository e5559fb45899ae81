namespace Tallowmark;

/// <summary>Looks for free ground, a bounded number of times.</summary>
public abstract partial class csPlace
{
    protected static readonly int Ground = Layer.Mask(Layer.Ground);

    static readonly int Walls = Layer.Mask(Layer.Wall, Layer.Building);

    /// <summary>What a box must keep away from, and what a person must.</summary>
    protected static readonly int Boxes = Layer.Mask(Layer.Wall, Layer.Building, Layer.Usable, Layer.Prop), People = Boxes | Layer.Mask(Layer.Door);

    /// <summary>Rays begin this high above the place and are this long.</summary>
    protected abstract (float Height, float Length) Sky { get; }

    /// <summary>Free ground for something as big as a box, in the world; null when none was found.</summary>
    protected abstract Vector3? RePos();

    /// <summary>Tries one drawn point after another until the ground below it is free.</summary>
    protected Vector3? FreeSpot(int tries, Func<int, Vector3> draw, int free, int ray = 0, float room = 2.5f)
    {
        for (int i = 0; i < tries; i++)
        {
            var from = draw(i) + new Vector3(0, Sky.Height, 0);
            if (csManager.FreeGround(from, Sky.Length, ray == 0 ? Ground : ray, free, room) is { } spot) return spot;
        }
        return null;
    }

    /// <summary>The nearest free ground in this place that no wall keeps one from, else the nearest of all; the same spot if there is none.</summary>
    protected Vector3 FreeGroundNear(Vector3 place)
    {
        Vector3 here = Object.ToWorld(place), chest = new(0, 1, 0);
        Vector3? nearest = null;
        for (int ring = 1; ring < 16; ring++)
            for (int step = 0; step < 4 + 2 * ring; step++)
            {
                var (sin, cos) = MathF.SinCos(step * MathF.Tau / (4 + 2 * ring));
                var from = here + new Vector3(cos * ring, 0, sin * ring) with { Y = Sky.Height };
                if (csManager.FreeGround(from, Sky.Length, Ground, Boxes, room: 1.3f) is not { } spot) continue;
                if (!Physics.Ray(here + chest, spot - here, Vector3.Distance(here, spot), Walls, out _)) return Object.ToLocal(spot);
                nearest ??= spot;
            }
        return nearest is { } other ? Object.ToLocal(other) : place;
    }

    protected virtual Vector3 Anywhere(int attempt) => Object.Position + new Vector3(Rand.Range(-50f, 50f), 0, Rand.Range(-50f, 50f));

    protected static Vector3 Near(Vector3 middle, int reach) => middle + new Vector3(Rand.Range(-reach, reach), 0, Rand.Range(-reach, reach));
}
