using static Master.GameData.WeaponData;

namespace Tallowmark;

/// <summary>What comes out of a weapon or of clothes to be used again: parts, and cartridges.</summary>
public partial class csPlayer
{
    /// <summary>The gesture that goes with the work.</summary>
    public void BenchWork() => ani_this.SetTrigger("Work_t");

    /// <summary>At a workbench, after the work.</summary>
    public void InputItemDisassemble(string id)
    {
        EmptyMagazine(id);
        TakeApart(id, PartsIn(Use.GID(id)));
        SettleBag();
    }

    /// <summary>With bare hands.</summary>
    public void InputItemDisassembleInstance(string id)
    {
        EmptyMagazine(id);
        TakeApart(id, 1);
        SettleBag();
    }

    /// <summary>At a workbench: the better a thing is preserved, the more there is in it.</summary>
    public static int PartsIn(GameData.ItemInfo? item) => item switch
    {
        { weaponinfo: { } weapon } => (int)MathF.Ceiling(weapon.durathis * 0.001f) + 1,
        { costumeinfo: { } costume } => (int)MathF.Ceiling(costume.durathis * 0.0002f) + 1,
        _ => 0,
    };

    void TakeApart(string id, int count)
    {
        var item = Use.GID(id);
        // What is worn or grown on can't be taken apart.
        if (item == null || id == Human.usecostume || item.weaponinfo is { type: Hands or Claws }) return;
        FreeSlots(id);
        Human.LeaveItem(id);
        Use.GIDR(id);
        if (item.itemtype is not (GameData.Weapon or GameData.Costume)) return;

        var parts = GameData.NewStack(item.itemtype == GameData.Weapon ? Ware.WeaponKit : Ware.ClothesKit, count);
        TellGot($"{Use.GetLocal(Use.GIDU(parts).name)} {count}");
        ItemGet(parts);
    }

    // ---- cartridges

    public void InputUnLoad(string id)
    {
        PlaySound("WeaponUnload", follow: true);
        GunUnLoad(id);
    }

    /// <summary>Takes the cartridges out of a gun into the bag.</summary>
    void GunUnLoad(string id)
    {
        StopHands();
        var gun = Use.GIDW(id);
        if (gun.maginammo > 0) Human.GetItem(GameData.NewStack(GameData.AmmunitionRow(gun.ammo), gun.maginammo));
        gun.maginammo = 0;
        SettleBag();
    }

    void EmptyMagazine(string id)
    {
        if (Use.GID(id) is { weaponinfo.maginammo: > 0 }) GunUnLoad(id);
    }
}
