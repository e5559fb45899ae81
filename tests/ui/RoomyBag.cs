namespace Tallowmark.Tests;

/// <summary>Stories of a player who can carry everything, and to whom no panel needs to be explained.</summary>
public abstract class RoomyBag
{
    protected readonly csUI ui;
    protected readonly GameData.HumanData player;

    protected RoomyBag()
    {
        SmallCity.Play();
        ui = TestGame.Ui;
        Use.GetBI().helpsub.AsSpan().Fill(1);
        player = Use.CCDH("1");
        player.weightmax = 1000;
        Use.GIDC(player.usecostume).carrymax = 20;
    }

    protected string Carry(string item)
    {
        player.carryitem.Add(item);
        return item;
    }
}
