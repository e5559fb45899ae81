/*
 * Hangs things on the far walls, as the last step of FarWall. Hangings walks along the wall in
 * uneven steps, passes over places taken by doors, windows or tall furniture, and opens a frame on
 * the wall's face at each free one. Hang then chooses by the kind of room first and by its style
 * second, and the small methods build the thing itself. They all count x from the middle of the
 * place, y from the floor and -z into the room, so a layer meant to lie in front needs the lower
 * z.
 */
using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>What hangs on the whole walls says what a room is for. It goes where neither window nor tall furniture is.</summary>
sealed partial class Shell
{
    void Hangings(WallPiece wall, float front, RoomStyle style, List<MeshKit.Opening> doors, List<MeshKit.Opening> windows)
    {
        float length = wall.To - wall.From;
        // The list of furnishers is indexed by room number, so it must be in that order.
        var standing = furnishers[wall.Inside.Number].All;
        // The first place is at least 1.2 in and the last more than 1 before the end, so a wall of
        // 2.2 or less stays empty. A taken place is passed over, not shifted.
        for (float x = kit.Range(1.2f, 2.2f); x < length - 1; x += kit.Range(2.4f, 4.6f))
        {
            // Furniture lies in plan coordinates, x in those of the wall. With x at 2, a wall
            // running east from 10 gives 12, and one of the other direction that ends at 20 gives
            // 18.
            float at = wall.RunsEast ? wall.From + x : wall.To - x;
            if (!IsBare(x, .8f, 2.2f, 3.8f, doors, windows)) continue;
            if (standing.Exists(piece => piece.Back == wall.Side && piece.What.Height > 2.2f && Covers(piece.Plot, wall.RunsEast, at))) continue;
            using (kit.At(x, 0, front)) Hang(wall.Inside.Kind, style);
        }

        // The margin of .9 is for the half width of what hangs: a cupboard from 4 to 6 blocks
        // places between 3.1 and 6.9.
        static bool Covers(Plot plot, bool runsEast, float at) =>
            runsEast ? plot.West - .9f < at && plot.East + .9f > at : plot.South - .9f < at && plot.North + .9f > at;
    }

    void Hang(RoomKind room, RoomStyle style)
    {
        switch (room)
        {
            case RoomKind.GunShop or RoomKind.Armoury: GunRack(); break;
            case RoomKind.Classroom: WorldMap(); break;
            case RoomKind.Pharmacy or RoomKind.Ward or RoomKind.Surgery: MedicalSign(); break;
            case RoomKind.Nave: Banner(); break;
            // The chance belongs to all four kinds. When it fails, the room goes on to the default
            // and gets what its style allows.
            case RoomKind.PoliceHall or RoomKind.Command or RoomKind.Shelter or RoomKind.Control when kit.Chance(.5f): Notes(); break;
            case RoomKind.Tunnel: TunnelLamp(); break;
            case RoomKind.Warehouse or RoomKind.Garage or RoomKind.WorkHall or RoomKind.Workshop or RoomKind.Laundry: Tools(); break;
            default:
                // The order matters. Concrete is settled first; a room with office windows has a
                // clock one time in four and otherwise goes on to the last test, where plaster
                // gets a picture and brick gets one half of the time.
                if (style.Dress == WallStyle.Concrete) PipeOrSign();
                else if (style.Window == WindowStyle.Office && kit.Chance(.25f)) Clock();
                else if (style.Dress != WallStyle.Brick || kit.Chance(.5f)) Picture();
                break;
        }
    }

    void GunRack()
    {
        kit.Smooth(0x6F4F34).Block(0, 2.1f, -.03f, 1.9f, 1.7f, .05f, .01f);
        for (int i = 0; i < 3; i++)
        {
            if (!kit.Chance(.8f)) continue;
            float y = 2.3f + i * .5f;
            kit.Smooth(0x5B4630).Block(-.6f, y, -.1f, .5f, .2f, .08f);
            kit.Smooth(Black).Block(-.05f, y + .04f, -.1f, .6f, .13f, .08f).Block(.5f, y + .1f, -.1f, .6f, .06f, .06f);
        }
    }

    void WorldMap()
    {
        kit.Smooth(0xE0D6B8).Block(0, 2.1f, -.03f, 1.7f, 1.5f, .04f);
        // The middles of the lands scatter around 2.85, half way up a sheet that reaches from 2.1
        // to 3.6. The pitch stands the flat patches upright.
        for (int i = 0; i < 4; i++)
            using (kit.At(kit.Range(-.5f, .5f), 2.85f + kit.Range(-.4f, .4f), -.06f, pitch: -90))
                kit.Smooth(kit.Pick(0x7E9A6A, 0xB98F5A, 0x6F9AA0, 0xA8705A)).Patch(0, 0, 0, kit.Range(.15f, .34f), kit.Range(.12f, .26f), 8, .3f);
    }

    void MedicalSign()
    {
        kit.Smooth(White).Block(0, 2.4f, -.03f, 1, 1.2f, .05f);
        kit.Cross(0, 3, -.07f, .66f);
    }

    void Banner()
    {
        kit.Smooth(kit.Pick(0x7A3F36, 0x4F6670)).Block(0, 1.9f, -.04f, 1, 2.9f, .05f);
        // The brass stays set for the candle below, which picks no colour of its own.
        kit.Smooth(Brass).Block(0, 4.8f, -.06f, 1.3f, .1f, .1f);
        // a candle
        kit.Block(0, 2.9f, -.08f, .16f, .9f, .03f).Plate(.03f, (0, 4.3f), (-.13f, 4), (0, 3.85f), (.13f, 4));
    }

    void Notes()
    {
        kit.Smooth(Oak).Block(0, 1.9f, -.03f, 1.9f, 1.6f, .05f);
        kit.Smooth(0xD3CFA8).Block(-.15f, 2.05f, -.06f, 1.3f, 1.25f, .03f);
        kit.Smooth(0x9C4A3C).Block(-.3f, 2.5f, -.09f, .9f, .06f, .02f).Block(.1f, 2.3f, -.09f, .06f, .7f, .02f);
        for (int i = 0; i < 4; i++) kit.Smooth(kit.Pick(Paper, 0xC9AE5A)).Block(.65f, 2 + i * .36f, -.07f, .36f, .26f, .02f);
    }

    void TunnelLamp()
    {
        kit.Smooth(0x3A3F42).Block(0, 3.7f, -.1f, .5f, .3f, .2f, .03f);
        kit.Glowing(0xE9D9A8).Block(0, 3.45f, -.14f, .4f, .26f, .2f);
        kit.Smooth(0x5A5E5A).Box(-1.4f, 0, -.12f, .4f, height, .3f, .04f);
        kit.Smooth(0x33383A).Tube(.05f, 4, new(-1.4f, 4.2f, -.2f), new(0, 4.05f, -.12f), new(1.5f, 4.2f, -.2f));
    }

    void PipeOrSign()
    {
        // The second chance is drawn from what the first leaves, so lamp, pipe and sign come out
        // at about a third each: .33, then .67 halved.
        if (kit.Chance(.33f))
        {
            kit.Smooth(0x3A3F42).Block(0, 3.7f, -.1f, .5f, .3f, .2f, .03f);
            kit.Glowing(0xE9D9A8).Block(0, 3.45f, -.14f, .4f, .26f, .2f);
        }
        else if (kit.Chance(.5f))
        {
            kit.Smooth(0x7E868A).Tube(.06f, 5, new(0, .3f, -.1f), new(0, height - .4f, -.1f));
            kit.Smooth(0x8A4B2C).Block(0, 2, -.12f, .3f, .3f, .16f);
        }
        else
        {
            kit.Smooth(0xC9AE5A).Block(0, 2.6f, -.03f, 1, .7f, .05f);
            kit.Smooth(0x33373A).Block(0, 2.75f, -.06f, .6f, .12f, .03f).Block(0, 3, -.06f, .6f, .12f, .03f);
        }
    }

    void Clock()
    {
        kit.Smooth(0xE0DACA).Forward(0, 3.3f, -.08f, 11, (.42f, 0), (.42f, .06f));
        kit.Smooth(Dark).Block(0, 3.3f, -.1f, .05f, .3f, .02f).Block(.1f, 3.28f, -.1f, .22f, .05f, .02f);
    }

    void Tools()
    {
        kit.Smooth(0x8A6B42).Block(0, 2.4f, -.04f, 1.8f, .1f, .1f);
        for (int i = 0; i < 4; i++) kit.Smooth(i % 2 == 0 ? Steel : Red).Block(-.65f + i * .43f, 1.75f, -.07f, .09f, .66f, .05f);
    }

    void Picture()
    {
        float width = kit.Range(.9f, 1.9f), high = kit.Range(.9f, 1.3f);
        // The frame sits at the middle of the lower edge, so the picture tilts around that point.
        // The canvas is inset by .12 on all sides: 1.5 by 1.1 leaves 1.26 by .86.
        using var hung = kit.At(0, 2.5f, -.05f, roll: kit.Range(-4, 6));
        kit.Smooth(0x5A4030).Block(0, 0, 0, width, high, .1f);
        kit.Smooth(kit.Pick(0x7FA0A2, 0xB98A4A, 0x8C9A72, 0xA8745C)).Block(0, .12f, -.05f, width - .24f, high - .24f, .04f);
        kit.Smooth(kit.Pick(0xC9AE82, Teal, 0x6B5570)).Block(kit.Range(-.1f, .1f), .12f, -.06f, width * .5f, high * .34f, .04f);
    }
}
