namespace Tallowmark.Content;

/// <summary>Tunnel Quarter: glasshouses whose plants found their own way out.</summary>
static class Nursery
{
    public static void Plan(Cell cell)
    {
        cell.Soil(11, 11, 50, 50);
        cell.Pave(13, 19.5f, 46, 22, [0xA59C88, 0x9C937F]);
        foreach (var (x, z) in new[] { (23f, 27f), (23f, 35.5f), (38.5f, 31f) })
            using (cell.At(x, z))
                if (cell.IsFree(12, 5.4f) && x + 6 < cell.EndX && cell.LeavesWays(12, 5.4f))
                    using (cell.At(-6, -2.6f)) cell.Building(12, 5.2f, 3.2f, Glasshouse, roof: 2);
        for (int i = 0; i < 4; i++)
            using (cell.At(16 + i * 7.5f, 16)) cell.TryStand(Layer.Usable, kit => kit.VegetableBeds());
        using (cell.At(38.5f, 24.2f, 180)) cell.TryStand(Layer.Prop, WaterTank);
        using (cell.At(31, 39.5f)) cell.StreetLamp(works: true);
        for (int i = 0; i < 3; i++) cell.Somewhere(13, 38, 44, 46, 5, cell.Trace);
        cell.Grow(13, 13, trees: 2);
    }

    /// <summary>12 long; the camera sees its northern and eastern faces, as the block is turned.</summary>
    static void Glasshouse(MeshKit kit)
    {
        const float length = 12, width = 5.2f, wall = 2.1f, ridge = 3.7f;
        kit.Ink(0x9A8A6A, Surface.Worn).Box(length / 2, 0, width / 2, length, .8f, width, .04f);
        kit.Ink(0x54503A).Box(length / 2, .8f, width / 2, length - .4f, .05f, width - .4f);
        for (int i = 0; i < 10; i++)
            using (kit.At(.8f + i * 1.15f, .8f, width / 2 + kit.Range(-1.2f, 1.2f))) kit.Bush(kit.Range(.8f, 1.5f));
        const int bays = 8;
        for (int i = 0; i <= bays; i++)
        {
            float x = i * length / bays;
            kit.Ink(0xD8D8CC, Surface.Smooth);
            kit.Bar(new(x, .8f, 0), new(x, wall, 0), .11f).Bar(new(x, .8f, width), new(x, wall, width), .11f);
            kit.Bar(new(x, wall, 0), new(x, ridge, width / 2), .11f).Bar(new(x, wall, width), new(x, ridge, width / 2), .11f);
        }
        kit.Bar(new(0, ridge, width / 2), new(length, ridge, width / 2), .14f)
            .Bar(new(0, wall, width), new(length, wall, width), .12f).Bar(new(0, wall, 0), new(length, wall, 0), .12f);
        for (int i = 0; i < bays; i++)
        {
            float from = i * length / bays + .08f, to = (i + 1) * length / bays - .08f;
            if (kit.Chance(.62f))
                Glass(kit).Face(new(from, 1, width / 2), new(from, .85f, width),
                    new(to, .85f, width), new(to, wall, width), new(from, wall, width));
            if (kit.Chance(.5f))
                Glass(kit).Face(new(from, 1, width / 2), new(from, wall, width),
                    new(to, wall, width), new(to, ridge, width / 2), new(from, ridge, width / 2));
            if (kit.Chance(.5f))
                Glass(kit).Face(new(from, 1, width / 2), new(from, wall, 0),
                    new(to, wall, 0), new(to, ridge, width / 2), new(from, ridge, width / 2));
        }
        if (kit.Chance(.7f))
            Glass(kit).Face(new(1, 1, width / 2), new(length, .85f, .1f),
                new(length, .85f, width - .1f), new(length, wall, width), new(length, ridge, width / 2), new(length, wall, 0));
    }

    static MeshKit Glass(MeshKit kit) => kit.Ink(kit.Pick(0x7FA39E, 0x8CB0A8, 0x73958F), Surface.Glass);

    static void WaterTank(MeshKit kit)
    {
        kit.Ink(Props.Wood, Surface.Worn);
        foreach (int x in new[] { -1, 1 })
            foreach (int z in new[] { -1, 1 }) kit.Bar(new(x, 0, z), new(x * .9f, 1.6f, z * .9f), .2f);
        kit.Ink(0x6F8A84, Surface.Smooth).Lathe(0, 1.6f, 0, 11, (1.3f, 0), (1.35f, .9f), (1.3f, .95f), (1.35f, 1.9f), (.2f, 2.3f));
    }
}
