namespace Tallowmark.Tests;

public class QueryTests
{
    static readonly int walls = Layer.Mask(Layer.Wall, Layer.Building);

    readonly List<Hit> met = [];

    public QueryTests() => Street.New();

    [Fact]
    public void A_wall_counts_from_the_statement_that_places_it_to_the_one_that_takes_it_away()
    {
        bool Blocked() => Physics.Ray(new(0, 2, 0), Vector3.UnitX, 20, walls, out _);

        var cell = Kit.Node("cell");
        cell.Parent = Engine.Root;
        Assert.False(Blocked());
        var wall = Street.Box("wall", Layer.Wall, new(5, 1.5f, 0), new(0.2f, 3, 4));
        Assert.True(Blocked());
        wall.Get<BoxCollider>()!.Enabled = false;
        Assert.False(Blocked());
        wall.Get<BoxCollider>()!.Enabled = true;
        wall.Parent = cell;
        Assert.True(Blocked());
        cell.Position = new(0, 0, 100);
        Assert.False(Blocked());
        cell.Position = new(3, 0, 0);
        Assert.True(Blocked());
        wall.Layer = Layer.Prop;
        Assert.False(Blocked());
        wall.Layer = Layer.Building;
        Assert.True(Blocked());
        cell.SetActive(false);
        Assert.False(Blocked());
    }

    [Fact]
    public void A_shot_passes_its_shooter_and_the_dead()
    {
        Street.Person("shooter", Vector3.Zero);
        var near = Street.Person("near", new(0, 0, 5));
        Street.Person("far", new(0, 0, 9));
        int people = Layer.Mask(Layer.Character);

        Assert.True(Physics.Ray(new(0, 2, 0), Vector3.UnitZ * 7, 30, people, out var hit));
        Assert.Equal("near", hit.Object.Name);
        Assert.Equal(4.4f, hit.Distance, 0.001f);
        Assert.Equal(-1, hit.Normal.Z, 0.001f);

        near.Get<CapsuleCollider>()!.Enabled = false;
        Assert.True(Physics.Ray(new(0, 2, 0), Vector3.UnitZ, 30, people, out hit));
        Assert.Equal("far", hit.Object.Name);
        Assert.False(Physics.Ray(new(0, 2, 0), Vector3.Zero, 30, people, out _));
    }

    [Fact]
    public void A_blow_out_of_the_targets_own_body_lands_and_never_on_the_striker()
    {
        var zombie = Street.Person("zombie", new(0, 0, 2));
        Street.Person("player", Vector3.Zero, radius: 3.1f).Get<CapsuleCollider>()!.Trigger = true;
        Physics.SweepBoxAll(new(0, 2, 2), new(0.1f), Quaternion.Identity, -Vector3.UnitZ, 1, Layer.Mask(Layer.Character), met, zombie);
        Assert.Equal(("player", 0f), (met[0].Object.Name, met[0].Distance));
    }

    [Theory]
    [InlineData(0, 4f)]
    [InlineData(90, 4.5f)]
    [InlineData(45, 3.7322f)]
    public void A_sweeping_box_stops_where_a_turned_box_begins(float yaw, float expected)
    {
        Street.Box("crate", Layer.Wall, new(6, 2, 0), new(3, 1, 2), yaw);
        Physics.SweepBoxAll(new(0, 2, 0), new(0.5f), Quaternion.Identity, Vector3.UnitX, 20, walls, met);
        Assert.Equal(expected, met[0].Distance, 0.001f);
        Assert.True(met[0].Normal.X < -0.7f);
    }

    [Fact]
    public void Overlaps_count_what_touches_and_come_sorted_whatever_the_order_of_birth()
    {
        Street.Person("far", new(5, 0, 0));
        Street.Person("near", new(2, 0, 0));
        Street.Person("touching", new(0, 0, -4.6f));
        Street.Person("outside", new(0, 0, 6.7f));
        List<SceneObject> found = [];
        Physics.Overlap(new(0, 1, 0), 4.001f, Layer.Mask(Layer.Character), found);
        Assert.Equal(["near", "touching"], found.Select(o => o.Name));
        Physics.Overlap(new(0, 1, 0), 4.5f, Layer.Mask(Layer.Character), found);
        Assert.Equal(["near", "touching", "far"], found.Select(o => o.Name));
    }

    [Fact]
    public void A_moving_ball_stops_at_the_first_place_where_it_touches_something()
    {
        Random random = new(5);
        float Roll(float a, float b) => a + (b - a) * random.NextSingle();

        for (int i = 0; i < 60; i++)
        {
            var thing = Street.Box($"{i}", Layer.Wall, new(Roll(-30, 30), Roll(0, 6), Roll(-30, 30)), new(Roll(0.1f, 5), Roll(0.1f, 5), Roll(0.1f, 5)));
            thing.LocalAngles = new(Roll(0, 360), Roll(0, 360), 0);
            if (i % 3 == 0) continue;
            thing.Remove(thing.Get<BoxCollider>());
            if (i % 3 == 1) thing.Add<SphereCollider>().Radius = Roll(0.2f, 2);
            else thing.Add<CapsuleCollider>().Radius = Roll(0.2f, 0.9f);
        }

        int met = 0;
        for (int i = 0; i < 300; i++)
        {
            Vector3 from = new(Roll(-30, 30), Roll(0, 6), Roll(-30, 30)), way = Vector3.Normalize(new(Roll(-1, 1), Roll(-0.2f, 0.2f), Roll(-1, 1)));
            float radius = Roll(0.05f, 1.5f);
            bool hits = Physics.SweepSphere(from, radius, way, 40, walls, out var hit);
            float free = hits ? hit.Distance : 40;
            for (float at = 0; at < free - 0.01f; at += 0.1f) Assert.True(Physics.IsFree(from + way * at, radius - 0.002f, walls));
            if (!hits) continue;
            met++;
            Assert.False(Physics.IsFree(from + way * hit.Distance, radius + 0.002f, walls));

            // A thin ray that hits must find the same thing at the same place as a tiny ball.
            if (Physics.Ray(from, way, 40, walls, out var ray) && Physics.SweepSphere(from, 0.0001f, way, 40, walls, out var ball) && ball.Distance > 0)
                Assert.Equal(ball.Distance, ray.Distance, 0.02f);
        }
        Assert.InRange(met, 50, 299);
    }

    [Fact]
    public void Far_from_the_origin_nothing_is_mixed_up()
    {
        Street.Box("here", Layer.Wall, new(0, 2, 0), Vector3.One);
        Street.Box("there", Layer.Wall, new(768 * 5, 2, 768 * -3), Vector3.One);
        Assert.True(Physics.Ray(new(768 * 5 - 4, 2, 768 * -3), Vector3.UnitX, 9, walls, out var hit));
        Assert.Equal("there", hit.Object.Name);
        Assert.Single(All());

        static List<SceneObject> All()
        {
            List<SceneObject> found = [];
            Physics.Overlap(new(0, 2, 0), 3, walls, found);
            return found;
        }
    }
}
