using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>Cars that stopped for good. The boot is at -z, where one can reach in; the bonnet looks to +z.</summary>
static class Vehicles
{
    const int Pane = 0x32444D, Tyre = 0x232427, Lamp = 0xE6DCC0, TailLamp = 0x8C2F26, BlueLight = 0x3B5F8C;

    public static void Car(MeshKit kit, Look look) => Low(kit, 0xB8A27A, look.Full);

    public static void Police(MeshKit kit, Look look)
    {
        const int white = 0xE2DED0;
        Low(kit, 0x4A5F74, look.Full, roof: white);
        kit.Smooth(white);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * 1.5f, .68f, -.4f, .05f, .5f, 2.6f);
        kit.Smooth(BlueLight).Box(-.5f, 2.28f, -.45f, .8f, .24f, .4f, .05f);
        kit.Smooth(TailLamp).Box(.5f, 2.28f, -.45f, .8f, .24f, .4f, .05f);
    }

    public static void Van(MeshKit kit, Look look)
    {
        Tall(kit, 0x7C9296);
        Box(kit, 0x7C9296);
        kit.Smooth(0x9C8F6A).Box(0, 3.4f, -1.5f, 2, .12f, 3, .03f);
        if (look.Full) kit.Ink(Cardboard).Box(-.85f, 1.3f, -4.05f, .8f, .8f, .3f);
    }

    public static void Ambulance(MeshKit kit, Look look)
    {
        Tall(kit, 0xDCD8C8);
        Box(kit, 0xDCD8C8);
        kit.Smooth(0x4F7F78).Box(0, 1.5f, -4.1f, 3, .35f, .04f);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * 1.56f, 1.5f, -1.5f, .04f, .35f, 5);
        kit.CrossOnTop(0, 3.42f, -1.6f, 1.5f);
        kit.Smooth(BlueLight).Box(0, 3.38f, .7f, 1.8f, .26f, .4f, .06f);
    }

    public static void Truck(MeshKit kit, Look look)
    {
        Tall(kit, 0x6F8070);
        using var own = kit.At(0, 0, 0);
        kit.Vary = .1f;
        kit.Ink(Wood, Surface.Worn).Block(0, 1.2f, -1.6f, 3.1f, .1f, 4.8f);
        foreach (int side in new[] { -1, 1 })
            for (int board = 0; board < 2; board++) kit.Ink(Oak, Surface.Worn).Box(side * 1.5f, 1.3f + board * .42f, -1.6f, .12f, .36f, 4.8f);
        kit.Box(0, 1.3f, .75f, 3, .8f, .12f);
        if (!look.Full) return;
        kit.Ink(Cardboard).Box(-.6f, 1.3f, -1, 1.3f, .9f, 1.1f);
        kit.Smooth(Olive).Box(.7f, 1.3f, -2.3f, 1.2f, .6f, 1.6f, .08f);
    }

    // ---- what they have in common

    static void Low(MeshKit kit, int paint, bool full, int? roof = null)
    {
        Chassis(kit, paint, length: 7.2f, width: 3);
        kit.Smooth(paint).Box(0, 1.2f, 2.45f, 2.8f, .22f, 2.2f, .1f, .93f, .9f);
        kit.Ink(Pane, Surface.Glass).Box(0, 1.2f, -.45f, 2.62f, 1, 3.9f, .05f, .8f, .62f);
        kit.Smooth(roof ?? paint).Block(0, 2.16f, -.45f, 2.16f, .13f, 2.5f, .05f);
        kit.Smooth(paint);
        foreach (int side in new[] { -1, 1 })
        {
            kit.Bar(new(side * 1.27f, 1.2f, 1.45f), new(side * 1.02f, 2.2f, .74f), .14f);
            kit.Bar(new(side * 1.27f, 1.2f, -2.35f), new(side * 1.02f, 2.2f, -1.64f), .2f);
            kit.Bar(new(side * 1.3f, 1.2f, -.4f), new(side * 1.05f, 2.2f, -.45f), .14f);
        }
        // the boot stands open
        kit.Ink(0x22272B).Box(0, 1.22f, -2.95f, 2.3f, .06f, 1.1f);
        kit.Smooth(paint).Bar(new(0, 1.3f, -2.45f), new(0, 2.5f, -3.1f), 2.5f, .1f);
        if (!full) return;
        kit.Ink(Cardboard);
        using (kit.At(.4f, 1.1f, -2.95f, yaw: 12)) kit.Box(0, 0, 0, .9f, .4f, .7f);
        kit.Smooth(Wine).Box(-.6f, 1.2f, -3, .7f, .34f, .6f, .08f);
    }

    static void Tall(MeshKit kit, int paint)
    {
        Chassis(kit, paint, length: 8.4f, width: 3.2f);
        kit.Smooth(paint).Box(0, 1.2f, 3.4f, 3, .5f, 1.4f, .12f, .9f, .8f);
        kit.Ink(Pane, Surface.Glass).Box(0, 1.2f, 2.1f, 2.95f, 1.7f, 1.9f, .08f, .92f, .62f);
        kit.Smooth(paint).Block(0, 2.85f, 1.95f, 2.7f, .16f, 1.3f, .06f);
    }

    /// <summary>A closed body with one rear door open.</summary>
    static void Box(MeshKit kit, int paint)
    {
        kit.Smooth(paint).Box(0, 1.2f, -1.5f, 3.1f, 2.2f, 5.2f, .14f, .96f, .98f);
        kit.Ink(0x23292D).Box(-.72f, 1.2f, -4.1f, 1.3f, 1.9f, .08f);
        kit.Smooth(paint);
        using (kit.At(-1.42f, 1.2f, -4.14f, yaw: -100)) kit.Block(.7f, 0, 0, 1.35f, 2, .1f);
    }

    static void Chassis(MeshKit kit, int paint, float length, float width)
    {
        kit.Ink(Dark).Box(0, .35f, 0, width - .3f, .5f, length - .6f);
        kit.Smooth(paint).Block(0, .6f, 0, width, .64f, length, .14f);
        foreach (int side in new[] { -1, 1 })
        {
            kit.Smooth(Lamp).Box(side * width * .36f, .82f, length / 2 - .04f, .5f, .26f, .12f);
            kit.Smooth(TailLamp).Box(side * width * .4f, .84f, -length / 2 + .04f, .3f, .3f, .12f);
            foreach (float z in new[] { length * .31f, -length * .31f })
            {
                float x = side * (width / 2 - .22f) - .22f;
                kit.Ink(Tyre).Across(x, .58f, z, 9, (.5f, 0), (.6f, .06f), (.6f, .38f), (.5f, .44f));
                kit.Smooth(0x8A8C8A).Across(x - .03f, .58f, z, 6, (.28f, 0), (.28f, .5f));
            }
        }
    }
}
