namespace Tallowmark.Content;

/// <summary>
/// What one sees in the middle of a crossing, about 9 across. Everybody walks and fights there, so it lies flat. Each
/// district has its own, and one knows where one is without looking up.
/// </summary>
static class Crossings
{
    const int Paint = 0xD9D3C2;

    /// <summary>A boat in a ring: this way to the canal. It was painted when the bridges were already closed.</summary>
    public static void BoatSign(MeshKit kit)
    {
        Ring(kit.Ink(Paint, Surface.Paint), 3.3f, .34f, 40);
        using var sign = kit.At(0, 0, 0, 45);
        Flat(kit, new(-1.9f, -.5f), new(1.9f, -.5f), new(1.3f, -1.3f), new(-1.3f, -1.3f));
        Flat(kit, new(-.1f, -.2f), new(-.1f, 2.1f), new(-1.5f, -.2f));
        Flat(kit, new(.2f, -.2f), new(.2f, 1.7f), new(1.3f, -.2f));
        foreach (float x in new[] { -1.5f, -.5f, .5f, 1.5f }) Flat(kit, new(x, -1.8f), new(x + .42f, -2), new(x, -1.6f), new(x - .42f, -2));
    }

    /// <summary>The sign of a shelter, as it hangs over its door, and where to look for it. The paint is fresh.</summary>
    public static void ShelterSign(MeshKit kit)
    {
        kit.Ink(0x6EA872, Surface.Smooth);
        Flat(kit, new(-1.3f, 0), new(0, 1.2f), new(1.3f, 0));
        foreach (float x in new[] { -.9f, .35f }) Slab(kit, x, -1.2f, .55f, 1.15f);
        Slab(kit, -.35f, -.4f, .7f, .35f);
        using var way = kit.At(0, 0, 0, 34);
        foreach (float z in new[] { 1.9f, 2.9f })
            foreach (int side in new[] { -1, 1 }) Flat(kit, new(0, z), new(0, z + .6f), new(side * .8f, z - .1f), new(side * .8f, z - .7f));
    }

    /// <summary>Rings of light and dark stones round a star.</summary>
    public static void StoneRose(MeshKit kit)
    {
        kit.Vary = .09f;
        for (int ring = 0; ring < 5; ring++)
            Ring(kit, 2.2f + ring * .56f, .5f, 20 + ring * 5, () => kit.Ink(ring % 2 == 0 ? 0x5F5C57 : 0xA59C88, Surface.Worn).Chance(.95f));
        for (int i = 0; i < 16; i++)
        {
            float turn = i * MathF.Tau / 16, half = MathF.Tau / 32;
            kit.Ink(i % 2 == 0 ? 0xB4AA94 : 0x7E665C, Surface.Worn);
            Flat(kit, new(0, 0), At(turn - half, .8f), At(turn, i % 2 == 0 ? 1.9f : 1.4f), At(turn + half, .8f));
        }
    }

    /// <summary>Bands of dark stone round a monument, 17 across.</summary>
    public static void SquareBands(MeshKit kit)
    {
        kit.Vary = .06f;
        foreach (var (inner, width, pieces) in new[] { (3.9f, .7f, 20), (7.6f, .9f, 36) })
            Ring(kit, inner, width, pieces, () => kit.Ink(kit.Pick(0x6E7074, 0x77787A), Surface.Worn).Chance(.96f));
        for (int i = 0; i < 8; i++)
            using (kit.At(0, 0, 0, i * 45 + 22.5f)) Slab(kit.Ink(i % 2 == 0 ? 0x8A6E62 : 0x6E7074, Surface.Worn), 4.7f, -.3f, 2.8f, .6f);
    }

    /// <summary>Large stones between the tram rails.</summary>
    public static void TramStones(MeshKit kit)
    {
        kit.Vary = .08f;
        foreach (var (from, to) in new[] { (-4.6f, -3.3f), (-2.9f, -1.3f), (-.9f, .9f), (1.3f, 2.9f), (3.3f, 4.6f) })
            for (int row = 0; row < 2; row++)
                for (int i = 0; i < 5; i++)
                {
                    float x = -4.6f + i * 1.84f + row * .92f, depth = (to - from) / 2;
                    if (x < 3.7f && kit.Chance(.9f))
                        Slab(kit.Ink(kit.Pick(0x918B7E, 0x858074, 0x9D9686), Surface.Worn), x, from + row * depth, 1.76f, depth - .07f);
                }
    }

    /// <summary>Where carts turned, grass and white stones were left in the middle.</summary>
    public static void GreenIsland(MeshKit kit)
    {
        using (kit.At(0, 0, 0)) kit.Grass(2.5f, 0x7C7A4E, 34);
        for (int i = 0; i < 15; i++)
        {
            var at = At(i * MathF.Tau / 15, kit.Range(2.5f, 2.8f));
            if (kit.Chance(.8f)) kit.Ink(0xC9C2B0).Blob(new(at.X, .04f, at.Y), new(.26f, .2f, .22f), .15f, 0);
        }
        for (int i = 0; i < 18; i++)
        {
            var at = At(kit.Range(0, MathF.Tau), kit.Range(.3f, 2.1f));
            kit.Ink(kit.Pick(0xD8CBB2, 0xA8566A, 0xC9B27A), Surface.Smooth).Blob(new(at.X, kit.Range(.3f, .5f), at.Y), new(.1f), 0, 0);
        }
    }

    /// <summary>Yellow lines crosswise: nobody may stop here. Nobody does.</summary>
    public static void KeepClear(MeshKit kit)
    {
        const float half = 4.4f, wide = .11f;
        kit.Ink(0xBFA355, Surface.Paint);
        foreach (int side in new[] { -1, 1 })
        {
            Slab(kit, -half, side * half - wide, half * 2, wide * 2);
            Slab(kit, side * half - wide, -half, wide * 2, half * 2);
        }
        for (float at = -half; at <= half; at += half / 2)
            foreach (int side in new[] { -1, 1 })
            {
                // as much of each slanting line as lies in the square
                float from = MathF.Max(-half, at * 2 - half), to = MathF.Min(half, at * 2 + half);
                Vector2 a = new(from, (at * 2 - from) * side), b = new(to, (at * 2 - to) * side), across = new Vector2(1, side) * wide * .7f;
                Flat(kit, a - across, a + across, b + across, b - across);
            }
    }

    /// <summary>Brick where the lorries turned, black with oil.</summary>
    public static void OilyBricks(MeshKit kit)
    {
        kit.Vary = .1f;
        for (int row = 0; row < 15; row++)
            for (int i = 0; i < 8; i++)
            {
                float x = -4.6f + i * 1.15f + row % 2 * .57f, z = -4.5f + row * .6f;
                if (x < 3.6f && kit.Chance(.8f)) Slab(kit.Ink(kit.Pick(0x7A5E50, 0x6E5A50, 0x7E6A5C), Surface.Worn), x, z, 1.07f, .53f);
            }
        for (int i = 0; i < 4; i++)
            kit.Ink(0x3E3B3A).Patch(kit.Range(-3, 3), .034f + i * .008f, kit.Range(-3, 3), kit.Range(.5f, 1.2f), kit.Range(.4f, .9f), 12);
    }

    /// <summary>A small roundabout, of paint alone.</summary>
    public static void PaintedRound(MeshKit kit)
    {
        kit.Ink(0xE2DCCB, Surface.Paint).Patch(0, .03f, 0, 1.25f, 1.25f, 18, 0);
        for (int i = 0; i < 3; i++)
            using (kit.At(0, 0, 0, i * 120))
            {
                for (int step = 0; step < 5; step++)
                {
                    float turn = step * .26f;
                    Flat(kit, At(turn, 2.4f), At(turn + .27f, 2.4f), At(turn + .27f, 2.85f), At(turn, 2.85f));
                }
                Flat(kit, At(1.3f, 1.95f), At(1.3f, 3.3f), At(1.62f, 2.62f));
            }
    }

    /// <summary>For the helicopters of Wick House.</summary>
    public static void LandingMark(MeshKit kit)
    {
        Ring(kit.Ink(0xE2DCCB, Surface.Paint), 4, .4f, 40);
        using var letter = kit.At(0, 0, 0, 45);
        foreach (int side in new[] { -1, 1 }) Slab(kit, side * 1.25f - .35f, -1.9f, .7f, 3.8f);
        Slab(kit, -.9f, -.32f, 1.8f, .64f);
    }

    /// <summary>Somebody braked, and slid.</summary>
    public static void TyreMarks(MeshKit kit, int color)
    {
        float bend = kit.Pick(-1, 1) * kit.Range(.03f, .08f), length = kit.Range(4, 7);
        using var way = kit.At(kit.Range(-1.5f, 1.5f), .02f, -length / 2, kit.Range(-25, 25));
        kit.Vary = 0;
        foreach (float x in new[] { -.8f, .8f })
            for (float z = 0; z < length; z += 1)
                Flat(kit.Ink(color), Track(x - .13f, z), Track(x + .13f, z), Track(x + .13f, z + 1), Track(x - .13f, z + 1));

        Vector2 Track(float x, float z) => new(x + bend * z * z, z);
    }

    static Vector2 At(float turn, float away) => new(MathF.Cos(turn) * away, MathF.Sin(turn) * away);

    /// <param name="lay">Chooses the colour of each piece; without it all have the present one. False leaves a gap.</param>
    static void Ring(MeshKit kit, float inner, float width, int pieces, Func<bool>? lay = null)
    {
        float step = MathF.Tau / pieces, joint = lay == null ? 0 : .04f / inner;
        for (float turn = 0; turn < MathF.Tau - step / 2; turn += step)
            if (lay?.Invoke() ?? true)
                Flat(kit, At(turn + joint, inner), At(turn + step - joint, inner), At(turn + step - joint, inner + width), At(turn + joint, inner + width));
    }

    static void Slab(MeshKit kit, float x, float z, float width, float depth) =>
        Flat(kit, new(x, z), new(x + width, z), new(x + width, z + depth), new(x, z + depth));

    /// <summary>Above the patches of the road, below its grass.</summary>
    static void Flat(MeshKit kit, params ReadOnlySpan<Vector2> outline)
    {
        Span<Vector3> points = stackalloc Vector3[outline.Length];
        for (int i = 0; i < points.Length; i++) points[i] = new(outline[i].X, .03f, outline[i].Y);
        kit.Face(new(points[0].X, -1, points[0].Z), points);
    }
}
