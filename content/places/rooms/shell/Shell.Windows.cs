/*
 * Places windows in the plan and later draws them. AddWindows comes first, before any Shell draws:
 * it fills room.Windows, which WindowsIn turns into openings. Those openings go two ways: FarWall
 * cuts them and has Window put in frame and dressing, while DrawPanes has Pane fill them with
 * glowing glass. The taste given to AddWindows must be the one the Shell gets, or windows would be
 * sized for one style and drawn in another. A second call for the same room would add its windows
 * again.
 */
using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>Windows: where they go, and how they look.</summary>
sealed partial class Shell
{
    /// <summary>Leaves a part of each wall free for tall furniture. Windows in the west wall throw light into the near rooms; they are never seen.</summary>
    /// <param name="taste">Of the house, as in <see cref="RoomStyle"/>.</param>
    /// <param name="furnisher">Has put up what the wall was chosen for.</param>
    public static void AddWindows(FloorPlan plan, Room room, int taste, Furnisher furnisher)
    {
        var (width, sill, gap) = RoomStyle.Of(room.Kind, taste).Window switch
        {
            WindowStyle.Home => (3.4f, 1.5f, 2.4f),
            WindowStyle.High => (1.8f, 2.9f, 2.6f),
            WindowStyle.Shop => (4.6f, 1.1f, 1f),
            WindowStyle.Church => (1.5f, 1.4f, 2.7f),
            WindowStyle.Office => (2.9f, 1.5f, 1.3f),
            _ => default,
        };
        // No windows for this style. The count below also divides by width and gap, which are both
        // zero here.
        if (width == 0) return;
        foreach (var side in (Side[])[Side.North, Side.East, Side.West])
        {
            if (!plan.IsOuter(room, side)) continue;
            // A room at the corner has its light from the north; just the kinds named here get
            // windows in the east wall as well.
            if (side == Side.East && plan.IsOuter(room, Side.North)
                && room.Kind is not (RoomKind.Living or RoomKind.Nave or RoomKind.Reception or RoomKind.Lobby
                    or RoomKind.Diner or RoomKind.Council or RoomKind.Greenhouse))
                continue;

            var (from, to) = side.RunsEast() ? (room.Plot.West, room.Plot.East) : (room.Plot.South, room.Plot.North);
            float spare = room.Kind == RoomKind.Nave && side == Side.North ? 5.6f : NeedsNoWall(room.Kind) || to - from < 7 ? 0 : 2.7f;
            // in a church the way in is at the low end, the organ at the other
            var (start, end) = room.Kind != RoomKind.Nave && (room.Number + taste) % 2 == 0 ? (from + spare, to) : (from, to - spare);
            // So many windows fit with gaps between them and 1 to spare: a home stretch of 15
            // gives 16.4 / 5.8, cut down to 2.
            int count = (int)((end - start - 1 + gap) / (width + gap));
            // A stretch just too short for that sum can still take one: at 4.3 a home window of
            // 3.4 gets in.
            if (count == 0 && end - start > width + .8f) count = 1;
            for (int i = 0; i < count; i++)
            {
                // Each window sits in the middle of its equal share: two on a stretch from 0 to 15
                // are at 3.75 and 11.25.
                float middle = (start + end) / 2 + (i - (count - 1) * .5f) * (end - start) / count;
                // the altar stands there
                if (room.Kind == RoomKind.Nave && side == Side.East && MathF.Abs(middle - (from + to) / 2) < 3.6f) continue;
                // A door without a To leads out. The window keeps 2 away from its middle, beyond
                // its own half width.
                if (room.Doorways.Exists(door => door.To == null && door.SideOf(room) == side && MathF.Abs(door.Middle - middle) < width / 2 + 2)) continue;
                Window window = new(side, middle - width / 2, middle + width / 2, sill);
                // A hidden window is dropped, not moved, so the furnisher has to be done with its
                // tall pieces by now.
                if (!furnisher.Hides(window)) room.Windows.Add(window);
            }
        }
    }

    static bool NeedsNoWall(RoomKind kind) =>
        kind is RoomKind.Nave or RoomKind.Living or RoomKind.Diner or RoomKind.Reception or RoomKind.Corridor or RoomKind.Sales or RoomKind.Greenhouse;

    /// <summary>
    /// Works in the frame of the wall, not in that of the sill as Window does, so x and the heights
    /// come straight from the opening.
    /// </summary>
    void Pane(MeshKit.Opening hole, WindowStyle style, bool sunny)
    {
        float middle = (hole.From + hole.To) / 2, width = hole.To - hole.From, high = hole.Top - hole.Bottom;
        kit.Vary = .02f;
        kit.Glowing(sunny ? 0xC4D0C8 : 0x8FA5A8).Box(middle, hole.Bottom, .22f, width, high, .02f);
        if (style != WindowStyle.Church) return;
        kit.Glowing(kit.Pick(0x9A8E62, 0x6F928C, 0x946A6C, 0x7C7F9A));
        // Three coloured pieces, set left, right and right going up; the third place stays empty.
        // They share one colour and lie before the plain pane.
        for (int i = 0; i < 4; i++)
            if (i != 2) kit.Box(middle + (i % 2 - .5f) * width * .5f, hole.Bottom + .2f + i * high * .22f, .18f, width * .4f, high * .17f, .02f);
    }

    /// <summary>Frame, bars, curtains; the frame of the kit is at the middle of its sill, on the wall's face.</summary>
    void Window(MeshKit.Opening hole, WindowStyle style)
    {
        float width = hole.To - hole.From, high = hole.Top - hole.Bottom;
        kit.Smooth(style switch { WindowStyle.Shop => Teal, WindowStyle.High => 0x6E787A, _ => 0xE4DAC4 });
        kit.Block(0, -.16f, -.14f, width + .4f, .16f, .5f, .03f).Block(0, high, -.02f, width + .4f, .18f, .16f);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * (width / 2 + .08f), 0, -.02f, .18f, high, .16f);
        int panes = style switch { WindowStyle.Shop => 3, WindowStyle.Church => 1, _ => 2 };
        // One bar fewer than panes: a shop window of 4.6 has two, about .77 either side of the
        // middle, and a church window none.
        for (int i = 1; i < panes; i++) kit.Box(-width / 2 + width * i / panes, 0, .14f, .1f, high, .12f);
        kit.Block(0, high * .56f, .14f, width, .09f, .1f);

        if (style == WindowStyle.Home) Curtains(width, hole.Bottom);
        if (style == WindowStyle.High)
            for (int i = 1; i < 4; i++) kit.Smooth(0x55605C).Box(-width / 2 + width * i / 4, 0, -.03f, .07f, high, .07f);
        if (style == WindowStyle.Office) Blinds(width, high);
        // The && binds first. A last stand has two chances, .5 and then .1, about .55 together; a
        // kept house has no boards, and the others have them one time in ten.
        if (happening == Happening.LastStand && kit.Chance(.5f) || happening != Happening.Kept && kit.Chance(.1f)) Boards(width);
        if (happening == Happening.Nature && kit.Chance(.5f))
            using (kit.At(0, -1.2f, 0)) kit.Ivy(width * .9f, 2.8f);
    }

    void Curtains(float width, float sill)
    {
        // Measured from the sill, this puts the hem about .45 above the floor: a sill of 1.5 gives
        // -1.05. The curtains so hang equally low at any sill.
        using var cloth = kit.At(0, .45f - sill, 0);
        kit.Vary = .1f;
        int color = Decor.Of(taste).Curtain;
        // The folds go inward from outside the frame: 2.32, 2.04, 1.76 and 1.48 at a width of 3.4.
        // Odd ones lie .07 further into the room.
        foreach (int side in new[] { -1, 1 })
            for (int fold = 0; fold < 4; fold++)
                kit.Smooth(color).Block(side * (width / 2 + .62f - fold * .28f), kit.Range(0, .12f), -.16f - fold % 2 * .07f, .29f, 3.95f, .14f);
        kit.Smooth(Wood).Block(0, 3.97f, -.18f, width + 1.8f, .1f, .1f);
    }

    void Blinds(float width, float high)
    {
        kit.Smooth(0xD2CBB6);
        // The upper bound is left out, so 2 to 6 slats hang from the top, as if let down by
        // different lengths.
        int slats = kit.Random.Next(2, 7);
        for (int i = 0; i < slats; i++) kit.Block(0, high - .2f - i * .17f, .02f, width - .1f, .1f, .08f);
    }

    void Boards(float width)
    {
        using var nailed = kit.At(0, 0, 0);
        kit.Vary = .12f;
        for (int i = 0; i < 3; i++)
        {
            // One end goes down by the lean and the other up, so a board can slant by half a unit
            // in all while its middle keeps its height.
            float lean = kit.Range(-.25f, .25f), y = .4f + i * .8f;
            kit.Ink(Wood, Surface.Worn).Bar(new(-width / 2 - .4f, y - lean, -.26f), new(width / 2 + .4f, y + lean, -.26f), .1f, .4f);
        }
    }
}
