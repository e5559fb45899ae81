namespace Tallowmark.Tests;

public class BodyTests
{
    public BodyTests() => Street.New();

    [Theory]
    [InlineData(10, 0)]
    [InlineData(14, 0)]
    [InlineData(10, 60)]
    public void A_runner_stays_before_a_thin_wall(float speed, float turn)
    {
        Street.Box("wall", Layer.Wall, new(4, 1.5f, 0), new(0.2f, 3, 100));
        var player = Street.Person("player", Vector3.Zero, 0.75f);
        Street.Walk(player, new(speed * MathF.Cos(turn * MathF.PI / 180), 0, speed * MathF.Sin(turn * MathF.PI / 180)), 5);
        Assert.InRange(player.Position.X, 3.1f, 3.17f);
        Assert.Equal(0, player.Position.Y, 0.02f);
        if (turn > 0) Assert.True(player.Position.Z > 20, "a wall is slid along");
    }

    [Fact]
    public void A_stall_throws_nobody_through_a_wall()
    {
        Street.Box("wall", Layer.Wall, new(4, 1.5f, 0), new(0.2f, 3, 100));
        var player = Street.Person("player", Vector3.Zero);
        for (int i = 0; i < 30; i++)
        {
            player.Get<Body>()!.MoveBy(new(1.4f, 0, 0));
            Engine.Step(0.1f);
        }
        Assert.InRange(player.Position.X, 3, 3.4f);
    }

    [Theory]
    [InlineData(Layer.Ground, 0.2f, true)]
    [InlineData(Layer.Ground, 0.5f, true)]
    [InlineData(Layer.Ground, 0.9f, false)]
    [InlineData(Layer.Usable, 0.5f, false)]
    public void Walkers_climb_kerbs_and_no_crates(int layer, float height, bool climbs)
    {
        Street.Box("edge", layer, new(7, height / 2, 0), new(10, height, 10));
        var person = Street.Person("person", Vector3.Zero);
        Street.Walk(person, new(3, 0, 0), 2);
        Assert.Equal(climbs, person.Position.X > 5);
        Assert.Equal(climbs ? height : 0, person.Position.Y, 0.02f);
    }

    [Fact]
    public void An_upward_part_of_a_step_lifts_over_a_high_edge_and_ends_with_the_step()
    {
        Street.Box("ledge", Layer.Ground, new(7, 0.45f, 0), new(10, 0.9f, 10));
        var player = Street.Person("player", Vector3.Zero, 0.75f);
        Street.Walk(player, new(3, 0, 0), 1);
        Street.Walk(player, new(3, 3.6f, 0), 0.4f);
        Street.Walk(player, new(3, 0, 0), 1);
        Assert.Equal(0.9f, player.Position.Y, 0.02f);
    }

    [Fact]
    public void People_push_each_other_but_never_into_walls()
    {
        Street.Box("wall", Layer.Wall, new(8, 1.5f, 0), new(0.2f, 3, 20));
        var standing = Street.Person("standing", new(3, 0, 0.1f));
        var walker = Street.Person("walker", Vector3.Zero);
        Street.Walk(walker, new(3, 0, 0), 0.8f);
        Assert.True(standing.Position.X > 3.1f);
        Street.Walk(walker, new(3, 0, 0), 5);
        Assert.True(standing.Position.X < 7.4f);
        Assert.True(Vector3.Distance(standing.Position, walker.Position) > 1.1f);
    }

    [Fact]
    public void A_kinematic_walker_goes_through_people_and_keeps_its_feet_on_the_ground()
    {
        Street.Person("other", new(2, 0, 0));
        Street.Box("pavement", Layer.Ground, new(9, 0.1f, 0), new(10, 0.2f, 10));
        var player = Street.Person("player", Vector3.Zero);
        player.Get<Body>()!.Kinematic = true;
        Street.Walk(player, new(3, 0, 0), 2);
        Assert.Equal(6, player.Position.X, 0.1f);
        Assert.Equal(0.2f, player.Position.Y, 0.001f);
    }

    [Fact]
    public void A_person_who_stands_is_not_moved_at_all()
    {
        var person = Street.Person("person", new(0, 0, 0));
        Street.Wait(1);
        var place = person.Position;
        Street.Wait(10);
        Assert.Equal(place, person.Position);
        Time.Keeper = () => 0;
        Street.Box("ground", Layer.Ground, new(0, 3, 0), new(9, 1, 9));
        person.Position = new(0, 20, 0);
        Street.Wait(1);
        Assert.Equal(20, person.Position.Y);
    }

    [Fact]
    public void A_casing_hits_the_ground_and_comes_to_lie_flat()
    {
        var casing = Flying("casing", Layer.Debris, new(0.1f, 0.1f, 0.4f), new(0, 2, 0));
        casing.Get<Body>()!.Velocity = new(2, 3, 1);
        casing.Get<Body>()!.Spin = new(20, 5, 13);
        Street.Wait(8);
        Assert.Equal("casing hits ground", Street.Told[0]);
        Assert.Equal(0.05f, casing.Position.Y, 0.02f);
        Assert.Equal(Vector3.Zero, casing.Get<Body>()!.Velocity);
        int told = Street.Told.Count;
        Street.Wait(5);
        Assert.Equal(told, Street.Told.Count);
    }

    [Fact]
    public void Heavy_pieces_fly_apart_and_stay_on_this_side_of_the_walls()
    {
        Street.Box("wall", Layer.Wall, new(6, 5, 0), new(0.3f, 10, 60));
        var pieces = Enumerable.Range(0, 14).Select(i => Flying("piece", Layer.Piece, new(1.5f, 0.3f, 0.2f), new(0, 1 + i * 0.1f, i - 7))).ToList();
        for (int i = 0; i < 14; i++)
        {
            pieces[i].Get<Body>()!.Velocity = new Vector3(0.8f, 0.3f, i * 0.1f - 0.7f) * 34;
            pieces[i].Get<Body>()!.Spin = new(i, 30 - i, 5);
        }
        Street.Wait(8);
        Assert.All(pieces, piece =>
        {
            Assert.True(piece.Position.X < 6.2f);
            Assert.InRange(piece.Position.Y, 0, 1);
        });
    }

    static SceneObject Flying(string name, int layer, Vector3 size, Vector3 at)
    {
        var thing = Street.Box(name, layer, at, size);
        thing.Add<Body>();
        thing.Add<Street.Ear>();
        return thing;
    }
}
