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
                if (cell.Random.Chance(.84f)) cell.Place(x + cell.Random.Range(-.3f, .3f), 16.5f + row * 5.4f, cell.Random.Range(-7, 7), row < 3 ? Stone : Mound);
        cell.Furnish(25.5f, 26, 3, 1, 0x74744A);
    }

    static void Cross(MeshKit kit)
    {
        kit.Ink(0xB0A58E).Box(0, 0, 0, 3.4f, .4f, 3.4f, .06f).Box(0, .4f, 0, 2.2f, .5f, 2.2f, .06f).Box(0, .9f, 0, .6f, 5, .5f, .05f).Box(0, 4.1f, 0, 2.6f, .6f, .5f, .05f, bottom: true);
        using (kit.At(0, .9f, -.28f)) kit.Ivy(1.2f, 3);
    }

    static void Stone(MeshKit kit)
    {
        kit.Ink(kit.Pick(0xA39A88, 0x8F8878, 0xB0A58E));
        using (kit.At(0, 0, 1, 0, 1, kit.Range(-8, 5), kit.Range(-5, 5)))
            if (kit.Chance(.6f)) kit.Box(0, 0, 0, 1.1f, kit.Range(1.2f, 1.7f), .26f, .08f);
            else kit.Box(0, 0, 0, .26f, 1.8f, .22f).Box(0, 1.1f, 0, 1, .26f, .22f, bottom: true);
        kit.Flat = true;
        kit.Ink(0x6B6A48, Surface.Worn).Box(0, 0, -.4f, 1.2f, .08f, 2.1f);
        for (int i = 0; i < 3; i++) kit.Ink(kit.Pick(0xA8566A, Props.LightLeaf, 0xC9B27A), Surface.Leaf).Tuft(kit.Range(-.4f, .4f), .05f, kit.Range(-1, .4f), .5f, 4, .2f);
    }

    static void Mound(MeshKit kit)
    {
        kit.Soft = .3f;
        kit.Ink(0x7A6A4C).Blob(new(0, .03f, 0), new(.7f, .36f, 1.25f), .12f, 0);
        kit.Soft = 0;
        kit.Ink(Props.Wood, Surface.Worn).Bar(new(0, 0, 1.2f), new(0, 1.3f, 1.2f), .12f).Bar(new(-.4f, .95f, 1.2f), new(.4f, .95f, 1.2f), .1f);
    }
}
