using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>What people carried until they dropped it.</summary>
static class Bags
{
    /// <summary>A soft bag with two straps and a handle.</summary>
    public static void Bag(MeshKit kit, int color, float width, float height, float depth, int strap)
    {
        using (kit.At(0, 0, 0))
        {
            kit.Soft = .25f;
            kit.Smooth(color).Box(0, 0, 0, width, height, depth, MathF.Min(height, depth) * .28f, .92f, .8f);
        }
        kit.Smooth(strap);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * width * .26f, 0, 0, .1f, height + .03f, depth + .06f);
        kit.Tube(.05f, 5, new(-width * .2f, height, 0), new(-width * .13f, height + .26f, 0), new(width * .13f, height + .26f, 0), new(width * .2f, height, 0));
    }

    public static void Sports(MeshKit kit, Look look) => Bag(kit, 0x55603F, 1.9f, .75f, .9f, 0x2F2B26);

    public static void Rucksack(MeshKit kit, Look look)
    {
        if (!look.Full)
        {
            Flat(kit);
            return;
        }
        using (kit.At(0, 0, 0))
        {
            kit.Soft = .25f;
            kit.Smooth(0x5F6B45).Box(0, 0, 0, 1, 1.15f, .6f, .16f, .85f, .85f);
            kit.Smooth(0x76825A).Box(0, .12f, -.36f, .7f, .5f, .24f, .08f).Block(0, .92f, -.04f, .9f, .26f, .72f, .1f);
        }
        kit.Smooth(Leather);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * .24f, .5f, -.38f, .09f, .6f, .06f);
        kit.Smooth(0xC0A468).Across(-.55f, 1.3f, 0, 8, (.18f, 0), (.18f, 1.1f));
    }

    static void Flat(MeshKit kit)
    {
        using (kit.At(0, 0, 0))
        {
            kit.Soft = .25f;
            kit.Smooth(0x5F6B45).Box(0, 0, 0, 1.05f, .5f, .95f, .16f, .85f, .8f);
        }
        kit.Ink(Dark).Box(0, .49f, .1f, .6f, .03f, .4f);
        kit.Smooth(0x76825A);
        using (kit.At(0, .3f, .5f, pitch: 35)) kit.Block(0, 0, 0, .85f, .1f, .6f, .03f);
        kit.Smooth(Leather).Tube(.05f, 4, new(-.3f, .3f, -.4f), new(-.4f, .05f, -.8f), new(.1f, .04f, -.75f));
    }

    public static void Handbag(MeshKit kit, Look look)
    {
        using (kit.At(0, 0, 0))
        {
            kit.Soft = .2f;
            kit.Smooth(0x8C4A50).Box(0, 0, 0, .8f, .55f, .4f, .1f, .85f, .7f);
        }
        kit.Smooth(Brass).Box(0, .34f, -.2f, .12f, .12f, .05f);
        kit.Smooth(0x6B3038).Tube(.04f, 5, new(-.24f, .5f, 0), new(-.18f, .85f, 0), new(.18f, .85f, 0), new(.24f, .5f, 0));
    }

    public static void BinBag(MeshKit kit, Look look)
    {
        using (kit.At(0, 0, 0))
        {
            kit.Soft = .35f;
            kit.Smooth(0x3E4347).Blob(new(0, .38f, 0), new(.55f, .46f, .5f), .09f);
        }
        kit.Lathe(0, .75f, 0, 6, (.09f, 0), (.2f, .22f));
        kit.Smooth(0xC9AE5A).Disc(0, .78f, 0, .12f, .05f, 6);
    }

    public static void Suitcase(MeshKit kit, Look look)
    {
        kit.Smooth(0x7A3F36).Box(0, 0, 0, 1.5f, .44f, 1, .08f);
        kit.Smooth(0x4A2A24);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * .42f, 0, 0, .1f, .46f, 1.04f);
        kit.Smooth(Brass).Box(0, .2f, -.52f, .4f, .1f, .08f);
        if (look.Full) return;
        kit.Smooth(0xC9AE82).Box(0, .42f, 0, 1.3f, .06f, .8f);
        kit.Smooth(0x7A3F36);
        using (kit.At(0, .42f, .5f, pitch: 108)) kit.Block(0, 0, -.5f, 1.5f, .14f, 1);
        kit.Smooth(look.Cloth);
        using (kit.At(.5f, .42f, -.3f, yaw: 20)) kit.Box(0, 0, 0, .7f, .12f, .6f, .04f);
    }
}
