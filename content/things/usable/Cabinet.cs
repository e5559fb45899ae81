using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>One box with doors and drawers is a cupboard, a locker, a chest of drawers, a filing cabinet, the side of a desk.</summary>
static class Cabinet
{
    /// <param name="open">The door that stands open, from the left; none: -1.</param>
    /// <param name="drawn">The drawer that is pulled out, from below.</param>
    /// <param name="split">Where drawers begin above doors, as a part of the height.</param>
    public static void Draw(MeshKit kit, float width, float height,
        float depth, int color, int doors = 0, int drawers = 0, int open = -1, int drawn = -1, int handle = Brass, float split = 0)
    {
        using var own = kit.At(0, 0, 0);
        kit.Smooth(color).Box(0, 0, 0, width, height, depth, .05f);
        kit.Vary = .07f;
        float foot = .12f, top = split > 0 ? height * split : height - .12f;
        for (int door = 0; door < doors; door++) Door(door);
        for (int drawer = 0; drawer < drawers; drawer++) Drawer(drawer, doors > 0 ? top + .06f : foot);

        void Door(int door)
        {
            float wide = (width - .1f) / doors, x = -width / 2 + .05f + wide * (door + .5f), front = -depth / 2;
            if (door == open)
            {
                kit.Ink(Dark).Box(x, foot, front, wide - .1f, top - foot, .05f);
                kit.Smooth(color);
                using (kit.At(x - wide / 2 + .05f, foot, front, yaw: -112)) kit.Box(wide / 2, 0, 0, wide - .08f, top - foot, .08f);
                return;
            }
            kit.Smooth(color).Box(x, foot, front - .02f, wide - .09f, top - foot, .1f, .03f);
            kit.Smooth(handle).Box(x + (door % 2 == 0 ? 1 : -1) * (wide / 2 - .24f), (foot + top) / 2 - .14f, front - .1f, .08f, .3f, .08f);
        }

        void Drawer(int drawer, float from)
        {
            float high = (height - .1f - from) / drawers, y = from + drawer * high, front = -depth / 2, pulled = drawer == drawn ? .5f : 0;
            kit.Smooth(color).Block(0, y, front - pulled / 2 - .02f, width - .16f, high - .08f, .1f + pulled, .02f);
            if (pulled > 0) kit.Ink(Dark).Box(0, y + high - .1f, front - pulled / 2 - .02f, width - .34f, .05f, pulled - .06f);
            kit.Smooth(handle).Box(0, y + high * .42f, front - pulled - .1f, MathF.Min(.5f, width * .3f), .08f, .08f);
        }
    }

    public static void Drawers(MeshKit kit, Look look)
    {
        Draw(kit, 2.4f, 1.75f, 1.1f, look.Wood, drawers: 3, drawn: look.Full ? -1 : 2);
        kit.Smooth(Oak).Block(0, 1.75f, 0, 2.5f, .08f, 1.2f);
    }

    public static void Kitchen(MeshKit kit, Look look)
    {
        Draw(kit, 2.3f, 1.65f, 1.6f, 0xC9BFA4, doors: 2, open: look.Full ? -1 : 0);
        kit.Smooth(0x9C8F7C).Block(0, 1.65f, 0, 2.35f, .12f, 1.7f, .02f);
    }

    public static void Locker(MeshKit kit, Look look)
    {
        for (int i = 0; i < 2; i++)
            using (kit.At(i * 1.2f - .6f, 0, 0))
            {
                bool open = i == 0 && !look.Full;
                Draw(kit, 1.18f, 3.7f, 1.1f, 0x6E7F84, doors: 1, open: open ? 0 : -1, handle: Dark);
                kit.Smooth(0x4A5558);
                for (int slot = 0; slot < 3 && !open; slot++) kit.Box(0, 3 + slot * .16f, -.62f, .6f, .06f, .03f);
            }
    }

    /// <summary>Three narrow ones, the middle one of another colour.</summary>
    public static void SchoolLockers(MeshKit kit, Look look)
    {
        for (int i = 0; i < 3; i++)
            using (kit.At(i - 1, 0, 0)) Draw(kit, .98f, 3.2f, 1, i == 1 ? 0xB98A4A : 0x5E7F80, doors: 1, open: i == 0 && !look.Full ? 0 : -1, handle: Dark);
    }

    public static void Wardrobe(MeshKit kit, Look look)
    {
        Draw(kit, 2.6f, 3.6f, 1.4f, look.Wood, doors: 2, open: look.Full ? -1 : 0);
        kit.Smooth(look.Wood).Block(0, 3.6f, 0, 2.8f, .16f, 1.55f, .05f).Box(0, 0, 0, 2.7f, .14f, 1.5f);
        if (look.Full) return;
        kit.Smooth(look.Cloth).Box(-.9f, .9f, -.72f, .3f, 2.1f, .06f);
        kit.Smooth(0xA8A08E).Box(-.5f, 1.1f, -.72f, .3f, 1.9f, .06f);
    }

    public static void Filing(MeshKit kit, Look look) => Draw(kit, 1.25f, 2.6f, 1.3f, 0x7E8A84, drawers: 3, drawn: look.Full ? -1 : 1, handle: Dark);

    public static void Bedside(MeshKit kit, Look look)
    {
        Draw(kit, 1.2f, 1.2f, 1.1f, look.Wood, doors: 1, drawers: 1, split: .55f);
        kit.Smooth(0xE7C98E).Lathe(0, 1.2f, 0, 7, (.14f, 0), (.1f, .3f)).Lathe(0, 1.5f, 0, 8, (.34f, 0), (.2f, .42f));
    }

    public static void Desk(MeshKit kit, Look look)
    {
        kit.Ink(Oak, Surface.Worn).Block(0, 1.35f, 0, 3.6f, .14f, 1.8f, .04f);
        using (kit.At(1.1f, 0, 0)) Draw(kit, 1.2f, 1.36f, 1.6f, look.Wood, drawers: 3, drawn: look.Full ? -1 : 1);
        kit.Smooth(look.Wood).Box(-1.66f, 0, 0, .14f, 1.36f, 1.6f).Box(0, .5f, .75f, 2.4f, .85f, .08f);
        kit.Smooth(Paper);
        using (kit.At(-.6f, 1.5f, -.2f, yaw: 10)) kit.Box(0, 0, 0, .6f, .03f, .8f);
        using (kit.At(-.2f, 1.52f, 0, yaw: -20)) kit.Box(0, 0, 0, .6f, .03f, .8f);
        kit.Smooth(0x3F6A5F).Lathe(1.3f, 1.49f, .4f, 7, (.22f, 0), (.2f, .06f), (.04f, .1f), (.04f, .7f));
        using (kit.At(1.2f, 2.15f, .3f, yaw: 30, pitch: -30)) kit.Lathe(0, 0, 0, 7, (.34f, 0), (.16f, .3f));
    }

    public static void GunCabinet(MeshKit kit, Look look)
    {
        kit.Smooth(0x4A5248).Box(0, 0, 0, 2.2f, 3.4f, .8f, .05f);
        kit.Ink(0x2A2E2C).Box(0, .3f, -.4f, 1.9f, 2.8f, .04f);
        for (int rifle = 0; rifle < 4; rifle++)
        {
            if (!look.Full && rifle != 1) continue;
            float x = -.68f + rifle * .45f;
            kit.Smooth(0x5B4630).Box(x, .35f, -.46f, .18f, .8f, .1f, 0, .6f);
            kit.Smooth(Black).Box(x, 1.1f, -.46f, .13f, .7f, .1f).Box(x, 1.8f, -.46f, .07f, 1, .07f);
        }
        kit.Smooth(0x6B7668).Box(0, .75f, -.5f, 1.9f, .08f, .08f).Box(0, 2.3f, -.5f, 1.9f, .08f, .08f);
        kit.Smooth(Olive).Box(.3f, 3.4f, 0, .9f, .34f, .5f, .03f);
    }

    public static void ToolChest(MeshKit kit, Look look)
    {
        kit.Smooth(Slate).Block(0, .2f, 0, 1.9f, 1.5f, 1, .05f);
        for (int drawer = 0; drawer < 4; drawer++)
        {
            float pulled = !look.Full && drawer == 2 ? .4f : 0, y = .28f + drawer * .34f;
            kit.Smooth(drawer == 3 ? 0x3F5A62 : 0x5B8089).Block(0, y, -.5f - pulled / 2, 1.7f, .29f, .08f + pulled, .02f);
            kit.Smooth(0xC6CBC4).Box(0, y + .18f, -.56f - pulled, 1.2f, .06f, .06f);
        }
        kit.Smooth(Dark);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * .7f, 0, 0, .2f, .22f, .8f);
        using (kit.At(0, 1.76f, 0, yaw: 14)) Benches.Tools(kit);
    }
}
