namespace Tallowmark.Content;

/// <summary>Roofs are what the player sees most of: tiles with moss, dormers, and the second ground of the city on the flat ones.</summary>
sealed partial class House
{
    /// <summary>Origin in the middle of the wall heads.</summary>
    void Top()
    {
        int color = kit.Pick(style.Roofs);
        var kind = kit.Pick(style.RoofKinds);
        if (kind is Roof.Gable or Roof.Hip && MathF.Min(width, depth) > 17) kind = Roof.Mansard;
        switch (kind)
        {
            case Roof.Gable: Gable(color); break;
            case Roof.Hip: Hip(color); break;
            case Roof.Mansard: Mansard(color); break;
            case Roof.Saw: Saw(color); break;
            default: Flat(); break;
        }
    }

    void Gable(int color)
    {
        using var along = kit.At(0, 0, 0, width >= depth ? 0 : 90);
        float length = MathF.Max(width, depth), across = MathF.Min(width, depth), high = across * .3f, slope = high / (across / 2);
        kit.Ink(wall);
        foreach (int end in sides)
            kit.Face(new(0, high / 2, 0), new(end * length / 2, 0, -across / 2),
                new(end * length / 2, 0, across / 2), new(end * length / 2, high, 0));
        kit.Ink(color).Gable(0, .1f, 0, length, high, across, .5f, .2f);
        float reach = length / 2 + .4f;
        foreach (int side in sides)
        {
            float eaves = side * (across / 2 + .5f);
            Tiles(new(-reach, .34f - .5f * slope, eaves), new(reach, .34f - .5f * slope, eaves),
                new(reach, high + .33f, 0), new(-reach, high + .33f, 0), color, .85f);
        }
        kit.Ink(color).Bar(new(-reach, high + .35f, 0), new(reach, high + .35f, 0), .35f, .2f);
        Chimney(kit.Range(-length, length) * .35f, high * .55f, kit.Range(.12f, .2f) * across);
    }

    /// <summary>Four slopes that meet in a short ridge.</summary>
    void Hip(int color)
    {
        using var along = kit.At(0, 0, 0, width >= depth ? 0 : 90);
        float x = MathF.Max(width, depth) / 2 + .5f, z = MathF.Min(width, depth) / 2 + .5f, high = z * .75f, ridge = MathF.Max(.3f, x - z);
        Vector3 a = new(-x, .12f, -z), b = new(x, .12f, -z), c = new(x, .12f, z),
            d = new(-x, .12f, z), left = new(-ridge, high, 0), right = new(ridge, high, 0);
        kit.Ink(color).Face(new(0, 0, 0), a, b, right, left).Face(new(0, 0, 0), c, d, left, right)
            .Face(new(0, 0, 0), d, a, left).Face(new(0, 0, 0), b, c, right);
        Tiles(a, b, right, left, color, .9f);
        Tiles(c, d, left, right, color, .9f);
        Tiles(d, a, left, left, color, .9f);
        Tiles(b, c, right, right, color, .9f);
        kit.Ink(color).Bar(left, right, .35f, .2f).Bar(a, left, .28f, .16f).Bar(b, right, .28f, .16f).Bar(d, left, .28f, .16f);
        if (style.Panes == Panes.Bays && kit.Chance(.5f)) Skylight(high);
        Chimney(kit.Range(-ridge, ridge), high * .55f, z * .3f);
    }

    void Skylight(float high)
    {
        kit.Ink(trim).Box(0, high - .3f, 0, 2.4f, .6f, 2.4f, .05f);
        kit.Ink(0x6E9490, Surface.Glass).Lathe(0, high + .3f, 0, 8, (1.15f, 0), (.8f, .7f), (0, 1.1f));
    }

    void Mansard(int color)
    {
        const float high = 2.6f, inwards = 1.5f;
        kit.Ink(color).Box(0, .1f, 0, width, high, depth, topX: 1 - 2 * inwards / width, topZ: 1 - 2 * inwards / depth);
        for (int side = 0; side < 4; side++)
            using (kit.At(0, 0, 0, side * 90))
            {
                float x = (side % 2 == 0 ? width : depth) / 2, z = (side % 2 == 0 ? depth : width) / 2;
                if (!IsSeen()) continue;
                Tiles(new(-x, .16f, -z - .02f), new(x, .16f, -z - .02f), new(x - inwards, high + .12f, -z + inwards - .03f),
                    new(-x + inwards, high + .12f, -z + inwards - .03f), color, .9f);
                int dormers = (int)(x * 2 / 4.2f);
                for (int i = 0; i < dormers; i++)
                    using (kit.At((i + .5f) * 2 * x / dormers - x, .35f, -z + .35f)) Dormer(color);
            }
        kit.Ink(0x7E7B78).Box(0, high + .1f, 0, width - 2 * inwards, .12f, depth - 2 * inwards);
        using (kit.At(0, high + .24f, 0)) OnTheRoof(width - 2 * inwards - 1, depth - 2 * inwards - 1);
    }

    void Dormer(int color)
    {
        kit.Ink(trim).Box(0, 0, .5f, 1.7f, 1.9f, 1.4f, .04f);
        Glazing(0, .3f, 1.15f, 1.3f, -.22f, .15f, .2f);
        kit.Ink(color).Box(0, 1.9f, .5f, 2.1f, .2f, 1.9f, .05f, bottom: true);
    }

    /// <summary>Workshops: a row of steep windows, each with a slope behind it.</summary>
    void Saw(int color)
    {
        const float high = 2.3f;
        int teeth = Math.Max(2, (int)(depth / 4.6f)), panes = Math.Max(2, (int)(width / 1.5f));
        float pitch = depth / teeth, half = width / 2;
        for (int i = 0; i < teeth; i++)
            using (kit.At(0, 0, i * pitch - depth / 2))
            {
                kit.Ink(color).Face(new(0, -1, pitch / 2), new(-half, 0, pitch), new(half, 0, pitch), new(half, high, .3f), new(-half, high, .3f));
                Tiles(new(half, .05f, pitch), new(-half, .05f, pitch), new(-half, high + .06f, .3f), new(half, high + .06f, .3f), color, 1.6f);
                kit.Ink(wall);
                foreach (int side in sides) kit.Face(new(0, .5f, 1), new(side * half, 0, 0), new(side * half, 0, pitch), new(side * half, high, .3f));
                kit.Ink(0x4A4E4E).Face(new(0, 1, pitch), new(-half, 0, 0), new(half, 0, 0), new(half, high, .28f), new(-half, high, .28f));
                kit.Flat = true;
                for (int j = 0; j < panes; j++)
                {
                    bool hole = kit.Chance(.17f);
                    float x = (j + .5f) * width / panes - half;
                    kit.Ink(hole ? 0x1E2326 : kit.Pick(0x55707A, 0x4A636C), hole ? Surface.Rough : Surface.Glass);
                    kit.Face(new(x, 1, pitch), new(x - .62f, .25f, -.03f), new(x + .62f, .25f, -.03f), new(x + .62f, 2.05f, .2f), new(x - .62f, 2.05f, .2f));
                }
            }
    }

    void Flat()
    {
        kit.Ink(0x7C7974).Box(0, .05f, 0, width, .14f, depth);
        foreach (int side in sides)
        {
            kit.Ink(wall).Box(side * (width / 2 - .15f), .1f, 0, .3f, .9f, depth).Box(0, .1f, side * (depth / 2 - .15f), width - .6f, .9f, .3f);
            kit.Ink(trim).Box(side * (width / 2 - .15f), 1, 0, .5f, .14f, depth + .2f).Box(0, 1, side * (depth / 2 - .15f), width + .2f, .14f, .5f);
        }
        using (kit.At(0, .2f, 0)) OnTheRoof(width - 1.6f, depth - 1.6f);
    }

    void Chimney(float x, float y, float z)
    {
        kit.Ink(0x8F6A55, Surface.Worn).Box(x, y, z, 1.1f, 2.4f, .9f, .05f);
        kit.Ink(0xA09684).Box(x, y + 2.4f, z, 1.3f, .16f, 1.1f);
        foreach (int side in sides) kit.Ink(0x9A5B44).Lathe(x + side * .26f, y + 2.5f, z, 6, (.17f, 0), (.14f, .5f));
    }

    /// <summary>Rows of tiles from the eaves (a, b) to the ridge (c, d): moss below, holes here and there.</summary>
    void Tiles(Vector3 a, Vector3 b, Vector3 c, Vector3 d, int color, float size)
    {
        using var flat = kit.At(0, 0, 0);
        (kit.Flat, kit.Vary) = (true, .1f);
        var below = (a + b + c + d) / 4 - new Vector3(0, 3, 0);
        int columns = Math.Max(2, (int)((b - a).Length() / size)), rows = Math.Max(2, (int)(((c + d) / 2 - (a + b) / 2).Length() / size / .9f));
        var lift = new Vector3(0, .07f, 0);
        for (int row = 0; row < rows; row++)
            for (int i = 0; i < columns; i++)
            {
                float low = (float)row / rows, high = (row + .97f) / rows, left = (i + .03f) / columns, right = (i + .97f) / columns;
                kit.Ink(kit.Chance(.011f) ? 0x3F342E : kit.Chance(.14f) ? Mix(color, 0x6F7550, (1 - low) * .55f) : color, Surface.Worn);
                kit.Face(below, On(left, low) + lift, On(right, low) + lift, On(right, high), On(left, high));
            }

        Vector3 On(float x, float y) => Vector3.Lerp(Vector3.Lerp(a, b, x), Vector3.Lerp(d, c, x), y);
    }

    static int Mix(int a, int b, float part)
    {
        int mixed = 0;
        for (int shift = 0; shift < 24; shift += 8) mixed |= (int)((a >> shift & 255) * (1 - part) + (b >> shift & 255) * part) << shift;
        return mixed;
    }
}
