namespace Tallowmark.Tests;

/// <summary>Everything in its place: what must be so at any moment of play, whatever has happened before.</summary>
static class Order
{
    /// <param name="elsewhere">Things of which only the test knows where they are.</param>
    public static void Check(params IEnumerable<string> elsewhere)
    {
        CheckPool();
        // Only now do the lists say where everything is.
        csManager.obj_this.Send("SaveGame");
        CheckPeople();
        CheckThings(elsewhere);
    }

    /// <summary>What lies below the pool waits in exactly one queue, but for sounds that are being played and walls that stand.</summary>
    static void CheckPool()
    {
        var waiting = csBank.Obj_Bank.Values.SelectMany(queue => queue).ToList();
        Assert.Distinct(waiting);
        Assert.All(waiting, thing => Assert.False(thing.Active));
        Assert.Empty(csBank.tr_bank.Children.Where(thing => !thing.Active).Except(waiting));
    }

    static void CheckPeople()
    {
        var people = GameData.MapDic.Values.SelectMany(cell => cell.charlist).Concat(GameData.BuildingDic.Values.SelectMany(building => building.charlist)).ToList();
        Assert.NotEmpty(people);
        Assert.Distinct(people);
        Assert.All(people, id => Assert.NotNull(Use.CCD(id)));
        // Whoever were nowhere would be saved for ever.
        Assert.Empty(GameData.CharDic.Keys.Except(people).Except(["1", "2"]));
    }

    static void CheckThings(IEnumerable<string> elsewhere)
    {
        var things = GameData.MapDic.Values.SelectMany(cell => cell.itemlist)
            .Concat(GameData.BuildingDic.Values.SelectMany(building => building.itemlist))
            .Concat(GameData.ItemDic.Values.Where(item => item.activeinfo != null).SelectMany(item => item.activeinfo!.carryitem))
            .Concat(GameData.CharDic.Values.SelectMany(character => character.humaninfo.carryitem)).ToList();
        Assert.Distinct(things);
        Assert.All(things, id => Assert.True(Use.ItemCheckSimple(id)));
        var watch = Use.GetDI();
        Assert.Empty(GameData.ItemDic.Keys.Except(things).Except(Use.GetSI().Select(drop => drop.num_box)).Except(watch.result)
            .Except([Use.GetBI().shelterbox, Use.GetAd().num_item, GameData.Barricade, GameData.Claymore, watch.minigun, watch.sniper, .. elsewhere]));
    }
}
