using System.Collections;

namespace Tallowmark;

// Receivers that are called already and not written yet. Whoever writes one deletes its line here; the file goes with the last.

public partial class csUI : Component
{
    // start-up, title, covers
    public void Splash() { }
    public void SplashFailed(string text) { }
    public void SplashEnd() { }
    public void CloudSaveLoad() { }
    public void Opening(bool ok_new) { }
    public void PadeAlpha(bool on) { }
    public void PadeOnOff(bool on) { }
    public void ActiveSystemText(string text) { }
    IEnumerator SystemTextAuto_Co() { yield break; }
    void SetOption() { }

    // HUD, input, effects, saving, death
    void DoorButtonOnOff(bool on) { }
    void BuffInfo(int slot) { }
    public void ActiveLightning(float strength) { }
    public void PlayerDead() { }
    public void PlayerLostHopeSave() { }

    // item panels
    IEnumerator InventoryObjRot_Co() { yield break; }
    IEnumerator BoxObjRot_Co() { yield break; }
    void InventoryItem(int cell) { }
    void BoxItem(int cell) { }
    void VendingGet(int row) { }
    void DefenceItemGet(int row) { }

    // journal, missions, map
    void JournalChoice(int category) { }
    void JournalList(int key) { }
    void AchievementChoice(int category) { }
    public void MapBuildingIn(string code) { }
    public void MapTextureSet() { }
    public void MapMarkerSet() { }
}

public partial class csHuman
{
    // The fight.
    public void Blood(Vector3 place) { }
    void GunFire() { }
    void GunReload() { }
    void ZombieFire() { }

    // The hands.
    void SetWeaponPos() { }
    protected void WeaponGen() { }
    protected void WeaponInput() { }
    protected void WeaponOutput() { }
    void QuickWeaponOut(int slot) { }
    void QuickWeaponChange() { }
    void GunLaser() { }
}

public partial class csPlayer
{
    void MentalBreak() { }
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

    SceneObject? BuildingGen(string building) => null;
    void PosCheck() { }
}

// What people and the dead have in mind. Each is bound like the player and lives by the shared rules.
public partial class csNormal : csHuman { }
public partial class csOutlaw : csHuman { }
public partial class csSoldier : csHuman { }
public partial class csZombie : csHuman { }
public partial class csTrader : csHuman { }
public partial class csZombieDefence : csHuman { }
