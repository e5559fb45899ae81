using static Tallowmark.csHuman;

namespace Tallowmark.Tests;

public class DeathTests
{
    readonly Crowd.Hero player;

    public DeathTests()
    {
        Crowd.New();
        player = Crowd.Player(new(0, 0, -5));
        Use.GetBI().tutorial = 1;
        player.Record.survivalexpnext = 100_000;
    }

    static GameData.HumanData Of(csHuman who) => Use.CCDH(who.num_mychar);

    static void Hit(csHuman who, float damage, string kind = "Gun", string weapon = "", SceneObject? by = null, bool critical = false) =>
        who.Object.Send(nameof(csHuman.AttackHit), new object[] { kind, by ?? csManager.obj_player, weapon, damage, critical });

    static string[] Boxes => [.. Crowd.Place.Need("Obj").Children.Select(box => GameData.ItemDic.First(item => item.Value is { itemtype: 4, activeinfo.index: 17 or 38 }).Key)];

    [Fact]
    public void Somebody_dies_once()
    {
        var zombie = Crowd.Person<csZombie>(Vector3.Zero, kind: 5);
        zombie.Object.LookAt(player.Object.Position);
        (Of(zombie).life, Of(zombie).lifewound, Of(zombie).gunreg) = (50, 50, 0);
        Hit(zombie, 30);
        Assert.Equal(20, Of(zombie).life);
        var things = Of(zombie).carryitem.ToArray();
        Hit(zombie, 30);
        Hit(zombie, 30);
        zombie.Object.Send("InstanceDead", "Null");
        Assert.Equal(ActionState.Dead, zombie.this_action);
        Assert.Null(Use.CCD(zombie.num_mychar));
        Assert.Equal(70, player.Record.survivalexp);

        var box = Assert.Single(Boxes);
        Assert.NotEmpty(things);
        // Whatever the zombie had is in the box or nowhere.
        Assert.All(things, thing => Assert.Equal(Use.GIDA(box).carryitem.Contains(thing), Use.ItemCheckSimple(thing)));
    }
}
