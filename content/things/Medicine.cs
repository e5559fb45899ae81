using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>What heals. A green cross marks it.</summary>
static class Medicine
{
    public static void Bandage(MeshKit kit)
    {
        kit.Smooth(0xC79A78).Across(-.22f, .27f, 0, 10, (.27f, 0), (.27f, .44f));
        kit.Smooth(0x9C7558).Across(-.23f, .27f, 0, 8, (.08f, 0), (.08f, .46f));
        kit.Smooth(0xC79A78).Bar(new(0, .02f, -.1f), new(0, .02f, -.62f), .44f, .03f);
        kit.CrossOnTop(0, .03f, -.42f, .2f);
    }

    public static void FirstAidKit(MeshKit kit)
    {
        kit.Smooth(0xE2DDCF).Block(0, 0, 0, .95f, .58f, .55f, .07f);
        kit.Smooth(0x3B3F42).Tube(.035f, 5, new(-.18f, .57f, 0), new(-.14f, .7f, 0), new(.14f, .7f, 0), new(.18f, .57f, 0));
        kit.Cross(0, .31f, -.285f, .34f);
        kit.Smooth(0xB9B6AC).Block(0, .44f, 0, .97f, .03f, .57f);
    }

    public static void Charcoal(MeshKit kit)
    {
        kit.Smooth(0x6F4F34).Lathe(0, 0, 0, 9, (.27f, 0), (.27f, .5f), (.2f, .58f));
        kit.Smooth(White).Disc(0, .56f, 0, .23f, .16f, 9);
        kit.Smooth(Paper).Lathe(0, 0, 0, 9, (.28f, .12f), (.28f, .4f));
        kit.Smooth(Dark);
        for (int tablet = 0; tablet < 3; tablet++) kit.Disc(.36f + tablet % 2 * .1f, 0, -.2f + tablet * .14f, .07f, .05f, 7);
    }

    public static void Stimulant(MeshKit kit)
    {
        using var lying = kit.At(-.45f, .2f, 0, roll: -78);
        kit.Smooth(0xC9AE5A).Disc(0, 0, 0, .11f, .55f);
        kit.Smooth(Cream).Disc(0, .1f, 0, .115f, .2f);
        kit.Smooth(MedicalGreen).Disc(0, -.1f, 0, .08f, .1f);
        kit.Smooth(0xB4BAB8).Lathe(0, .55f, 0, 6, (.05f, 0), (.03f, .1f), (.014f, .12f), (.014f, .42f));
    }

    public static void Disinfectant(MeshKit kit)
    {
        kit.Smooth(0x4F7FA0).Lathe(0, 0, 0, 8, (.24f, 0), (.24f, .55f), (.09f, .68f), (.09f, .74f));
        kit.Smooth(White).Block(-.06f, .74f, 0, .34f, .16f, .14f, .03f).Block(-.16f, .56f, 0, .05f, .2f, .08f);
        kit.Cross(0, .3f, -.235f, .22f);
    }

    public static void Gauze(MeshKit kit)
    {
        // In green sleeves, longer than wide: bare rolls would be taken for another paper.
        foreach (var (y, z, yaw) in new[] { (.17f, -.2f, 0f), (.17f, .2f, 0f), (.47f, 0f, 24f) })
            using (kit.At(0, y, z, yaw))
            {
                kit.Smooth(0xEAE4D4).Across(-.5f, 0, 0, 10, (.16f, 0), (.16f, 1));
                kit.Smooth(MedicalGreen).Across(-.3f, 0, 0, 10, (.175f, 0), (.175f, .6f));
                kit.Smooth(White).Block(0, .165f, 0, .2f, .02f, .07f).Block(0, .165f, 0, .07f, .02f, .2f);
            }
    }

    /// <summary>A glowing vial in a holder.</summary>
    public static void Serum(MeshKit kit)
    {
        kit.Ink(0x9FD8C8, Surface.Glass).Lathe(0, 0, 0, 8, (.17f, 0), (.17f, .5f), (.09f, .58f));
        kit.Glowing(0x76E0C0).Lathe(0, .05f, 0, 8, (.175f, 0), (.175f, .28f));
        kit.Smooth(0xB4BAB8).Disc(0, .58f, 0, .12f, .16f);
        kit.Smooth(0x4E5A58).Disc(0, -.06f, 0, .3f, .08f, 10);
        foreach (int side in new[] { -1, 1 }) kit.Block(side * .22f, 0, 0, .05f, .52f, .08f);
        kit.Smooth(White).Block(0, .36f, -.165f, .2f, .1f, .02f);
    }
}
