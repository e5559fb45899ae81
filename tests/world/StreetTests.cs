namespace Tallowmark.Tests;

public class StreetTests
{
    /// <summary>Ten cells with turns: the nine round the player are always the right ones, and nothing stays behind.</summary>
    [Fact]
    public void The_block_follows_the_player()
    {
        SmallCity.Enter();
        Check(0, 0);
        // Who is held learns nothing by the seconds: what comes is for what was discovered.
        csManager.obj_player.Send(nameof(csPlayer.SetStop));
        var learned = (Use.CCDH("1").survivallevel, Use.CCDH("1").survivalexp);

        var (x, z) = (0, 0);
        foreach (var (dx, dz) in ((int, int)[])[(1, 0), (1, 0), (0, 1), (0, 1), (-1, 0), (0, 1), (1, 0), (0, -1), (0, -1), (-1, 0)])
        {
            Walk(dx, dz);
            Check(x += dx, z += dz);
        }
        Order.Check();
        Assert.True((Use.CCDH("1").survivallevel, Use.CCDH("1").survivalexp).CompareTo(learned) > 0);
    }

    /// <summary>Some cells are only scenery: the block goes round them, and never stands over one.</summary>
    [Fact]
    public void The_block_goes_round_closed_cells()
    {
        SmallCity.Enter();
        BaseData.MapList[csManager.CellId(SmallCity.Middle + 1, SmallCity.Middle)].mapnum = 1300;
        var centre = csManager.mapinfo[1, 1].map!.Position;
        csManager.tr_player.Position = centre + new Vector3(62, 0, 0);
        TestGame.Run(4);
        Check(0, 0);
        csManager.tr_player.Position = centre + new Vector3(62, 0, 40);
        TestGame.Run(4);
        Check(0, 1);
    }

    /// <summary>Whoever hunts the player over a border must not vanish with the cell that stays behind.</summary>
    [Fact]
    public void People_belong_to_the_cell_in_which_they_are()
    {
        SmallCity.Enter();
        var centre = csManager.mapinfo[1, 1].map!;
        var person = csManager.obj_fieldboss.GetAllBelow<csBrain>().First(person => person.obj_map != centre && person.Object.Get<CapsuleCollider>()!.Enabled);
        person.Object.Position = centre.Position + new Vector3(5, 0, 5);
        TestGame.Run(0.1f);
        Assert.Equal((centre, centre), (person.obj_map, person.Object.Parent!.Parent));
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
        foreach (var follower in (SceneObject[])[csManager.tr_camerasys, csManager.obj_this.Need("Game/Listener")])
            Assert.InRange(Vector3.Distance(follower.Position, csManager.tr_player.Position), 0, 3);
    }

    static void Check(int x, int z)
    {
        for (int i = 0; i < 3; i++)
            for (int j = 0; j < 3; j++)
            {
                var record = csManager.mapinfo[i, j];
                var cell = record.map!.Get<csMap>()!;
                Assert.Equal(csManager.CellId(SmallCity.Middle + x + i - 1, SmallCity.Middle + z + j - 1), cell.num_mymap);
                Assert.True(cell.ok_loading);
                Assert.Equal(new Vector3(100 * (i - 1), 0, 100 * (j - 1)), record.map.Position - csManager.mapinfo[1, 1].map!.Position);
            }
        Assert.Equal(9, csManager.obj_fieldboss.ChildCount);
        Assert.Equal(csManager.mapinfo[1, 1].map, csManager.tr_player.Parent!.Parent);
    }
}
