/*
 * Draws large set pieces for public places, each method composing one from blocks, bars and turned
 * profiles on the MeshKit it is given. Repeated parts come from loops, many of them mirrored by a
 * side of -1 and 1 or spread round a circle by sine and cosine. A chosen ink stays on the kit
 * until the next one, and placement scopes hold until disposed, so statements can't be reordered
 * freely. In a turned profile each pair is a radius and a distance along the axis: up for Lathe,
 * along z for Forward and along x for Across.
 */
using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>What everybody remembers of places that belonged to everybody.</summary>
static class PublicShowpieces
{
    /// <summary>The control room's board: forty-one signals, and every one of them is green.</summary>
    public static void Signals(MeshKit kit)
    {
        kit.Smooth(0x2A3236).Block(0, .9f, .15f, 5.4f, 3.3f, .3f, .05f);
        for (int row = 0; row < 6; row++)
        {
            kit.Smooth(0x161C20).Block(0, 1.05f + row * .46f, -.02f, 5.1f, .4f, .05f);
            // Six rows of seven would be 42, so the bottom row starts at 1 and leaves its first
            // place empty: 6 + 5 * 7 = 41. The lamps are .24 high in strips of .4, with .08 above
            // and below.
            for (int i = row == 0 ? 1 : 0; i < 7; i++) kit.Glowing(0x6FE08A).Block(-2.16f + i * .72f, 1.13f + row * .46f, -.06f, .34f, .24f, .03f);
        }
        kit.Smooth(White).Forward(0, 4.05f, -.1f, 12, (.5f, 0), (.5f, .2f))
            .Smooth(Dark).Block(0, 4.05f, -.14f, .06f, .4f, .03f).Block(.13f, 4.03f, -.14f, .3f, .07f, .03f);
    }

    /// <summary>The sign of the Two Moths came down with its wall.</summary>
    public static void Moths(MeshKit kit)
    {
        kit.Smooth(0x2F3A4A).Block(0, .7f, .3f, 4.2f, 3.5f, .1f);
        // The sign of moth does three jobs: it places the figure left or right, tilts it the
        // opposite way from its partner and picks its colour.
        foreach (int moth in new[] { -1, 1 })
            using (kit.At(moth * 1.02f, 2.4f, .1f, roll: moth * 14))
            {
                foreach (int side in new[] { -1, 1 })
                {
                    // The wing colour is chosen anew for each side, because the first side ends
                    // with the cream ink of the feeler and wing spot.
                    kit.Glowing(moth < 0 ? 0xF0A0B8 : 0x8FD8E0).Bar(new(side * .1f, 0, 0), new(side * .85f, .8f, 0), .62f, .06f)
                        .Bar(new(side * .1f, -.1f, 0), new(side * .65f, -.8f, 0), .5f, .06f);
                    kit.Glowing(0xF4E8C0).Bar(new(0, .6f, -.04f), new(side * .35f, 1.2f, -.04f), .07f).Block(side * .6f, .4f, -.08f, .24f, .24f, .04f);
                }
                kit.Glowing(0xF4E8C0).Block(0, -.7f, -.05f, .2f, 1.3f, .1f, .04f);
            }
    }

    /// <summary>Wick House: an eye that is a flame, and never closes.</summary>
    public static void Emblem(MeshKit kit)
    {
        // Held to the end of the method, so the whole emblem is raised by .4 and drawn at .82 of
        // its size.
        using var hung = kit.At(0, .4f, 0, scale: .82f);
        kit.Smooth(0xE8ECE4).Block(0, .6f, .24f, 3.9f, 3.9f, .1f);
        kit.Smooth(0x2F7A74).Plate(.06f, (-1.7f, 2.5f), (-.8f, 3.3f), (0, 3.55f), (.8f, 3.3f), (1.7f, 2.5f), (.8f, 1.7f), (0, 1.45f), (-.8f, 1.7f));
        // Each plate is set .06 further forward than the last: teal at 0, white at -.06, flame at
        // -.12. The white outline is smaller than the teal, 1.35 against 1.7 at the corners, which
        // leaves the teal showing as a rim.
        using (kit.At(0, 0, -.06f))
            kit.Smooth(0xE8ECE4)
                .Plate(.05f, (-1.35f, 2.5f), (-.65f, 3.1f), (0, 3.27f), (.65f, 3.1f),
                    (1.35f, 2.5f), (.65f, 1.9f), (0, 1.73f), (-.65f, 1.9f));
        using (kit.At(0, 0, -.12f)) kit.Glowing(0xF0A03C).Plate(.05f, (0, 3.3f), (-.45f, 2.5f), (-.35f, 2), (0, 1.8f), (.35f, 2), (.45f, 2.5f));
        kit.Smooth(0x2F7A74).Block(0, .85f, .16f, 2.6f, .3f, .05f);
    }

    /// <summary>Lindel Hospital grew round its tree.</summary>
    public static void Linden(MeshKit kit)
    {
        // The profile climbs the outside, crosses the rim at .8 and comes back down the inside to
        // .6, giving the tub a wall with thickness.
        kit.Ink(0xB9AF9A).Lathe(0, 0, 0, 12, (1.4f, 0), (1.4f, .8f), (1.15f, .8f), (1.15f, .6f));
        // At radius 1.2 the earth runs .05 into the inner wall of 1.15, and from .55 to .67 it
        // covers the height where that wall stops, so no gap shows. The tree is then rooted at .6,
        // inside it.
        kit.Ink(0x4A3C2E).Disc(0, .55f, 0, 1.2f, .12f, 12);
        using (kit.At(0, .6f, 0)) kit.Tree(5.2f);
    }

    /// <summary>The word is lantern.</summary>
    public static void Lantern(MeshKit kit)
    {
        kit.Smooth(DarkWood).Box(-1.2f, 0, 0, .22f, 4.4f, .22f).Block(-.2f, 4.2f, 0, 2.2f, .2f, .2f).Box(-1.2f, 0, 0, 1, .2f, 1.4f);
        kit.Smooth(Dark).Bar(new(.4f, 4.2f, 0), new(.4f, 3.6f, 0), .06f).Disc(.4f, 3.4f, 0, .5f, .2f, 10).Disc(.4f, 1.3f, 0, .5f, .2f, 10);
        // The body runs from 1.5 to 3.4, exactly between the top of the lower cap and the bottom
        // of the upper one.
        kit.Glowing(0xF0643C).Lathe(.4f, 1.5f, 0, 12, (.5f, 0), (1, .5f), (1.1f, .95f), (1, 1.4f), (.5f, 1.9f));
        // Rings 0 and 3 are smaller because the body narrows towards its ends; at ring 0 it is
        // only about .75 wide from the axis.
        for (int ring = 0; ring < 4; ring++) kit.Smooth(0x7A2A20).Disc(.4f, 1.75f + ring * .42f, 0, ring is 0 or 3 ? .86f : 1.1f, .07f, 12);
    }

    /// <summary>A door as thick as a man is tall.</summary>
    public static void VaultDoor(MeshKit kit)
    {
        kit.Smooth(0x6E7C80).Forward(0, 2.15f, -.3f, 18, (1.95f, 0), (2.1f, .2f), (2.1f, .7f));
        kit.Smooth(0x8E9C9E).Forward(0, 2.15f, -.4f, 18, (1.5f, 0), (1.6f, .14f));
        for (int bolt = 0; bolt < 12; bolt++)
        {
            var (sin, cos) = MathF.SinCos(bolt * MathF.Tau / 12);
            // Blocks are placed by their underside, so 2.03 is the door's centre of 2.15 less half
            // the bolt's .24. The radius of 1.77 puts bolts between the raised plate, 1.6, and the
            // rim, 1.95.
            kit.Smooth(0xE0B04A).Block(cos * 1.77f, 2.03f + sin * 1.77f, -.36f, .24f, .24f, .1f);
        }
        for (int spoke = 0; spoke < 3; spoke++)
        {
            // Each bar passes right through the centre, so three bars at steps of 60 degrees make
            // six spokes.
            var (sin, cos) = MathF.SinCos(spoke * MathF.PI / 3);
            kit.Smooth(0xC0402E).Bar(new(-cos * .9f, 2.15f - sin * .9f, -.56f), new(cos * .9f, 2.15f + sin * .9f, -.56f), .16f);
        }
    }

    /// <summary>Track layers worked here last.</summary>
    public static void Handcar(MeshKit kit)
    {
        foreach (int side in new[] { -1, 1 })
        {
            kit.Smooth(0x8A5B3E).Block(0, .1f, side * .9f, 4.6f, .16f, .16f);
            // A wheel is .16 wide and starts .08 before the rail's middle, which centres it on the
            // rail.
            foreach (float x in new[] { -1.1f, 1.1f }) kit.Smooth(Dark).Forward(x, .65f, side * .9f - .08f, 10, (.42f, 0), (.42f, .16f));
        }
        kit.Smooth(0xD0A03C).Block(0, .85f, 0, 3.6f, .22f, 2.1f, .04f);
        // The rocking beam slopes from 2.7 to 2, and the handles below repeat those two end
        // points. Tilting the beam means changing both.
        kit.Smooth(0xB5402E).Bar(new(-.4f, 1, 0), new(0, 2.3f, 0), .2f)
            .Bar(new(.4f, 1, 0), new(0, 2.3f, 0), .2f).Bar(new(-1.6f, 2.7f, 0), new(1.6f, 2, 0), .2f);
        kit.Smooth(Wood).Bar(new(-1.6f, 2.7f, -.7f), new(-1.6f, 2.7f, .7f), .16f).Bar(new(1.6f, 2, -.7f), new(1.6f, 2, .7f), .16f);
    }

    public static void Searchlight(MeshKit kit)
    {
        kit.Smooth(Olive).Lathe(0, 0, 0, 10, (1.2f, 0), (1.1f, .3f), (.4f, .5f), (.4f, 1.1f));
        foreach (int side in new[] { -1, 1 }) kit.Bar(new(side * .4f, 1, 0), new(side * 1.35f, 2.5f, 0), .26f);
        // The lamp turns about height 2.5, where the arms end, so another pitch keeps it hanging
        // between them. Inside the scope, heights are measured from that axis, which is why the
        // bars start at -1.
        using (kit.At(0, 2.5f, 0, yaw: 0, pitch: -10))
        {
            kit.Smooth(Olive).Forward(0, 0, -.7f, 14, (1.25f, 0), (1.25f, .9f), (.7f, 1.5f));
            kit.Glowing(0xFFF0C0).Forward(0, 0, -.76f, 14, (1.08f, 0), (1.08f, .08f));
            for (int bar = -1; bar < 2; bar++) kit.Smooth(Dark).Block(bar * .5f, -1, -.82f, .07f, 2, .05f);
        }
    }

    /// <summary>Everybody who drank it, and one thread.</summary>
    public static void Suspects(MeshKit kit)
    {
        kit.Smooth(DarkWood).Block(0, .9f, .2f, 5.2f, 3.3f, .08f).Smooth(0xC09A64).Block(0, 1, .14f, 5, 3.1f, .06f);
        Vector3 before = new(-2.1f, 1.6f, .02f);
        for (int i = 0; i < 14; i++)
        {
            // Five photographs to a row, then a small random shift. The last row holds four, as i
            // ends at 13.
            float x = -2 + i % 5 * 1 + kit.Range(-.15f, .15f), y = 1.2f + i / 5 * .95f + kit.Range(-.08f, .08f);
            kit.Smooth(White).Block(x, y, .08f, .66f, .74f, .04f).Smooth(kit.Pick(0x3A444A, 0x6A4A3A)).Block(x, y + .16f, .05f, .5f, .5f, .03f)
                .Smooth(0xE0BC9A).Block(x, y + .26f, .03f, .22f, .26f, .03f);
            Vector3 pin = new(x, y + .72f, .01f);
            // Arguments are evaluated from left to right: the first before is the old pin, and the
            // second stores the new one and passes it on. Only even cards are joined, seven in
            // all, and odd ones leave before as it was.
            if (i % 2 == 0) kit.Smooth(0xE03020).Bar(before, before = pin, .07f);
        }
    }

    /// <summary>She holds up the city's first candle.</summary>
    public static void Statue(MeshKit kit)
    {
        kit.Ink(0x8A8478).Box(0, 0, 0, 2.4f, 1.3f, 2.2f, .08f, .9f, .9f);
        kit.Soft = .3f;
        kit.Smooth(0x4F9A84).Lathe(0, 1.3f, 0, 10, (.95f, 0), (.6f, 1), (.42f, 1.5f), (.58f, 2.1f), (.2f, 2.4f))
            .Blob(new(0, 4, 0), new(.34f, .42f, .34f), .03f);
        // The arms take the figure's ink and softness. The raised one ends at (1, 4.2, -.3), where
        // the candle begins, so hand and candle must move together.
        kit.Bar(new(.5f, 3.3f, 0), new(1, 4.2f, -.3f), .24f).Bar(new(-.5f, 3.3f, 0), new(-.6f, 2.3f, -.4f), .24f);
        kit.Soft = 0;
        kit.Smooth(0xF0E4C0).Lathe(1, 4.2f, -.3f, 8, (.16f, 0), (.16f, .7f)).Glowing(0xFFD070).Lathe(1, 4.95f, -.3f, 7, (.12f, 0), (.2f, .2f), (0, .6f));
    }

    /// <summary>Whoever looked at the mayor looked at the Lamp Line.</summary>
    public static void MayorsSeat(MeshKit kit)
    {
        // The map is drawn by another showpiece's method and pushed back by 1 to hang behind the
        // chair.
        using (kit.At(0, 0, 1)) HomeShowpieces.LineMap(kit);
        kit.Smooth(0x5A3A28).Box(0, 0, -.2f, 1.5f, .8f, 1.3f, .05f).Box(0, .8f, .35f, 1.5f, 1.7f, .2f, .05f)
            .Box(-.7f, .8f, -.2f, .2f, .5f, 1.2f, .04f).Box(.7f, .8f, -.2f, .2f, .5f, 1.2f, .04f);
        kit.Smooth(Wine).Box(0, .8f, -.25f, 1.15f, .16f, 1.05f, .05f).Block(0, 1.05f, .22f, 1.1f, 1.2f, .08f, .03f);
    }

    /// <summary>The last tape has run out.</summary>
    public static void Reels(MeshKit kit)
    {
        kit.Smooth(0x3A4448).Box(0, 0, .2f, 4.6f, 4, 1, .06f).Smooth(0x8E9C9E).Block(0, .5f, -.32f, 4.3f, 3.3f, .06f);
        foreach (int side in new[] { -1, 1 })
        {
            kit.Smooth(side < 0 ? 0xC8503A : Dark).Forward(side * 1.08f, 2.7f, -.5f, 14, (.95f, 0), (.95f, .16f));
            for (int hole = 0; hole < 3; hole++)
            {
                // Three holes a third of a turn apart; the added .4 radians, about 23 degrees,
                // turns the whole set.
                var (sin, cos) = MathF.SinCos(hole * MathF.Tau / 3 + .4f);
                kit.Smooth(White).Forward(side * 1.08f + cos * .5f, 2.7f + sin * .5f, -.54f, 8, (.25f, 0), (.25f, .05f));
            }
        }
        kit.Glowing(0xF0402E).Block(0, .8f, -.4f, 1.4f, .5f, .08f);
        // The last two knobs are moved on by 2, so they stand at -1.8, -1.4, 1 and 1.4, leaving
        // the middle to the red light, which reaches .7 either way.
        for (int i = 0; i < 4; i++) kit.Smooth(Dark).Forward(-1.8f + i * .4f + (i > 1 ? 2 : 0), 1.05f, -.42f, 8, (.14f, 0), (.14f, .1f));
    }

    public static void Rocket(MeshKit kit)
    {
        foreach (float x in new[] { -1.5f, 1.5f }) kit.Smooth(Olive).Box(x, 0, 0, .4f, 1, 1.7f, .05f);
        kit.Smooth(0xE6E2D6).Across(-2.4f, 1.65f, 0, 12, (.5f, 0), (.7f, .3f), (.7f, 3.8f));
        // The nose starts at 1.4, where the body ends (-2.4 + 3.8), with the same radius of .7.
        // The band has .73 so that it stands out from the body.
        kit.Smooth(0xC0402E).Across(1.4f, 1.65f, 0, 12, (.7f, 0), (.5f, .7f), (0, 1.5f)).Across(-1.2f, 1.65f, 0, 12, (.73f, 0), (.73f, .3f));
        // Each side gives one flat fin and one upright fin. The upright is .8 tall, so .4 is taken
        // off to centre it .95 above or below the axis at 1.65.
        foreach (int side in new[] { -1, 1 })
            kit.Smooth(0xC0402E).Block(-2.1f, 1.6f, side * .95f, .9f, .1f, .8f).Block(-2.1f, 1.65f + side * .95f - .4f, 0, .9f, .8f, .1f);
    }

    /// <summary>It got as far as this.</summary>
    public static void Borer(MeshKit kit)
    {
        kit.Smooth(0xD0A03C).Forward(0, 2.1f, 0, 14, (1.7f, 0), (1.7f, 1.3f));
        kit.Smooth(0x5A6468).Forward(0, 2.1f, -.5f, 14, (.4f, 0), (1.9f, .5f), (1.9f, .7f));
        for (int tooth = 0; tooth < 18; tooth++)
        {
            // The teeth wind outwards in a spiral, 2.4 radians a step, from .4 to 1.76 from the
            // axis.
            var (sin, cos) = MathF.SinCos(tooth * 2.4f);
            float away = .4f + tooth * .08f;
            // The cutting head slopes back towards its edge, so z grows with the distance: -.45
            // for the first tooth, -.11 for the last.
            kit.Smooth(Edge).Block(cos * away, 2 + sin * away, -.55f + away * .25f, .26f, .26f, .36f);
        }
        kit.Smooth(Dark).Box(0, 0, .6f, 2.6f, .7f, 1.2f, .05f);
    }
}
