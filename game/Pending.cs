using System.Collections;

namespace Tallowmark;

// Receivers that are called already and not written yet. Whoever writes one deletes its line here; the file goes with the last.

public partial class csUI : Component
{
    // Pages of the menu: they open and close and show nothing yet.
    void InventoryOpen() => obj_inven.SetActive(ok_inven = true);
    void GoDefenseOpen() => obj_godefense.SetActive(ok_godefense = true);

    // Item panels.
    IEnumerator InventoryObjRot_Co() { yield break; }
    IEnumerator BoxObjRot_Co() { yield break; }
    void InventoryItem(int cell) { }
    void BoxItem(int cell) { }
    void VendingGet(int row) { }
    void DefenceItemGet(int row) { }
    void PlayerInventoryInfoReset() { }
    void CarryMaxUpdate() { }
    void CarryUpdate() { }
    void CarryInfoUpdate() { }
    void BoxReset() { }
    void BoxCarry() { }
    void BoxCarryInfoEmpty() { }
    void PlayerCountOk() { }
    void TradeDeal() { }

    // Panels of world objects.
    void SleepStateUpdate() { }
    void SleepOk() { }
    void SubwayStateUpdate() { }
    void SubwayOk() { }
    void BenchInfoTextUpdate() { }
    void AmmoProductionInfoText() { }
    void AmmoDecompositionInfoText() { }
    void BombBenchInfoText() { }
    void AdCheck() { }
    void AdViewUpdate() { }
    void AdActive() { }
    void SecretUpdate() { }
    void SecretOk() { }
    void HackingUpdate() { }
    void HackingStart() { }

    // Journal, missions, map.
    void JournalChoice(int category) { }
    void JournalList(int key) { }
    void JournalChoiceReset() { }
    void JournalListReset() { }
    void AchievementChoice(int category) { }
    void AchievementChoiceReset() { }
    void AchievementListReset() { }
    static string GetAchievementEffectLocal(int effect, int level) => "";
    void MissionListReset() { }
    void MissionTitle(object[] order) { }
    void MissionCompassUpdate() { }
    void MissionCompassActive() { }
    void CutSceneClose() { }
    void TutorialClose() { }
    void SpotScreenClose() { }

    // Defence mode.
    void DefenceInit() { }
    void GoDefense() { }
    void DefencStart() { }
    void DefenceQuit() { }
    void DefenceUpgradeClose() { }
    void DefenceResultClose() { }
    void PlayerDefenceStopGoRoom() { }
    void PlayerDefenceResetOk() { }
    void StateUpdateDefence() { }
    void QuickSlotUpdateDefence() { }
    void UseQuickItemDefence(int slot) { }

    /// <summary>What closing a story scene does, as far as it exists.</summary>
    void EndScene(int scene)
    {
        Time.Scale = 1;
        num_uistate = 3;
        BaseUIActive();
        if (scene != FirstScene) return;
        GameData.MissionInit(501001);
        MissionTitle([501001, true]);
        if (Use.GetBI().firstgame != 0) return;
        MessageOpen(3);
        Use.GetBI().SetFirstGame();
        SaveLoad.SaveBi();
    }
}

/// <summary>Teaches the first steps; -1 before it has begun.</summary>
public class csTutorial : Component
{
    public int num_stat = -1;
}

public partial class csHuman
{
    // The hands.
    void SetWeaponPos() { }
    protected void WeaponGen() { }
    protected void WeaponInput() { }
    protected void WeaponOutput() { }
    protected void QuickWeaponOut(int slot) { }
    void QuickWeaponChange() { }
    void GunLaser() { }
}

public partial class csPlayer
{
    /// <summary>Goes for what a tap or a search has found. Until all of it is written: attacks enemies.</summary>
    void MoveActive()
    {
        if (obj_hitsave == null || !list_hit.Contains(obj_hitsave.Tag)) return;
        obj_target = obj_hitsave;
        this_action = Weapon.type == 2 ? ActionState.Gun : ActionState.Melee;
        this_actionsub = ActionStateSub.ReadyWeapon;
        timing_output = timing_nowmoving = 0;
        WeaponOutput();
    }
}

public partial class csManager
{
    public class BuildingInfo
    {
        public string num_building = "";
        public SceneObject? building;

        public void Reset() => (num_building, building) = ("", null);
        public void SetNum(string id) => num_building = id;
        public void SetBuildingObj(SceneObject? interior) => building = interior;
    }

    public static readonly BuildingInfo buildinginfo = new();

    /// <summary>There is no tutorial yet: the game begins at once.</summary>
    void ActiveTutoFirst()
    {
        Time.Scale = 1;
        obj_uiboss.Send(nameof(csUI.GameStart));
    }

    /// <summary>No story scene can be read yet: each is over as soon as it begins.</summary>
    void CutSceneActive(int scene)
    {
        GameData.JournalInit(scene);
        obj_uiboss.Send("EndScene", scene);
    }

    SceneObject? BuildingGen(string building) => null;
    void PosCheck() { }
}

public partial class csZombieDefence : csHuman { }

// On the templates already: what is thrown, laid down or blown up.
public partial class csBomb : Component { }
public partial class csSignal : Component { }
public partial class csUsePro : Component { }
public partial class csDestroyObj : Component { }
