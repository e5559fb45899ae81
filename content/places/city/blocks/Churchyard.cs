namespace Tallowmark.Content;

/// <summary>Old Town: a churchyard that was too small in the end.</summary>
static class Churchyard
{
    public static void Plan(Cell cell)
    {
        cell.Soil(11, 11, 50, 50);
        cell.Sheet(13, 13, 46, 46, .015f, 0x74744A, Surface.Worn);
        cell.Pave(27, 12, 30, 46, [0xA08C74, 0xAD9980], 1.5f);
        cell.Place(28.5f, 31, 0, Cross);
        for (int row = 0; row < 5; row++)
            foreach (float x in new[] { 15.5f, 19f, 22.5f, 34, 37.5f, 41 })
                if (cell.Random.Chance(.84f))
                    cell.Place(x + cell.Random.Range(-.3f, .3f), 16.5f + row * 5.4f, cell.Random.Range(-7, 7), row < 3 ? Stone : Mound);
        cell.Furnish(25.5f, 26, 3, 1, 0x74744A);
    }

    static void Cross(MeshKit kit)
    {
        kit.Ink(0xB0A58E).Box(0, 0, 0, 3.4f, .4f, 3.4f, .06f).Box(0, .4f, 0, 2.2f, .5f, 2.2f, .06f)
            .Box(0, .9f, 0, .6f, 5, .5f, .05f).Box(0, 4.1f, 0, 2.6f, .6f, .5f, .05f, bottom: true);
        using (kit.At(0, .9f, -.28f)) kit.Ivy(1.2f, 3);
    }

    static void Stone(MeshKit kit)
    {
        int stone = kit.Pick(0xA39A88, 0x8F8878, 0xB0A58E);
        using (kit.At(0, 0, 1, 0, 1, kit.Range(-8, 5), kit.Range(-5, 5)))
            if (kit.Chance(.6f)) kit.Ink(stone).Box(0, 0, 0, 1.7f, kit.Range(1.7f, 2.5f), .36f, .14f).Ink(stone - 0x1C1B19).Box(0, .9f, -.19f, 1, .5f, .03f);
            else kit.Ink(stone).Box(0, 0, 0, 1.2f, .5f, .6f, .05f).Box(0, .5f, 0, .4f, 2.5f, .34f, .04f).Box(0, 1.9f, 0, 1.5f, .4f, .34f, .04f, bottom: true);
        kit.Flat = true;
        kit.Ink(0x5F5A3E, Surface.Worn).Box(0, 0, -.5f, 1.7f, .12f, 2.4f);
        for (int i = 0; i < 5; i++)
            kit.Ink(kit.Pick(0xA8566A, Props.LightLeaf, 0xC9B27A, 0xE2DCCB), Surface.Leaf)
                .Tuft(kit.Range(-.6f, .6f), .1f, kit.Range(-1.4f, .4f), .6f, 5, .25f);
    }

    /// <summary>The later ones have no stone: a cross of boards, and a coat or a hat on it.</summary>
    static void Mound(MeshKit kit)
    {
        kit.Soft = .3f;
        kit.Ink(0x6B5A42).Box(0, -.1f, -.2f, 1.7f, .5f, 2.7f, .3f, .6f, .75f);
        kit.Soft = 0;
        kit.Ink(0xB0A58C, Surface.Worn).Bar(new(0, 0, 1.3f), new(0, 2.4f, 1.3f), .2f).Bar(new(-.7f, 1.7f, 1.3f), new(.7f, 1.7f, 1.3f), .2f);
        if (kit.Chance(.4f)) kit.Ink(kit.Pick(0x9C4A3C, 0x55677A, 0x54706A), Surface.Smooth).Lathe(0, 2.2f, 1.3f, 8, (.42f, 0), (.28f, .06f), (.24f, .34f));
    }
}
