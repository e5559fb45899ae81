namespace Tallowmark.Tests;

public class StreetTests
{
    /// <summary>Ten cells with turns: the nine round the player are always the right ones, and nothing stays behind.</summary>
    [Fact]
    public void TheBlockFollowsThePlayer()
    {
        SmallCity.Enter();
        Check(0, 0);

        var (x, z) = (0, 0);
        foreach (var (dx, dz) in ((int, int)[])[(1, 0), (1, 0), (0, 1), (0, 1), (-1, 0), (0, 1), (1, 0), (0, -1), (0, -1), (-1, 0)])
        {
            Walk(dx, dz);
            Check(x += dx, z += dz);
        }
        CheckPool();
        CheckBelongings();
    }

    static void Walk(int dx, int dz)
    {
        var centre = csManager.mapinfo[1, 1];
        var (x, z) = (centre.map_x + dx, centre.map_z + dz);
        TestGame.RunUntil(() =>
        {
            csManager.tr_player.Position += new Vector3(dx, 0, dz) * 0.5f;
            return (centre.map_x, centre.map_z) == (x, z);
        }, 10);
        TestGame.Run(1);
    }

    static void Check(int x, int z)
    {
        List<string> live = [];
        for (int i = 0; i < 3; i++)
            for (int j = 0; j < 3; j++)
            {
                var record = csManager.mapinfo[i, j];
                var cell = record.map!.Get<csMap>()!;
                Assert.Equal(csManager.CellId(SmallCity.Middle + x + i - 1, SmallCity.Middle + z + j - 1), cell.num_mymap);
                Assert.True(cell.ok_loading);
                Assert.Equal(new Vector3(100 * (i - 1), 0, 100 * (j - 1)), record.map.Position - csManager.mapinfo[1, 1].map!.Position);
                live.Add(cell.num_mymap);
            }
        Assert.Equal(9, csManager.obj_fieldboss.ChildCount);
        Assert.Equal(csManager.mapinfo[1, 1].map, csManager.tr_player.Parent!.Parent);
    }

    /// <summary>What lies below the pool waits in exactly one queue, but for sounds that are being played.</summary>
    static void CheckPool()
    {
        var waiting = csBank.Obj_Bank.Values.SelectMany(queue => queue).ToList();
        Assert.Distinct(waiting);
        Assert.All(waiting, thing => Assert.False(thing.Active));
        Assert.Empty(csBank.tr_bank.Children.Where(thing => thing.Get<csAudio>() == null).Except(waiting));
    }

    /// <summary>After a save everything is in one place only.</summary>
    static void CheckBelongings()
    {
        csManager.obj_this.Send("SaveGame");
        var people = GameData.MapDic.Values.SelectMany(cell => cell.charlist).ToList();
        Assert.Distinct(people);
        Assert.NotEmpty(people);

        var things = GameData.MapDic.Values.SelectMany(cell => cell.itemlist)
            .Concat(GameData.ItemDic.Values.Where(item => item.activeinfo != null).SelectMany(item => item.activeinfo.carryitem))
            .Concat(GameData.CharDic.Values.SelectMany(character => character.humaninfo.carryitem)).ToList();
        Assert.Distinct(things);
        Assert.All(things, id => Assert.True(Use.ItemCheckSimple(id)));
    }
}
