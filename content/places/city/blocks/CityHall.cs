namespace Tallowmark.Content;

/// <summary>The square in the middle of the city, and City Hall behind its last barricade.</summary>
static class CityHall
{
    const float Middle = -25.15f, Platform = 1;

    public static SceneObject Make(int number, District district) => Cell.Make(number, district, new Border[4], cell =>
    {
        cell.Keep(-3.01f, 8.48f, 2.5f);
        using (cell.At(-3.01f, 8.48f)) cell.Station(27, yaw: 180);
        cell.Keep(15.08f, 8.1f, 2.5f);
        cell.OwnBlock = Square;
        Island(cell);
        cell.Fill();
    });

    /// <summary>The station came after the street: half of the road became its forecourt, and nobody steps out among cars.</summary>
    static void Island(Cell cell)
    {
        const float west = -5, east = .4f, south = 5.6f, north = 16;
        cell.Pave(west, south, east, north, cell.District.Slabs);
        cell.Floor("CONCRETE", west, south, east, north);
        using (cell.At((west + east) / 2, (south + north) / 2)) cell.Spare(east - west + 1, north - south + 1);
        cell.Draw(kit =>
        {
            for (float x = west; x < east; x += 1.35f)
                kit.Ink(0xC2BAA9).Box(x + .67f, Cell.Road, south, 1.3f, .25f, .5f, .05f)
                    .Box(x + .67f, Cell.Road, north, 1.3f, .25f, .5f, .05f);
            for (float z = south; z < north; z += 2.6f) kit.Ink(0xC2BAA9).Box(east, Cell.Road, z + 1.3f, .5f, .25f, 2.54f, .05f);
        });
    }

    static void Square(Cell cell)
    {
        cell.Soil(11, 11, 50, 50);
        cell.Pave(11, 11, 50, 50, cell.District.Slabs, 2.5f);
        using var world = cell.At(0, 0, 180);

        // the door stands on the steps once the barricade is gone, and a giant in the porch behind it
        cell.Keep(Middle, -27.22f, 1.8f);
        cell.Keep(Middle, -25.3f, 1.6f);
        using (cell.At(Middle, -28.4f, 0, Platform)) cell.Barricade(2);
        cell.Floor("CONCRETE", Middle - 14, -30, Middle + 14, -23, Platform);
        cell.Floor("CONCRETE", Middle - 14, -31, Middle + 14, -30, Platform * 2 / 3);
        cell.Floor("CONCRETE", Middle - 14, -32, Middle + 14, -31, Platform / 3);
        using (cell.At(Middle, -27.5f)) cell.Draw(Steps);
        foreach (float x in new[] { -10.8f, -7.2f, -3.6f, 3.6f, 7.2f, 10.8f })
            using (cell.At(Middle + x, -26.8f)) cell.Block(Layer.Prop, .9f, .9f, 7);
        using (cell.At(Middle - 14, -23)) cell.Building(28, 11, 9.5f, Hall, roof: 11);

        // as wide as the steps and up to the house: whoever comes along the front or through the porch wakes it, too
        using (cell.At(Middle, -32, 0)) cell.Scene(Story.OnTheSquare, 28, 16);
        using (cell.At(Middle, -42, 0))
        {
            cell.StoryWall(16);
            cell.Reserve(38, 5);
            foreach (int side in new[] { -1, 1 })
                using (cell.At(side * 15, 10)) cell.Reserve(2, 20);
        }
        using (cell.At(Middle, -34)) cell.Reserve(24, 5);
        cell.Litter(50, -46, -46, -12, -32);
        foreach (int side in new[] { -1, 1 })
            using (cell.At(Middle + side * 13, -34, side * 90)) cell.StreetLamp(works: true);
    }

    static void Steps(MeshKit kit)
    {
        for (int i = 0; i < 3; i++) kit.Ink(0xC2BAA6).Box(0, i * Platform / 3, 1 + i * .5f, 28, Platform / 3, 7 - i, .04f);
    }

    /// <summary>From its south-west corner; the porch reaches 4 out to the steps.</summary>
    static void Hall(MeshKit kit)
    {
        const int stone = 0xCBC1A8, trim = 0xDDD4BE, copper = 0x6F9384;
        kit.Ink(stone).Box(14, 0, 5.5f, 28, 9.5f, 11);
        kit.Ink(0x9C9484).Box(14, 0, 5.5f, 28.3f, 1.4f, 11.3f, .05f);
        kit.Ink(trim).Box(14, 9.2f, 5.5f, 29, .6f, 12, .1f).Box(14, 4.9f, 5.5f, 28.4f, .35f, 11.4f, .05f);
        for (int floor = 0; floor < 2; floor++)
        {
            for (int i = 0; i < 8; i++) Window(1.9f + i * 3.46f, floor);
            using (kit.At(0, 0, 11, 90))
                for (int i = 0; i < 3; i++) Window(2 + i * 3.5f, floor);
        }
        kit.Ink(0x23292D).Box(14, 1, -.04f, 3.4f, 4.4f, .2f);

        foreach (float x in new[] { -10.8f, -7.2f, -3.6f, 3.6f, 7.2f, 10.8f })
        {
            kit.Ink(trim).Box(14 + x, Platform, -3.8f, 1.1f, .4f, 1.1f, .04f);
            kit.Soft = .4f;
            kit.Ink(trim).Lathe(14 + x, Platform + .4f, -3.8f, 9, (.44f, 0), (.36f, 5.2f));
            kit.Soft = 0;
            kit.Ink(trim).Box(14 + x, 6.5f, -3.8f, 1.1f, .4f, 1.1f, .04f);
        }
        kit.Ink(trim).Box(14, 6.9f, -2.1f, 25, .7f, 4.6f, .06f, bottom: true);
        kit.Ink(stone).Prism(7.6f, .01f, new(2, -4.2f), new(26, -4.2f), new(26, 0), new(2, 0));
        kit.Ink(trim).Face(new(14, 8, 0), new(1.6f, 7.6f, -4.4f), new(26.4f, 7.6f, -4.4f), new(14, 10.6f, -4.4f));
        kit.Ink(copper, Surface.Smooth).Face(new(14, 7, -2), new(1.4f, 7.6f, -4.5f), new(14, 10.8f, -4.5f), new(14, 10.8f, .1f), new(1.4f, 7.6f, .1f));
        kit.Face(new(14, 7, -2), new(26.6f, 7.6f, -4.5f), new(14, 10.8f, -4.5f), new(14, 10.8f, .1f), new(26.6f, 7.6f, .1f));

        for (int i = -5; i <= 5; i++)
            kit.Ink(0x7FA394, Surface.Smooth)
                .Bar(new(14 + i * 2.2f, 10.9f - MathF.Abs(i) * .56f, -4.5f), new(14 + i * 2.2f, 10.9f - MathF.Abs(i) * .56f, .1f), .12f);

        kit.Ink(0x7C7974).Box(14, 9.8f, 5.5f, 27, .1f, 10);
        foreach (float x in new[] { 4f, 7.5f, 20.5f, 24f })
        {
            kit.Ink(0x9C8F7C).Box(x, 9.9f, 6, 2.4f, .5f, 3.4f, .05f);
            kit.Ink(0x4F6A76, Surface.Glass).Box(x, 10.4f, 6, 2, .3f, 3, topX: .5f, topZ: .8f);
        }
        Tower(kit, stone, trim, copper);

        void Window(float x, int floor)
        {
            using var here = kit.At(x, floor == 0 ? 1.7f : 5.8f, 0);
            kit.Ink(trim).Box(0, -.25f, -.08f, 2.3f, 3.1f, .2f, .04f);
            bool lit = kit.Chance(.15f);
            kit.Ink(lit ? 0xF2B65A : kit.Chance(.25f) ? 0x20262B : 0x3F5661, lit ? Surface.Lamplit : Surface.Glass).Box(0, 0, -.15f, 1.5f, 2.5f, .1f);
            kit.Ink(trim).Box(0, 0, -.19f, .1f, 2.5f, .08f).Box(0, 1.5f, -.19f, 1.5f, .1f, .08f);
        }
    }

    /// <summary>The clock stopped a minute before midnight.</summary>
    static void Tower(MeshKit kit, int stone, int trim, int copper)
    {
        kit.Ink(stone).Box(14, 9.8f, 5.5f, 5.4f, 5, 5.4f, .08f);
        kit.Ink(trim).Box(14, 14.6f, 5.5f, 6.2f, .5f, 6.2f, .1f);
        foreach (bool west in new[] { false, true })
            using (west ? kit.At(11.3f, 12.3f, 5.5f, 90) : kit.At(14, 12.3f, 2.8f))
            {
                using (kit.At(0, 0, -.06f, pitch: -90))
                    kit.Ink(0xE6DFCC, Surface.Smooth).Lathe(0, 0, 0, 16, (1.7f, 0), (1.7f, .1f));
                kit.Ink(0x2E3032).Bar(new(0, 0, -.24f), new(-.06f, 1.35f, -.24f), .12f).Bar(new(0, 0, -.24f), new(0, .85f, -.24f), .18f);
            }
        kit.Soft = .3f;
        kit.Ink(copper, Surface.Smooth).Lathe(14, 15.1f, 5.5f, 8, (2.9f, 0), (2.7f, 1), (1.9f, 2.1f), (.7f, 2.8f), (.6f, 3.8f), (0, 5.2f));
        kit.Soft = 0;
    }
}
