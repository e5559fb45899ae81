namespace Tallowmark.Tests;

/// <summary>What the real game's pool holds after the start, against what the game looks up in it by name.</summary>
public class PoolTests
{
    public PoolTests()
    {
        TestGame.New();
        TestGame.RunUntil(() => csBank.Mat_Bank.ContainsKey("Road_Barrier_Tran"), 120);
    }

    [Fact]
    public void Everything_that_the_pool_asks_for_exists()
    {
        var missing = csBank.Obj_Bank_Pre.Where(t => t.Value == null).Select(t => t.Key)
            .Concat(csBank.Mat_Bank.Where(m => m.Value == null).Select(m => m.Key))
            .Concat(csBank.Eff_Bank.Concat(csBank.Other_Bank).Where(t => t.Value is { ChildCount: 0, Components.Count: 0 }).Select(t => t.Key));
        Assert.Empty(missing);
        foreach (var (name, queue) in csBank.Obj_Bank)
            Assert.All(queue, thing => Assert.True(thing is { ActiveSelf: false } && thing.Name == name && thing.Parent == csBank.tr_bank, name));
    }

    [Fact]
    public void Whatever_can_be_taken_or_searched_can_be_outlined()
    {
        string[] unlined = ["Front", "Item_Eff", "Point", "Icon_Ani", "NameText"];
        foreach (var (name, queue) in csBank.Obj_Bank)
        {
            if (!name.StartsWith("Drop_") && !name.StartsWith("InGame_")) continue;
            var parts = queue.Peek().Children.Where(part => !unlined.Contains(part.Name)).SelectMany(part => part.GetAllBelow<Renderer>()).ToArray();
            Assert.NotEmpty(parts);
            Assert.All(parts, part => Assert.True(csBank.Mat_Bank.ContainsKey(part.Material.Name + "_Outline"), $"{name}: {part.Material.Name}"));
        }
    }

    [Fact]
    public void Models_have_the_parts_that_the_tables_ask_for()
    {
        foreach (var (row, weapon) in BaseData.WeaponData)
        {
            if (weapon.type != 2) continue;
            string expected = weapon.lowtype switch { 4 or 5 or 7 => "Laser Reddot Silencer", 6 => "Laser Reddot", 8 => "Laser Silencer", _ => "Laser" };
            foreach (var model in new[] { First("Hand_Weapon_" + row), First("Drop_Weapon_" + row).Need("Obj"), First("Menu_Weapon_" + row) })
            {
                var parts = model.Child(0).Children.Where(part => part.Name is "Reddot" or "Silencer" or "Laser").ToArray();
                Assert.Equal(expected, string.Join(' ', parts.Select(part => part.Name).Order()));
                Assert.All(parts, part => Assert.False(part.ActiveSelf));
            }
        }
        foreach (var (row, thing) in BaseData.ActiveData)
        {
            if (row == 48) continue;
            bool changes = thing.type == 153 || thing.type == 150 && thing.lowtype is 1 or 2 or 3 or 4 or 8 or 16 or 17 or 18 or 22;
            if (thing.type is 150 or 153)
                Assert.Equal((row, changes, changes), (row, First("InGame_ActiveObj_" + row).Find("Empty") != null, First("InGame_ActiveObj_" + row).Find("NonEmpty") != null));
            Assert.Equal((row, thing.type is 154 or 155 or 157 or 158 or 161), (row, First("InGame_ActiveObj_" + row).Find("Icon_Ani")?.Get<ClipPlayer>() != null));
            Assert.Equal((row, thing.type is 154 or 155 or 157 or 158 or 162), (row, First("InGame_ActiveObj_" + row).Find("Point")?.Get<Light>() != null));
        }

        static SceneObject First(string name) => csBank.Obj_Bank[name].Peek();
    }

    [Fact]
    public void Effects_that_play_once_leave_the_scene()
    {
        var playing = csBank.Eff_Bank.Values.Select(effect => Templates.New(effect)).ToArray();
        TestGame.Run(6);
        // The soot of a bomb stays for a while.
        Assert.Equal(["Bomb_2"], playing.Where(effect => effect.Parent != null).Select(effect => effect.Name));
        // No page stops it.
        Time.Keeper = null;
        TestGame.Run(86);
        Assert.All(playing, effect => Assert.True(effect.Parent == null, effect.Name));
    }

    [Fact]
    public void A_zombie_gives_back_every_brain_that_it_had()
    {
        var zombie = csBank.BankInOut("Zombie_1", 2, null)!;
        zombie.Add<csZombie>();
        zombie.Add<csZombieDefence>();
        csBank.BankInOut("Zombie_1", 1, zombie);
        Assert.Null(zombie.Get<csHuman>());
    }
}
