namespace Tallowmark.Content;

/// <summary>
/// Draws what holds the rooms: floors, walls, windows, and what hangs there. The far outer walls stand whole, all others are
/// cut low; for the sun alone there are whole near walls and a ceiling, so that it comes in through the windows.
/// </summary>
sealed partial class Shell(MeshKit kit, FloorPlan plan, Premises premises, Happening happening, int taste, IReadOnlyList<Furnisher> furnishers)
{
    const float Low = 1.15f, DoorHeight = 3.7f;
    const int Cap = 0x4A4642;

    readonly float height = premises.Kind.Height;
    readonly bool underground = premises.Kind.Underground;

    RoomStyle Style(Room room) => RoomStyle.Of(room.Kind, taste);

    public void Draw()
    {
        Surroundings();
        foreach (var room in plan.Rooms) Floor(room);
        foreach (var wall in plan.Walls())
        {
            using var along = wall.RunsEast ? kit.At(wall.From, 0, wall.Line) : kit.At(wall.Line, 0, wall.To, 90);
            if (wall.IsFar) FarWall(wall);
            else LowWall(wall);
        }
        Corners();
        Ceiling();
    }

    /// <summary>The panes alone: by night they are dark.</summary>
    public void DrawPanes()
    {
        kit.Flat = true;
        foreach (var wall in plan.Walls())
        {
            if (!wall.IsFar) continue;
            using var along = wall.RunsEast ? kit.At(wall.From, 0, wall.Line) : kit.At(wall.Line, 0, wall.To, 90);
            foreach (var hole in WindowsIn(wall)) Pane(hole, Style(wall.Inside).Window, sunny: wall.RunsEast);
        }
    }

    /// <summary>The dark ground that the house stands on.</summary>
    void Surroundings()
    {
        using var ground = kit.At(0, 0, 0);
        (kit.Flat, kit.Vary) = (true, 0);
        var (plot, middle, far) = (plan.Plot, plan.Plot.Middle, plan.Plot.Grown(44));
        kit.Ink(0x060708)
            .Face(new(0, -9, 0), new(far.West, -.5f, far.South), new(far.East, -.5f, far.South),
                new(far.East, -.5f, far.North), new(far.West, -.5f, far.North));
        kit.Ink(0x0D1011).Box(middle.X, -.5f, middle.Y, plot.Width + 5, .1f, plot.Depth + 5);
        kit.Ink(0x262521).Box(middle.X, -.4f, middle.Y, plot.Width + 1.6f, .36f, plot.Depth + 1.6f);
    }

    void Corners()
    {
        const float half = WallPiece.Outer / 2;
        var plot = plan.Plot;
        using var plain = kit.At(0, 0, 0);
        kit.Vary = 0;
        foreach (var (x, z, top) in new[]
        {
            (plot.West - half, plot.South - half, Low), (plot.West - half, plot.North + half, Low),
            (plot.East + half, plot.South - half, Low), (plot.East + half, plot.North + half, height),
        })
        {
            kit.Ink(0x8C8C7E).Box(x, 0, z, WallPiece.Outer, top, WallPiece.Outer);
            kit.Ink(Cap).Box(x, top, z, WallPiece.Outer + .08f, .065f, WallPiece.Outer + .08f);
        }
        // a way out in a near wall can't be seen: its mat shows it
        foreach (var exit in plan.Exits)
            if (!exit.SideOf(exit.From).IsFar())
                using (AtDoor(exit)) Mat();
    }

    /// <summary>At the wall of a way out, with the room toward -z.</summary>
    MeshKit.Frame AtDoor(Doorway exit)
    {
        var at = exit.Inside(exit.From, 0);
        return kit.At(at.X, 0, at.Y, exit.SideOf(exit.From).Yaw());
    }

    void Mat()
    {
        kit.Flat = true;
        kit.Smooth(0x6E5A44).Box(0, .04f, -1.2f, 2.6f, .03f, 1.5f);
        kit.Smooth(0x8A7456).Box(0, .05f, -1.2f, 2.2f, .03f, 1.1f);
    }

    /// <summary>It hardly sticks out over the far walls, or the low sun would never find the windows.</summary>
    void Ceiling()
    {
        if (underground) return;
        using var sun = kit.At(0, 0, 0);
        kit.Unseen = true;
        var (plot, middle) = (plan.Plot, plan.Plot.Middle);
        kit.Block(middle.X - 11.5f, height, middle.Y - 11.5f, plot.Width + 24, 1.6f, plot.Depth + 24);
    }
}
