using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>
/// What one strikes with. The grip is at the origin, the blade points along +y with its edge toward +x.
/// At 80 pixels the outline decides: heads are larger than true ones, blades nearly white.
/// </summary>
static class MeleeWeapons
{
    /// <summary>Null for a row that is no such weapon.</summary>
    public static Action<MeshKit>? Drawing(int row) => row switch
    {
        1 => KitchenKnife,
        2 => Wrench,
        3 => Screwdriver,
        4 => Hammer,
        5 => Hatchet,
        6 => CombatKnife,
        7 => Bat,
        8 => Pipe,
        9 => Machete,
        10 => Crowbar,
        11 => SpikedClub,
        12 => Spade,
        13 => FireAxe,
        14 => Sledgehammer,
        28 => Fist,
        33 => BrokenBottle,
        34 => Cleaver,
        35 => FryingPan,
        36 => Baton,
        37 => GolfClub,
        38 => SpikedBoard,
        39 => Pitchfork,
        40 => GreatAxe,
        44 => ShortSword,
        45 => Chainsaw,
        _ => null,
    };

    // ---- parts that many share

    static void Rod(MeshKit kit, int color, float from, float to, float radius) =>
        kit.Smooth(color).Lathe(0, 0, 0, 6, (radius, from), (radius, to));

    /// <summary>A handle round the origin, with a pommel.</summary>
    static void Grip(MeshKit kit, int color, float radius, float length)
    {
        Rod(kit, color, -length / 2, length / 2, radius);
        Rod(kit, Dark, -length / 2 - .03f, -length / 2 + .03f, radius * 1.12f);
    }

    /// <param name="tip">How far the point lies toward the edge.</param>
    static void Blade(MeshKit kit, float from, float length, float width, float tip, int color = 0xAEB6B6)
    {
        float half = width / 2;
        kit.Smooth(color).Plate(.04f, (-half, from), (half, from), (half, from + length * .72f), (tip, from + length), (-half, from + length * .8f));
        kit.Smooth(Edge)
            .Plate(.05f, (half - .035f, from + .02f), (half, from + .02f),
                (half, from + length * .72f), (tip, from + length), (half - .05f, from + length * .7f));
    }

    /// <param name="side">1: the edge looks to +x, -1 the other way.</param>
    static void AxeHead(MeshKit kit, float y, float width, float height, int side = 1)
    {
        kit.Smooth(Red).Plate(.12f, (0, y - height * .28f), (side * width * .6f, y - height * .34f),
            (side * width * .6f, y + height * .34f), (0, y + height * .28f));
        kit.Smooth(Bright).Plate(.07f, (side * width * .55f, y - height * .32f), (side * width, y - height * .55f), (side * width * 1.12f, y),
            (side * width, y + height * .55f), (side * width * .55f, y + height * .32f));
    }

    // ---- short ones

    static void KitchenKnife(MeshKit kit)
    {
        Grip(kit, Leather, .05f, .3f);
        Blade(kit, .17f, .62f, .14f, .05f);
    }

    static void Wrench(MeshKit kit)
    {
        kit.Smooth(0xC2C9C8).Block(0, -.25f, 0, .1f, .75f, .06f, .02f);
        kit.Plate(.09f, (-.13f, .46f), (.1f, .46f), (.14f, .62f), (.16f, .78f), (.07f, .76f), (.04f, .64f), (-.06f, .64f));
        kit.Plate(.09f, (-.13f, .5f), (-.05f, .62f), (-.07f, .78f), (-.17f, .74f));
        kit.Plate(.08f, (-.1f, -.36f), (.1f, -.36f), (.07f, -.2f), (-.07f, -.2f));
    }

    static void Screwdriver(MeshKit kit)
    {
        kit.Smooth(0xB98A3A).Lathe(0, 0, 0, 7, (.07f, -.2f), (.09f, -.12f), (.065f, .02f), (.085f, .14f), (.05f, .2f));
        Rod(kit, 0xAEB6B6, .2f, .62f, .028f);
        kit.Block(0, .6f, 0, .09f, .08f, .03f);
    }

    static void Hammer(MeshKit kit)
    {
        Rod(kit, Shaft, -.3f, .5f, .045f);
        kit.Smooth(Steel).Block(0, .48f, 0, .4f, .16f, .15f, .02f).Across(.2f, .56f, 0, 7, (.1f, 0), (.1f, .08f));
        kit.Plate(.08f, (-.18f, .49f), (-.18f, .63f), (-.42f, .5f));
    }

    static void Hatchet(MeshKit kit)
    {
        Rod(kit, Shaft, -.3f, .6f, .045f);
        AxeHead(kit, .5f, .26f, .3f);
    }

    static void CombatKnife(MeshKit kit)
    {
        Grip(kit, Black, .055f, .32f);
        kit.Smooth(Black).Block(0, .17f, 0, .2f, .05f, .09f);
        Blade(kit, .21f, .58f, .13f, .06f, Steel);
        kit.Smooth(Dark);
        for (int tooth = 0; tooth < 4; tooth++) kit.Block(-.07f, .28f + tooth * .07f, 0, .035f, .035f, .06f);
    }

    static void BrokenBottle(MeshKit kit)
    {
        kit.Ink(0x6F8F6A, Surface.Glass).Lathe(0, 0, 0, 7, (.055f, -.26f), (.05f, .04f), (.14f, .2f), (.14f, .34f));
        kit.Plate(.04f, (-.13f, .32f), (-.02f, .32f), (-.09f, .56f)).Plate(.04f, (.02f, .32f), (.13f, .32f), (.12f, .48f));
        using (kit.At(0, 0, .1f)) kit.Plate(.04f, (-.08f, .32f), (.08f, .32f), (.02f, .5f));
    }

    static void Cleaver(MeshKit kit)
    {
        Grip(kit, DarkWood, .05f, .3f);
        kit.Smooth(0xAEB6B6).Plate(.05f, (-.06f, .16f), (.26f, .2f), (.26f, .68f), (-.08f, .68f));
        kit.Smooth(Edge).Plate(.06f, (.2f, .2f), (.27f, .2f), (.27f, .68f), (.2f, .68f));
        kit.Smooth(Dark).Block(-.01f, .58f, 0, .06f, .05f, .07f);
    }

    static void FryingPan(MeshKit kit)
    {
        Rod(kit, Black, -.25f, .3f, .045f);
        kit.Smooth(0x4A5154).Forward(0, .58f, -.06f, 12, (.27f, 0), (.33f, .12f));
        kit.Smooth(0x727E7C).Forward(0, .58f, -.075f, 12, (.23f, 0), (.23f, .01f));
    }

    // ---- medium ones

    static void Bat(MeshKit kit)
    {
        kit.Smooth(Shaft).Lathe(0, 0, 0, 8, (.07f, -.3f), (.05f, -.26f), (.05f, .1f), (.11f, .8f), (.11f, 1.05f), (.07f, 1.1f));
        Rod(kit, Leather, -.22f, .14f, .058f);
    }

    static void Pipe(MeshKit kit)
    {
        Rod(kit, 0x7E7468, -.3f, 1.1f, .055f);
        Rod(kit, 0x7A5444, .95f, 1.12f, .085f);
        Rod(kit, 0x7A5444, -.3f, -.2f, .085f);
    }

    static void Machete(MeshKit kit)
    {
        Grip(kit, Leather, .055f, .34f);
        Blade(kit, .18f, 1, .2f, -.02f);
    }

    static void Crowbar(MeshKit kit) => kit.Smooth(0x3F6A7A)
        .Tube(.05f, 6, new(0, -.3f, 0), new(0, .95f, 0), new(.1f, 1.1f, 0), new(.26f, 1.06f, 0), new(.34f, .94f, 0))
        .Bar(new(0, -.3f, 0), new(-.06f, -.44f, 0), .12f, .05f);

    static void SpikedClub(MeshKit kit)
    {
        kit.Smooth(DarkWood).Lathe(0, 0, 0, 7, (.06f, -.3f), (.05f, .1f), (.13f, .7f), (.13f, 1.05f), (.08f, 1.1f));
        kit.Smooth(Bright);
        for (int nail = 0; nail < 11; nail++)
        {
            var (sin, cos) = MathF.SinCos(nail * 2.4f);
            float y = .55f + nail * .045f;
            kit.Bar(new(0, y, 0), new(cos * .26f, y + .04f, sin * .26f), .035f);
        }
    }

    static void Baton(MeshKit kit)
    {
        Rod(kit, 0x434B55, -.3f, .95f, .05f);
        Rod(kit, 0x66717B, .1f, .16f, .06f);
        kit.Bar(new(0, .12f, 0), new(.24f, .12f, 0), .08f, .08f, 6);
    }

    static void GolfClub(MeshKit kit)
    {
        Rod(kit, Black, -.35f, .1f, .045f);
        Rod(kit, Bright, .1f, 1.15f, .03f);
        kit.Plate(.12f, (-.04f, 1.1f), (.04f, 1.1f), (.3f, 1.12f), (.32f, 1.26f), (0, 1.28f));
    }

    static void SpikedBoard(MeshKit kit)
    {
        kit.Ink(0xB8966C, Surface.Worn).Block(0, -.35f, 0, .17f, 1.5f, .07f);
        kit.Smooth(0x9AA2A2);
        for (int nail = 0; nail < 6; nail++)
        {
            int side = nail % 2;
            kit.Bar(new(-.04f + side * .08f, .6f + nail * .09f, -.02f), new(-.3f + side * .6f, .64f + nail * .09f, -.06f), .035f);
        }
        kit.Smooth(Leather).Block(0, -.2f, 0, .19f, .3f, .09f);
    }

    public static void ShortSword(MeshKit kit)
    {
        Grip(kit, 0x5E2B35, .05f, .3f);
        kit.Smooth(Brass).Block(0, .16f, 0, .32f, .06f, .1f, .02f).Blob(new(0, -.2f, 0), new(.08f), .02f, 0);
        kit.Smooth(Bright).Plate(.06f, (-.07f, .2f), (.07f, .2f), (.06f, 1), (0, 1.16f), (-.06f, 1));
        kit.Smooth(Steel).Block(0, .2f, 0, .03f, .8f, .07f);
    }

    // ---- long ones

    static void Spade(MeshKit kit)
    {
        Rod(kit, Shaft, -.5f, 1.2f, .045f);
        kit.Block(0, -.54f, 0, .26f, .07f, .08f);
        kit.Smooth(0xB4BCBA).Plate(.06f, (-.2f, 1.15f), (.2f, 1.15f), (.2f, 1.5f), (0, 1.72f), (-.2f, 1.5f));
        kit.Smooth(0x5A6468).Block(0, 1.1f, 0, .1f, .3f, .1f);
    }

    static void FireAxe(MeshKit kit)
    {
        Rod(kit, Shaft, -.6f, 1.3f, .05f);
        AxeHead(kit, 1.15f, .36f, .36f);
        kit.Smooth(Bright).Plate(.07f, (0, 1.07f), (0, 1.23f), (-.3f, 1.12f));
    }

    static void Sledgehammer(MeshKit kit)
    {
        Rod(kit, Shaft, -.6f, 1.2f, .055f);
        kit.Smooth(0x4E585A).Block(0, 1.12f, 0, .74f, .3f, .3f, .05f);
        kit.Smooth(Red).Block(0, 1.1f, 0, .2f, .34f, .32f);
    }

    static void Pitchfork(MeshKit kit)
    {
        Rod(kit, Shaft, -.6f, 1.1f, .045f);
        kit.Smooth(Bright).Bar(new(-.24f, 1.12f, 0), new(.24f, 1.12f, 0), .06f);
        for (int tine = 0; tine < 4; tine++)
        {
            float x = -.22f + tine * .147f;
            kit.Bar(new(x, 1.12f, 0), new(x, 1.72f, .06f), .045f);
        }
    }

    static void GreatAxe(MeshKit kit)
    {
        Rod(kit, DarkWood, -.6f, 1.35f, .055f);
        AxeHead(kit, 1.1f, .42f, .56f);
        AxeHead(kit, 1.1f, .42f, .56f, side: -1);
        kit.Smooth(Bright).Plate(.05f, (-.05f, 1.34f), (.05f, 1.34f), (0, 1.62f));
    }

    static void Chainsaw(MeshKit kit)
    {
        kit.Smooth(Red).Block(0, -.15f, 0, .5f, .5f, .36f, .06f);
        kit.Smooth(Dark).Tube(.04f, 5, new(-.26f, -.1f, 0), new(-.5f, -.05f, 0), new(-.5f, .3f, 0), new(-.2f, .34f, 0));
        kit.Tube(.04f, 5, new(-.2f, .3f, .2f), new(.3f, .42f, .24f), new(.3f, .42f, -.24f), new(-.2f, .3f, -.2f));
        kit.Smooth(Bright).Plate(.05f, (-.12f, .3f), (.14f, .3f), (.14f, 1.3f), (.01f, 1.42f), (-.12f, 1.3f));
        kit.Smooth(0x33383A);
        for (int tooth = 0; tooth < 8; tooth++)
            foreach (int side in new[] { -1, 1 }) kit.Block(.01f + side * .14f, .42f + tooth * .115f, 0, .06f, .06f, .06f);
        kit.Smooth(Paper).Block(.1f, -.05f, -.19f, .22f, .2f, .02f);
    }

    /// <summary>Bare hands, in menus: a clenched fist with a bandaged wrist.</summary>
    static void Fist(MeshKit kit)
    {
        kit.Smooth(0xC99672).Block(0, -.2f, 0, .42f, .36f, .4f, .08f);
        for (int finger = 0; finger < 4; finger++) kit.Block(-.16f + finger * .105f, -.02f, -.24f, .095f, .24f, .2f, .03f);
        kit.Bar(new(-.24f, -.08f, -.05f), new(0, -.12f, -.28f), .11f).Lathe(0, -.5f, 0, 7, (.14f, 0), (.16f, .32f));
        kit.Smooth(Cream).Lathe(0, -.36f, 0, 7, (.18f, 0), (.19f, .14f));
    }
}
