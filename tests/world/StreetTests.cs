namespace Tallowmark.Tests;

public class StreetTests
{
    /// <summary>Ten cells with turns: the nine round the player are always the right ones, and nothing stays behind.</summary>
    [Fact]
    public void The_block_follows_the_player()
    {
        SmallCity.Enter();
        Check(0, 0);

        var (x, z) = (0, 0);
        foreach (var (dx, dz) in ((int, int)[])[(1, 0), (1, 0), (0, 1), (0, 1), (-1, 0), (0, 1), (1, 0), (0, -1), (0, -1), (-1, 0)])
        {
            Walk(dx, dz);
            Check(x += dx, z += dz);
        }
        Order.Check();
    }

    /// <summary>A lamp that was met by day comes on after nightfall, and goes out in the morning.</summary>
    [Fact]
    public void Lamps_follow_the_clock()
    {
        SmallCity.Enter();
        Use.GetEI().time_day = 18.5f * 3600;
        TestGame.Run(1);
        var lamp = Kit.Node("Light").With<Light>().With<csLight>(light => light.obj = csLight.Obj.StreetLamp);
        lamp.Parent = csManager.mapinfo[1, 1].map!.Need("Light");
        lamp.Send("Active", true);
        TestGame.Run(60);
        Assert.False(lamp.Get<Light>()!.Enabled);

        Use.GetEI().time_day = 20 * 3600 - 1;
        TestGame.RunUntil(() => lamp.Get<Light>()!.Enabled, 41);
        Use.GetEI().time_day = 4 * 3600 - 1;
        TestGame.RunUntil(() => !lamp.Get<Light>()!.Enabled, 31);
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
}
