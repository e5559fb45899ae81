using static Tallowmark.Content.Shores;

namespace Tallowmark.Content;

/// <summary>West Bank: a deep basin with boats, a jetty and a crane. Steps lead down to a ledge on which one wades.</summary>
static class Dock
{
    const float Water = -1.5f, West = 24, South = 26;

    const float JettyZ = 37.5f, JettyHalf = 1.6f, JettyEnd = 30;

    const float StepsFrom = 36.4f, StepsTo = 41.4f, LedgeEnd = 34;

    public static void Plan(Cell cell)
    {
        float east = MathF.Min(47, cell.EndX), north = MathF.Min(47, cell.EndZ);
        cell.Soil(11, 11, 50, South);
        cell.Soil(11, South, West, north);
        cell.Soil(east, South, 50, north);
        cell.Soil(11, north, 50, 50);
        cell.Pave(12, 20, 47, 25.4f, [0xA39A86, 0x9A927F]);
        cell.Pave(18, 25.4f, 23.4f, 44, [0xA39A86, 0x9A927F]);

        cell.Deep(West, South, east, north, Water);
        cell.Sheet(West, South, east, north, Water, Cell.DarkWater, Surface.Glass);
        cell.Draw(kit => Basin(kit, east, north));
        Boat(cell, 28.4f, 31.4f, 94, 0x7A4A44);
        Boat(cell, 39, 38.5f, 24, 0x54706A);
        Boat(cell, 29, 41.2f, 84, 0x8C7B5C);
        Jetty(cell);
        Steps(cell);
        foreach (float z in new[] { South - .3f, north + .3f })
        {
            Ropes(cell, West, z, z < north ? StepsFrom - .4f : east, z, 0);
            if (z < north) Ropes(cell, StepsTo + .4f, z, east, z, 0);
        }
        Ropes(cell, West - .3f, South, West - .3f, JettyZ - JettyHalf, 0);
        Ropes(cell, West - .3f, JettyZ + JettyHalf, West - .3f, north, 0);
        Ropes(cell, east + .3f, South, east + .3f, north, 0);

        using (cell.At(21.5f, 41, 90)) cell.StreetLamp(works: true);
        using (cell.At(19.5f, 30, 180))
            if (cell.IsFree(2.2f, 2.2f)) cell.Stand(Layer.Prop, 2.2f, 2.2f, 5, Crane);
        cell.Somewhere(14, 27, 17, 43, 3.2f, () => cell.Stand(Layer.Usable, kit => kit.Crates()));
        for (int i = 0; i < 3; i++) cell.Somewhere(13, 13, 44, 19, 5, cell.Trace);
        cell.Grow(13, 13, trees: 1);
    }

    static void Basin(MeshKit kit, float east, float north)
    {
        kit.Glints(West + .6f, South + .6f, east - .6f, north - .6f, Water, 70);
        kit.Vary = .06f;
        for (float x = West; x < east; x += 2.3f)
        {
            float to = MathF.Min(x + 2.25f, east);
            kit.Ink(0x8F8878).Face(new(x, 0, South - 5), new(x, Water, South), new(to, Water, South), new(to, 0, South), new(x, 0, South));
            foreach (float z in new[] { South - .3f, north + .3f }) kit.Ink(0xB9B09C).Box((x + to) / 2, -.1f, z, to - x, .16f, .8f, .05f);
        }
        for (float z = South; z < north; z += 2.33f)
        {
            float to = MathF.Min(z + 2.28f, north);
            kit.Ink(0x8F8878).Face(new(West - 5, 0, z), new(West, Water, z), new(West, Water, to), new(West, 0, to), new(West, 0, z));
            foreach (float x in new[] { West - .3f, east + .3f }) kit.Ink(0xB9B09C).Box(x, -.1f, (z + to) / 2, .8f, .16f, to - z, .05f);
        }
        for (int i = 0; i < 5; i++)
            kit.Ink(0x3E4446, Surface.Smooth)
                .Lathe(27 + i * 4, 0, South - .8f, 8, (.28f, 0), (.2f, .2f), (.2f, .55f), (.34f, .6f), (.3f, .8f));
        kit.Flat = true;
        for (int i = 0; i < 26; i++)
            kit.Ink(kit.Pick(0x5B7A52, 0x6E8A4C, 0x54707A), Surface.Smooth)
                .Patch(kit.Range(West + 1, east - 1), Water + .02f, kit.Range(South + 1, north - 1),
                    kit.Range(.2f, .8f), kit.Range(.2f, .5f), 9, .2f);
    }

    static void Boat(Cell cell, float x, float z, float yaw, int paint)
    {
        using (cell.At(x, z, yaw, Water - .1f)) cell.Draw(kit => kit.Boat(paint));
    }

    static void Jetty(Cell cell)
    {
        const float near = JettyZ - JettyHalf, far = JettyZ + JettyHalf, high = -.1f;
        cell.Floor("WOOD", West, near, JettyEnd, far, high);
        cell.Draw(kit =>
        {
            kit.Vary = .12f;
            for (float x = West + .3f; x < JettyEnd; x += .62f) kit.Ink(0x9A7B55, Surface.Worn).Box(x, high - .15f, JettyZ, .56f, .16f, far - near);
        });
        Ropes(cell, West, near, JettyEnd, near, Water);
        Ropes(cell, West, far, JettyEnd, far, Water);
        using (cell.At(JettyEnd, JettyZ, 90, high)) Stage(cell, Water);
    }

    /// <summary>Down into the water, between two stone cheeks.</summary>
    static void Steps(Cell cell)
    {
        const int treads = 4;
        const float rise = .38f, foot = Water - .5f;
        for (int i = 0; i < treads; i++) cell.Floor("CONCRETE", StepsFrom, South + i, StepsTo, South + i + 1, -rise * (i + 1));
        cell.Shallow(StepsFrom, South + treads, StepsTo, LedgeEnd, Water);
        cell.Draw(kit =>
        {
            kit.Vary = .05f;
            for (int i = 0; i < treads; i++)
            {
                float top = -rise * (i + 1), z = South + i + .5f;
                kit.Ink(0xA39A86).Box((StepsFrom + StepsTo) / 2, foot, z, StepsTo - StepsFrom, top - foot, 1, .04f);
                foreach (float x in new[] { StepsFrom - .25f, StepsTo + .25f }) kit.Ink(0xB9B09C).Box(x, foot, z, .5f, top + .9f - foot, .98f, .05f);
            }
            (kit.Flat, kit.Vary) = (true, 0);
            kit.Ink(Cell.PaleWater, Surface.Glass)
                .Face(new(39, -9, 30), new(StepsFrom, Water + .02f, South + 3),
                    new(StepsTo, Water + .02f, South + 3), new(StepsTo, Water + .02f, LedgeEnd), new(StepsFrom, Water + .02f, LedgeEnd));
            kit.Glints(StepsFrom + .3f, South + 4, StepsTo - .3f, LedgeEnd - .3f, Water + .02f, 14);
        });
        foreach (float x in new[] { StepsFrom - .25f, StepsTo + .25f })
            using (cell.At(x, South + treads / 2f, 0, foot)) cell.Block(Layer.Prop, .5f, treads, .2f - foot);
        using var level = cell.At(0, 0, 0, Water);
        Ropes(cell, StepsFrom, South + treads, StepsFrom, LedgeEnd, -.5f);
        Ropes(cell, StepsTo, South + treads, StepsTo, LedgeEnd, -.5f);
        Ropes(cell, StepsFrom, LedgeEnd, StepsTo, LedgeEnd, -.5f);
    }

    static void Crane(MeshKit kit)
    {
        kit.Ink(0x4E6A68, Surface.Smooth).Box(0, 0, 0, 2.2f, .5f, 2.2f, .06f).Box(0, .5f, 0, .7f, 5, .7f, .05f);
        kit.Bar(new(0, 5.2f, 0), new(-6.4f, 6.6f, 0), .45f).Bar(new(0, 5.3f, 0), new(2, 4.6f, 0), .4f);
        kit.Ink(0x6F6A5C).Box(2.2f, 3.8f, 0, 1.2f, 1.2f, 1.2f, .06f, bottom: true);
        kit.Ink(0x3A3C3E, Surface.Smooth).Bar(new(-6.2f, 6.5f, 0), new(-6.2f, 2.4f, 0), .07f);
        kit.Ink(0xA08660, Surface.Worn).Box(-6.2f, 1.2f, 0, 1.6f, 1.2f, 1.3f, .05f, bottom: true);
    }
}
