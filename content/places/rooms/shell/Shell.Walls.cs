/*
 * Builds the walls, one WallPiece at a time, in the frame that Draw has opened along it. DoorsIn
 * and WindowsIn turn plan positions into openings in that frame, and everything after works with
 * those: the wall is cut by them, Between gives the stretches left between doors, and IsBare tells
 * whether a spot is free. LowWall draws the cut wall with its door frames and bars, and then a
 * whole unseen one for the sun. FarWall draws the whole wall, dresses it, fills its openings and
 * leaves the rest to Hangings.
 */
using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>Walls in a frame of their own: x along them from the left, the room toward -z.</summary>
sealed partial class Shell
{
    /// <summary>Where something along a piece of wall lies in its frame.</summary>
    static float Along(WallPiece wall, float at) => wall.RunsEast ? at - wall.From : wall.To - at;

    List<MeshKit.Opening> DoorsIn(WallPiece wall, float top = DoorHeight)
    {
        List<MeshKit.Opening> holes = [];
        // On a wall that doesn't run east, Along counts back from To: a door of width 2 at 14 on a
        // wall ending at 20 lies from 5 to 7.
        foreach (var door in plan.Doorways.Concat(plan.Exits))
            if (wall.Has(door)) holes.Add(new(Along(wall, door.Middle) - door.Width / 2, Along(wall, door.Middle) + door.Width / 2, 0, top));
        // Between walks from left to right and relies on this order, which the plan doesn't give,
        // least of all where Along counts backwards.
        holes.Sort((a, b) => a.From.CompareTo(b.From));
        return holes;
    }

    List<MeshKit.Opening> WindowsIn(WallPiece wall)
    {
        List<MeshKit.Opening> holes = [];
        // Past this check the wall is an outer one, and Inside can be used.
        if (!wall.IsFar && !wall.IsNear) return holes;
        float top = Style(wall.Inside).Window == WindowStyle.Church ? height - .9f : 4.1f;
        foreach (var window in wall.Inside.Windows)
        {
            if (window.Side != wall.Side) continue;
            float a = Along(wall, window.From), b = Along(wall, window.To);
            // Along swaps the ends on a wall that doesn't run east: 4 to 7 becomes 16 to 13 when
            // the wall ends at 20. The openings must have From below To. They are not sorted, so
            // don't hand them to Between.
            holes.Add(new(MathF.Min(a, b), MathF.Max(a, b), window.Sill, top));
        }
        return holes;
    }

    // ---- low ones

    void LowWall(WallPiece wall)
    {
        float length = wall.To - wall.From;
        var doors = DoorsIn(wall, height);
        bool bars = wall.Low?.Kind == RoomKind.Cell || wall.High?.Kind == RoomKind.Cell;
        // Bounds the Vary of the seen wall, so that it doesn't reach the sun's wall below.
        using (kit.At(0, 0, 0))
        {
            kit.Vary = .015f;
            kit.Ink(wall.IsNear ? 0x8C8C7E : 0x93A4A2).Wall(length, Low, wall.Thickness, [.. doors]);
            kit.Ink(Cap);
            foreach (var (from, to) in Between(doors, length)) kit.Box((from + to) / 2, Low, 0, to - from + .02f, .06f, wall.Thickness + .06f);
            // Ways out are in plan.Exits and get no frame here; Corners lays a mat for them.
            foreach (var door in plan.Doorways)
                if (wall.Has(door)) Frame(wall, door, bars);
            if (bars && !wall.IsNear) Bars(doors, length);
        }
        if (underground) return;
        using var sun = kit.At(0, 0, 0);
        kit.Unseen = true;
        // The windows of near walls matter here alone: the seen wall ends below them. The doors
        // are asked for again, now with their real height, so that light doesn't come in above
        // them.
        kit.Wall(length, height, wall.Thickness, [.. DoorsIn(wall), .. WindowsIn(wall)]);
    }

    /// <summary>
    /// Needs openings sorted by From that don't overlap. With a length of 10 and openings 2 to 3
    /// and 6 to 8 it gives 0 to 2, 3 to 6 and 8 to 10; without openings, the whole length. Openings
    /// that touch give no empty stretch.
    /// </summary>
    static IEnumerable<(float From, float To)> Between(List<MeshKit.Opening> holes, float length)
    {
        float from = 0;
        foreach (var hole in holes)
        {
            if (hole.From > from) yield return (from, hole.From);
            from = hole.To;
        }
        if (length > from) yield return (from, length);
    }

    /// <summary>Posts, a threshold, and often the door, standing open.</summary>
    void Frame(WallPiece wall, Doorway door, bool metal)
    {
        float middle = Along(wall, door.Middle), half = door.Width / 2;
        if (door.Kind == Doorway.Leaf.Door)
        {
            kit.Smooth(metal || underground ? 0x6E787A : 0xC9BDA4);
            foreach (int side in new[] { -1, 1 }) kit.Box(middle + side * half, 0, 0, .2f, Low + .12f, wall.Thickness + .16f);
        }
        // A frame of its own keeps Flat to the threshold; the leaf below is drawn without it.
        using (kit.At(0, 0, 0))
        {
            kit.Flat = true;
            kit.Ink(0x7A6650, Surface.Worn).Box(middle, .02f, 0, door.Width, .03f, wall.Thickness + .1f);
        }
        if (door.Kind != Doorway.Leaf.Door || metal || underground || kit.Chance(.33f)) return;
        kit.Smooth(kit.Pick(Wood, 0x6B7F72, 0xA8A08E));
        // The frame is the hinge, just inside the left post. The leaf starts .05 from it and is
        // 2.1 long whatever the width of the doorway.
        using (kit.At(middle - half + .1f, 0, 0, kit.Range(-115, -70))) kit.Box(1.1f, 0, 0, 2.1f, Low + .05f, .12f);
    }

    void Bars(List<MeshKit.Opening> doors, float length)
    {
        kit.Smooth(0x4A5558);
        foreach (var (from, to) in Between(doors, length))
        {
            // The bars stand on the low wall and reach 2.3, so the cross bar at 2.25 takes in
            // their ends.
            for (float x = from + .3f; x < to; x += .45f) kit.Box(x, Low, 0, .08f, 1.15f, .08f);
            kit.Box((from + to) / 2, 2.25f, 0, to - from, .1f, .12f);
        }
    }

    // ---- whole ones

    void FarWall(WallPiece wall)
    {
        // The room lies toward -z, so its face of the wall is half the thickness below zero. What
        // is fixed to the wall takes its depth from here.
        float length = wall.To - wall.From, front = -wall.Thickness / 2;
        var style = Style(wall.Inside);
        var (doors, windows) = (DoorsIn(wall), WindowsIn(wall));
        using var own = kit.At(0, 0, 0);
        kit.Vary = .015f;
        kit.Ink(style.Wall, style.Dress is WallStyle.Concrete or WallStyle.Brick ? Surface.Rough : Surface.Worn)
            .Wall(length, height, wall.Thickness, [.. windows, .. doors]);
        Dress(style, length, front, doors, windows);

        kit.Vary = .03f;
        kit.Smooth(Mix(style.Wall, 0xF0E6D0, .45f));
        foreach (var (from, to) in Between(doors, length)) kit.Box((from + to) / 2, 0, front - .04f, to - from, .34f, .1f);
        kit.Ink(0x55504A).Box(length / 2, height, 0, length + .02f, .07f, wall.Thickness + .1f);

        // Window expects its frame at the middle of the sill, hence the shift by window.Bottom;
        // ExitDoor expects the floor.
        foreach (var window in windows)
            using (kit.At((window.From + window.To) / 2, window.Bottom, front)) Window(window, style.Window);
        foreach (var door in doors)
            using (kit.At((door.From + door.To) / 2, 0, front)) ExitDoor();
        Hangings(wall, front, style, doors, windows);
    }

    void Dress(RoomStyle style, float length, float front, List<MeshKit.Opening> doors, List<MeshKit.Opening> windows)
    {
        using var thin = kit.At(0, 0, 0);
        kit.Flat = true;
        switch (style.Dress)
        {
            case WallStyle.Stripes:
                // A stripe that would meet an opening is left out whole, not cut.
                for (float x = .7f; x < length - .4f; x += 1.4f)
                    if (IsBare(x, .2f, .4f, height, doors, windows))
                        kit.Ink(Mix(style.Wall, 0x7A6A50, .12f), Surface.Worn).Box(x, .4f, front - .005f, .45f, height - .5f, .02f);
                break;
            case WallStyle.TiledFoot or WallStyle.Panels:
                Foot(style, length, front, doors);
                break;
            case WallStyle.Concrete:
                for (float x = 2.4f; x < length; x += 2.4f)
                    if (IsBare(x, .1f, 0, height, doors, windows))
                        kit.Ink(Mix(style.Wall, 0x3A3A38, .4f)).Box(x, 0, front, .07f, height, .02f);
                break;
            case WallStyle.Brick:
                // where the plaster has come off
                kit.Vary = .08f;
                // The number grows with the wall: 26 tries on a length of 10, less those that meet
                // an opening.
                for (int i = 0; i < length * 2.6f; i++)
                {
                    // Rounded down to quarters, so that the bricks lie in courses: a draw of 7.6
                    // gives 7 and a height of 1.75.
                    float x = kit.Range(.3f, length - .3f), y = MathF.Floor(kit.Range(1, height * 4 - 2)) * .25f;
                    if (IsBare(x, .25f, y, y + .2f, doors, windows)) kit.Ink(kit.Pick(0x97604A, 0xA5705A, 0x8E7A66)).Box(x, y, front, .5f, .2f, .03f);
                }
                break;
        }
    }

    /// <summary>Tiles or wood up to the hip, and a rail on top.</summary>
    void Foot(RoomStyle style, float length, float front, List<MeshKit.Opening> doors)
    {
        bool tiles = style.Dress == WallStyle.TiledFoot;
        float top = tiles ? 1.5f : 1.4f, wide = tiles ? 1.2f : .9f;
        foreach (var (from, to) in Between(doors, length))
        {
            kit.Vary = .06f;
            // Starts afresh after each door. The last piece is cut: from 0 to 3, tiles begin at 0,
            // 1.2 and 2.4, and the last is .55 wide. A rest of .05 or less is left out, as the
            // joint would take all of it.
            for (float x = from; x < to - .05f; x += wide)
            {
                float end = MathF.Min(x + wide, to);
                kit.Ink(tiles ? Mix(style.Wall, 0x5E8A84, .45f) : Mix(style.Wall, 0x6B4A30, .6f), tiles ? Surface.Smooth : Surface.Worn);
                kit.Box((x + end) / 2, .3f, front - .02f, end - x - .05f, top - .3f, .05f);
            }
            kit.Vary = .02f;
            kit.Smooth(0xD8CBB2).Box((from + to) / 2, top, front - .04f, to - from, .1f, .1f);
        }
    }

    /// <summary>
    /// Tests a spot of twice half in width. Doors block it at any height, windows where the heights
    /// meet too. With x at 5 and half at .8 the spot ends at 5.8: a door from 6.1 blocks it through
    /// its margin of .4, one from 6.3 doesn't.
    /// </summary>
    static bool IsBare(float x, float half, float bottom, float top, List<MeshKit.Opening> doors, List<MeshKit.Opening> windows) =>
        !doors.Exists(door => door.From - .4f < x + half && door.To + .4f > x - half) &&
        !windows.Exists(window => window.From - .3f < x + half && window.To + .3f > x - half && window.Bottom - .2f < top && window.Top > bottom);

    void ExitDoor()
    {
        kit.Smooth(underground ? 0x5E6A5C : Teal).Box(0, 0, .4f, 2.6f, DoorHeight, .2f);
        for (int panel = 0; panel < 2; panel++) kit.Smooth(underground ? 0x6B786A : 0x64827A).Box(0, .35f + panel * 1.7f, .28f, 1.9f, 1.4f, .08f, .02f);
        kit.Smooth(0xD8CBB2).Box(-1.4f, 0, -.06f, .26f, 3.9f, .2f, .03f)
            .Box(1.4f, 0, -.06f, .26f, 3.9f, .2f, .03f).Block(0, DoorHeight, -.06f, 3.1f, .28f, .22f, .03f);
        kit.Smooth(Brass).Block(.95f, 1.7f, .16f, .12f, .34f, .12f);
        kit.Glowing(0x9FE0B0).Block(0, 4.08f, -.08f, 1.1f, .34f, .08f);
        // Mat sets Flat, and this frame keeps that from what is drawn next.
        using (kit.At(0, 0, 0)) Mat();
    }

    static int Mix(int a, int b, float part)
    {
        // Mixes one channel and puts it back in its place; 0x80 and 0x40 at .5 give 96, or 0x60.
        // The part must stay between 0 and 1, or a channel could spill into its neighbour.
        int Channel(int shift) => (int)((a >> shift & 255) * (1 - part) + (b >> shift & 255) * part) << shift;
        return Channel(16) | Channel(8) | Channel(0);
    }
}
