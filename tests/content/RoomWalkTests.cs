/*
 * Walks a simulated player through the furnished houses, from the door to each box, and counts how
 * often it gets stuck. Sight turns the visible meshes into a grid of costs and measures ways back
 * from the box; Walk asks it for a point to head for, presses the best of eight keys and steps the
 * engine. When the player hardly moves, the stop is noted, that spot is made dearer and the ways
 * are measured again. The stops of all houses are finally compared with the minutes walked.
 */
namespace Tallowmark.Tests;

/// <summary>
/// A child has the keys: it sees what stands about, not the boxes of physics, looks up now and then, and where it gets no further
/// it presses another key.
/// </summary>
public class RoomWalkTests
{
    const float Floor = -500, Frame = 1 / 60f;

    /// <summary>
    /// Eight directions on the screen, clockwise from up: 0 is up, 2 right, 4 down. Ground turns
    /// them into directions in the world, so up becomes (.71, .71).
    /// </summary>
    static readonly Vector2[] keys = [.. Enumerable.Range(0, 8).Select(i => new Vector2(MathF.Sin(i * MathF.PI / 4), MathF.Cos(i * MathF.PI / 4)))];

    readonly Crowd.Hero player;
    /// <summary>
    /// A fixed seed, so that the same walks come out on each run.
    /// </summary>
    readonly Random luck = new(5);
    readonly List<string> stops = [];

    public RoomWalkTests()
    {
        Crowd.New();
        player = Crowd.Player(new(0, Floor, 0));
    }

    [Fact]
    public void From_the_door_to_every_box_a_child_is_stopped_less_than_once_a_minute()
    {
        float seconds = 0;
        foreach (int row in BaseData.BuildingList.Keys)
        {
            var house = RoomsTests.Furnished(row, turns: 0);
            // Removed before Sight looks at the house, so that nothing below it counts as an
            // obstacle.
            house.Need("Event").Destroy();
            Sight sight = new(house);
            var door = house.Need("New").Children[0].Position;
            // One Sight serves all boxes of a house, so what was learned at a stop on one walk
            // still holds on the next.
            foreach (var thing in house.Need("Obj").Children) seconds += Walk(row, sight, door, thing.Need("Front").Position);
            house.Destroy();
            Engine.Step(Frame);
        }
        float minutes = seconds / 60;
        // The limit is a rate: ten minutes of walking allow nine stops at most.
        Assert.True(stops.Count < minutes, $"{stops.Count} stops in {minutes:F1} minutes\n{string.Join("\n", stops)}");
    }

    float Walk(int row, Sight sight, Vector3 door, Vector3 box)
    {
        const float reaction = .35f, patience = 25;
        // Ways are measured from the box outwards, so the player only has to go where the distance
        // falls.
        sight.LookFrom(box);
        player.Object.Position = door with { Y = Floor };
        float time = 0, decided = 0, still = 0;
        int pressed = 0;
        // Arrival is 1.5 units from the front of the box; after 25 seconds the walk is given up.
        for (; time < patience && Away(box) > 1.5f; time += Frame)
        {
            if (still > .5f)
            {
                stops.Add($"{row} at {player.Object.Position.X:F1} {player.Object.Position.Z:F1} by {Ground(keys[pressed])}: {Before(Ground(keys[pressed]))}");
                still = 0;
                // The spot one unit ahead becomes dearer, and only measuring again makes the new
                // costs count.
                sight.Remember(Flat(player.Object.Position) + Ground(keys[pressed]));
                sight.LookFrom(box);
                pressed = (pressed + (luck.Next(2) == 0 ? 1 : 7) + luck.Next(2)) % 8;
                // Keeps the key down for .4 to .8 seconds, before the choice below could lead
                // straight back to the obstacle.
                decided = .4f + luck.NextSingle() * .4f;
            }
            // If no way is known from here, the old key stays down and the question is asked again
            // next frame.
            if (decided <= 0 && sight.Next(player.Object.Position) is { } next)
            {
                var at = Flat(player.Object.Position);
                var way = next - at;
                // A key scores by how well it points along the way, less .5 if something seems to
                // stand within 1.5 units. Straight ahead but blocked gives .5 and loses to a free
                // key 45 degrees aside with .71, yet wins over one at right angles with 0.
                pressed = Enumerable.Range(0, 8).MaxBy(i => Vector2.Dot(Ground(keys[i]), Vector2.Normalize(way)) - (sight.IsFree(at, at + Ground(keys[i]) * 1.5f) ? 0 : .5f));
                // The next look comes after .175 to .525 seconds.
                decided = reaction * (.5f + luck.NextSingle());
            }
            decided -= Frame;
            var before = player.Object.Position;
            var record = player.Record;
            (record.life, record.mental, record.stemina, record.steminahungry) = (record.lifemax, record.mentalmax, record.steminamax, record.steminamax);
            player.PlayerMove((3, new Vector3(keys[pressed], 0)));
            Engine.Step(Frame);
            // Slower than 1.5 units a second counts as standing still, so creeping along an
            // obstacle does too. One faster frame starts the count anew.
            still = Vector3.Distance(before, player.Object.Position) < 1.5f * Frame ? still + Frame : 0;
        }
        // Giving up counts as a stop as well.
        if (time >= patience) stops.Add($"{row}: never gets from {player.Object.Position.X:F1} {player.Object.Position.Z:F1} to {box.X:F1} {box.Z:F1}");
        return time;
    }

    /// <summary>What is in the way.</summary>
    string Before(Vector2 way)
    {
        List<Hit> hits = [];
        var at = player.Object.Position;
        Physics.SweepCapsuleAll(at + new Vector3(0, .75f, 0), at + new Vector3(0, 2.25f, 0), .55f, new(way.X, 0, way.Y), 1.15f,
            Layer.Mask(Layer.Wall, Layer.Building, Layer.Usable, Layer.Prop), hits, player.Object);
        return string.Join(", ", hits.Select(hit => $"{hit.Object.Name} {((BoxCollider)hit.Collider).Size:F1} at {hit.Object.Position.X:F1} {hit.Object.Position.Z:F1}"));
    }

    float Away(Vector3 place) => Vector2.Distance(Flat(player.Object.Position), Flat(place));

    static Vector2 Flat(Vector3 place) => new(place.X, place.Z);

    /// <summary>Up on the screen is north-east.</summary>
    static Vector2 Ground(Vector2 key) => Vector2.Normalize(new(key.X + key.Y, key.Y - key.X));

    /// <summary>What the picture shows: where anything stands between knee and head, and how far it is from there to a place.</summary>
    sealed class Sight
    {
        /// <summary>
        /// The grid reaches 50 units from the origin to each side in cells of .5, so it is 200 by
        /// 200. A cost of 0 means closed, and Tight marks a squeeze.
        /// </summary>
        const float Step = .5f, Knee = .75f, Head = 2.4f, Reach = 50, Tight = 20;
        const int Size = (int)(2 * Reach / Step);

        /// <summary>
        /// cost is what a step into a cell costs; far is the sum from there to the place last given
        /// to LookFrom, or float.MaxValue where no way was found.
        /// </summary>
        readonly float[] cost = new float[Size * Size], far = new float[Size * Size];
        readonly PriorityQueue<int, float> next = new();

        public Sight(SceneObject house)
        {
            // Twice as fine as the grid in both directions, so four entries for each cell.
            bool[] seen = new bool[Size * Size * 4];
            foreach (var part in house.GetAllBelow<Renderer>(inactive: false))
            {
                var mesh = part.Mesh.Whole;
                for (int i = 0; i + 2 < mesh.SeenTo; i += 3)
                    Mark(seen, Corner(i), Corner(i + 1), Corner(i + 2));
                Vector3 Corner(int i) => part.Object.ToWorld(mesh.Vertices[mesh.Indices[i]].Position);
            }
            // Two cells along the border keep their cost of 0. Searches therefore never stand on
            // the edge, and Around can do without checking bounds.
            for (int z = 2; z < Size - 2; z++)
                for (int x = 2; x < Size - 2; x++)
                {
                    float near = 9;
                    // The centre of a cell lies between the fine cells 0 and 1, hence -5 to 6 and
                    // the .5 taken off below. That looks 1.375 units to each side, enough for the
                    // limit of 1.2.
                    for (int i = -5; i <= 6; i++)
                        for (int j = -5; j <= 6; j++)
                            if (2 * x + i >= 0 && 2 * z + j >= 0 && 2 * x + i < 2 * Size && 2 * z + j < 2 * Size && seen[(2 * z + j) * 2 * Size + 2 * x + i])
                                near = MathF.Min(near, new Vector2(i - .5f, j - .5f).Length() * Step / 2);
                    // through what looks closed only when there is no other way, and never through what is
                    var place = Place(z * Size + x);
                    bool solid = !Physics.IsFree(new(place.X, Floor + 1.4f, place.Y), .3f, Layer.Mask(Layer.Building, Layer.Usable, Layer.Prop));
                    // A step through a squeeze costs as much as 20 in the open, so a detour is
                    // taken unless it is longer than that.
                    cost[z * Size + x] = solid ? 0 : near < .62f ? Tight : near < 1.2f ? 3 : 1;
                }
        }

        static void Mark(bool[] seen, Vector3 a, Vector3 b, Vector3 c)
        {
            float low = MathF.Min(a.Y, MathF.Min(b.Y, c.Y)) - Floor, high = MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) - Floor;
            if (high < Knee || low > Head) return;
            // Points at most .2 apart along the sides, less than the .25 of a fine cell, so that
            // walls show no holes. A longest side of .9 gives 5 parts.
            int parts = 1 + (int)(MathF.Max((b - a).Length(), MathF.Max((c - a).Length(), (c - b).Length())) / .2f);
            for (int i = 0; i <= parts; i++)
                for (int j = 0; j <= parts - i; j++)
                {
                    var at = a + (b - a) * i / parts + (c - a) * j / parts;
                    // A tall triangle passes the first check as a whole, so its points are checked
                    // one by one.
                    if (at.Y - Floor is < Knee or > Head) continue;
                    int x = (int)((at.X + Reach) / Step * 2), z = (int)((at.Z + Reach) / Step * 2);
                    if (x >= 0 && z >= 0 && x < 2 * Size && z < 2 * Size) seen[z * 2 * Size + x] = true;
                }
        }

        /// <summary>Measures all ways to a place.</summary>
        public void LookFrom(Vector3 place)
        {
            Array.Fill(far, float.MaxValue);
            // With no open cell near the place, far stays at its maximum and Next finds no way.
            if (Near(place, at => cost[at] > 0) is not { } start) return;
            far[start] = 0;
            next.Enqueue(start, 0);
            while (next.TryDequeue(out int at, out float length))
            {
                // A cell is queued again whenever a shorter way to it turns up; the longer entries
                // left behind are skipped here.
                if (length > far[at]) continue;
                foreach (var (to, step) in Around(at))
                {
                    float whole = length + step * cost[to];
                    if (cost[to] == 0 || whole >= far[to]) continue;
                    far[to] = whole;
                    next.Enqueue(to, whole);
                }
            }
        }

        /// <summary>There was no getting through there: rather go round.</summary>
        public void Remember(Vector2 place)
        {
            for (int at = 0; at < cost.Length; at++)
                if (Vector2.Distance(Place(at), place) < 1) cost[at] *= 4;
        }

        /// <summary>The point of the way to head for, some steps on.</summary>
        public Vector2? Next(Vector3 from)
        {
            if (Near(from, at => far[at] < float.MaxValue) is not { } at) return null;
            // Up to eight cells downhill. The first two are taken unchecked, so there is a goal
            // even in a tight corner; further ones only while the straight line to them looks
            // free, so the player cuts no corners.
            for (int i = 0; i < 8; i++)
            {
                int to = Around(at).MinBy(way => far[way.To]).To;
                if (far[to] >= far[at] || i > 1 && !IsFree(Flat(from), Place(to))) break;
                at = to;
            }
            return Place(at);
        }

        /// <summary>Nothing seems to stand on that line.</summary>
        public bool IsFree(Vector2 from, Vector2 to)
        {
            for (float part = .25f; part <= 1; part += .25f)
                if (Near(new(from.X + (to.X - from.X) * part, 0, from.Y + (to.Y - from.Y) * part), _ => true) is not { } at || cost[at] == 0 || cost[at] >= Tight && part > .5f) return false;
            return true;
        }

        static IEnumerable<(int To, float Step)> Around(int at) =>
            [(at + 1, 1), (at - 1, 1), (at + Size, 1), (at - Size, 1), (at + Size + 1, 1.41f), (at + Size - 1, 1.41f), (at - Size + 1, 1.41f), (at - Size - 1, 1.41f)];

        /// <summary>
        /// The middle of a cell, row by row from the corner at -50: cell 0 lies at (-49.75,
        /// -49.75).
        /// </summary>
        static Vector2 Place(int at) => new((at % Size + .5f) * Step - Reach, (at / Size + .5f) * Step - Reach);

        static int? Near(Vector3 place, Func<int, bool> good)
        {
            int column = (int)((place.X + Reach) / Step), row = (int)((place.Z + Reach) / Step);
            // Looks at seven by seven cells around the place, since its own may be closed. Indices
            // are not checked, so the place has to lie at least three cells inside the grid.
            int[] found = [.. from z in Enumerable.Range(row - 3, 7) from x in Enumerable.Range(column - 3, 7) where good(z * Size + x) select z * Size + x];
            return found.Length == 0 ? null : found.MinBy(at => Vector2.Distance(Place(at), Flat(place)));
        }
    }
}
