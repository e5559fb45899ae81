/*
 * Lays the floor of a room in two layers: one dark or plain sheet at height zero, and on it loose
 * pieces a little higher, so that the sheet shows in the joints and where a piece is missing.
 * Floor chooses the colours and hands the plot to Boards, Carpet or Tiles, which put down their
 * pieces through Sheet. Rails come last, on top, where the room has a track. All of it is in plan
 * coordinates except the rails, which have a frame along the track.
 */
namespace Tallowmark.Content;

/// <summary>Boards, tiles, slabs, carpet: each piece of its own brightness.</summary>
sealed partial class Shell
{
    void Floor(Room room)
    {
        // This frame moves nothing; it bounds the Flat and Vary set inside it.
        using var flat = kit.At(0, 0, 0);
        (kit.Flat, kit.Vary) = (true, 0);
        var style = Style(room);
        // The colour of the sheet below is that of the joints. Carpet takes its own colour, so its
        // seams hardly show.
        kit.Ink(style.Floor switch { FloorStyle.Boards => 0x6A4F38, FloorStyle.Carpet => style.Color, FloorStyle.Stone => 0x7C7464, _ => 0x6E6A62 },
            style.Floor == FloorStyle.Carpet ? Surface.Smooth : Surface.Rough);
        Sheet(room.Plot, 0);
        switch (style.Floor)
        {
            case FloorStyle.Boards: Boards(room.Plot, style.Color); break;
            case FloorStyle.Carpet: Carpet(room.Plot, style.Color); break;
            default: Tiles(room.Plot, style); break;
        }
        if (room.Track is { } track) Rails(room.Plot, track);
    }

    void Sheet(Plot plot, float y) =>
        kit.Face(new(plot.West, -1, plot.South), new(plot.West, y, plot.South),
            new(plot.East, y, plot.South), new(plot.East, y, plot.North), new(plot.West, y, plot.North));

    /// <summary>Along the longer side; here and there one is gone.</summary>
    void Boards(Plot plot, int color)
    {
        const float wide = .72f, gap = .03f;
        bool north = plot.Depth > plot.Width;
        // From here on the code thinks in across and along, whichever way the boards run; a square
        // room has them running east.
        var (from, to, start, end) = north ? (plot.West, plot.East, plot.South, plot.North) : (plot.South, plot.North, plot.West, plot.East);
        kit.Vary = .1f;
        // Each row starts up to 3 before the wall, so that the joints of neighbouring rows don't
        // line up.
        for (float across = from; across < to - .05f; across += wide)
            for (float along = start - kit.Range(0, 3); along < end;)
            {
                // Cut to the room and shortened by the gap at both ends: in a room from 0 to 8, a
                // board from -2 to 1.5 is laid from .03 to 1.47.
                float next = along + kit.Range(3, 5), head = MathF.Max(along, start) + gap,
                    tail = MathF.Min(next, end) - gap, side = MathF.Min(across + wide - 2 * gap, to);
                // This has to come before the continue: a last rest too short to lay would
                // otherwise be tried for ever.
                along = next;
                if (tail - head < .1f || kit.Chance(.016f)) continue;
                kit.Ink(color, Surface.Worn);
                Sheet(north ? new(across, head, side, tail) : new(head, across, tail, side), kit.Range(.02f, .032f));
            }
    }

    void Carpet(Plot plot, int color)
    {
        const float size = 2.4f;
        kit.Vary = .03f;
        // Stopping .05 before the edge leaves out a last strip that would be little more than
        // seam.
        for (float x = plot.West; x < plot.East - .05f; x += size)
            for (float z = plot.South; z < plot.North - .05f; z += size)
            {
                kit.Smooth(color);
                Sheet(new Plot(x, z, x + size - .03f, z + size - .03f).Within(plot), .02f);
            }
    }

    void Tiles(Plot plot, RoomStyle style)
    {
        float size = style.Floor switch { FloorStyle.Tiles => 1.5f, FloorStyle.Slabs => 4, _ => 2 };
        kit.Vary = style.Floor == FloorStyle.Slabs ? .03f : .05f;
        // Whole numbers count the tiles, as the chequer below needs to know odd from even.
        for (int i = 0; plot.West + i * size < plot.East - .1f; i++)
            for (int j = 0; plot.South + j * size < plot.North - .1f; j++)
            {
                if (style.Floor != FloorStyle.Slabs && kit.Chance(.014f)) continue;
                var surface = style.Floor != FloorStyle.Tiles ? Surface.Rough : kit.Chance(.1f) ? Surface.Worn : Surface.Smooth;
                // With a second colour the tiles alternate: column 2, row 1 adds up to 3, which is
                // odd, and takes Second.
                kit.Ink(style.Second != 0 && (i + j) % 2 == 1 ? style.Second : style.Color, surface);
                float x = plot.West + i * size, z = plot.South + j * size;
                Sheet(new Plot(x + .025f, z + .025f, x + size - .025f, z + size - .025f).Within(plot), .02f);
            }
    }

    void Rails(Plot plot, float line)
    {
        bool east = plot.Width > plot.Depth;
        float length = east ? plot.Width : plot.Depth;
        // The line is a z for a track running east and an x for the other. Turned by 90, the frame
        // starts at the north end and x runs south.
        using var track = east ? kit.At(plot.West, .02f, line) : kit.At(line, .02f, plot.North, 90);
        kit.Vary = .1f;
        for (float x = .6f; x < length - .4f; x += 1.25f)
            using (kit.At(x, 0, 0, kit.Range(-3, 3))) kit.Ink(0x6F5843, Surface.Worn).Box(0, 0, 0, .5f, .06f, 3.4f);
        kit.Vary = .03f;
        foreach (int side in new[] { -1, 1 })
        {
            // The rail reaches from .05 to .19, and the bright strip starts at .18, so it sinks in
            // slightly and leaves no slit.
            kit.Smooth(0x8A5B3E).Box(length / 2, .05f, side * 1.15f, length, .14f, .16f);
            kit.Smooth(0xB4ACA0).Box(length / 2, .18f, side * 1.15f, length, .02f, .08f);
        }
    }
}
