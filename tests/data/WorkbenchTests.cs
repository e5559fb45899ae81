using static Tallowmark.Tests.World;

namespace Tallowmark.Tests;

public class WorkbenchTests
{
    public WorkbenchTests() => RealTables.Load();

    [Fact]
    public void Repairing_adds_a_fixed_amount_and_stops_at_whole()
    {
        string gun = Item(1, 24), vest = Item(3, 17), food = Item(2, 42);
        Use.GIDW(gun).dura = 1000;
        Use.GIDW(gun).durathis = 0;
        Use.GIDC(vest).dura = 10000;
        Use.GIDC(vest).durathis = 0;
        Use.SetRepairItem(gun, 0);
        Use.SetRepairItem(vest, 20);
        Use.SetRepairItem(food, 20);
        Assert.InRange(Use.GIDW(gun).durathis, 600, 600.5f);
        Assert.InRange(Use.GIDC(vest).durathis, 1650, 1650.5f);
        Use.SetRepairItem(gun, 0);
        Assert.Equal(1000, Use.GIDW(gun).durathis);
    }

    /// <summary>Without a player nothing new is drawn: what remains must be the weapon as it was made.</summary>
    [Fact]
    public void Modifications_come_off_without_a_trace()
    {
        foreach (int row in new[] { 15, 18, 22, 24, 26, 27 })
        {
            var id = Item(1, row);
            var weapon = Use.GIDW(id);
            var plain = Numbers(weapon);
            weapon.Modify([1, 2, 3, 4, 5, 6]);
            Assert.True(weapon.gm.Count >= 4);
            Use.SetImproveItem(id, 5);
            Assert.Empty(weapon.gm);
            Assert.Equal(plain, Numbers(weapon), Alike);
        }

        var vest = Item(3, 17);
        var costume = Use.GIDC(vest);
        costume.hm = 0;
        var whole = Numbers(costume);
        costume.Modify([1, 2, 3, 4]);
        Assert.Equal((18, costume.price), (costume.carrymax, BaseData.CostumeData[17].price - 3 + 11));
        Use.SetImproveItem(vest, 5);
        Assert.Empty(costume.gm);
        Assert.Equal(whole, Numbers(costume), Alike);
    }

    static bool Alike(float one, float other) => MathF.Abs(one - other) < 0.01f;

    static float[] Numbers(GameData.CostumeData costume) =>
        [costume.dura, costume.meleereg, costume.gunreg, costume.bioreg, costume.weight, costume.carrymax, costume.price];

    static float[] Numbers(GameData.WeaponData weapon) =>
    [
        weapon.dammin, weapon.dammax, weapon.dura, weapon.durathis, weapon.duradecre, weapon.accuracy, weapon.noise, weapon.rt,
        weapon.recoil, weapon.weight, weapon.mag, weapon.price,
    ];

    [Fact]
    public void A_remodelled_gun_keeps_its_parts_and_cartridges()
    {
        Player(60);
        for (int i = 0; i < 300; i++)
        {
            var id = Item(1, 24);
            var old = Use.GIDW(id);
            old.gm = [3, 1];
            old.maginammo = 4;
            GameData.BI.totaltime = 77;
            Use.SetRemodelItem(id, 12);
            var gun = Use.GIDW(id);
            Assert.NotSame(old, gun);
            Assert.Equal([1, 3], gun.gm);
            Assert.Equal((39, 4, 77), (gun.mag, gun.maginammo, gun.time));
            Assert.InRange(gun.hm, 2, 7);
        }
    }

    [Fact]
    public void A_remodelled_costume_keeps_its_parts_and_its_age()
    {
        Player(60);
        var grades = new HashSet<int>();
        for (int i = 0; i < 300; i++)
        {
            var id = Item(3, 17);
            Use.GIDC(id).gm = [2, 1];
            GameData.BI.totaltime++;
            Use.SetRemodelItem(id, i % 13);
            var costume = Use.GIDC(id);
            Assert.Equal([1, 2], costume.gm);
            Assert.Equal((18, i), (costume.carrymax, costume.time));
            grades.Add(costume.hm);
        }
        Assert.Equal([0, 1, 2, 3, 5], grades.Order());
    }

    [Fact]
    public void Improving_keeps_within_bounds_and_leaves_wrecks_alone()
    {
        Player(60);
        HashSet<int> seen = [], seenOnGuns = [];
        for (int i = 0; i < 1000; i++)
        {
            var gun = Item(1, 15);
            Use.SetImproveItem(gun, i % 6);
            seenOnGuns.UnionWith(Use.GIDW(gun).gm);

            var id = Item(3, 17);
            Use.SetImproveItem(id, i % 6);
            var costume = Use.GIDC(id);
            seen.UnionWith(costume.gm);
            Assert.Equal(costume.gm.Distinct().Order(), costume.gm);
            Assert.InRange(costume.carrymax, 5, 20);
            if (costume.hm == 4) Assert.Equal((0.5f, 5), (costume.weight, costume.carrymax));
        }
        Assert.Equal([1, 2, 3, 4], seen.Order());
        Assert.Equal([1, 2, 3, 4, 5, 6], seenOnGuns.Order());
    }
}
