namespace Tallowmark.Content;

/// <summary>What neighbours did together, as long as there were any.</summary>
static partial class Incidents
{
    /// <summary>Everything that was heavy, from house to house, with a gap that two could hold. It held for a winter.</summary>
    public static void FurnitureWall(Cell cell)
    {
        const float z = 13.5f;
        Heap(-4.5f, 6.6f);
        Heap(5.2f, 5);
        Lay(cell, 1.4f, z, 0, kit =>
        {
            // the door in the gap, thrown down, and what they hung over it
            kit.Ink(0x5E7F78, Surface.Worn).Box(.2f, .04f, -2.2f, 1.9f, .14f, 3.4f);
            kit.Ink(Props.Wood, Surface.Worn).Bar(new(-1.6f, 0, .2f), new(-1.6f, 5, .2f), .18f).Bar(new(1.6f, 0, .2f), new(1.6f, 5, .2f), .18f);
            kit.Ink(0xD8D2C0, Surface.Smooth).Box(0, 3.8f, .15f, 3.3f, 1.2f, .08f, bottom: true);
            kit.Ink(0x7A3F36, Surface.Smooth).Box(-.2f, 4.45f, .08f, 2.3f, .2f, .04f).Box(.1f, 4.08f, .08f, 1.5f, .2f, .04f);
            for (int i = 0; i < 5; i++) using (kit.At(kit.Range(-3, 2.6f), .02f, kit.Range(-5.5f, -2))) kit.BloodStains();
        });
        using (At(cell, -3.4f, z + 4, 0)) cell.FirePlace();

        void Heap(float x, float length)
        {
            // where a door or a lamp wants its place, the end is missing
            for (float shorter = 0; shorter < 3; shorter += 1.1f)
                using (At(cell, x - MathF.Sign(x) * shorter / 2, z, 2))
                    if (cell.TryStand(Layer.Usable, length - shorter, 1.7f, 3.2f, kit => FurnitureHeap(kit, length - shorter))) return;
        }
    }

    /// <summary>Heavy things below, whatever was left on top, and boards to hold it.</summary>
    static void FurnitureHeap(MeshKit kit, float length)
    {
        int pieces = (int)(length / 1.3f);
        for (int i = 0; i < pieces; i++)
            using (kit.At((i + .5f) * length / pieces - length / 2, 0, kit.Range(-.15f, .15f), kit.Range(-9, 9)))
                switch (i * 2 % 5)
                {
                    case 0:
                        kit.Ink(0x8A6A4C, Surface.Worn).Box(0, 0, 0, 1.5f, 3, 1.1f, .05f)
                            .Ink(0x6E5236, Surface.Worn).Box(0, .3f, -.57f, .08f, 2.4f, .06f);
                        break;
                    case 1: kit.Ink(0x7E8C6E, Surface.Smooth).Box(0, 0, 0, 1.7f, .8f, 1.4f, .1f).Box(0, .7f, .4f, 1.7f, 1, .5f, .1f); break;
                    case 2:
                        kit.Ink(0x4A372A, Surface.Smooth).Box(0, 0, .1f, 1.7f, 2.2f, 1, .05f)
                            .Ink(0xDCD4C0, Surface.Smooth).Box(0, 1.1f, -.5f, 1.5f, .07f, .3f, bottom: true);
                        break;
                    case 3: kit.Ink(0x8E9490, Surface.Smooth).Box(0, 0, 0, 1.4f, 2.1f, 1.3f, .06f).Ink(0x2E3032).Box(0, .5f, -.67f, .8f, .7f, .04f); break;
                    default: kit.Ink(0x9C7A4E, Surface.Worn).Box(0, 0, 0, 1.6f, 1.5f, 1.2f, .04f); break;
                }
        for (int i = 0; i < pieces + 1; i++)
            using (kit.At((i + .3f) * length / (pieces + 1) - length / 2,
                kit.Range(1.5f, 2.2f), kit.Range(-.3f, .2f), kit.Range(0, 360), 1, kit.Range(-30, 30), kit.Range(40, 170)))
                if (i % 3 == 0) kit.Ink(kit.Pick(0x5E7F78, 0xB0A58C, 0x7D5A48), Surface.Worn).Box(0, -.1f, 0, 1, .14f, 2.4f, bottom: true);
                else kit.Chair(kit.Pick(0x6F8A84, 0x8C6A48, 0x7A4A44));
        kit.Vary = .1f;
        for (int i = 0; i < 3; i++)
            kit.Ink(Props.Wood, Surface.Worn)
                .Bar(new(-length / 2 + .1f, .7f + i * .75f, -.85f),
                    new(length / 2 - .1f, .8f + i * .75f + kit.Range(-.3f, .3f), -.85f), .1f, .34f);
        kit.Vary = .05f;
    }

    /// <summary>One long table down the middle of the street, the last summer there was enough.</summary>
    public static void LongTable(Cell cell)
    {
        Put(cell, 0, 13.5f, 3, kit =>
        {
            for (int i = 0; i < 4; i++)
                using (kit.At(0, 0, -4.1f + i * 2.75f, kit.Range(-3, 3)))
                {
                    kit.Ink(Props.Wood, Surface.Worn);
                    foreach (int side in new[] { -1, 1 }) kit.Box(side * .6f, 0, 0, .14f, 1.4f, 1.9f);
                    kit.Ink(kit.Pick(0xE2DCCB, 0xDCD2BA), Surface.Smooth).Box(0, 1.36f, 0, 1.9f, .12f, 2.74f, bottom: true)
                        .Box(-.94f, .85f, 0, .05f, .55f, 2.6f, bottom: true).Box(0, .85f, -1.36f, 1.8f, .55f, .05f, bottom: true);
                    foreach (int side in new[] { -1, 1 })
                        foreach (float z in new[] { -.7f, .6f })
                            kit.Ink(kit.Pick(0x6F8A84, 0xC9C2B0, 0x7A4A44), Surface.Smooth).Lathe(side * .55f, 1.48f, z, 7, (.26f, 0), (.3f, .05f));
                    kit.Ink(kit.Pick(0x4F6A4A, 0x7A3F36), Surface.Smooth).Lathe(kit.Range(-.2f, .2f), 1.48f, 0, 6, (.12f, 0), (.12f, .4f), (.05f, .6f));
                    kit.Ink(kit.Pick(Props.LightLeaf, 0xA8566A, 0xC9B27A), Surface.Leaf).Tuft(0, 1.48f, 1.1f, .6f, 7, .2f);
                }
        });
        Lay(cell, 0, 13.5f, 0, kit =>
        {
            for (int i = 0; i < 9; i++)
                using (kit.At((i % 2 * 2 - 1) * kit.Range(1.7f, 2.3f), 0, -4.6f + i * 1.15f, i % 2 == 0 ? -90 : 90))
                    kit.Chair(kit.Pick(Props.Wood, 0x6F8A84, 0x7A4A44, 0xC9C2B0), fallen: kit.Chance(.35f));
            kit.Ink(Props.Wood, Surface.Worn);
            foreach (int side in new[] { -1, 1 })
                foreach (float z in new[] { -7, 7 }) kit.Bar(new(side * 4.6f, 0, z), new(side * 4.6f, 6.4f, z), .16f);
            kit.Pennants(new(-4.6f, 6.3f, -7), new(4.6f, 6.3f, 7), 15);
            kit.Pennants(new(4.6f, 6.3f, -7), new(-4.6f, 6.3f, 7), 15);
        });
        using (At(cell, 0, 13.5f, 0)) cell.Light(Cell.Sometimes, csLight.Obj.Candle, 2.2f, 8, 1, "FFB868");
    }

    /// <summary>They broke up the road, for there was no more earth to be had.</summary>
    public static void StreetGarden(Cell cell)
    {
        Lay(cell, 0, 0, 0, kit =>
        {
            kit.Flat = true;
            for (int i = 0; i < 7; i++)
                kit.Ink(kit.Pick(0x5E4E38, 0x6B5A42, 0x574A36), Surface.Worn)
                    .Patch(kit.Range(-1.6f, 1.6f), .02f + i * .003f, 8.5f + i * 2, 3.3f, 2, 15, .12f);
            for (int row = 0; row < 12; row++)
                for (float x = -3.6f; x < 3.8f; x += .72f)
                    if (MathF.Abs(x) > 1 && kit.Chance(.86f))
                    {
                        float z = 7.6f + row * 1.15f;
                        if (row % 3 == 0)
                            kit.Ink(kit.Pick(0x7F9440, 0x5F8A4C, Props.LightLeaf), Surface.Leaf)
                                .Blob(new(x, .26f, z), new(.34f, .3f, .32f), .2f, 0);
                        else kit.Ink(kit.Pick(0x8C9443, Props.Leaf, Props.DarkLeaf), Surface.Leaf).Tuft(x, .04f, z, kit.Range(.7f, 1.7f), 5, .2f);
                    }
            kit.Flat = false;
            // what they broke out of the road became the path's edge
            for (int i = 0; i < 20; i++)
                using (kit.At((i % 2 * 2 - 1) * (4.3f + kit.Range(-.2f, .3f)), 0, 7 + i * .72f, kit.Range(0, 360), 1, kit.Range(-14, 14)))
                    kit.Ink(cell.District.RoadColor - 0x0C0C0B).Box(0, 0, 0, 1, .34f, .8f, .05f);
        });
        Put(cell, -2.6f, 12.6f, 10, kit => kit.Scarecrow());
        Put(cell, 3, 17.6f, 80, kit => kit.BathTub());
    }

    /// <summary>The hives stand on the cars, where nothing reaches them that only walks. The bees are well.</summary>
    public static void Apiary(Cell cell)
    {
        foreach (var (x, z, yaw) in new[] { (-2.8f, 11.5f, 8f), (2.9f, 15.5f, 174f) })
            Put(cell, x, z, yaw, kit =>
            {
                kit.AnyCar(kit.Pick(0xA8A08E, 0x6F8A84), Props.Body.Estate, Props.Wreck.Overgrown);
                for (int i = 0; i < 4; i++)
                    using (kit.At(i % 2 * .1f, 2.3f, -3 + i * 1.15f, kit.Range(-9, 9))) Hive(kit, i);
            });
        Lay(cell, 0, 13, 0, kit =>
        {
            for (int i = 0; i < 70; i++)
                kit.Ink(kit.Pick(0xC9B27A, 0xA87AA0, 0xE2DCCB, Props.LightLeaf, 0xC9B27A), Surface.Leaf)
                    .Tuft(kit.Range(-4.7f, 4.7f), 0, kit.Range(-6, 6), kit.Range(.4f, .9f), 5, .25f);
            using (kit.At(-.2f, 0, -5.4f)) Hive(kit, 2);
            kit.Ink(Props.Wood, Surface.Worn).Box(2, 0, -5.6f, 1.8f, .9f, .9f, .03f);
            for (int i = 0; i < 6; i++)
                kit.Ink(0xD09A3A, Surface.Glass).Lathe(1.4f + i % 3 * .55f, .9f, -5.8f + i / 3 * .4f, 7, (.17f, 0), (.17f, .32f))
                    .Ink(0xE2DCCB, Surface.Smooth).Lathe(1.4f + i % 3 * .55f, 1.22f, -5.8f + i / 3 * .4f, 7, (.18f, 0), (.18f, .07f));
        });

        static void Hive(MeshKit kit, int number)
        {
            int[] paints = [0xE6D9B0, 0x7FA0A8, 0xD0A648, 0xE2DCCB];
            for (int i = 0; i < 2; i++) kit.Ink(paints[(number + i) % 4], Surface.Worn).Box(0, i * .62f, 0, .96f, .6f, .9f, .03f);
            kit.Ink(0x23292D).Box(0, .1f, -.46f, .5f, .08f, .03f);
            kit.Ink(0x8E9490, Surface.Smooth).Box(0, 1.24f, 0, 1.1f, .12f, 1.05f);
        }
    }

    /// <summary>School went on where there was light and somebody to watch both ways.</summary>
    public static void OpenAirSchool(Cell cell)
    {
        Put(cell, 0, 17.5f, 0, kit =>
        {
            kit.Ink(Props.Wood, Surface.Worn);
            foreach (int side in new[] { -1, 1 }) kit.Bar(new(side * 2, 0, .5f), new(side * 2, 3.5f, 0), .16f);
            kit.Ink(0x9C7A4E, Surface.Worn).Box(0, 1, .02f, 4.6f, 2.3f, .16f, bottom: true);
            kit.Ink(0x2F4A42, Surface.Smooth).Box(0, 1.12f, -.08f, 4.3f, 2.06f, .06f, bottom: true);
            kit.Flat = true;
            for (int row = 0; row < 4; row++)
                for (float x = -1.8f; x < 1.2f - row * .4f; x += .5f)
                    kit.Ink(0xE6E2D6, Surface.Smooth).Box(x, 2.75f - row * .42f, -.13f, kit.Range(.2f, .42f), .11f, .03f);
            // a sun, drawn by somebody smaller
            kit.Ink(0xE0CE8A, Surface.Smooth).Box(1.5f, 1.35f, -.13f, .46f, .46f, .03f);
        });
        for (int i = 0; i < 6; i++)
            Put(cell, -2.6f + i % 3 * 2.6f, 10.5f + i / 3 * 3, cell.Random.Range(-7, 7), kit =>
            {
                kit.Ink(0x4E5A58, Surface.Smooth);
                foreach (int side in new[] { -1, 1 }) kit.Box(side * .65f, 0, .3f, .1f, 1.1f, .7f);
                kit.Ink(0xA57C50, Surface.Worn).Box(0, 1.1f, .3f, 1.6f, .1f, .9f, bottom: true);
                using (kit.At(0, 0, -.7f, 180)) kit.Chair(0x6F8A84, fallen: kit.Chance(.2f));
                if (kit.Chance(.7f)) kit.Ink(0xE2DCCB, Surface.Smooth).Box(kit.Range(-.3f, .3f), 1.2f, .3f, .45f, .04f, .35f);
            });
        Lay(cell, -4.2f, 8.2f, 30, kit => kit.Bear());
    }

    /// <summary>Everybody's name, and a light for everybody who had somebody left.</summary>
    public static void Memorial(Cell cell)
    {
        Put(cell, 0, 14, 0, kit =>
        {
            // doors, set up side by side, full of pictures
            for (int i = 0; i < 6; i++)
                using (kit.At(-3.4f + i * 1.36f, 0, 0, kit.Range(-4, 4)))
                {
                    kit.Ink(kit.Pick(0x5E7F78, 0x8A6A4C, 0xB0A58C, 0x6A5A72, 0x7D5A48), Surface.Worn).Box(0, 0, 0, 1.3f, 3.5f, .16f);
                    kit.Flat = true;
                    for (int j = 0; j < 10; j++)
                        kit.Ink(kit.Pick(0xE2DCCB, 0xC9BFA6, 0xB8AE9C, 0xD8CBB2), Surface.Smooth)
                            .Box(-.36f + j % 3 * .36f, 1 + j / 3 * .6f + kit.Range(-.08f, .08f), -.1f, .28f, .38f, .03f);
                }
        });
        Lay(cell, 0, 12.2f, 0, kit =>
        {
            for (int i = 0; i < 34; i++)
            {
                float x = kit.Range(-4.2f, 4.2f), z = kit.Range(-1.6f, .9f);
                if (i % 3 == 0) kit.Ink(kit.Pick(0xA8566A, 0xD8CBB2, 0xC9B27A), Surface.Leaf).Tuft(x, 0, z, .5f, 5, .2f);
                else kit.Ink(kit.Pick(0xDCD2B4, 0xB8524A, 0xD8CBB2), Surface.Smooth).Lathe(x, 0, z, 6, (.13f, 0), (.12f, kit.Range(.2f, .55f)));
            }
            for (int i = 0; i < 7; i++)
                using (kit.At(-3 + i, 0, -2.4f, kit.Range(-10, 10)))
                    foreach (int side in new[] { -1, 1 })
                        kit.Ink(kit.Pick(0x4A4038, 0x54706A, 0x7A4A44), Surface.Smooth).Box(side * .15f, 0, 0, .2f, .2f, .5f, .04f);
        });
        foreach (float x in new[] { -2.2f, 2.2f })
            using (At(cell, x, 12, 0)) cell.Light(Cell.Sometimes, csLight.Obj.Candle, .9f, 7.5f, 1, "FFB868");
    }
}
