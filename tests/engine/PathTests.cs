namespace Tallowmark.Tests;

public class PathTests
{
    readonly PathSystem paths;

    public PathTests()
    {
        Street.New();
        paths = new PathSystem { Graphs = { new(60, 60, Vector3.Zero), new(40, 40, new(0, -500, 0)) } };
        var place = Kit.Node("PathSys");
        place.Add(paths);
        place.Parent = Engine.Root;
    }

    [Fact]
    public void A_walker_goes_round_a_wall_to_the_very_point()
    {
        Street.Box("wall", Layer.Building, new(0, 1.5f, 5), new(16, 3, 0.2f));
        paths.Scan();
        var walker = Walker(new(0, 0, 0));
        walker.Go(new(0.3f, 0, 10.2f));
        Street.Wait(12);
        Assert.True(walker.Arrived);
        Assert.InRange(Vector3.Distance(walker.Object.Position, new(0.3f, 0, 10.2f)), 0, 0.36f);
        Assert.InRange(walker.Walked, 19, 22);
    }

    /// <summary>Between bed and wall there is room for a person, but for no node; the nearest is behind the wall.</summary>
    [Fact]
    public void A_walker_gets_out_of_a_gap()
    {
        Street.Box("bed", Layer.Usable, new(0, 1, 1.75f), new(6, 2, 2));
        Street.Box("wall", Layer.Building, new(0, 1.5f, -0.85f), new(7.2f, 3, 0.2f));
        Street.Box("wall", Layer.Building, new(3.4f, 1.5f, 1), new(0.4f, 3, 3.6f));
        paths.Scan();
        var walker = Walker(Vector3.Zero);
        walker.Go(new(0, 0, 5));
        Street.Wait(8);
        Assert.InRange(Vector3.Distance(walker.Object.Position, new(0, 0, 5)), 0, 0.36f);
    }

    [Fact]
    public void A_walled_in_target_leads_to_the_wall_and_counts_as_reached()
    {
        foreach (var (x, z, yaw) in new[] { (3f, 0f, 90f), (-3, 0, 90), (0, 3, 0), (0, -3, 0) })
            Street.Box("wall", Layer.Wall, new(x, 1.5f, z + 12), new(6.2f, 3, 0.2f), yaw);
        paths.Scan();
        var walker = Walker(Vector3.Zero);
        walker.Go(new(0, 0, 12));
        Street.Wait(6);
        Assert.True(walker.Arrived);
        Assert.InRange(walker.Object.Position.Z, 7, 8.5f);
    }

    [Fact]
    public void A_blown_barricade_opens_a_way_after_the_rescan()
    {
        Street.Box("cliff", Layer.Building, new(-16, 2, 8), new(28, 4, 1));
        Street.Box("cliff", Layer.Building, new(16, 2, 8), new(28, 4, 1));
        var barricade = Street.Box("barricade", Layer.Wall, new(0, 1, 8), new(4, 2, 1));
        paths.Scan();
        var walker = Walker(Vector3.Zero);
        walker.Go(new(0, 0, 14));
        Street.Wait(4);
        Assert.True(walker.Object.Position.Z < 8);
        barricade.SetActive(false);
        paths.Scan();
        walker.Go(new(0, 0, 14));
        Street.Wait(5);
        Assert.Equal(14, walker.Object.Position.Z, 0.36f);
    }

    [Fact]
    public void The_new_path_is_told_once_and_the_interior_has_its_own_grid()
    {
        Street.Box("floor", Layer.Ground, new(0, -501, 0), new(30, 2, 30));
        paths.Scan();
        var walker = Street.Person("walker", new(0, -500, 0)).Add<Agent>();
        walker.Target = new(5, -499.4f, 5);
        walker.SearchPath();
        Street.Wait(0.1f);
        Assert.True(walker.HasNewPath);
        Assert.InRange(Vector3.Distance(new(5, -500, 5), walker.TakePathEnd()), 0, 0.01f);
        Assert.False(walker.HasNewPath);

        // A path that is found just before it means to go elsewhere is none any more.
        walker.SearchPath();
        Engine.Step(1 / 60f);
        Assert.True(walker.HasNewPath);
        walker.Target = new(-5, -499.4f, 5);
        walker.SearchPath();
        Assert.False(walker.HasNewPath);
        Engine.Step(1 / 60f);
        Assert.InRange(Vector3.Distance(new(-5, -500, 5), walker.TakePathEnd()), 0, 0.01f);

        walker.CanSearch = false;
        walker.SearchPath();
        Street.Wait(0.1f);
        Assert.False(walker.HasNewPath);
    }

    [Fact]
    public void Paths_keep_a_bodys_width_from_everything()
    {
        Random random = new(3);
        for (int i = 0; i < 60; i++)
            Street.Box("crate", i % 2 == 0 ? Layer.Wall : Layer.Usable, new(random.Next(-28, 28), 1, random.Next(-28, 28)), new(2, 2, 1 + random.Next(3)), random.Next(360));
        paths.Scan();
        var open = paths.Graphs[0].Nodes.Where(node => node.Walkable).ToArray();
        int arrived = 0;
        for (int i = 0; i < 12; i++)
        {
            var walker = Walker(open[random.Next(open.Length)].Position);
            walker.Speed = 7;
            walker.Go(new(random.Next(-25, 25), 0, random.Next(-25, 25)));
            Street.Wait(18);
            if (walker.Arrived) arrived++;
            walker.Object.SetActive(false);
        }
        Assert.Equal(12, arrived);
    }

    [Fact]
    public void Work_is_stepped_once_a_frame_and_searches_wait_for_it()
    {
        paths.Scan();
        var walker = Street.Person("walker", Vector3.Zero).Add<Agent>();
        int calls = 0;
        paths.AddWork(() =>
        {
            if (++calls == 3) paths.QueueFloodFill();
            return calls == 3;
        });
        walker.Target = new(5, 0, 5);
        walker.SearchPath();
        for (int i = 0; i < 4; i++)
        {
            Engine.Step(1 / 60f);
            Assert.Equal(Math.Min(i + 1, 3), calls);
            Assert.False(walker.HasNewPath);
        }
        Engine.Step(1 / 60f);
        Assert.True(walker.HasNewPath);
    }

    [Fact]
    public void Turning_keeps_upright_takes_the_short_way_and_ignores_no_direction()
    {
        var walker = Walker(Vector3.Zero);
        walker.Object.LocalAngles = new(0, 350, 0);
        walker.TurnSpeed = 12;
        walker.TurnToward(Vector3.Zero);
        Assert.Equal(350, walker.Object.LocalAngles.Y);
        for (int i = 0; i < 60; i++)
        {
            Engine.Step(1 / 60f);
            walker.TurnToward(new(1, 5, 1));
            Assert.True(walker.Object.LocalAngles.Y is >= 350 or <= 45.01f);
        }
        Assert.Equal(45, walker.Object.LocalAngles.Y, 0.1f);
        Assert.Equal(0, walker.Object.LocalAngles.X);
    }

    static Walker Walker(Vector3 at)
    {
        var person = Street.Person("walker", at);
        var walker = person.Add<Walker>();
        walker.Target = at;
        return walker;
    }
}

/// <summary>Walks as the game's characters do: by the agent's velocity, until the end of its path or until it is stuck.</summary>
class Walker : Agent
{
    bool walking;
    float stuck;
    Vector3 before;

    public bool Arrived { get; private set; }
    public float Walked { get; private set; }

    public void Go(Vector3 target)
    {
        (Target, walking, Arrived, stuck, before) = (target, true, false, 0, Object.Position);
        SearchPath();
    }

    protected override void Frame()
    {
        if (HasNewPath) Target = TakePathEnd();
        if (!walking) return;
        float moved = Vector3.Distance(Object.Position, before);
        before = Object.Position;
        Walked += moved;
        stuck = moved < 0.03f ? stuck + Time.Delta : 0;
        Arrived = Vector3.Distance(Object.Position, Target) < 0.36f;
        if (Arrived || stuck > 0.5f)
        {
            walking = false;
            return;
        }
        Object.Get<Body>()!.MoveBy(VelocityToward(Object.Position) * Time.Delta);
        TurnToward(WayDirection);
    }
}
