namespace Tallowmark.Tests;

public class PathGridTests
{
    static PathSystem paths;
    static SceneObject player;

    /// <summary>However the player goes, and whatever stands there afterwards, the grid is like one that was measured anew.</summary>
    [Fact]
    public void The_grid_travels_with_the_player()
    {
        Begin();
        Build(seed: 1);
        paths.Object.Send(nameof(csGraphUpdater.StartScan));
        Wait(80);
        Compare();

        foreach (var step in (Vector3[])[new(12, 0, 3), new(-30, 0, 17), new(4, 0, -25), new(90, 0, 0)])
        {
            player.Position += step;
            Wait(80);
            Compare();
        }
    }

    [Fact]
    public void A_new_world_is_measured_anew()
    {
        Begin();
        var old = Build(seed: 1);
        paths.Object.Send(nameof(csGraphUpdater.StartScan));
        Wait(80);
        paths.Object.Send(nameof(csGraphUpdater.StopScan));
        old.Destroy();
        Build(seed: 2);
        player.Position += new Vector3(3, 0, 0);
        paths.Object.Send(nameof(csGraphUpdater.StartScan));
        Wait(80);
        Compare();
    }

    /// <summary>Whoever runs on while the grid moves isn't left behind by it.</summary>
    [Fact]
    public void A_move_during_a_move_is_made_up_for()
    {
        Begin();
        paths.Object.Send(nameof(csGraphUpdater.StartScan));
        // The first part of the grid has been measured by now.
        Wait(2);
        player.Position += new Vector3(20, 0, 0);
        Wait(160);
        Assert.InRange(MathF.Abs(paths.Graphs[0].Center.X - player.Position.X), 0, 0.5f);
    }

    static void Begin()
    {
        Street.New();
        player = csManager.obj_player = csManager.tr_player = Kit.Node("Player").At(0.3f, 0, 0.2f);
        player.Parent = Engine.Root;
        paths = new PathSystem { Graphs = { new(60, 60, Vector3.Zero), new(20, 20, new(0, -500, 0)) } };
        var system = Kit.Node("PathSys");
        system.Add(paths);
        system.Add<csGraphUpdater>();
        system.Parent = Engine.Root;
        system.Send(nameof(csGraphUpdater.SetTarget));
    }

    static SceneObject Build(int seed)
    {
        Random dice = new(seed);
        var town = Kit.Node("Town");
        town.Parent = Engine.Root;
        for (int i = 0; i < 300; i++)
            Street.Box("house", Layer.Building, new(dice.Next(-100, 100), 1, dice.Next(-100, 100)), new(dice.Next(1, 6), 4, dice.Next(1, 6))).Parent = town;
        return town;
    }

    static void Wait(int frames)
    {
        for (int i = 0; i < frames; i++) Engine.Step(1 / 60f);
    }

    static void Compare()
    {
        var travelled = paths.Graphs[0];
        Assert.InRange(Vector3.Distance(travelled.Center, player.Position), 0, 0.75f);
        GridGraph fresh = new(60, 60, travelled.Center);
        fresh.Scan();
        for (int i = 0; i < fresh.Nodes.Length; i++)
        {
            var (node, expected) = (travelled.Nodes[i], fresh.Nodes[i]);
            Assert.Equal((expected.Position, expected.Walkable, i, expected.Ways, expected.Area), (node.Position, node.Walkable, node.Index, node.Ways, node.Area));
        }
    }
}
