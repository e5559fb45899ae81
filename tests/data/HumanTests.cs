using static Tallowmark.Tests.World;

namespace Tallowmark.Tests;

/// <summary>Levels, effects and the hours that a player sleeps or rides.</summary>
public class HumanTests
{
    readonly GameData.HumanData player;

    public HumanTests()
    {
        RealTables.Load();
        player = Player();
        player.state_strength = player.state_fitness = player.state_dexterity = player.state_willpower = 10;
        player.StateChange(1, 0);
    }

    [Theory]
    [InlineData(1, 59, 1, 59, 0)]
    [InlineData(1, 60, 2, 0, 1)]
    [InlineData(1, 187, 3, 1, 2)]
    [InlineData(35, 5670, 36, 0, 2)]
    [InlineData(36, 5940, 37, 0, 3)]
    [InlineData(71, 19170, 72, 0, 4)]
    public void Levels_cost_more_and_grant_more(int level, int exp, int newLevel, int rest, int points)
    {
        player.survivallevel = level;
        player.GetExp(exp);
        player.LevelUp();
        Assert.Equal((newLevel, rest, points), (player.survivallevel, player.survivalexp, player.state_add));
        Assert.Equal(player.CalExp(newLevel), player.survivalexpnext);
    }

    [Fact]
    public void Points_are_planned_then_spent()
    {
        player.state_add = 8;
        foreach (int stat in new[] { 1, 1, 2, 3, 3, 3, 4, 4, 5 }) player.StateControl(stat, 1);
        player.StateControl(4, 2);
        player.StateControl(4, 3);
        player.StateUp();
        Assert.Equal((12, 11, 13, 11, 1), (player.state_strength, player.state_fitness, player.state_dexterity, player.state_willpower, player.state_add));
        Assert.Equal(0, player.AHD.state_strengthadd);
        Assert.Equal(11 + 40 + 3, player.lifemax);
        // The clothes still protect.
        Assert.True(player.meleereg > 0.0015f * 11);

        player.survivallevel = 7;
        player.StateResetAll();
        Assert.Equal((10, 9), (player.state_strength, player.state_add));
    }

    [Theory]
    [InlineData(1, 0, new[] { 65.5f, 59, 90, 3.135f, 7.524f, 28, 0.13f, 0.215f, 0.42f })]
    [InlineData(2, 8, new[] { 56f, 300, 400, 2.95f, 6.785f, 29, 0.14f, 0.14f, 0 })]
    [InlineData(5, 9, new[] { 56f, 500, 900, 2.22f, 6.882f, 35, 0.24f, 0.09f, 0.5f })]
    public void What_somebody_is_capable_of_follows_stats_and_the_worlds_level(int kind, int level, float[] expected)
    {
        (player.state_strength, player.state_fitness, player.state_dexterity, player.state_willpower) = (10, 20, 30, 40);
        player.bioreg = 0.5f;
        if (kind == 1)
        {
            // Achievements have given a part of the stats, and more.
            (player.state_strength, player.state_fitness, player.state_dexterity, player.state_willpower) = (9, 18, 27, 36);
            player.AHD = new()
            {
                achi_strength = 1, achi_fitness = 2, achi_dexterity = 3, achi_willpower = 4, achi_life = 3, achi_stemina = 4, achi_mental = 5,
                achi_walkspeed = 0.1f, achi_weightmax = 6, achi_meleereg = 0.1f, achi_gunreg = 0.2f, achi_bioreg = 0.3f,
            };
        }
        player.StateChange(kind, level);
        float[] capable = [player.lifemax, player.steminamax, player.mentalmax, player.walkspeed, player.runspeed, player.weightmax,
            player.meleereg, player.gunreg, player.bioreg];
        Assert.Equal(expected, capable.Select(value => MathF.Round(value, 4)));
    }

    [Fact]
    public void A_costume_counts_until_it_is_wrecked()
    {
        var costume = Use.GIDC(player.usecostume);
        costume.hm = 0;
        costume.dura = 100;
        costume.gm = [1];
        (costume.meleereg, costume.gunreg, costume.bioreg, costume.walkspeedbonus) = (0.9f, 0.25f, 2, 0.5f);
        player.SetCostume(player.usecostume);
        Assert.Equal((0.8f, 0.2575f, 1f, 1), (player.meleereg, player.gunreg, player.bioreg, player.heatcostume));
        Assert.Equal(2.75f * 1.5f * 2.4f, player.runspeed, 3);

        player.CostumeDestory();
        player.StateChange(1, 0);
        player.SetCostume(player.usecostume);
        Assert.Equal(0.015f, player.meleereg, 5);
        Assert.Equal(0, player.heatcostume);
        Assert.Equal((5, 2), (costume.carrymax, costume.price));
    }

    [Fact]
    public void An_hour_of_sleep_and_an_hour_on_the_train()
    {
        (player.lifewound, player.life, player.steminahungry, player.mentalhope, player.mental) = (30, 10, 40, 50, 20);
        Assert.Equal([6, 4, 2.25f, 37.75f, 5, 4], player.SleepCal(1).Select(value => MathF.Round(value, 3)));
        Assert.Equal([0.4f, 0.5f, 3.75f, 36.25f, 0, 2.85f], player.SubwayCal(1).Select(value => MathF.Round(value, 3)));

        Assert.Equal([17.78f, 10.53f], new[] { player.SleepOneHour(), player.SubwayOneHour() }.Select(hours => MathF.Round(hours, 2)));
        player.SetSubway(2);
        Assert.Equal([30.8f, 11, 32.5f, 32.5f, 14.3f], Vitals());

        // Longer than anything lasts: wounds are healed, life follows them, and hunger has the last word.
        player.SetSleep(100);
        Assert.Equal([player.lifemax, player.lifemax, 0, 0, player.mentalmax], Vitals());
        player.SetSubway(100);
        Assert.Equal(0, player.mental);
    }

    IEnumerable<float> Vitals() =>
        new[] { player.lifewound, player.life, player.steminahungry, player.stemina, player.mental }.Select(value => MathF.Round(value, 3));

    [Fact]
    public void Sleep_ends_all_effects_at_once()
    {
        player.life = 20;
        player.bioreg = 0;
        player.lifewound = 40;
        player.AHD.achi_buff = 0.5f;
        player.buff =
        [
            new() { lowtype = 1, goodbad = 1, effect = 5, effecttime = 100, level = 2 },
            new() { lowtype = 1, goodbad = 2, effect = 5, effecttime = 100, level = 1 },
            new() { lowtype = 8, goodbad = 2, effect = 5, effecttime = 100, level = 1 },
        ];
        player.SetSleepBuff();
        Assert.Equal((22, 40), (player.life, player.lifewound));
        Assert.Empty(player.buff);
    }

    const int Strength = 3, Calm = 5, Bleeding = 8, Exhausted = 10, Stomach = 13, Virus = 17;

    [Fact]
    public void Effects_of_one_sort_join()
    {
        foreach (var (number, first, second, time) in new[] { (Exhausted, 3, 2, 50), (Virus, 3, 2, 20), (Strength, 3, 2, 30), (Strength, 2, 3, 30) })
        {
            player.buff.Clear();
            (BaseData.BuffData[number].timemin, BaseData.BuffData[number].timemax, BaseData.BuffData[number].maxlevel) = (10, 11, 4);
            player.GetBuff(number, first);
            player.GetBuff(number, second);
            var effect = Assert.Single(player.buff);
            Assert.Equal(4, effect.level);
            Assert.Equal(time, effect.effecttime);
        }
        player.buff.Clear();
        player.GetBuff(Effect.Warmth, 3);
        player.GetBuff(Calm, 2);
        Assert.Equal((BaseData.BuffData[Calm].effect, 2), player.buff.Select(effect => (effect.effect, effect.level)).Single());
    }

    [Fact]
    public void Nothing_good_works_on_a_sick_player_until_it_is_cured()
    {
        player.GetBuff(Calm, 1);
        player.GetBuff(Stomach, 4);
        Assert.Single(player.buff);

        Swallow(15, 3, Calm, 2, Exhausted, 1);
        Assert.Equal([(7, 1), (3, 1)], player.buff.Select(effect => (effect.lowtype, effect.level)));
        Swallow(15, 1, Calm, 2);
        Assert.Equal([(3, 1), (5, 2)], player.buff.Select(effect => (effect.lowtype, effect.level)));
    }

    /// <summary>In a thousand times.</summary>
    [Theory]
    [InlineData(20, 15)]
    [InlineData(28, 10)]
    [InlineData(32, 20)]
    [InlineData(45, 0)]
    public void Old_food_now_and_then_makes_sick(int row, int sick)
    {
        var food = Item(2, row);
        int times = 0;
        for (int i = 0; i < 10_000; i++)
        {
            player.buff.Clear();
            player.UseItem(food);
            if (player.Sickness == null) continue;
            times++;
            Assert.Single(player.buff);
        }
        Assert.InRange(times, sick * 7, sick * 13);
    }

    [Theory]
    [InlineData(5, 2, 4, 3, 1)]
    [InlineData(5, 2, 3, 3, 0)]
    [InlineData(0, 2, 3, 0, 3)]
    public void Healing_makes_up_for_the_open_wound_first(int wound, int bandage, int healing, int open, int healed)
    {
        if (wound > 0) player.GetBuff(Bleeding, wound);
        BaseData.BuffData[2].maxlevel = 99;
        Swallow(14, bandage, 2, healing);
        Assert.Equal((open, healed), (Level(2, 2), Level(BaseData.BuffData[2].lowtype, 1)));
    }

    int Level(int lowtype, int goodbad) => player.buff.Find(effect => effect.lowtype == lowtype && effect.goodbad == goodbad)?.level ?? 0;

    /// <summary>Uses something with these effects: number, level, number, level ...</summary>
    void Swallow(params int[] effects)
    {
        var id = Stack(6, 1);
        Use.GIDU(id).effect = [.. effects.Chunk(2).Select(pair => new GameData.EffectInfo { type = pair[0], level = pair[1] })];
        player.UseItem(id);
    }

    /// <summary>Stacks of 5 and 4 coins and one kit; what is left of them.</summary>
    [Theory]
    [InlineData(7, 0, true, "2 1")]
    [InlineData(5, 1, true, "4")]
    [InlineData(9, 0, true, "1")]
    [InlineData(10, 0, false, "5 4 1")]
    [InlineData(1, 2, false, "5 4 1")]
    public void One_pays_the_whole_price_or_nothing(int coins, int kits, bool paid, string left)
    {
        const int Coin = 34, Kit = 37;
        player.carryitem.Clear();
        player.carryitem.AddRange([Stack(Coin, 5), Stack(Coin, 4), Stack(Kit, 1)]);
        Assert.Equal(paid, player.Pay((Coin, coins), (Kit, kits)));
        Assert.Equal(left, string.Join(' ', Amounts(player.carryitem)));
    }
}
