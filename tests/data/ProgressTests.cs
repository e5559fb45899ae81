namespace Tallowmark.Tests;

/// <summary>Documents, achievements and the records that count.</summary>
public class ProgressTests
{
    public ProgressTests() => RealTables.Load();

    [Fact]
    public void Documents_are_found_once_and_stay_read()
    {
        GameData.JournalInit(301001);
        GameData.JournalOld(301001);
        GameData.JournalInit(301001);
        GameData.JournalOld(301002);
        GameData.JournalInit(301003);
        Assert.Equal([2, 2, 1], GameData.JournalList.Values);
    }

    [Fact]
    public void Every_level_takes_its_events_and_gives_its_reward()
    {
        World.Player();
        BaseData.AchievementList[401002].count = 10;
        BaseData.AchievementList[401002].maxlevel = 3;
        int points = Use.CCDH("1").state_add;
        var levels = new List<int>();
        for (int i = 1; i <= 50; i++)
            if (GameData.AddAchievement(401, 2, 0)) levels.Add(i);
        Assert.Equal([10, 20, 30], levels);
        Assert.Equal(50, GameData.AchievementList["401002"].count);
        Assert.Equal(points + 6, Use.CCDH("1").state_add);

        // Of a new life only the seconds survived are counted from nothing.
        GameData.AddAchievement(402, 1, 0);
        GameData.ResetAchievement();
        Assert.Equal((50, 0), (GameData.AchievementList["401002"].count, GameData.AchievementList["402001"].count));
    }

    [Fact]
    public void Every_reward_raises_a_bonus_of_its_own()
    {
        World.Player();
        var bonuses = Use.CCDH("1").AHD;
        var raised = new List<string>();
        for (int reward = 0; reward <= 18; reward++)
        {
            var before = Values();
            GameData.SetAchievement(reward);
            raised.AddRange(Values().Except(before).Select(bonus => bonus.Name));
        }
        Assert.Equal(["achi_strength", "achi_dexterity", "achi_fitness", "achi_willpower", "achi_life", "achi_stemina", "achi_mental", "achi_meleereg",
            "achi_gunreg", "achi_bioreg", "achi_weightmax", "achi_walkspeed", "achi_buff", "achi_debuff", "achi_battery"], raised);

        List<(string Name, object? Value)> Values() => [.. bonuses.GetType().GetFields().Select(field => (field.Name, field.GetValue(bonuses)))];
    }

    [Fact]
    public void Only_targets_with_a_row_of_their_own_are_counted()
    {
        World.Player();
        GameData.AddAchievement(403, 9, 5);
        Assert.False(GameData.AddAchievement(403, 1, 99));
        Assert.False(GameData.AddAchievement(405, 99, 0));
        Assert.Equal(["403005"], GameData.AchievementList.Keys);
    }

    [Fact]
    public void A_won_defence_battle_brings_coins_and_weapons()
    {
        foreach (var (stage, coins, weapons) in new[] { (1, 7, 1), (10, 25, 2), (29, 63, 3), (120, 200, 3) })
        {
            GameData.DI.Reset();
            GameData.DI.stage = stage;
            GameData.DIG.num_defence_coin = 5;
            GameData.DIG.Clear();
            Assert.Equal((5 + coins, stage + 1), (GameData.DIG.num_defence_coin, GameData.DI.stage));
            Assert.Equal(weapons, GameData.DIG.result!.Count);
            Assert.Equal(GameData.DIG.result, GameData.DI.result);
            Assert.All(GameData.DI.result, id => Assert.Equal(1, Use.GIDW(id).type));
        }
        GameData.DIG.Fail();
        Assert.Equal((0, 3, 121), (GameData.DIG.result!.Count, GameData.DI.result.Count, GameData.DI.stage));
    }

    [Fact]
    public void Options_step_through_their_cycles()
    {
        var settings = new GameData.BaseInfo();
        Assert.Equal([2, 3, 4, 1, 0], Cycle(() => settings.difficulty, settings.SwitchLevel));
        Assert.Equal([3, 0, 1, 2, 3], Cycle(() => settings.attackauto, settings.SwitchAttackAuto));
        Assert.Equal([2, 3, 0, 1, 2], Cycle(() => settings.quality, settings.SwitchQuality));
        Assert.Equal([0, 1, 0, 1, 0], Cycle(() => settings.music, settings.SwitchMusic));
        settings.difficulty = 7;
        settings.SwitchLevel();
        Assert.Equal(7, settings.difficulty);
    }

    static int[] Cycle(Func<int> value, Action change)
    {
        var values = new int[5];
        for (int i = 0; i < 5; i++)
        {
            change();
            values[i] = value();
        }
        return values;
    }

    [Fact]
    public void A_supply_lock_has_three_different_digits()
    {
        for (int i = 0; i < 500; i++)
        {
            var box = new GameData.SupplyInfo();
            box.SetSupply(["100000001", "150030150030"]);
            Assert.Equal(3, box.num_result.Distinct().Count());
            Assert.All(box.num_result, digit => Assert.InRange(digit, 0, 9));
            Assert.All(box.num_input.Cast<int>(), digit => Assert.Equal(100, digit));
        }
    }
}
