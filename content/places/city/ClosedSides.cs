namespace Tallowmark.Content;

/// <summary>What closes a side of a cell, drawn as the northern one. Two closed cells make a canal 6 wide, or a wall with two faces.</summary>
static class ClosedSides
{
    /// <summary>Half a canal behind a parapet.</summary>
    public static void Canal(Cell cell, float from, float to, bool low)
    {
        cell.Sheet(from, 47.2f, to, 50, .06f, Cell.DarkWater, Surface.Glass);
        cell.Draw(kit =>
        {
            kit.Glints(from + 1, 47.5f, to - 1, 49.8f, .06f, (int)(to - from) * 2);
            for (float x = from; x < to; x += 2.5f)
            {
                kit.Ink(0xA39A86).Box(x + 1.25f, 0, 46.9f, 2.46f, 1.1f, .6f, .05f);
                kit.Ink(0xC2BAA9).Box(x + 1.25f, 1.1f, 46.9f, 2.5f, .18f, .8f, .04f);
                if (kit.Chance(.33f)) using (kit.At(x, 0, 46)) kit.Grass(.7f);
                kit.Flat = true;
                if (kit.Chance(.33f)) kit.Ink(0x7F9440, Surface.Leaf).Tuft(x, .05f, 47.9f, 1.6f, 9, .6f);
                kit.Flat = false;
            }
        });
    }

    /// <summary>Plastered brick between pillars; towards the camera a low one with a railing.</summary>
    public static void GardenWall(Cell cell, float from, float to, bool low) => Rise(cell, from, to, low ? null : 5.2f, (kit, from, to) =>
    {
        float high = low ? 1 : 4.6f;
        for (float x = from; x < to; x += 5)
        {
            kit.Ink(0x9C9486).Box(x + 2.5f, 0, 48.5f, 4.94f, high, 1.2f, .08f);
            kit.Ink(0xB5AC9A).Box(x, 0, 48.4f, .9f, high + .6f, 1.7f, .08f);
            if (low)
                using (kit.At(x + 2.5f, high - .4f, 48.4f)) kit.Railing();
            else if (kit.Chance(.33f))
                using (kit.At(x + 2.5f, 0, 47.88f)) kit.Ivy(3, kit.Range(2, 4));
        }
    });

    /// <summary>Old ashlar with buttresses, and what the last garrison left on it.</summary>
    public static void CityWall(Cell cell, float from, float to, bool low) => Rise(cell, from, to, low ? null : 6.5f, (kit, from, to) =>
    {
        float high = low ? 1.3f : 6.5f;
        kit.Vary = .07f;
        for (float x = from; x < to; x += 2.5f)
        {
            kit.Ink(0xB0A58E).Box(x + 1.25f, 0, 48.7f, 2.5f, high, 2.4f, .06f);
            if (low) kit.Ink(0xC2B79F).Box(x + 1.25f, high, 48.7f, 2.5f, .25f, 2.6f, .05f);
            else kit.Ink(0xBDB29A).Box(x + .8f, high, 47.8f, 1.4f, .9f, .6f, .05f);
        }
        for (float x = from + 5; x < to; x += 10)
            if (!low) kit.Ink(0xA69B84).Box(x, 0, 47.3f, 1.8f, high - .8f, 1.2f, .08f, 1, .5f);
        if (low) return;
        for (float x = from + 2; x < to; x += 7)
            using (kit.At(x, 0, 47.45f))
                if (kit.Chance(.4f)) kit.Ivy(3.5f, kit.Range(3, 5));
    });

    /// <summary>Rock, with pines on top.</summary>
    public static void Cliff(Cell cell, float from, float to, bool low) => Rise(cell, from, to, low ? null : 5, (kit, from, to) =>
    {
        kit.Vary = .09f;
        for (float x = from + .8f; x < to; x += 1.9f)
        {
            float high = low ? kit.Range(.7f, 1.3f) : kit.Range(3.4f, 6);
            kit.Ink(kit.Pick(0x9A9384, 0x8E8879, 0xA69F8E))
                .Prism(-.2f, high, new(x - 1.5f, 50), new(x - 1.3f, 48.1f - kit.Range(0, .7f)),
                    new(x + .3f, 47.4f - kit.Range(0, .4f)), new(x + 1.4f, 48.2f), new(x + 1.5f, 50));
            if (kit.Chance(.4f)) using (kit.At(x, high - .22f, 49)) kit.Grass(.9f, 0x7F7A58);
            if (!low && kit.Chance(.12f)) using (kit.At(x, high - .4f, 49.1f)) kit.Pine(kit.Range(5, 7));
            if (kit.Chance(.3f)) using (kit.At(x, 0, 46.7f)) kit.Grass(.7f);
        }
    });

    /// <param name="high">Who stands behind it would be hidden; null where it is low.</param>
    static void Rise(Cell cell, float from, float to, float? high, Action<MeshKit, float, float> draw)
    {
        if (high is { } height) cell.HighRim(from, to, height, draw);
        else cell.Draw(kit => draw(kit, from, to));
    }

    /// <summary>Steel posts and wire: one sees through, and gets no further.</summary>
    public static void Wire(Cell cell, float from, float to, bool low) => cell.Draw(kit =>
    {
        for (float x = from; x < to; x += 4)
        {
            kit.Ink(0xB5B0A4).Box(x + 2, 0, 48.5f, 4, .5f, .9f, .05f);
            using (kit.At(x + 2, .4f, 48.5f)) kit.WireFence();
        }
    });

    /// <summary>A railway bank: gravel, sleepers, and a rail that the sun still finds.</summary>
    public static void Embankment(Cell cell, float from, float to, bool low) => cell.Draw(kit =>
    {
        float high = low ? 1.1f : 2.2f, middle = (from + to) / 2, half = (to - from) / 2;
        kit.Ink(0x857C6A)
            .Face(new(middle, -5, 50), new(middle - half, 0, 46.6f), new(middle + half, 0, 46.6f),
                new(middle + half, high, 48.3f), new(middle - half, high, 48.3f));
        kit.Ink(0x7A7264).Box(middle, high - .1f, 49.2f, half * 2, .1f, 1.8f);
        kit.Vary = .12f;
        for (int i = 0; i < half * 6; i++)
        {
            float up = kit.Random.NextSingle();
            kit.Ink(kit.Pick(0x958C7C, 0x6E675A, 0x8A8172)).Blob(new(kit.Range(from, to), up * high, 46.7f + up * 1.6f), new(.3f, .16f, .24f), .2f, 0);
        }
        for (float x = from + .6f; x < to; x += 1.25f) kit.Ink(0x5E4A38, Surface.Worn).Box(x, high, 49.3f, .6f, .14f, 1.4f);
        kit.Vary = .05f;
        kit.Ink(0x8A5C42, Surface.Smooth).Box(middle, high + .12f, 48.9f, half * 2, .24f, .2f);
        for (float x = from + 1; x < to; x += 2.2f)
            using (kit.At(x, kit.Range(0, high), 47.2f))
                if (kit.Chance(.5f)) kit.Bush(kit.Range(.4f, .8f));
    });

    /// <summary>Light on water: thin strips that lie level on the screen.</summary>
    public static void Glints(this MeshKit kit, float fromX, float fromZ, float toX, float toZ, float y, int count)
    {
        using var flat = kit.At(0, 0, 0);
        kit.Flat = true;
        Matrix4x4.Invert(kit.Place, out var back);
        var along = Vector3.Normalize(Vector3.TransformNormal(Camera.ViewRight, back));
        var across = new Vector3(-along.Z, 0, along.X);
        for (int i = 0; i < count; i++)
        {
            float length = MathF.Min(kit.Range(.3f, 1.3f), MathF.Min(toX - fromX, toZ - fromZ) * .6f), width = kit.Range(.04f, .12f), inside = length * .7f;
            var middle = new Vector3(kit.Range(fromX + inside, toX - inside), y + .015f + i * .0001f, kit.Range(fromZ + inside, toZ - inside));
            kit.Ink(kit.Pick(0x55757A, 0x4A6A70, 0x6A8A8C, 0x37525A), Surface.Smooth);
            kit.Face(middle - Vector3.UnitY, middle - along * length, middle - across * width, middle + along * length, middle + across * width);
        }
    }
}
