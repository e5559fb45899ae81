namespace Tallowmark.Tests;

public class JourneyTests
{
    const int Item = 2, Door = 5;

    static csManager Manager => csManager.obj_this.Get<csManager>()!;

    static SceneObject Player => csManager.tr_player;

    static SceneObject Centre => csManager.mapinfo[1, 1].map!;

    /// <summary>Street, house, a room behind another door of it, and all the way back: each time to the very door.</summary>
    [Fact]
    public void ThePlayerComesBackToTheDoor()
    {
        SmallCity.Play();
        var streetDoor = AddDoor(Centre, 1, 111, new(10, 0, 12), 90);
        Use.CCDH("1").survivalexp = 11;
        Go(streetDoor);

        string house = csManager.buildinginfo.num_building;
        Assert.Equal((2, house, house), (Use.GetPI().inout, Use.GetPI().building, Use.GetPI().lastdoor));
        Assert.Equal(111, Use.GetBuildingInfo(house)!.index);
        Assert.InRange(Use.CCDH("1").survivalexp, 21, 40);

        var roomDoor = AddDoor(csManager.buildinginfo.building!, 4, 247, new(2, 0, 3), 0);
        string roomDoorId = IdOf(roomDoor);
        Go(roomDoor);
        string room = csManager.buildinginfo.num_building;
        Assert.NotEqual(house, room);
        Assert.Equal(3, Use.GetPI().inout);
        Assert.Equal(Use.GetBuildingInfo(house)!.code, Use.GetBuildingInfo(room)!.code);

        Go(ExitDoor());
        Assert.Equal((2, house), (Use.GetPI().inout, csManager.buildinginfo.num_building));
        Near(DoorOf(csManager.buildinginfo.building!, roomDoorId));

        Go(ExitDoor());
        Assert.Equal((1, ""), (Use.GetPI().inout, Use.GetPI().building));
        Near(streetDoor);
    }

    static SceneObject AddDoor(SceneObject place, int type, int building, Vector3 at, float yaw)
    {
        place.Send("InstanceGen", new object[] { Item, Door, type, building, at, new Vector3(0, yaw, 0) });
        return place.Need("Obj").Children[^1];
    }

    static string IdOf(SceneObject door) => door.Get<csDoorObj>()!.num_myitem;

    static SceneObject DoorOf(SceneObject place, string id) => place.Need("Obj").Children.Single(thing => thing.Get<csDoorObj>()?.num_myitem == id);

    static SceneObject ExitDoor() =>
        csManager.buildinginfo.building!.Need("Obj").Children.First(thing => thing.Get<csDoorObj>() is { } door && Use.GIDD(door.num_myitem).type == 0);

    /// <summary>Stands at a door and presses the door button.</summary>
    static void Go(SceneObject door)
    {
        Player.Position = door.Position;
        TestGame.Run(0.1f);
        TestGame.Ui.Object.Send("PlayerActiveSearchDoor");
        Assert.True(csManager.Travels);
        Finish();
    }

    static void Near(SceneObject door) => Assert.InRange(Vector3.Distance(door.Position, Player.Position), 0, 0.7f);

    /// <summary>Waits for the end of the journey, and sees whether it is a good one.</summary>
    static void Finish(float patience = 60)
    {
        TestGame.RunUntil(() => !csManager.Travels, patience);
        TestGame.Run(1);
        var ui = TestGame.Ui.Object;
        Assert.True(Manager.ok_game && !Manager.ok_mapchange);
        Assert.False(ui.Need<TouchBox>("Root/PadeUI/Sprite_Back").Enabled);
        Assert.Equal(0, ui.Need<Picture>("Root/PadeUI/Sprite_Back").Alpha);
        Assert.False(ui.Need("Root/Loading").Active);

        bool indoors = csManager.buildinginfo.building != null;
        Assert.Equal(indoors ? 1 : 0, Manager.num_trans);
        Assert.Equal(indoors, Use.GetPI().inout is 2 or 3);
        Assert.Equal(indoors ? csManager.buildinginfo.building : Centre, Player.Parent!.Parent);
        Assert.InRange(Player.LocalPosition.Y, -0.5f, 1);
        Assert.True(Player.Get<CapsuleCollider>()!.Enabled && !Player.Get<Body>()!.Kinematic && Player.Get<csPlayer>()!.Enabled);
    }
}
