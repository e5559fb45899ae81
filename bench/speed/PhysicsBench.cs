/*
 * Builds a synthetic city of nine cells, times physics queries and path scans in it, then lets 40
 * people walk and times whole engine steps. The order matters: cells must stand before the scan,
 * and the scan must be done before walkable places are picked for the walkers. Print times the
 * single operations, Steps the whole simulation. Every random choice comes from one shared
 * generator.
 */
using System.Diagnostics;

namespace Tallowmark.Bench;

/// <summary>Nine cells of 400 boxes and 40 people who walk by paths: what a step, a query, a scan and a new cell cost.</summary>
static class PhysicsBench
{
    /// <summary>
    /// The fixed seed repeats the same boxes and queries in each run. One more or one fewer draw
    /// changes all that come after it.
    /// </summary>
    static readonly Random random = new(1);
    /// <summary>
    /// Ground, Volume and Character are not in the mask, so the queries look for boxes alone.
    /// </summary>
    static readonly int walls = Layer.Mask(Layer.Wall, Layer.Building, Layer.Usable, Layer.Prop);

    public static void Run()
    {
        Engine.Reset();
        var paths = new PathSystem { Graphs = { new(140, 140, Vector3.Zero), new(104, 104, new(0, -500, 0)) } };
        var place = Kit.Node("PathSys");
        place.Add(paths);
        place.Parent = Engine.Root;

        List<SceneObject> cells = [];
        // Centres at -100, 0 and 100 with ground 100 wide cover -150 to 150, and Spot stays within
        // 140 of the middle.
        for (int x = -1; x <= 1; x++)
            for (int z = -1; z <= 1; z++) cells.Add(Cell(x * 100, z * 100));
        Print("a cell of 400 boxes switched on", 40, "ms each", () =>
        {
            cells[0].SetActive(false);
            cells[0].SetActive(true);
            // The short ray is timed too, so that work put off until the next query would be
            // counted.
            Physics.Ray(Vector3.UnitY, Vector3.UnitX, 1, 1, out _);
        });
        Print("full scan of both grids", 20, "ms each", paths.Scan);

        Print("rays of 30", 200_000, "µs each", () => Physics.Ray(Spot(2), Way(), 30, walls, out _));
        List<Hit> met = [];
        Print("walking tests", 100_000, "µs each", () =>
        {
            var at = Spot(0);
            Physics.SweepCapsuleAll(at + new Vector3(0, 0.75f, 0), at + new Vector3(0, 2.25f, 0), 0.55f, Way(), 1.15f, walls, met);
        });
        List<SceneObject> found = [];
        Print("overlaps of 4", 200_000, "µs each", () => Physics.Overlap(Spot(1), 4, walls, found));

        var open = paths.Graphs[0].Nodes.Where(node => node.Walkable).Select(node => node.Position).ToArray();
        // The people come after the queries, so they take no part in those times. Spots is set
        // before the node joins the root because Created already reads it.
        for (int i = 0; i < 40; i++)
            Kit.Node("person").At(0, 0).OnLayer(Layer.Character).With<Body>()
                .With<CapsuleCollider>(c => (c.Radius, c.Height, c.Center) = (0.6f, 2.9f, new(0, 1.45f, 0)))
                .With<Stroller>(s => s.Spots = open).Parent = Engine.Root;
        Steps();
    }

    static void Steps()
    {
        // 50 seconds of game time go by unmeasured, so that the code is warm and the walkers are
        // under way.
        for (int i = 0; i < 3000; i++) Engine.Step(1 / 60f);
        // Room for all the times at once; a growing list would count as garbage of the steps.
        List<double> times = new(3000);
        long garbage = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 3000; i++)
        {
            long start = Stopwatch.GetTimestamp();
            Engine.Step(1 / 60f);
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        times.Sort();
        // The indices belong to 3000 sorted times: 1500 is the middle and 2970 is 99 %. Change
        // them together with the loop.
        Console.WriteLine($"step with 40 walkers: {times[1500]:f3} ms median, {times[2970]:f3} ms at 99 of 100, {times[^1]:f3} ms longest, {garbage / 3000} bytes of garbage");
    }

    static SceneObject Cell(float x, float z)
    {
        var cell = Kit.Node("cell").At(x, 0, z);
        cell.Add(new BoxCollider { Size = new(98, 70, 98), Center = new(0, 25, 0), Trigger = true });
        cell.Layer = Layer.Volume;
        Kit.Node("ground").At(0, -1).OnLayer(Layer.Ground).With<BoxCollider>(b => b.Size = new(100, 2, 100)).Parent = cell;
        // Next leaves out its upper bound, so places run from -48 to 47. Boxes 3 high at 1.5 stand
        // on the ground, whose top is at 0.
        for (int i = 0; i < 400; i++)
            Kit.Node("box").At(random.Next(-48, 48), 1.5f, random.Next(-48, 48)).Turned(random.Next(4) * 90).OnLayer(i % 2 == 0 ? Layer.Wall : Layer.Prop)
                .With<BoxCollider>(b => b.Size = new(1 + random.NextSingle() * 3, 3, 0.3f + random.NextSingle())).SetParent(cell, keepPose: false);
        // The cell joins the engine last, when it is complete.
        cell.Parent = Engine.Root;
        return cell;
    }

    static Vector3 Spot(float height) => new(random.NextSingle() * 280 - 140, height, random.NextSingle() * 280 - 140);

    static Vector3 Way() => new(random.NextSingle() - 0.5f, 0, random.NextSingle() - 0.5f);

    /// <summary>The quicker quarter of many short rounds: what others do on the machine at that time isn't counted.</summary>
    static void Print(string what, int times, string unit, Action run)
    {
        // 200,000 calls become 200 rounds of 1000, and 20 calls become 20 rounds of one. Above
        // 200, use multiples of 200, since the division drops the rest.
        int rounds = Math.Min(times, 200);
        List<double> took = [];
        for (int round = 0; round < rounds; round++)
        {
            long start = Stopwatch.GetTimestamp();
            for (int i = 0; i < times / rounds; i++) run();
            took.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds / (times / rounds));
        }
        took.Sort();
        double each = took[took.Count / 4];
        // Times are in milliseconds; a unit that doesn't begin with 'm' is taken as microseconds.
        Console.WriteLine($"{what}: {(unit[0] == 'm' ? each : each * 1000):f2} {unit}");
    }

    class Stroller : Agent
    {
        public Vector3[] Spots;
        float left;

        protected override void Created() => Object.Position = Spots[random.Next(Spots.Length)];

        protected override void Frame()
        {
            // Starts at 0 for each walker and is reset to the same 8 seconds, so the 40 searches
            // fall into the same step.
            left -= Time.Delta;
            if (left < 0)
            {
                left = 8;
                Target = Spots[random.Next(Spots.Length)];
                SearchPath();
            }
            Object.Get<Body>()!.MoveBy(VelocityToward(Object.Position) * Time.Delta);
            TurnToward(WayDirection);
        }
    }
}
