namespace Tallowmark.Content;

/// <summary>
/// What grows. Like all props it is drawn with a few strokes of the mesh kit: a thing stands on the origin of the current
/// frame and shows its front to -z, where the camera is: <c>using (kit.At(3, 0, 5, yaw: 90)) kit.Bench();</c>
/// </summary>
static partial class Props
{
    public const int Leaf = 0x6E8A3C, LightLeaf = 0xA3AE4C, DarkLeaf = 0x4C6B3A;
    const int Bark = 0x6E5843;

    /// <param name="autumn">Ochre leaves instead of green ones.</param>
    public static void Tree(this MeshKit kit, float height, bool autumn = false)
    {
        using var turned = kit.At(0, 0, 0, kit.Range(0, 360));
        kit.Ink(Bark).Lathe(0, 0, 0, 7, (height * .075f, 0), (height * .045f, .5f), (height * .038f, height * .5f));
        var fork = new Vector3(0, height * .5f - .2f, 0);
        for (int i = 0; i < 6; i++)
        {
            // one lump on top, five around it
            float size = height * kit.Range(.17f, .23f), away = i == 0 ? 0 : height * .21f;
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5 + kit.Range(-.3f, .3f));
            var middle = new Vector3(cos * away, height * (i == 0 ? .83f : kit.Range(.58f, .72f)), sin * away);
            kit.Ink(Bark).Bar(fork, middle, .16f, sides: 5);
            using (kit.At(0, 0, 0))
            {
                kit.Soft = .55f;
                kit.Shade = p => .62f + .5f * Math.Clamp((p.Y - height * .45f) / (height * .55f), 0, 1);
                kit.Ink(autumn ? kit.Pick(0xA88C48, 0x97783F, 0xB29A56) : kit.Pick(Leaf, 0x7F9440, 0x5F7D3C), Surface.Leaf);
                kit.Blob(middle, new Vector3(1.1f, .85f, 1.1f) * size, .13f);
                for (int j = 0; j < 3; j++)
                {
                    (sin, cos) = MathF.SinCos(kit.Range(0, MathF.Tau));
                    kit.Blob(middle + new Vector3(cos * .95f, kit.Range(-.3f, .55f), sin * .95f) * size, new Vector3(.42f, .34f, .42f) * size, .15f, 0);
                }
            }
        }
    }

    public static void Pine(this MeshKit kit, float height)
    {
        using var turned = kit.At(0, 0, 0, kit.Range(0, 360));
        kit.Ink(0x5E4A3A).Lathe(0, 0, 0, 6, (height * .05f, 0), (height * .03f, height * .4f));
        kit.Shade = p => .6f + .5f * p.Y / height;
        kit.Soft = .3f;
        for (int i = 0; i < 4; i++)
        {
            float foot = height * (.2f + i * .19f), wide = height * (.27f - i * .055f);
            kit.Ink(kit.Pick(0x4C6B4A, 0x54724A, 0x466246), Surface.Leaf);
            kit.Lathe(kit.Range(-.1f, .1f), foot, 0, 8, (wide * .55f, .25f), (wide, 0), (wide * .35f, height * .17f), (0, height * .31f));
        }
    }

    public static void Bush(this MeshKit kit, float size)
    {
        using var lump = kit.At(0, 0, 0);
        kit.Soft = .5f;
        kit.Shade = p => .6f + .5f * Math.Clamp(p.Y / (size * 1.5f), 0, 1);
        for (int i = 0; i < 3; i++)
        {
            float part = size * kit.Range(.5f, .8f);
            var middle = new Vector3(kit.Range(-.5f, .5f) * size, part * .55f, kit.Range(-.5f, .5f) * size);
            kit.Ink(kit.Pick(Leaf, DarkLeaf, 0x7F9440), Surface.Leaf).Blob(middle, new(part, part * .85f, part), .18f);
        }
    }

    /// <summary>Grass that came through the ground, on a spot of soil.</summary>
    /// <param name="soil">Close to the colour of the ground around it.</param>
    public static void Grass(this MeshKit kit, float size, int soil = 0x6F6A44, int tufts = 0)
    {
        using var spot = kit.At(0, 0, 0);
        (kit.Flat, kit.Vary) = (true, .08f);
        kit.Ink(soil).Patch(0, .045f + kit.Range(0, .012f), 0, size, size * kit.Range(.6f, 1), 11);
        if (tufts == 0) tufts = (int)(size * size * 5) + 3;
        for (int i = 0; i < tufts; i++)
        {
            var (sin, cos) = MathF.SinCos(kit.Range(0, MathF.Tau));
            float away = size * MathF.Sqrt(kit.Random.NextSingle()) * .95f;
            kit.Ink(kit.Pick(Leaf, LightLeaf, 0x8C9443, DarkLeaf), Surface.Leaf).Tuft(cos * away, 0, sin * away * .8f, kit.Range(.35f, .8f), 5, .22f);
        }
    }

    /// <summary>Climbs a wall at z = 0 that faces -z, from the ground up.</summary>
    public static void Ivy(this MeshKit kit, float width, float height)
    {
        using var wall = kit.At(0, 0, 0);
        (kit.Flat, kit.Vary) = (true, .1f);
        for (int i = 0; i < (int)(width * height * 5.5f); i++)
        {
            // dense and wide at the foot
            float up = kit.Random.NextSingle(), y = height * up * up * kit.Range(.5f, 1), reach = width * (1 - up * .65f) / 2;
            float size = kit.Range(.14f, .3f);
            var leaf = new Vector3(kit.Range(-reach, reach) + MathF.Sin(y * 1.3f) * .35f, y, -kit.Range(.05f, .2f));
            kit.Ink(kit.Pick(Leaf, DarkLeaf, 0x7F9440, 0x5D7A3A), Surface.Leaf);
            kit.Face(leaf + new Vector3(0, -1, 1), leaf - new Vector3(size, 0, 0),
                leaf + new Vector3(0, size * .8f, .03f), leaf + new Vector3(size, 0, 0), leaf - new Vector3(0, size * 1.2f, .14f));
        }
    }

    /// <summary>Under a window, its back at z = 0.</summary>
    public static void FlowerBox(this MeshKit kit, float width)
    {
        kit.Ink(0x8F5A42).Box(0, 0, -.25f, width, .35f, .5f, .04f, bottom: true);
        for (float x = -width / 2 + .25f; x < width / 2; x += .42f)
            kit.Ink(kit.Pick(Leaf, 0x7F9440, 0xB9826A), Surface.Leaf).Blob(new(x, .48f, -.3f), new(.3f, .28f, .26f), .2f, 0);
    }

    /// <summary>Somebody still grows food here.</summary>
    public static void VegetableBeds(this MeshKit kit)
    {
        for (int bed = -1; bed <= 1; bed++)
        {
            kit.Ink(Wood, Surface.Worn).Box(bed * 1.7f, 0, 0, 1.4f, .4f, 3.4f);
            kit.Ink(0x4F4230).Box(bed * 1.7f, .38f, 0, 1.2f, .06f, 3.2f);
            for (int i = 0; i < 5; i++)
                if (kit.Chance(.83f))
                    kit.Ink(kit.Pick(0x7F9440, 0x5F8A4C, LightLeaf), Surface.Leaf).Blob(new(bed * 1.7f, .65f, -1.3f + i * .65f), new(.3f, .32f, .28f), .2f, 0);
        }
        kit.Ink(0x6F8A84, Surface.Smooth).Lathe(2.6f, 0, -1.6f, 8, (.3f, 0), (.28f, .55f)).Bar(new(2.6f, .2f, -1.6f), new(3.1f, .7f, -1.9f), .08f);
    }
}
