/*
 * Builds characters by the hundreds or thousands with GameData.NewCharacter, GameData.NewPlayer
 * and the Player helper, and checks bounds that must hold whatever the random draw gives. The
 * constructor loads the tables; a test may then bend some rows, make a player of the wanted level
 * and draw the others. That order matters, because the draws depend on the player's level and on
 * the rows as they stand. Best picks the weapon that the hands are compared with.
 */
using static Tallowmark.Tests.World;

namespace Tallowmark.Tests;

public class CharacterFactoryTests
{
    /// <summary>
    /// xUnit builds a new instance for each test case, so the load comes before each; some tests
    /// below change rows in place.
    /// </summary>
    public CharacterFactoryTests() => RealTables.Load();

    [Fact]
    public void The_first_player_has_forty_points_and_nothing_but_clothes()
    {
        for (int i = 0; i < 500; i++)
        {
            var player = Player();
            int[] stats = [player.state_strength, player.state_fitness, player.state_dexterity, player.state_willpower];
            Assert.Equal(40, stats.Sum());
            Assert.All(stats, stat => Assert.InRange(stat, 5, 14));
            Assert.Equal((1, 60, 50), (player.survivallevel, player.survivalexpnext, player.type));
            Assert.Equal(11, Use.GIDC(player.usecostume).index);
            Assert.Equal([player.usecostume, player.weaponslot[0]], player.carryitem);
            Assert.Equal(28, Use.GIDW(player.weaponslot[1]).index);
            // The bounds fit a life of 40 + fitness + strength / 4: stats of 5 and 5 give 46.25,
            // 14 and 14 give 57.5.
            Assert.InRange(player.lifemax, 46, 58);
            Assert.InRange(player.lifewound, player.lifemax * 0.75f, player.lifemax);
        }
    }

    public static TheoryData<int, int> KindsAndLevels()
    {
        var cases = new TheoryData<int, int>();
        foreach (int kind in new[] { 2, 3, 4, 5, 6 })
            foreach (int level in new[] { 0, 1, 12, 35, 90 })
                cases.Add(kind, level);
        return cases;
    }

    [Theory]
    [MemberData(nameof(KindsAndLevels))]
    public void Two_thousand_of_a_kind_are_all_sound(int kind, int level)
    {
        // Level 0 stands for no player at all; the bounds below then use 3, the floor that
        // Math.Max sets for level 1 too.
        if (level > 0) Player(level);
        int giants = 0, youngest = int.MaxValue, oldest = 0;
        for (int i = 0; i < 2000; i++)
        {
            // A last argument of 0 leaves the row to the draw; other tests pass a row's number to
            // get that one.
            var id = GameData.NewCharacter(kind, Nowhere, 0);
            var human = Use.CCDH(id);
            var row = BaseData.CharData[kind][human.index];

            Assert.Equal((kind, kind), (Use.CCD(id)!.chartype, human.type));
            Assert.True(row.minlevel <= Math.Max(level, 3));
            if (kind == 5 && human.index is >= 31 and <= 35) giants++;
            Assert.NotEqual((5, 31), (kind, human.index));
            // Integer arithmetic: level 12 allows up to 12 * 3 / 2 + 3 = 21, levels 0 and 1 up to
            // 3 * 3 / 2 + 3 = 7.
            Assert.InRange(human.survivallevel, 1, Math.Max(level, 3) * 3 / 2 + 3);
            youngest = Math.Min(youngest, human.survivallevel);
            oldest = Math.Max(oldest, human.survivallevel);
            int[] stats = [human.state_strength, human.state_fitness, human.state_dexterity, human.state_willpower];
            Assert.All(stats, stat => Assert.True(stat > 2));
            // Beginners share a sum; later ones often can't.
            if (level == 1) Assert.Equal(kind switch { 2 => 29, 3 => 45, 5 => 40, _ => 50 }, stats.Sum());
            foreach (var (value, most) in new[] { (human.life, human.lifemax), (human.stemina, human.steminamax), (human.mental, human.mentalmax) })
                Assert.InRange(value, most * 0.7f, most);
            Assert.InRange(human.meleereg, row.meleereg * 0.01f, 0.8f);
            Assert.InRange(human.gunreg, row.gunreg * 0.01f, 0.8f);
            // The stats are its own; the rest of its life is of the player's level.
            if (kind == 5 && level is > 0 and <= 30)
                Assert.Equal(human.state_fitness + human.state_strength + 25 + level / 5 + row.lifebonus, human.lifemax);
            // Kind 5 runs 3.1 times as fast as it walks, raised by the bonus in percent: a bonus
            // of 10 gives 110.
            if (kind == 5) Assert.Equal(100 + row.walkspeedbonus, human.runspeed / human.walkspeed / 3.1f * 100, 2);
            // One number holds two rows of NameData: its last three digits lead to a row of type
            // 3, its thousands to one whose type is the gender.
            Assert.Equal((3, row.gender), (BaseData.NameData[human.name % 1000].type, BaseData.NameData[human.name / 1000].type));

            Assert.Equal("", human.usecostume);
            Assert.Null(human.AHD);
            Assert.All(human.carryitem, item => Assert.True(Use.ItemCheckSimple(item)));
            Assert.True(human.CountCal()[0] >= (kind == 6 ? 7 : 1));
            if (kind == 6) Assert.InRange(human.tradestate, 1, 7);
        }
        if (level >= 12) Assert.True(youngest < level && oldest >= level);
        // From 30 to 120 in 2000 is 1.5 to 6 percent; at level 30 or lower, or in another kind, a
        // single giant is too many.
        if (kind == 5 && level > 30) Assert.InRange(giants, 30, 120);
        else Assert.Equal(0, giants);
    }

    [Fact]
    public void Zombies_of_the_defence_room_follow_its_stage()
    {
        // No player is made here, so the level has to come from the stage: the upper bound of 63
        // is 40 * 3 / 2 + 3, as for a player's level.
        GameData.DI.stage = 40;
        for (int i = 0; i < 500; i++)
        {
            var id = GameData.NewCharacter(7, Nowhere, 33);
            Assert.Equal((5, 33), (Use.CCD(id)!.chartype, Use.CCDH(id).index));
            Assert.InRange(Use.CCDH(id).survivallevel, 30, 63);
            // Nothing to loot: the body's own weapons only.
            Assert.All(Use.CCDH(id).carryitem, item => Assert.Equal(4, Use.GIDW(item).type));
        }
    }

    [Fact]
    public void The_best_gun_and_the_best_blade_go_into_the_hands()
    {
        // Nothing but the weapons of the table row, so that pockets hold none.
        foreach (var row in BaseData.WeaponData.Values) row.dc = 0;
        BaseData.CharData[2][1].weapon = [1, 15, 13, 24, 4];
        Player(3000);
        var seen = new HashSet<int>();
        // && binds tighter than ||: at least 300 are drawn, then more, up to 10,000, until the
        // four mixes of gun and blade have been met.
        for (int i = 0; i < 300 || seen.Count < 4 && i < 10_000; i++)
        {
            var human = Use.CCDH(GameData.NewCharacter(2, Nowhere, 1));
            var gun = Best(human, 2);
            var blade = Best(human, 1);
            // The first hand takes a gun, else a blade, else a weapon of type 3; with a gun, the
            // blade goes to the second hand.
            Assert.Equal(gun ?? blade ?? Best(human, 3), human.weaponslot[0]);
            if (gun != null)
            {
                Assert.Equal(blade ?? Best(human, 3), human.weaponslot[1]);
                Assert.Contains(human.carryitem, id => Use.GID(id)?.useiteminfo is { type: 101 } rounds && rounds.lowtype == Use.GIDW(gun).ammo);
            }
            seen.Add((gun != null ? 2 : 0) + (blade != null ? 1 : 0));
        }
        Assert.Equal(4, seen.Count);
    }

    [Fact]
    public void Giants_are_strong_and_carry_as_much_as_a_corpse_holds()
    {
        Player(40);
        int things = 0;
        for (int i = 0; i < 200; i++)
        {
            var giant = Use.CCDH(GameData.NewCharacter(5, Nowhere, 33));
            Assert.True(giant.state_strength > 70);
            Assert.Equal(Best(giant, 4), giant.weaponslot[0]);
            things += giant.carryitem.Count;
        }
        Assert.InRange(things / 200, 15, 20);
    }

    /// <summary>
    /// The best has the highest dammin. Ids without a weapon record drop out, and MaxBy gives null
    /// when none is left, which the ?? chains above rely on.
    /// </summary>
    static string? Best(GameData.HumanData human, int type) =>
        human.carryitem.Where(id => Use.GID(id)?.weaponinfo?.type == type).MaxBy(id => Use.GIDW(id).dammin);

    [Fact]
    public void Names_are_found_in_a_poor_table_too()
    {
        // The table has a single row, so row 4 must serve for both halves of the name: 4 * 1000 +
        // 4.
        BaseData.NameData = new() { [4] = new() { index = 4, type = 3, text = ["Ash", "Ash", "Ash"] } };
        Assert.Equal(4004, Use.CCDH(GameData.NewCharacter(2, Nowhere, 0)).name);
    }

    [Fact]
    public void A_new_life_keeps_what_was_earned()
    {
        var player = Player(9);
        player.state_strength = 30;
        var gun = Item(1, 24);
        player.GetItem(gun);
        player.weaponslot = [gun, gun];
        player.quickslot[0] = Stack(6, 2);
        player.GetBuff(13, 5);
        player.life = 0;

        GameData.NewPlayer(new GameData.Vector3Save { x = 4 });

        Assert.Equal((9, 30, 50), (player.survivallevel, player.state_strength, player.type));
        Assert.Equal(4, Use.CCD("1")!.pos.x);
        Assert.Contains(gun, player.carryitem);
        Assert.All(player.weaponslot, id => Assert.Equal(3, Use.GIDW(id).type));
        Assert.Equal(["", ""], player.quickslot);
        Assert.Empty(player.buff);
        // 7.5 is a quarter of the strength of 30 set above.
        Assert.Equal(player.state_fitness + 40 + 7.5f, player.lifemax);
        Assert.Equal(player.lifemax * 0.7f, player.life);

        // ToList copies the ids first, since LeaveItem changes the list being walked. Without a
        // weapon of type 3 the hands stay empty, although the gun is still carried.
        foreach (var id in player.carryitem.Where(id => Use.GID(id)?.weaponinfo?.type == 3).ToList()) player.LeaveItem(id);
        GameData.NewPlayer(Nowhere);
        Assert.Equal(["", ""], player.weaponslot);
    }
}
