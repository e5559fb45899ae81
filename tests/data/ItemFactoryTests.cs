/*
 * Makes items through the Item helper and checks them against the table rows they come from.
 * Weapons and costumes are drawn ten thousand at a time, cycling through the rows, so that rare
 * grades (hm) and modifications (gm) turn up and the bounds meet many rolls. The level of the
 * player decides which of these can occur, so a player is made before the items. Other tests cover
 * the amounts of stacks, ids that stand for nothing, and the buildings that doors register in the
 * static dictionaries of GameData.
 */
using static Master.GameData;
using static Master.GameData.WeaponData;
using static Tallowmark.Tests.World;

namespace Tallowmark.Tests;

public class ItemFactoryTests
{
    /// <summary>
    /// Tests below count the whole of ItemDic, BuildingDic and MBOpen, so these must hold nothing
    /// from an earlier test.
    /// </summary>
    public ItemFactoryTests() => RealTables.Load();

    /// <summary>
    /// The order matters: the record of kind k has to stand at place k - 1, where the test below
    /// looks for it.
    /// </summary>
    static object?[] Records(GameData.ItemInfo item) =>
        [item.weaponinfo, item.useiteminfo, item.costumeinfo, item.activeinfo, item.doorinfo, item.journalinfo, item.subwayinfo];

    [Theory]
    [InlineData(Weapon, 15, 0)]
    [InlineData(UseItem, 1, 0)]
    [InlineData(Costume, 11, 0)]
    [InlineData(Active, 37, 0)]
    [InlineData(Door, 0, 0)]
    [InlineData(Journal, 301, 2)]
    [InlineData(Subway, 1, 1)]
    public void An_item_holds_the_record_of_its_kind_only(int kind, int index, int amount)
    {
        var item = Use.GID(Item(kind, index, amount))!;
        Assert.Equal(kind, item.itemtype);
        for (int other = Weapon; other <= Subway; other++) Assert.Equal(other == kind, Records(item)[other - 1] != null);
    }

    [Theory]
    [InlineData(0, new[] { 1, 2 })]
    [InlineData(1, new[] { 1, 2 })]
    [InlineData(30, new[] { 0, 1, 2, 3, 6 })]
    [InlineData(60, new[] { 0, 1, 2, 3, 4, 5, 6, 7 })]
    public void Ten_thousand_weapons_stay_within_their_rows(int level, int[] grades)
    {
        if (level > 0) Player(level);
        // The remainder plus 1 runs through rows 1 to Count again and again, so the rows must be
        // numbered without gaps.
        var made = Enumerable.Range(0, 10_000).Select(i => Use.GIDW(Item(Weapon, i % BaseData.WeaponData.Count + 1))).ToList();

        // Compares whole sets: each grade listed has to occur, and no other may.
        Assert.Equal(grades, made.Select(weapon => weapon.hm).Distinct().Order());
        // What the player is too green for becomes the lowest grade, never another.
        Assert.InRange(made.Count(weapon => weapon.hm == 2), 1150, 1500);
        Assert.Equal(level switch { 30 => [1, 2, 4], 60 => [1, 2, 3, 4, 5, 6], _ => [] }, made.SelectMany(weapon => weapon.gm).Distinct().Order());
        Assert.True(made.Sum(weapon => weapon.maginammo) > 10_000);
        // Grade numbers don't rise with strength: 1 is the weakest, then 2, 0, 3 and 4. Force
        // divides by the damage of the row, so that strong and weak models can be averaged
        // together; it needs at least one weapon of the grade, as Average throws on none.
        if (level == 60) Assert.True(Force(1) < Force(2) && Force(2) < Force(0) && Force(0) < Force(3) && Force(3) < Force(4));
        foreach (var weapon in made)
        {
            var row = BaseData.WeaponData[weapon.index];
            Assert.InRange(weapon.dammin, row.mindam * 0.52f, row.mindam * 1.22f);
            Assert.InRange(weapon.dammax, row.maxdam * 0.74f, row.maxdam * 1.64f);
            Assert.InRange(weapon.durathis, 0, row.dura);
            Assert.Equal(weapon.type != Gun, weapon.range > 0);
            Assert.Equal(weapon.gm.Distinct().Order(), weapon.gm);
            // Rows hold a thousand times the value, and the roll may move it: a rof of 500 gives
            // 0.495 to 0.555.
            Assert.InRange(weapon.rof, row.rof * 0.00099f, row.rof * 0.00111f);
            if (weapon.type != Gun) Assert.Equal((0, 0, 0, row.weight * 0.1f), (weapon.gm.Count, weapon.mag, weapon.maginammo, weapon.weight));
            else
            {
                // A minigun is held to 34 rounds, whatever its magazine could take.
                Assert.InRange(weapon.maginammo, 0, weapon.lowtype == Minigun ? 34 : weapon.mag);
                Assert.InRange(weapon.rt, row.rt * 0.00079f, row.rt * 0.00116f);
                Assert.Equal(row.ammo, weapon.ammo);
            }
            // Pairs of gun type and modification that must not occur, such as a silencer on a
            // shotgun.
            Assert.DoesNotContain(weapon.gm, modification => (weapon.lowtype, modification)
                is (Shotgun, Silencer or BigMagazine) or (Rifle, LightFrame) or (SniperRifle, RedDot or LaserSight) or (Minigun, RedDot or Silencer));
        }

        // How hard weapons of a grade hit, measured by their rows.
        double Force(int grade) => made.Where(weapon => weapon.hm == grade && weapon.type is Melee or Gun)
            .Average(weapon => (weapon.dammin + weapon.dammax) / (BaseData.WeaponData[weapon.index].mindam + BaseData.WeaponData[weapon.index].maxdam));
    }

    /// <summary>
    /// The magazine grows by 30 percent, and each row lands on a half: 6.5 becomes 6, 19.5 becomes
    /// 20, 32.5 becomes 32 and 45.5 becomes 46. Rounding halves up would give 7 and 33.
    /// </summary>
    [Theory]
    [InlineData(5, 6)]
    [InlineData(15, 20)]
    [InlineData(25, 32)]
    [InlineData(35, 46)]
    public void A_larger_magazine_is_rounded_to_the_even_number(int mag, int larger)
    {
        var gun = new GameData.WeaponData { type = Gun, mag = mag };
        gun.Modify([BigMagazine]);
        Assert.Equal(larger, gun.mag);
    }

    [Theory]
    [InlineData(0, new[] { 1, 4 })]
    [InlineData(60, new[] { 0, 1, 2, 3, 4, 5 })]
    public void Ten_thousand_costumes_stay_within_their_rows(int level, int[] grades)
    {
        if (level > 0) Player(level);
        var made = Enumerable.Range(0, 10_000).Select(i => Use.GIDC(Item(Costume, i % BaseData.CostumeData.Count + 1))).ToList();

        Assert.Equal(grades, made.Select(costume => costume.hm).Distinct().Order());
        Assert.Equal(level == 60 ? [1, 2, 3, 4] : [], made.SelectMany(costume => costume.gm).Distinct().Order());
        foreach (var costume in made)
        {
            var row = BaseData.CostumeData[costume.index];
            bool roomier = costume.gm.Contains(CostumeData.Pockets), wreck = costume.hm == 4;
            // A wreck holds 5 whatever its row says. Pockets add 2 but stop at 20, so a row of 19
            // gains 1, and a row of 20 must not get them.
            Assert.Equal(wreck ? 5 : roomier ? Math.Min(row.carrymax + 2, 20) : row.carrymax, costume.carrymax);
            Assert.False(roomier && row.carrymax == 20);
            Assert.InRange(costume.durathis, 0, row.dura * 1.5f);
            foreach (float resistance in new[] { costume.meleereg, costume.gunreg, costume.bioreg }) Assert.InRange(resistance, 0, 1);
            // Padding adds a flat 0.15, taken off here to compare the rest with the row, which is
            // in percent: 40 gives 0.356 to 0.444.
            if (!wreck) Assert.InRange(costume.meleereg - (costume.gm.Contains(CostumeData.Padding) ? 0.15f : 0), row.meleereg * 0.0089f, row.meleereg * 0.0111f);
            if (wreck) Assert.Equal((0, 0, 0), (costume.dura, costume.gm.Count, costume.meleereg));
        }
    }

    /// <summary>
    /// Asking for 0 leaves the amount to chance, -1 makes an empty stack, and a positive number is
    /// taken as it is.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 3, 7)]
    [InlineData(1, -1, 0, 0)]
    [InlineData(1, 900, 900, 900)]
    [InlineData(Ware.Coin, 0, 1, 4)]
    [InlineData(46, 0, 1, 2)]
    [InlineData(6, 0, 1, 1)]
    public void A_stack_has_the_amount_asked_for_or_a_usual_one(int row, int asked, int min, int max)
    {
        // Smallest and largest are compared exactly, so both ends of the range must turn up within
        // 300 draws.
        var amounts = Amounts(Enumerable.Range(0, 300).Select(_ => Item(UseItem, row, asked)));
        Assert.Equal((min, max), (amounts.Min(), amounts.Max()));
    }

    [Fact]
    public void What_stands_for_nothing_is_never_made()
    {
        Assert.Equal("", Item(UseItem, Ware.PocketLint));
        // Kind 8 lies past Subway, the last kind there is.
        Assert.Equal("", Item(8, 1));
        Assert.Empty(GameData.ItemDic);
    }

    [Fact]
    public void A_door_brings_its_building()
    {
        var street = Use.GIDD(Item(Door, 0, 5));
        Assert.Equal(("", ""), (street.building_conect, street.building_this));

        var shelter = Use.GetBuildingInfo(Use.GIDD(Item(Door, 1, 111)).building_conect)!;
        Assert.Equal((111, 0, 0), (shelter.index, shelter.rot, shelter.firstin));
        // The key fits building 111 followed by its rotation 0.
        Assert.True(Use.isMBOpen("BIN1110"));

        var tunnel = Use.GetBuildingInfo(Use.GIDD(Item(Door, 6, 1002)).building_conect)!;
        Assert.Equal((1002, 6, 1002), (tunnel.index, tunnel.type, tunnel.lowtype));

        // These doors still get an id of nine characters, but no building is registered under it.
        foreach (var (type, building) in new[] { (7, 111), (2, -1) })
        {
            var id = Use.GIDD(Item(Door, type, building)).building_conect;
            Assert.Equal(9, id.Length);
            Assert.Null(Use.GetBuildingInfo(id));
        }
        // The shelter alone has opened a place; the tunnel and the other doors add none.
        Assert.Single(GameData.MBOpen);
    }

    [Fact]
    public void Doors_of_a_sort_lead_to_different_buildings_while_there_are_any()
    {
        int sort = BaseData.BuildingList.Values.First(row => row.type == 2).lowtype;
        int places = 4 * BaseData.BuildingList.Values.Count(row => row.type == 2 && row.lowtype == sort);

        // Twenty doors more than there are places, so some must share one. Each still gets its own
        // entry in BuildingDic, while MBOpen counts the different places.
        for (int i = 0; i < places + 20; i++) Item(Door, 2, sort);

        Assert.Equal(places + 20, GameData.BuildingDic.Count);
        Assert.InRange(GameData.MBOpen.Count, places / 2, places);
    }
}
