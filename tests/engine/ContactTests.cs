namespace Tallowmark.Tests;

public class ContactTests
{
    public ContactTests() => Street.New();

    [Fact]
    public void A_walk_into_a_story_volume_is_told_once_and_again_after_leaving_and_returning()
    {
        Street.Volume("story", Layer.Volume, new(5, 1, 0), new(2, 2, 2));
        var player = Street.Person("player", Vector3.Zero);
        string[] once = ["story meets player", "player meets story"];
        Street.Walk(player, new(3, 0, 0), 1.7f);
        Assert.Equal(once, Street.Told);

        // Out of play and back in place is no new entry.
        player.Get<CapsuleCollider>()!.Enabled = false;
        Street.Wait(0.2f);
        player.Get<CapsuleCollider>()!.Enabled = true;
        Street.Wait(0.2f);
        Assert.Equal(once, Street.Told);

        Street.Walk(player, new(-3, 0, 0), 1);
        player.Position = new(5, 0, 0);
        Street.Wait(0.1f);
        Assert.Equal([.. once, .. once], Street.Told);
    }

    [Fact]
    public void A_volume_that_is_switched_on_around_somebody_tells_it()
    {
        var story = Street.Volume("story", Layer.Volume, new(0, 1, 0), new(2, 2, 2));
        story.SetActive(false);
        Street.Person("player", Vector3.Zero);
        Street.Wait(0.1f);
        Assert.Empty(Street.Told);
        story.SetActive(true);
        Street.Wait(0.1f);
        story.Get<BoxCollider>()!.Enabled = false;
        story.Get<BoxCollider>()!.Enabled = true;
        Street.Wait(0.1f);
        Assert.Equal(2, Street.Told.Count(t => t == "story meets player"));
    }

    [Fact]
    public void A_panicking_player_without_a_body_still_meets_doors_and_nothing_else()
    {
        Street.Volume("door", Layer.Door, new(5, 1, 0), new(2, 2, 2));
        Street.Volume("story", Layer.Volume, new(5, 1, 0), new(2, 2, 2));
        var player = Street.Person("player", Vector3.Zero);
        Kit.Node("Sensor").OnLayer(Layer.Sensor).With<CapsuleCollider>(c => c.Trigger = true).Parent = player;
        player.Find("Sensor")!.LocalPosition = new(0, 1, 0);
        player.Get<CapsuleCollider>()!.Enabled = false;
        player.Get<Body>()!.Kinematic = true;
        Street.Walk(player, new(3, 0, 0), 2);
        Assert.Equal(["door meets Sensor"], Street.Told);
    }

    [Fact]
    public void Who_has_left_through_one_door_does_not_meet_the_next_in_the_same_step()
    {
        Street.Volume("door 1", Layer.Door, new(0, 1, 0), new(2, 2, 2)).Add<Taker>();
        Street.Volume("door 2", Layer.Door, new(0, 1, 0), new(2, 2, 2)).Add<Taker>();
        Street.Person("survivor", Vector3.Zero);
        Street.Wait(0.1f);
        Assert.Single(Street.Told);
    }

    [Fact]
    public void Spit_flies_out_of_the_mouth_through_volumes_and_items_and_bursts_on_people_and_thin_walls()
    {
        Street.Volume("cell", Layer.Volume, new(0, 10, 0), new(98, 30, 98));
        Street.Volume("item", Layer.Item, new(3, 2, 0), new(1));
        Street.Person("player", new(8, 0, 0)).Get<CapsuleCollider>()!.Trigger = true;
        Street.Box("wall", Layer.Wall, new(20, 1.5f, 0), new(0.02f, 3, 9));

        var spit = Kit.Node("spit").At(0, 2.3f).With<Body>(b => b.Gravity = false).With<SphereCollider>(s => s.Trigger = true).With<Street.Ear>();
        spit.Parent = Engine.Root;
        for (int i = 0; i < 60; i++)
        {
            spit.Position += new Vector3(0.5f, 0, 0);
            Engine.Step(1 / 60f);
        }
        Assert.Equal(["spit meets player", "spit meets wall"], Street.Told);
    }

    class Taker : Component
    {
        protected override void Entered(SceneObject other) => other.SetActive(false);
    }
}
