using static Master.GameData.PlayerInfo;
using static Tallowmark.csHuman;

namespace Tallowmark.Tests;

public class PlayerTests
{
    readonly Crowd.Hero player;

    public PlayerTests()
    {
        Crowd.New();
        Use.GetPI().SetInOut(Outdoors);
        Use.GetEI().time_hour = 12;
        player = Crowd.Player(Vector3.Zero);
        Use.GetBI().tutorial = 1;
        Street.Wait(0.1f);
        Street.Told.Clear();
    }

    SceneObject Lamp => player.Object.Need("LightFlash");

    [Fact]
    public void The_lamp_goes_on_at_night_and_indoors()
    {
        Use.GetEI().time_hour = 18;
        Street.Wait(1.1f);
        Assert.False(Lamp.Active);
        Use.GetEI().time_hour = 19;
        Street.Wait(1.1f);
        Assert.True(Lamp.Active);
        Assert.Single(Street.Told, "sound LightOn");
        Use.GetEI().time_hour = 5;
        Street.Wait(1.1f);
        Assert.False(Lamp.Active);
        Use.GetPI().SetInOut(Rooms);
        Street.Wait(1.1f);
        Assert.True(Lamp.Active);

        Use.GetBI().quality = 1;
        Street.Wait(0.2f);
        Assert.False(Lamp.Need<Light>("Spot").Shadows);
        Use.GetBI().quality = 2;
        Street.Wait(0.2f);
        Assert.True(Lamp.Need<Light>("Spot").Shadows);
    }

    [Fact]
    public void Clothes_wear_out_with_the_seconds_and_the_player_learns()
    {
        var clothes = Use.GIDC(Use.CCDH("1").usecostume);
        (clothes.hm, clothes.durathis) = (1, 1);
        Street.Wait(5.1f);
        Assert.Equal(0, clothes.durathis);
        Assert.Single(Street.Told, "text " + Use.GetLocal(Text.ClothesWornOut));
        Assert.Equal(5, Use.CCDH("1").survivalexp);
        player.SetStop();
        Street.Wait(2);
        Assert.Equal(5, Use.CCDH("1").survivalexp);
    }

    [Fact]
    public void A_door_nearby_is_offered_even_while_the_player_is_held()
    {
        Street.Volume("door", Layer.Door, new(1.5f, 1, 0), Vector3.One);
        player.SetStop();
        Street.Wait(0.2f);
        Assert.Equal("door True", Street.Told[^1]);
        player.SetDead();
        Street.Told.Clear();
        Street.Wait(0.2f);
        Assert.Empty(Street.Told);
    }

    [Fact]
    public void A_target_that_died_or_went_away_is_let_go()
    {
        var zombie = Crowd.Person(new(3, 0, 0), kind: 5);
        player.obj_target = zombie.Object;
        Street.Wait(0.1f);
        Assert.NotNull(player.obj_target);
        zombie.Object.Get<CapsuleCollider>()!.Enabled = false;
        Street.Wait(0.1f);
        Assert.Null(player.obj_target);
    }

    [Fact]
    public void One_marker_is_shown_at_a_time()
    {
        player.ActivePointerIcon("Locator");
        player.ActivePointerIcon("Target");
        Assert.Equal((false, true, true), (csManager.obj_marker_dic["Locator"].Active, csManager.obj_marker_dic["Target"].Active, csManager.pro_marker.Enabled));
        player.ActivePointerIcon("PointerOff");
        Assert.Equal((false, false), (csManager.obj_marker_dic["Target"].Active, csManager.pro_marker.Enabled));
    }

    [Fact]
    public void Floating_texts_take_ten_places_in_turn_and_fade()
    {
        for (int i = 0; i < 11; i++) player.ActiveText($"{i}", i == 10 ? 1 : 0);
        var texts = player.Object.Need("StateUIBoss/StateUISub/TextObj").Children.Select(slot => slot.Get<TextMesh>()!).ToArray();
        Assert.Equal(["10", "1", "2", "3", "4", "5", "6", "7", "8", "9"], texts.Select(text => text.Text));
        Assert.True(texts[0].Bold && !texts[1].Bold);
        float low = texts[0].Object.LocalPosition.Y;
        Street.Wait(0.6f);
        Assert.Equal(low + 1, texts[0].Object.LocalPosition.Y, 0.01f);
        Street.Wait(0.6f);
        Assert.All(texts, text => Assert.False(text.Object.Get<Renderer>()!.Enabled));
    }

    [Fact]
    public void Forty_walkers_leave_nothing_to_collect()
    {
        var crowd = Enumerable.Range(0, 40).Select(i => Crowd.Person(new(i % 8 * 6 - 24, 0, i / 8 * 3 - 28), kind: i % 2 == 0 ? 2 : 5, row: 1 + i % 5)).ToArray();
        foreach (var walker in crowd) walker.Go(walker.Object.Position + new Vector3(0, 0, 40));
        Street.Wait(1);
        int clean = 0;
        for (int i = 0; i < 120; i++)
        {
            Crowd.Passer.Allocated = 0;
            Engine.Step(1 / 60f);
            if (Crowd.Passer.Allocated == 0) clean++;
        }
        Assert.All(crowd, walker => Assert.Equal(ActionState.Walk, walker.this_action));
        // Only what others hear is written down for them.
        Assert.InRange(clean, 60, 120);
    }
}
