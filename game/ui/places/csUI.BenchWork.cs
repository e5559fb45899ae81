namespace Tallowmark;

/// <summary>What the workbench's buttons do. Each asks again what its card has promised.</summary>
public partial class csUI
{
    const int Remodel = 1, Improve = 2;

    GameData.ItemInfo OnBench => Use.GID(num_benchthisitem)!;

    (float Left, float Whole) Durability => OnBench.weaponinfo is { } weapon ? (weapon.durathis, weapon.dura) : (OnBench.costumeinfo!.durathis, OnBench.costumeinfo!.dura);

    bool IsWreck => OnBench.costumeinfo is { hm: GameData.CostumeData.Rags };

    int Kits => OnBench.weaponinfo != null ? Ware.WeaponKit : Ware.ClothesKit;

    // ---- repair

    float RepairRisk => GameData.RepairRisk(OnBench, Player.state_dexterity);

    bool MayRepair => !IsWreck && Player.UnitsOf(Kits) > 0 && (int)Durability.Left < (int)Durability.Whole;

    void RepairOk()
    {
        if (!MayRepair) return;
        bool weapon = OnBench.weaponinfo != null;
        if (Rand.Range(0f, 100) < RepairRisk * 100)
        {
            ActiveSystemText(Use.GetLocal(weapon ? Text.WeaponLost : Text.ClothesLost));
            if (weapon) RepairFail();
            else Wreck();
            return;
        }
        Player.Pay((Kits, 1));
        Use.SetRepairItem(num_benchthisitem, Player.state_dexterity);
        PlayHere(weapon ? "RepairWeapon" : "RepairCloth");
        ActiveSystemText(Use.GetLocal(weapon ? Text.WeaponRepaired : Text.ClothesRepaired));
        csPlayer.TellUse(Kits);
        csHuman.Count(Deed.Repair);
        csManager.RefreshPlayer();
        BenchInfoText();
    }

    /// <summary>A weapon falls apart.</summary>
    void RepairFail()
    {
        csManager.obj_player.Send(nameof(csPlayer.InputItemDisassemble), num_benchthisitem);
        csHuman.Count(Deed.TakenApart);
        LayOnBench(Player.usecostume);
    }

    void Wreck()
    {
        OnBench.costumeinfo!.Wreck();
        csManager.RefreshPlayer();
        LayOnBench(num_benchthisitem);
        inventoryCard.Clear();
    }

    // ---- taking apart

    bool MayTakeApart => num_benchthisitem != Player.usecostume;

    void DisassembleOk()
    {
        if (!MayTakeApart) return;
        if (num_disassamcount == 0)
        {
            num_disassamcount = 1;
            ActiveSystemText(Use.GetLocal(Text.PressAgain));
            PlayHere("Button_1");
            return;
        }
        TellTakenApart(num_benchthisitem);
        csManager.obj_player.Send(nameof(csPlayer.InputItemDisassemble), num_benchthisitem);
        LayOnBench(Player.usecostume);
    }

    // ---- remodelling and improving

    /// <summary>Kits that work on a weapon of a row costs.</summary>
    public static int WeaponRemodelCount(int num_type, int num_index) =>
        Costs(num_type, BaseData.WeaponData.GetValueOrDefault(num_index) is { } row ? (row.remodel, row.improve) : default);

    public static int ClothRemodelCount(int num_type, int num_index) =>
        Costs(num_type, BaseData.CostumeData.GetValueOrDefault(num_index) is { } row ? (row.remodel, row.improve) : default);

    static int Costs(int work, (int Remodel, int Improve) row) => work switch { Remodel => row.Remodel, Improve => row.Improve, _ => 1 };

    int KitsFor(int work) => OnBench.weaponinfo is { } weapon ? WeaponRemodelCount(work, weapon.index) : ClothRemodelCount(work, OnBench.costumeinfo!.index);

    /// <summary>Also what costs nothing needs a kit at hand.</summary>
    bool MayRework(int work) => !IsWreck && Player.UnitsOf(Kits) >= Math.Max(1, KitsFor(work));

    void RemodelOk() => Rework(Remodel, Use.SetRemodelItem);

    void ImproveOk() => Rework(Improve, Use.SetImproveItem);

    void Rework(int work, Action<string, int> change)
    {
        if (!MayRework(work)) return;
        bool weapon = OnBench.weaponinfo != null;
        PlayHere(weapon ? "RepairWeapon" : "RepairCloth");
        Player.Pay((Kits, KitsFor(work)));
        change(num_benchthisitem, Player.state_dexterity / GameData.SkillStep);
        csManager.RefreshPlayer();
        // Everywhere it is seen it may have other parts now.
        QuickSlotUpdateReset();
        csManager.obj_player.Send(nameof(csPlayer.InputRefit), num_benchthisitem);
        inventoryCard.Clear();
        CarryUpdateItem(num_benchthisitem);
        LayOnBench(num_benchthisitem);
        var drawn = work == Remodel ? benchCard.Name : benchCard.Fitted;
        ActiveSystemText(drawn == "" ? Use.GetLocal(Text.NoNewFittings) : $"{Use.GetLocal((weapon ? Text.NewWeaponQuality : Text.NewClothesQuality) + work - 1)}: {drawn}");
    }
}
