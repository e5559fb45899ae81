/*
 * Checks the sums of HumanData: the price of levels, spending points, what stats and costume make
 * of a character, and paying with carried stacks. StateChange works out the bare values from
 * stats, kind and level, and SetCostume then puts the costume's share on top, so the two are
 * called in that order. The expected figures are written out, so a change to a formula shows up
 * here.
 */
using static Tallowmark.Tests.World;

namespace Tallowmark.Tests;

/// <summary>What a character is capable of, and what they pay.</summary>
public class HumanTests
{
    /// <summary>
    /// Made anew for each test case, so tests may change it freely. The sums below start from 10 in
    /// each stat.
    /// </summary>
    readonly GameData.HumanData player = SkilledPlayer();

    /// <summary>
    /// The prices fit 3 * level * (level + 19): 60 for level 1 and 126 for level 2, so 187 pays for
    /// both and leaves 1. One call of LevelUp climbs as many levels as the experience allows.
    /// </summary>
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
        // The first eight calls use up the 8 points, so the call for stat 5 finds none. The two
        // calls after the loop give one point of stat 4 back, which is the 1 left at the end.
        foreach (int stat in new[] { 1, 1, 2, 3, 3, 3, 4, 4, 5 }) player.StateControl(stat, 1);
        player.StateControl(4, 2);
        player.StateControl(4, 3);
        player.StateUp();
        Assert.Equal((12, 11, 13, 11, 1), (player.state_strength, player.state_fitness, player.state_dexterity, player.state_willpower, player.state_add));
        Assert.Equal(0, player.AHD.state_strengthadd);
        // Fitness 11, the base of 40, and a quarter of the strength of 12.
        Assert.Equal(11 + 40 + 3, player.lifemax);
        // The clothes still protect.
        Assert.True(player.meleereg > 0.0015f * 11);

        player.survivallevel = 7;
        player.StateResetAll();
        Assert.Equal((10, 9), (player.state_strength, player.state_add));
    }

    /// <summary>
    /// The figures come in the order of the array capable. Life of kind 1 is 20 + 40 + 10 / 4 + 3 =
    /// 65.5; for the other two it is 20 + 10 + 25 + 1, the 1 being level / 5 in integers.
    /// </summary>
    [Theory]
    [InlineData(1, 0, new[] { 65.5f, 59, 90, 3.135f, 7.524f, 28, 0.13f, 0.215f, 0.42f })]
    [InlineData(2, 8, new[] { 56f, 300, 400, 2.95f, 6.785f, 29, 0.14f, 0.14f, 0 })]
    [InlineData(5, 9, new[] { 56f, 500, 900, 2.22f, 6.882f, 35, 0.24f, 0.09f, 0.5f })]
    public void What_somebody_is_capable_of_follows_stats_and_the_worlds_level(int kind, int level, float[] expected)
    {
        (player.state_strength, player.state_fitness, player.state_dexterity, player.state_willpower) = (10, 20, 30, 40);
        // A value from before the call: kind 5 keeps it, while kinds 1 and 2 must replace it.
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
        // Melee would be 0.9 + 0.015 but stops at 0.8, and the 2 of bioreg stops at 1; gunreg
        // stays under its limit with 0.25 + 0.0075.
        player.SetCostume(player.usecostume);
        Assert.Equal((0.8f, 0.2575f, 1f, 1), (player.meleereg, player.gunreg, player.bioreg, player.heatcostume));
        Assert.Equal(2.75f * 1.5f * 2.4f, player.runspeed, 3);

        player.CostumeDestory();
        // Brings back the bare values first, or the costume's earlier share would still be in
        // them.
        player.StateChange(1, 0);
        player.SetCostume(player.usecostume);
        Assert.Equal(0.015f, player.meleereg, 5);
        Assert.Equal(0, player.heatcostume);
        Assert.Equal((5, 2), (costume.carrymax, costume.price));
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
        // Seven coins empty the stack of 5 and take 2 of the 4. Two kits can't be paid, so the
        // coin must stay as well: the whole price is checked before anything is taken.
        Assert.Equal(paid, player.Pay((Coin, coins), (Kit, kits)));
        Assert.Equal(left, string.Join(' ', Amounts(player.carryitem)));
    }
}
