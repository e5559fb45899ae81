using System.Collections;

namespace Tallowmark;

// Receivers that are called already and not written yet. Whoever writes one deletes its line here; the file goes with the last.

public partial class csUI : Component
{
    public void Splash() { }
    public void SplashFailed(string text) { }
    public void SplashEnd() { }
    public void Init() { }
    public void CloudSaveLoad() { }
    public void MapBuildingIn(string code) { }
    public void MapTextureSet() { }
    public void MapMarkerSet() { }
    public void Opening(bool ok_new) { }
    public void ActiveLightning(float strength) { }
    public void ActiveSystemText(string text) { }
    public void PadeAlpha(bool on) { }
    public void PadeOnOff(bool on) { }
    public void PlayerDead() { }
    public void PlayerLostHopeSave() { }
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
