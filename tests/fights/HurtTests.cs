using static Master.GameData.PlayerInfo;
using static Tallowmark.csHuman;

namespace Tallowmark.Tests;

/// <summary>What harms the player, in body and mind.</summary>
public class HurtTests
{
    readonly Crowd.Hero player;
    readonly SceneObject attacker;

    public HurtTests()
    {
        Crowd.New();
        player = Crowd.Player(Vector3.Zero);
        Use.GetBI().tutorial = 1;
        Use.GetBI().difficulty = 0;
        (player.Record.lifemax, player.Record.lifewound, player.Record.life) = (500, 500, 500);
        attacker = Crowd.Person(new(0, 0, 3), kind: 5).Object;
        player.Object.LookAt(attacker.Position);
        Street.Told.Clear();
    }

    void Hit(float damage, string kind, string weapon = "") => new Blow(kind, attacker, weapon, damage, false).Strike(player.Object);

    // Kind, what the clothes are worth, difficulty; what is left of a hit of 40, and of 1000 of the clothes.
    [Theory]
    [InlineData("Melee", 1000, 0, 28, 958)]
    [InlineData("Hand", 1000, 0, 28, 986)]
    [InlineData("Gun", 1000, 1, 24, 968)]
    [InlineData("Gun", 1000, 4, 80, 968)]
    [InlineData("Gun", 0, 0, 40, 0)]
    [InlineData("NoReg", 1000, 0, 40, 1000)]
    [InlineData("Miss", 1000, 0, 0, 1000)]
    public void Clothes_and_difficulty_soften_a_hit(string kind, float durability, int difficulty, float harm, float left)
    {
        var clothes = Use.GIDC(player.Record.usecostume);
        (clothes.durathis, clothes.hm, clothes.meleereg, clothes.gunreg) = (durability, 2, 0.3f, 0.2f);
        Use.GetBI().difficulty = difficulty;
        Hit(40, kind);
        Assert.Equal(500 - harm, player.Record.life, 0.01f);
        Assert.Equal(left, clothes.durathis, 0.01f);
    }

    [Fact]
    public void Clothes_that_go_to_pieces_give_nothing_twice()
    {
        var clothes = Use.GIDC(player.Record.usecostume);
        (clothes.dura, clothes.durathis, clothes.hm, clothes.walkspeedbonus) = (1000, 1, 2, 0.1f);
        csManager.RefreshPlayer();
        float speed = player.Record.walkspeed;
        Hit(10, "Melee");
        Assert.Equal((0, speed), (clothes.durathis, player.Record.walkspeed));
    }

    // Claws and a crush on the player, a rifle, a sledgehammer and a sniper rifle on one of the dead; times in a hundred.
    [Theory]
    [InlineData(29, true, 5, 20)]
    [InlineData(32, true, 30, 50)]
    [InlineData(24, false, 5, 20)]
    [InlineData(14, false, 40, 60)]
    [InlineData(26, false, 50, 70)]
    public void Every_weapon_staggers_in_its_own_measure(int row, bool thePlayer, int least, int most)
    {
        csHuman victim = thePlayer ? player : Crowd.Victim(new(0, 0, 6));
        string weapon = World.Item(1, row);
        int staggers = 0;
        for (int i = 0; i < 400; i++)
        {
            victim.Reset();
            new Blow("Melee", attacker, weapon, 0, false).Strike(victim.Object);
            if (victim.this_action == ActionState.Delay) staggers++;
        }
        Assert.InRange(staggers / 4, least, most);
    }

    [Fact]
    public void A_bad_hit_hurts_and_bleeds()
    {
        for (int i = 0; i < 5; i++) Hit(1, "Gun");
        Assert.Empty(player.Record.buff);
        for (int i = 0; i < 40; i++)
        {
            player.Record.life = 500;
            Hit(40, "Gun");
        }
        Assert.Equal([8, 12], player.Record.buff.Select(effect => BaseData.BuffData.First(row => row.Value.name == effect.name).Key).Order());
        float wound = player.Record.lifewound;
        Street.Wait(3);
        Assert.True(player.Record.lifewound < wound);
    }

    [Fact]
    public void A_hit_from_behind_is_a_bad_one()
    {
        player.Object.Angles += new Vector3(0, 180, 0);
        Hit(40, "NoReg");
        Assert.InRange(player.Record.life, 500 - 40 * 1.75f, 500 - 40 * 1.25f);
    }

    [Theory]
    [InlineData(null, "", true)]
    [InlineData("tester", "somebody", true)]
    [InlineData("tester", "tester", false)]
    public void Only_a_tester_can_t_be_hurt(string? test, string name, bool hurt)
    {
        BaseData.TestName = test;
        Use.GetPI().Setname(name);
        Hit(40, "Gun");
        BaseData.TestName = null;
        Assert.Equal(hurt, player.Record.life < 500);
    }

    [Fact]
    public void The_dead_player_is_left_alone()
    {
        Hit(1000, "Gun", "Bomb");
        Assert.Equal((ActionState.Dead, 1), (player.this_action, Use.GetBI().deadcount));
        int effects = player.Record.buff.Count;
        Hit(1000, "Gun", "Bomb");
        player.Object.Send("InstanceDead", "WATER");
        Street.Wait(1);
        Assert.Equal((ActionState.Dead, 1, effects), (player.this_action, Use.GetBI().deadcount, player.Record.buff.Count));
        Assert.Single(Street.Told, "player dead");
    }

    // What happens to the player, and whether it weighs on the mind.
    [Theory]
    [InlineData("nothing", false)]
    [InlineData("hunger", true)]
    [InlineData("mist", true)]
    [InlineData("mist outside", false)]
    [InlineData("a searched corpse", true)]
    [InlineData("a searched cupboard", false)]
    [InlineData("a kill", true)]
    public void What_weighs_on_the_mind(string what, bool weighs)
    {
        Use.GetPI().SetInOut(what == "mist outside" ? Rooms : Outdoors);
        (Use.GetEI().miststate, player.Record.mental) = (what.StartsWith("mist") ? 7 : 1, 50);
        if (what == "hunger") player.Record.steminahungry = 0;
        if (what == "a searched corpse") player.GetActiveObj(World.Item(4, 17));
        if (what == "a searched cupboard") player.GetActiveObj(World.Item(4, 3));
        if (what == "a kill") player.NpcKill((GameData.Survivor, 50));
        Street.Wait(2);
        Assert.Equal(weighs, player.Record.mental < 50);
    }

    /// <summary>Fire warms from afar and burns from near, bad air infects; the best clothes keep off what harms.</summary>
    [Theory]
    [InlineData(0, "16 18 17")]
    [InlineData(1, "16")]
    public void What_fires_and_bad_air_do(float protection, string effects)
    {
        player.Record.bioreg = protection;
        foreach (var message in (string[])["FireBuff", "FireDeBuff", "VirusBuff"]) player.Object.Send(message);
        Assert.Equal(effects.Split(' ').Select(row => BaseData.BuffData[int.Parse(row)].name), player.Record.buff.Select(effect => effect.name));
        // Only what hurts closes a paper that is being read.
        Assert.Equal(protection < 1 ? 1 : 0, Street.Told.Count(told => told.StartsWith("flash")));

        // On an upset stomach nothing good works, and nobody is told that it does.
        Street.Told.Clear();
        player.Record.GetBuff(Effect.UpsetStomach, 1);
        player.Object.Send("FireBuff");
        Assert.DoesNotContain(Street.Told, told => told.StartsWith("text"));
    }

    [Theory]
    [InlineData(0.5f, Text.Exhausted)]
    [InlineData(0.1f, Text.TooHungry)]
    public void Who_is_out_of_breath_is_told_what_helps(float satiety, int text)
    {
        (player.Record.steminahungry, player.Record.stemina) = (satiety * player.Record.steminamax, 0);
        Street.Wait(0.1f);
        Assert.Single(Street.Told, "text " + Use.GetLocal(text));
    }

    [Fact]
    public void The_nerve_gives_way_in_play_and_not_on_a_journey()
    {
        player.SetStop();
        player.Record.mental = 0;
        Street.Wait(1);
        Assert.DoesNotContain("panic", Street.Told);
        player.SetMove();
        // Sick, too: what calms is lost then.
        player.Record.GetBuff(Effect.UpsetStomach, 5);
        Street.Wait(0.1f);
        for (int i = 0; i < 40 && player.ok_mental; i++) Street.Wait(1);
        Street.Wait(3);
        Assert.Single(Street.Told, "panic");
    }

    [Fact]
    public void A_panic_passes_and_control_is_back()
    {
        player.Object.Send("StartMentalBreak");
        player.Record.mental = 50;
        player.SetMove();
        player.PlayerMove((2, Vector3.UnitY));
        Assert.NotEqual(ActionState.Walk, player.this_action);
        Crowd.Arm(player.Record, 15, rounds: 7);
        for (int i = 0; i < 40 && player.ok_mental; i++) Street.Wait(1);
        Assert.Equal(["panic", "calm"], Street.Told.Where(told => told is "panic" or "calm"));
        var place = player.Object.Position;
        Assert.True(place.Length() > 1);
        Street.Wait(3);
        Assert.Equal((place, ActionState.Idle), (player.Object.Position, player.this_action));
        player.PlayerMove((2, Vector3.UnitY));
        Assert.Equal(ActionState.Walk, player.this_action);
    }

    [Fact]
    public void In_a_panic_the_player_gets_to_a_door()
    {
        Street.Volume("door", Layer.Door, new(8, 1, 8), Vector3.One).Add<Door>();
        player.Record.state_willpower = -1000;
        player.Object.Send("StartMentalBreak");
        player.Record.mental = 50;
        for (int i = 0; i < 60 && !Street.Told.Contains("door reached"); i++) Street.Wait(1);
        Assert.Contains("door reached", Street.Told);
    }

    [Fact]
    public void Hope_is_lost_at_once_and_the_screen_goes_dark_later()
    {
        player.Record.carryitem.RemoveAll(id => Use.GID(id) is { weaponinfo.type: 2 });
        player.Record.survivalexp = 30;
        player.Despair();
        Assert.Equal((ActionState.Dead, 1, 0), (player.this_action, Use.GetBI().deadcount, player.Record.survivalexp));
        // The screen and the world must both know: else no new life begins.
        Assert.Equal(2, Street.Told.Count(told => told == "hope lost"));
        List<string> scene = [];
        foreach (float seconds in new[] { 4.4f, 0.2f, 2.3f, 0.2f, 2.8f, 0.2f })
        {
            Street.Told.Clear();
            Street.Wait(seconds);
            scene.Add(string.Join(", ", Street.Told));
        }
        Assert.Equal(["", "dark True", "", "sound MeleeHit_0", "", "dark False"], scene);
    }

    class Door : Component
    {
        void ActiveSearchDoor() => Street.Told.Add("door reached");
    }
}
