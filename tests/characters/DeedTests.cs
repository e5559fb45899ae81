using static Tallowmark.csHuman;

namespace Tallowmark.Tests;

public class DeedTests
{
    readonly Crowd.Passer person;

    public DeedTests()
    {
        Crowd.New();
        person = Crowd.Person(Vector3.Zero);
    }

    [Theory]
    [InlineData(0.4f, 0.7f, 1)]
    [InlineData(0.6f, 2.2f, 2.7f)]
    public void Things_are_picked_up_from_before_them_and_low_ones_from_close_by(float height, float least, float most)
    {
        var thing = Thing(Layer.Item, new(0, height, 8));
        person.Do(ActionState.DropObj, ActionStateSub.DropObjMove, thing);
        Street.Wait(5);
        Assert.Equal("picks up", Assert.Single(Street.Told, told => !told.StartsWith("sound")));
        Assert.Equal(ActionStateSub.DropObjWait, person.this_actionsub);
        Assert.InRange(8 - person.Object.Position.Z, least, most);
    }

    [Theory]
    [InlineData(1.9f, true)]
    [InlineData(2.1f, false)]
    public void A_trader_is_spoken_to_unless_too_high_up(float height, bool reached)
    {
        var trader = Crowd.Person(new(6, 0, 0), kind: 6);
        trader.Object.Get<Body>()!.Kinematic = true;
        trader.Object.Position += new Vector3(0, height, 0);
        person.Do(ActionState.Trade, ActionStateSub.TradeMove, trader.Object);
        Street.Wait(4);
        Assert.Equal(reached, Street.Told.Contains("trades with Normal_1"));
        Assert.Equal((reached ? ActionState.Trade : ActionState.Idle, reached), (person.this_action, person.obj_target != null));
    }

    [Theory]
    [InlineData(0, 1.4f, true)]
    [InlineData(0, 1.6f, false)]
    [InlineData(12, 0, true)]
    public void A_blow_falls_once_the_target_is_near_faced_and_not_above(float away, float height, bool strikes)
    {
        var victim = Crowd.Person(new(away + 1.5f, 0, 0), kind: 5);
        victim.Object.Get<Body>()!.Kinematic = true;
        victim.Object.Position += new Vector3(0, height, 0);
        person.Do(ActionState.Melee, ActionStateSub.ReadyWeapon, victim.Object);
        Street.Wait(7);
        Assert.Equal(strikes ? 1 : 0, Street.Told.Count(told => told == "strikes"));
    }

    [Fact]
    public void A_gun_waits_for_a_clear_line()
    {
        var victim = Crowd.Person(new(0, 0, 12), kind: 5);
        var wall = Street.Box("wall", Layer.Wall, new(0, 1.5f, 6), new(6, 3, 0.2f));
        person.Record.weaponslot[0] = World.Item(1, 15);
        (person.Arm.durathis, person.Arm.maginammo) = (100, 5);
        person.Do(ActionState.Gun, ActionStateSub.ReadyWeapon, victim.Object);
        Street.Wait(2);
        Assert.Equal(ActionStateSub.ReadyWeapon, person.this_actionsub);
        wall.SetActive(false);
        Street.Wait(0.1f);
        Assert.Equal(ActionStateSub.AttackWeapon, person.this_actionsub);
        Assert.Equal(0, person.Object.Position.Length(), 0.1f);
    }

    // Walking and running: how far a hearer may stand.
    [Theory]
    [InlineData("CONCRETE", "StepConc", "4.0", "12.0")]
    [InlineData("WATER", "StepWater", "6.5", "19.5")]
    [InlineData("GRASS", "StepGrass", "2.8", "8.4")]
    [InlineData("GLAY", "StepGrass", "3.5", "10.5")]
    [InlineData("", "StepGrass", null, "3.0")]
    public void Steps_sound_of_the_ground_and_are_heard(string ground, string clip, string? walking, string running)
    {
        Engine.Root.Find("ground")!.Tag = ground;
        person.Record.state_dexterity = 0;
        Crowd.Person(new(1.5f, 0, 2), kind: 5);
        person.Go(new(0, 0, 20));
        Street.Wait(0.5f);
        Assert.StartsWith("sound " + clip, Street.Told[0]);
        Assert.Equal(walking == null ? null : $"hears NORMAL within {walking}", Street.Told.ElementAtOrDefault(1));

        Street.Wait(1);
        Street.Told.Clear();
        person.Object.Position = Vector3.Zero;
        person.Go(new(0, 0, 20), ActionState.Run);
        Street.Wait(0.35f);
        Assert.Contains($"hears NORMAL within {running}", Street.Told);

        person.Go(person.Object.Position);
        Street.Wait(0.1f);
        Street.Told.Clear();
        Street.Wait(2);
        Assert.Empty(Street.Told);
    }

    [Fact]
    public void Floating_texts_take_ten_places_in_turn_and_fade()
    {
        for (int i = 0; i < 11; i++) person.ActiveText($"{i}", i == 10 ? 1 : 0);
        var texts = person.Object.Need("StateUIBoss/StateUISub/TextObj").Children.Select(slot => slot.Get<TextMesh>()!).ToArray();
        Assert.Equal(["10", "1", "2", "3", "4", "5", "6", "7", "8", "9"], texts.Select(text => text.Text));
        Assert.True(texts[0].Bold && !texts[1].Bold);
        float low = texts[0].Object.LocalPosition.Y;
        Street.Wait(0.6f);
        Assert.Equal(low + 1, texts[0].Object.LocalPosition.Y, 0.01f);
        Street.Wait(0.6f);
        Assert.All(texts, text => Assert.False(text.Object.Get<Renderer>()!.Enabled));
    }

    [Fact]
    public void Who_falls_out_of_the_world_is_gone_with_all_they_carried()
    {
        var things = person.Record.carryitem.ToArray();
        person.Watch();
        person.Object.Position = new(0, -101, 0);
        Street.Wait(0.7f);
        Assert.Null(Use.CCD(person.num_mychar));
        Assert.NotEmpty(things);
        Assert.All(things, thing => Assert.Null(Use.GID(thing)));
        person.ReturnBank();
        Assert.Same(person.Object, csBank.BankInOut("Normal_1", 2, null));
    }

    static SceneObject Thing(int layer, Vector3 at)
    {
        var thing = Street.Box("thing", layer, at, new(0.3f));
        thing.Get<BoxCollider>()!.Trigger = true;
        return thing;
    }
}
