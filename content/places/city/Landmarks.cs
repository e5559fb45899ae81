/*
 * Turns the number of a map cell into a builder that sets one landmark there. In only looks the
 * builder up; the caller runs it on its cell. All but the iron arch go through Raise, which looks
 * for room in the road, registers the solid building and its light, and takes the shape as a
 * callback drawn round the middle of the footprint, with its front towards -z. The arch has to
 * span the road, so it places, blocks and lights itself. Ink, Vary and Soft stay set on the kit
 * from one shape to the next, so the order of the drawing calls matters.
 */
namespace Tallowmark.Content;

/// <summary>One tall thing in each quarter, that stands nowhere else. By night its light reaches the streets around.</summary>
static class Landmarks
{
    /// <summary>Numbers of cells that the maps use only once.</summary>
    static readonly Dictionary<int, Action<Cell>> places = new()
    {
        [191] = Lighthouse, [244] = BellTower, [337] = IronArch, [491] = Windmill,
        [537] = Column, [691] = Chimney, [704] = WaterTower, [801] = Mast,
    };

    /// <summary>
    /// A number without a landmark gives null, so a caller must test the result before it runs it.
    /// </summary>
    public static Action<Cell>? In(int number) => places.GetValueOrDefault(number);

    /// <summary>In the road, where one walks round it. Like a house it turns to glass before whoever it hides.</summary>
    static void Raise(Cell cell, float wide, float high, Vector3 lamp, string light, Action<MeshKit> shape)
    {
        // Tried in this order, the middle of the road first, and the first place that passes both
        // tests wins. If none of the five does, the cell gets neither the building nor its light,
        // and no error tells of it.
        foreach (var (x, z) in new[] { (0f, 14f), (1.4f, 16), (-1.4f, 16), (0, 19), (0, 23) })
        {
            // Disposed at the end of each round, on continue and return too, so that the offsets
            // of failed places don't add up.
            using var here = cell.At(x, z, 0, Cell.Road);
            if (!cell.IsFree(wide, wide) || !cell.LeavesWays(wide, wide)) continue;
            // A building has its corner on the origin, while shapes are drawn round their middle.
            // So the frame goes back by half the width here and forward again inside: with 4.4 it
            // is -2.2 and then +2.2.
            using (cell.At(-wide / 2, -wide / 2)) cell.Building(wide, wide, high, kit =>
            {
                using (kit.At(wide / 2, 0, wide / 2)) shape(kit);
            });
            // The corner frame is closed by now, so the lamp counts from the middle of the
            // landmark: X and Z move the frame, Y is handed over as the height. Its z must lie
            // beyond half the width, or the light sits inside the walls; the lighthouse has -3.4
            // against a front at -2.2.
            using (cell.At(lamp.X, lamp.Z)) cell.Light(Cell.Always, csLight.Obj.StreetLamp, lamp.Y, 26, .9f, light);
            return;
        }
    }

    /// <summary>It was moved inland when the harbour silted up, and kept its light out of habit.</summary>
    static void Lighthouse(Cell cell) => Raise(cell, 4.4f, 12, new(0, 8, -3.4f), "FFF0CC", kit =>
    {
        // Pairs are a radius and a height above the base of the piece.
        kit.Ink(0x8F8878).Lathe(0, 0, 0, 12, (2.4f, 0), (2.4f, .6f), (2.1f, .7f));
        // Each drum starts with the radius at which the one below ends: 1.82 on top of the first,
        // 1.95 - .13 under the second. Six of 1.7 from .6 up end at 10.8, where the gallery
        // begins, so another count or height moves everything above.
        for (int i = 0; i < 6; i++)
            kit.Ink(i % 2 == 0 ? 0xE2DCCB : 0x9C3F36, Surface.Worn).Lathe(0, .6f + i * 1.7f, 0, 12, (1.95f - i * .13f, 0), (1.82f - i * .13f, 1.7f));
        kit.Ink(0x3E4446, Surface.Smooth).Lathe(0, 10.8f, 0, 12, (1.7f, 0), (1.75f, .2f));
        for (int i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            kit.Bar(new(cos * 1.6f, 11, sin * 1.6f), new(cos * 1.6f, 11.8f, sin * 1.6f), .08f);
        }
        kit.Ink(0xFFE9B0, Surface.Lamplit).Lathe(0, 11, 0, 10, (.85f, 0), (.85f, 1.5f));
        kit.Ink(0x9C3F36, Surface.Smooth).Lathe(0, 12.5f, 0, 10, (1.15f, 0), (.9f, .5f), (.2f, 1), (.05f, 1.7f));
        kit.Ink(0x3F5A52, Surface.Worn).Box(0, .6f, -1.9f, 1, 2.2f, .2f);
        foreach (float y in new[] { 4.4f, 7.6f }) kit.Ink(0xFFD08A, Surface.Lamplit).Box(.2f, y, -1.62f + y * .055f, .5f, .9f, .2f, bottom: true);
    });

    /// <summary>Its bell lies some streets away.</summary>
    static void BellTower(Cell cell) => Raise(cell, 4.4f, 13, new(0, 7, -3.6f), "FFC070", kit =>
    {
        kit.Vary = .07f;
        // Four stones make a course like a pinwheel. Each runs from -2.05 to .95 along its side,
        // and the end of its neighbour, 1 to 2 out, closes the corner. Nine courses reach 9, the
        // underside of the cornice.
        for (int row = 0; row < 9; row++)
            for (int i = 0; i < 4; i++)
                using (kit.At(0, row, 0, i * 90)) kit.Ink(kit.Pick(0xB9A083, 0xC2AA8C, 0xAD9478)).Box(-.55f, 0, -1.5f, 3, .98f, 1, .05f);
        kit.Vary = .05f;
        kit.Ink(0xD8C9A0).Box(0, 9, 0, 4.7f, .4f, 4.7f, .08f).Box(0, 12.1f, 0, 4.7f, .4f, 4.7f, .08f);
        // Pillars in the cornice's ink, from its top at 9.4 up to the upper slab at 12.1.
        foreach (int x in new[] { -1, 1 })
            foreach (int z in new[] { -1, 1 }) kit.Box(x * 1.75f, 9.4f, z * 1.75f, .8f, 2.7f, .8f, .05f);
        kit.Ink(0x5A4634, Surface.Worn).Bar(new(-1.8f, 11.8f, 0), new(1.8f, 11.8f, 0), .3f);
        kit.Ink(0x96584A, Surface.Worn).Prism(12.5f, .1f, new(-2.5f, -2.5f), new(2.5f, -2.5f), new(2.5f, 2.5f), new(-2.5f, 2.5f));
        kit.Box(0, 12.5f, 0, 4.9f, 3.4f, 4.9f, topX: .04f, topZ: .04f);
        for (int i = 0; i < 4; i++)
            using (kit.At(0, 6.9f, 0, i * 90))
            {
                // A lathe turns about the upright axis, so the dial is pitched onto its edge to
                // lie flat on the wall. The hands are further out, at -2.18, to clear its
                // thickness of .1.
                using (kit.At(0, 0, -2.02f, pitch: -90)) kit.Ink(0xFFE6B4, Surface.Lamplit).Lathe(0, 0, 0, 16, (1.15f, 0), (1.15f, .1f));
                kit.Ink(0x2E3032).Bar(new(0, 0, -2.18f), new(0, .85f, -2.18f), .12f).Bar(new(0, 0, -2.18f), new(-.5f, -.2f, -2.18f), .16f);
            }
        kit.Ink(0x3F3A34).Box(0, 0, -2.02f, 1.3f, 2.5f, .1f);
    });

    /// <summary>For the exhibition of tomorrow. Half of its bulbs still come on.</summary>
    static void IronArch(Cell cell)
    {
        using var here = cell.At(0, 12);
        // Only the two feet are solid, so that one can walk through below the arch.
        foreach (int side in new[] { -1, 1 })
            using (cell.At(side * 5.9f, 0)) cell.Block(Layer.Prop, .7f, .7f, 4);
        cell.Draw(kit =>
        {
            const int pieces = 18;
            for (int ring = 0; ring < 2; ring++)
                for (int i = 0; i < pieces; i++)
                {
                    Vector3 a = On(i, ring), b = On(i + 1, ring);
                    // The thick bar follows its own ring, the thin one crosses to the next joint
                    // of the other. As both rings do so, the braces form crosses.
                    kit.Ink(0x3E5A52, Surface.Smooth).Bar(a, b, .16f).Bar(a, On(i + 1, 1 - ring), .08f);
                    if (ring == 0) continue;
                    // Bulbs 1, 4, 7, 10, 13 and 16 are dark: six of eighteen.
                    bool lit = i % 3 != 1;
                    kit.Ink(lit ? 0xFFD890 : 0xB9B7A6, lit ? Surface.Lamplit : Surface.Smooth).Blob(a + new Vector3(0, .25f, -.1f), new(.2f), 0, 0);
                }
            foreach (int side in new[] { -1, 1 }) kit.Ink(0xA39A88).Box(side * 5.9f, 0, 0, 1.1f, .9f, 1.1f, .06f);
            // a star on top
            for (int i = 0; i < 5; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
                kit.Ink(0xFFD890, Surface.Lamplit).Bar(new(0, 9, 0), new(sin * .9f, 9 + cos * .9f, 0), .28f, .14f);
            }

            static Vector3 On(int i, int ring)
            {
                // Half a turn in eighteen steps, from the foot at +x to the one at -x. At i = 0
                // the rings stand at x 5.5 and 6.2 on the .9 high blocks; at i = 9 they crown at
                // 7.1 and 7.9, below the star.
                var (sin, cos) = MathF.SinCos(i * MathF.PI / pieces);
                return new(cos * (5.5f + ring * .7f), .9f + sin * (6.2f + ring * .8f), 0);
            }
        });
        using (cell.At(0, -1)) cell.Light(Cell.Always, csLight.Obj.StreetLamp, 6, 24, .9f, "FFD890");
    }

    /// <summary>It grinds air. The miller's lamp is on the inside.</summary>
    static void Windmill(Cell cell) => Raise(cell, 4.6f, 9, new(0, 5, -3.6f), "FFC98A", kit =>
    {
        kit.Vary = .08f;
        kit.Ink(0x9A9384).Lathe(0, 0, 0, 8, (2.5f, 0), (2.4f, 1));
        // Drums are 1.2 high but only 1.15 apart, so no gap shows, and each starts .06 wider than
        // the one below ends, which leaves a lip like that of boarding.
        for (int i = 0; i < 6; i++)
            kit.Ink(kit.Pick(0x8A7B62, 0x94856B, 0x7F7158), Surface.Worn)
                .Lathe(0, 1 + i * 1.15f, 0, 8, (2.25f - i * .14f, 0), (2.05f - i * .14f, 1.2f));
        kit.Ink(0x7F7868, Surface.Worn).Lathe(0, 7.9f, 0, 8, (1.7f, 0), (1.5f, .7f), (.2f, 2));
        kit.Vary = .05f;
        kit.Ink(0x5A4634, Surface.Worn).Bar(new(0, 7.6f, 0), new(0, 7.4f, -2.6f), .34f, sides: 7);
        // The sails turn in front of the solid footprint, which ends at 2.3, and reach past its
        // sides. With the hub at 7.4 and arms of 4.2 they stay about 3 above the road, over
        // people's heads.
        for (int i = 0; i < 4; i++)
            using (kit.At(0, 7.4f, -2.5f, roll: 28 + i * 90))
            {
                kit.Ink(0x8A6A48, Surface.Worn).Bar(new(0, 0, 0), new(0, 4.2f, 0), .16f);
                for (int j = 0; j < 6; j++) kit.Bar(new(0, 1 + j * .6f, 0), new(1, 1 + j * .6f, 0), .07f);
                // The third sail has lost its cloth and shows bare rungs.
                if (i != 2) kit.Ink(0xD8D2C0, Surface.Smooth).Box(.55f, 1, .05f, .9f, 3, .05f, bottom: true);
            }
        foreach (var (x, y) in new[] { (-.7f, 3f), (.7f, 5f) }) kit.Ink(0xFFC98A, Surface.Lamplit).Box(x, y, -1.75f + y * .03f, .7f, .8f, .3f, bottom: true);
    });

    /// <summary>For a victory that nobody could name any more.</summary>
    static void Column(Cell cell) => Raise(cell, 4, 12, new(0, 5, -3.2f), "E6ECF4", kit =>
    {
        kit.Ink(0xB7B2A6).Box(0, 0, 0, 4, .5f, 4, .06f).Box(0, .5f, 0, 3, .5f, 3, .06f).Box(0, 1, 0, 2.3f, 2, 2.3f, .06f);
        // For the shaft only; it must go back to 0 before the bands, as it holds for whatever is
        // drawn next.
        kit.Soft = .4f;
        kit.Ink(0xC4BFB2).Lathe(0, 3, 0, 14, (.95f, 0), (.85f, .3f), (.7f, 7.6f), (1.1f, 8.1f));
        kit.Soft = 0;
        // Bands shrink more slowly than the shaft but stay just outside it: .86 against about .84
        // at height 4, .78 against about .71 at height 10.
        for (int i = 0; i < 5; i++) kit.Ink(0x6F9384, Surface.Smooth).Lathe(0, 4 + i * 1.5f, 0, 14, (.86f - i * .02f, 0), (.86f - i * .02f, .2f));
        // a bird with the world in its claws
        kit.Ink(0xC9A24C, Surface.Smooth).Blob(new(0, 11.7f, 0), new(.55f), 0, 1)
            .Blob(new(0, 12.7f, 0), new(.36f, .6f, .4f), .05f, 0).Blob(new(0, 13.4f, -.2f), new(.22f), 0, 0);
        foreach (int side in new[] { -1, 1 }) kit.Bar(new(side * .2f, 12.8f, 0), new(side * 1.9f, 14, .2f), 1, .14f);
        foreach (int side in new[] { -1, 1 }) kit.Ink(0xE6F0FF, Surface.Lamplit).Box(side * 1.6f, .5f, -1.6f, .4f, .3f, .4f);
    });

    /// <summary>The last thing that the works made was smoke.</summary>
    static void Chimney(Cell cell) => Raise(cell, 4.2f, 16, new(0, 6, -3.4f), "FF8A50", kit =>
    {
        kit.Vary = .07f;
        kit.Ink(0x6B4A3E).Box(0, 0, 0, 4.2f, 2.4f, 4.2f, .08f);
        for (int i = 0; i < 11; i++)
            kit.Ink(i == 9 ? 0xD8CBB2 : kit.Pick(0x8A5444, 0x7C4E42, 0x93604F))
                .Lathe(0, 2.4f + i * 1.25f, 0, 10, (1.75f - i * .06f, 0), (1.69f - i * .06f, 1.27f));
        // The dark disc lies on the rim at 16.6 and is narrower than it, so it looks like the open
        // mouth.
        kit.Ink(0x5E4238).Lathe(0, 16.1f, 0, 10, (1.35f, 0), (1.45f, .5f)).Ink(0x1E1C1C).Lathe(0, 16.6f, 0, 10, (1.1f, 0), (1.1f, .04f));
        // The stack loses .06 in radius every 1.25, thus about .14 over the 3 between hoops. With
        // the same step they stay some .07 proud of the brick.
        for (int i = 0; i < 4; i++) kit.Ink(0x3E4446, Surface.Smooth).Lathe(0, 3.6f + i * 3, 0, 10, (1.76f - i * .14f, 0), (1.74f - i * .14f, .16f));
        kit.Ink(0xFF9050, Surface.Lamplit).Box(0, .3f, -2.12f, 1.2f, 1.1f, .1f);
        kit.Ink(0xFF5040, Surface.Lamplit).Blob(new(-.9f, 8.4f, -1.2f), new(.24f), 0, 0).Blob(new(-.8f, 13.4f, -1), new(.24f), 0, 0);
        // Rungs lean in with the taper, .035 for each .8 of height. The lowest, 1.1 aside and 1.35
        // out, meets the round wall, whose radius there is 1.74.
        for (int i = 0; i < 16; i++) kit.Ink(0x8E9490, Surface.Smooth).Box(1.1f, 2.6f + i * .8f, -1.35f + i * .035f, .6f, .08f, .08f);
    });

    /// <summary>Green, round and much loved: children were told that a whale lives in it.</summary>
    static void WaterTower(Cell cell) => Raise(cell, 4.6f, 12, new(0, 5, -3.6f), "FFE9B0", kit =>
    {
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            // After the sixth leg this comes to a full turn, which is the first leg again, so the
            // bracing closes.
            var (nextSin, nextCos) = MathF.SinCos((i + 1) * MathF.Tau / 6);
            kit.Ink(0x5E7A6C, Surface.Smooth).Bar(new(cos * 2.2f, 0, sin * 2.2f), new(cos * 1.6f, 7, sin * 1.6f), .26f);
            // The radii are those of the leaning legs at the same heights: 2.1 at 1, 1.85 at 4,
            // 1.6 at 7. If the legs change, these must follow, or the braces end in the air.
            kit.Bar(new(cos * 2.1f, 1, sin * 2.1f), new(nextCos * 1.85f, 4, nextSin * 1.85f), .09f)
                .Bar(new(cos * 1.85f, 4, sin * 1.85f), new(nextCos * 1.6f, 7, nextSin * 1.6f), .09f);
        }
        kit.Ink(0x8E9490, Surface.Smooth).Lathe(0, 0, 0, 8, (.4f, 0), (.3f, 7));
        kit.Soft = .4f;
        kit.Ink(0x6F9A84, Surface.Smooth).Lathe(0, 6.8f, 0, 14, (.5f, 0), (1.8f, .6f), (2.3f, 1.5f), (2.3f, 3.6f), (2.45f, 3.7f), (1.3f, 4.9f), (.2f, 5.4f));
        kit.Soft = 0;
        kit.Ink(0xE2DCCB, Surface.Smooth).Lathe(0, 9.1f, 0, 14, (2.33f, 0), (2.33f, .3f));
        // the whale
        using (kit.At(0, 8.6f, -2.34f))
            kit.Ink(0xE2DCCB, Surface.Smooth).Box(-.1f, -.2f, 0, 1.5f, .6f, .08f, .02f)
                .Bar(new(.6f, .1f, 0), new(1.1f, .5f, .2f), .2f, .08f);
        kit.Ink(0xFFE9B0, Surface.Lamplit).Blob(new(0, 12.5f, 0), new(.3f), 0, 0);
        using (kit.At(-1.6f, 0, -1.5f)) kit.Ivy(1.6f, 5);
    });

    /// <summary>Everything that was said in Wick House went through here, and some of it still does.</summary>
    static void Mast(Cell cell) => Raise(cell, 3.4f, 16, new(0, 6, -2.8f), "BFE6FF", kit =>
    {
        kit.Ink(0xB9BFBB).Box(0, 0, 0, 3.4f, .5f, 3.4f, .05f);
        for (int i = 0; i < 4; i++)
        {
            // Corners go round the square, (-1, -1), (1, -1), (1, 1), (-1, 1), and next is the one
            // after, with the last leading back to the first.
            float x = i is 0 or 3 ? -1 : 1, z = i < 2 ? -1 : 1, nextX = i is 0 or 1 ? 1 : -1, nextZ = i is 1 or 2 ? 1 : -1;
            kit.Ink(0xD8D6CC, Surface.Smooth).Bar(new(x * 1.3f, .5f, z * 1.3f), new(x * .25f, 16, z * .25f), .2f);
            for (int j = 0; j < 6; j++)
            {
                // Half the width of the mast at the lower and upper end of a brace. Six steps of
                // .175 bring 1.3 down to .25, just as the legs narrow, so both ends stay on them.
                float low = 1.3f - j * .175f, high = 1.3f - (j + 1) * .175f;
                kit.Ink(j % 2 == 0 ? 0x9C3F36 : 0xD8D6CC, Surface.Smooth)
                    .Bar(new(x * low, .5f + j * 2.6f, z * low), new(nextX * high, 3.1f + j * 2.6f, nextZ * high), .1f);
            }
        }
        foreach (var (y, turn, size) in new[] { (6.5f, 20f, 1.3f), (9.4f, -40f, 1f), (12, 10, .8f) })
            using (kit.At(0, y, 0, turn, 1, -80))
                kit.Ink(0xE6E8E2, Surface.Smooth).Lathe(0, .9f, 0, 12, (.2f, 0), (size * .8f, .2f), (size, .45f))
                    .Ink(0x5E8C86, Surface.Smooth).Bar(new(0, 1, 0), new(0, 1.9f, 0), .08f);
        foreach (float y in new[] { 7.8f, 13.2f, 16.2f }) kit.Ink(0xFF5040, Surface.Lamplit).Blob(new(0, y, -.5f), new(.26f), 0, 0);
    });
}
