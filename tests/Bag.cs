using static Master.GameData.PlayerInfo;

namespace Tallowmark.Tests;

/// <summary>A player in a bare place, with everything in the pool that hands can hold, lay down or put on.</summary>
static class Bag
{
    public static Crowd.Hero New(int seed = 1)
    {
        SmallCity.Bare(seed);
        for (int row = 1; row <= BaseData.WeaponData.Count; row++) csBank.BankObjGet("Weapon/Hand", "Hand_Weapon_" + row, 0);
        for (int row = 1; row <= BaseData.CostumeData.Count; row++) csBank.BankObjGet("Costume/InGame", "Player_" + row, 1);
        Use.GetPI().SetInOut(Outdoors);
        Use.GetEI().time_hour = 12;
        var player = Crowd.Player(Vector3.Zero);
        Use.GetBI().tutorial = 1;
        player.Record.weightmax = 1000;
        Street.Wait(0.1f);
        Street.Told.Clear();
        return player;
    }

    /// <summary>Shows an item in the place as the game does.</summary>
    public static SceneObject Lay(string id, Vector3 at)
    {
        bool box = Use.GID(id)!.itemtype == 4;
        var thing = csBank.BankInOut(Use.ItemBankName(2, id, box ? 4 : 1), 2, null)!;
        thing.SetParent(Crowd.Place.Need("Obj"), keepPose: false);
        thing.Position = at;
        thing.SetActive(true);
        thing.Send(box ? nameof(csActveObj.SetActiveObjNum) : nameof(csDropObj.SetDropObjNum), id);
        return thing;
    }

    public static List<csDropObj> Ground => Crowd.Place.Need("Obj").GetAllBelow<csDropObj>();

    /// <summary>Gives the player a thing without any further ado.</summary>
    public static string Give(this Crowd.Hero player, string id)
    {
        player.Record.carryitem.Add(id);
        return id;
    }
}
