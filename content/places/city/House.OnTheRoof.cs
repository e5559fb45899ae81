namespace Tallowmark.Content;

/// <summary>What stands on flat roofs.</summary>
sealed partial class House
{
    /// <summary>Felt, vents, and traces of people who waited up there.</summary>
    void OnTheRoof(float wide, float deep)
    {
        if (wide < 3 || deep < 3) return;
        using (kit.At(0, 0, 0))
        {
            kit.Flat = true;
            for (int i = 0; i < wide * deep / 22; i++)
                kit.Ink(kit.Pick(0x6E6B68, 0x8A867E, 0x75716C))
                    .Patch(kit.Range(-wide, wide) * .42f, .02f + i * .002f, kit.Range(-deep, deep) * .42f,
                        kit.Range(.8f, 2), kit.Range(.6f, 1.6f), 8, .25f);
        }
        // side by side along the roof, each in a place of its own
        int things = (int)(wide * deep / 30);
        for (int i = 0; i < things; i++)
        {
            float along = ((i + .5f) / things - .5f) * .9f, across = kit.Range(-.32f, .32f);
            using (wide > deep ? kit.At(along * wide, 0, across * deep) : kit.At(across * wide, 0, along * deep)) RoofThing();
        }
    }

    void RoofThing()
    {
        switch (kit.Random.Next(10))
        {
            case 0:
                kit.Ink(0xB9B6AC, Surface.Smooth).Box(0, 0, 0, 2.2f, 1.3f, 1.5f, .08f);
                kit.Ink(0x55585A, Surface.Smooth).Lathe(0, 1.3f, 0, 8, (.55f, 0), (.55f, .08f));
                break;
            case 1:
                kit.Ink(0x8E9490, Surface.Smooth).Lathe(0, 0, 0, 7, (.25f, 0), (.25f, 1), (.45f, 1.05f), (.1f, 1.4f));
                break;
            case 2: // a water tank
                kit.Ink(0x7C6E5A, Surface.Worn).Lathe(0, 1.4f, 0, 10, (1.2f, 0), (1.2f, 2), (.1f, 2.7f));
                foreach (int x in sides)
                    foreach (int z in sides)
                        kit.Box(x * .8f, 0, z * .8f, .16f, 1.4f, .16f);
                break;
            case 3:
                kit.Ink(0x9C8F7C).Box(0, 0, 0, 2.4f, .5f, 1.8f);
                kit.Ink(0x4F6A76, Surface.Glass).Box(0, .5f, 0, 2, .15f, 1.4f, topX: .8f, topZ: .6f);
                break;
            case 4: // a mattress
                kit.Ink(0x7A4A44, Surface.Smooth).Box(0, 0, 0, 1.4f, .3f, 2.6f, .1f);
                kit.Ink(0xCFC6B0, Surface.Smooth).Box(0, .3f, 1, 1, .16f, .5f, .05f);
                break;
            case 5:
                kit.Grass(kit.Range(.7f, 1.4f));
                break;
            case 6: // a parasol, and who sat below it had the best view
                kit.Ink(0x8E9490, Surface.Smooth).Bar(new(0, 0, 0), new(0, 2.5f, 0), .08f);
                int cloth = kit.Pick(style.Cloths);
                for (int i = 0; i < 8; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
                    var (next, along) = MathF.SinCos((i + 1) * MathF.Tau / 8);
                    kit.Ink(i % 2 == 0 ? cloth : 0xDCCBA6, Surface.Smooth)
                        .Face(new(0, 0, 0), new(0, 2.6f, 0), new(cos * 1.4f, 2, sin * 1.4f), new(along * 1.4f, 2, next * 1.4f));
                }
                using (kit.At(-1.5f, 0, -.5f, kit.Range(100, 200))) kit.Chair(0x8C7B5C);
                break;
            case 7: // washing that nobody took in
                kit.Ink(Props.Wood, Surface.Worn).Bar(new(-1.5f, 0, 0), new(-1.5f, 2.2f, 0), .12f)
                    .Bar(new(1.5f, 0, 0), new(1.5f, 2.2f, 0), .12f).Bar(new(-1.5f, 2.1f, 0), new(1.5f, 2.1f, 0), .06f);
                for (int i = 0; i < 3; i++)
                    kit.Ink(kit.Pick(0xD8D2C0, 0x6F8A84, 0xC9BFA6, 0x9C6A60), Surface.Smooth)
                        .Box(-.95f + i * .95f, kit.Range(.7f, 1.2f), 0, .8f, 2.1f - 1.1f, .06f, bottom: true);
                break;
            case 8: // an aerial
                kit.Ink(0x55585A, Surface.Smooth).Bar(new(0, 0, 0), new(0, 3.4f, 0), .09f);
                for (int i = 0; i < 4; i++) kit.Bar(new(-.8f + i * .1f, 2.2f + i * .35f, 0), new(.8f - i * .1f, 2.2f + i * .35f, 0), .06f);
                break;
            default:
                kit.Ink(0xA39A88).Box(0, 0, 0, 1.6f, 2.4f, 1.8f, .05f);
                kit.Ink(0x4E5A58, Surface.Smooth).Box(0, .1f, -.92f, 1, 2, .06f);
                break;
        }
    }
}
