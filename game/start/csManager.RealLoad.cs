using System.Collections;

namespace Tallowmark;

/// <summary>From the end of the splash to the title: a newer cloud save, the world round the player, the player.</summary>
public partial class csManager
{
    const float CloudPatience = 15;

    public void SecondLoad() => Start(nameof(SecondLoad_Co));

    public void RealLoad(bool ok_cloud) => Start(nameof(RealLoad_Co), ok_cloud);

    IEnumerator SecondLoad_Co()
    {
        bool hasCloud = BaseData.BuildType is BaseData.BUILDTYPE.Android_GooglePlay or BaseData.BUILDTYPE.Android_OneStore && csSave.instace.CheckLogin();
        if (hasCloud) csSave.instace.LoadFromCloud();
        yield return null;
        if (hasCloud)
        {
            double patience = Time.Real + CloudPatience;
            yield return Wait.Until(() => SaveLoad.state_save != 0 || Time.Real > patience);
            if (SaveLoad.state_save == 1 && SaveLoad.save_data.Length > 0)
            {
                SaveLoad.SetCloudDataLoad();
                if (SaveLoad.LoadData.GDBIO.totaltime > Use.GetBI().totaltime)
                {
                    // The player chooses; the answer is "RealLoad".
                    obj_uiboss.Send(nameof(csUI.CloudSaveLoad));
                    yield break;
                }
            }
            yield return null;
        }
        RealLoad(false);
    }

    IEnumerator RealLoad_Co(bool ok_cloud)
    {
        if (ok_cloud)
        {
            ok_new = true;
            SaveLoad.SetCloudDataLoadInit();
            FirstReset();
        }
        BaseData.load_state = "0%";
        yield return Start(nameof(Init_Co));

        BaseData.load_state = "5%";
        // A slow machine makes places when they are needed instead.
        if (time_loading < 14) yield return Stage(obj_bank, nameof(csBank.MapInit));
        BaseData.load_state = "81%";
        yield return Start(nameof(MapLoadingCenterPos_Co));
        BaseData.load_state = "82%";
        yield return Start(nameof(StartMapGen_Co));

        for (int percent = 82; !CellsReady();)
        {
            if (percent < 90) percent++;
            BaseData.load_state = percent + "%";
            yield return null;
        }
        SetSoundOnOff();
        SetMusicOnOff();
        SetQuality();
        BaseData.load_state = "91%";
        yield return Start(nameof(PlayerGen_Co));

        BaseData.load_state = "96%";
        var player = Use.CCDH("1");
        player.GetAmmoZero();
        player.ArrayItem();
        yield return null;
        Start(nameof(RealLoadStart_Co));
    }

    IEnumerator RealLoadStart_Co()
    {
        BaseData.load_state = "98%";
        var player = Use.GetPI();
        if (player.newgame == 1)
        {
            if (player.IsInside) obj_uiboss.Send(nameof(csUI.MapBuildingIn), Use.GetBuildingInfo(player.building)!.code);
            yield return null;
        }
        else
        {
            obj_uiboss.Send(nameof(csUI.MapTextureSet));
            obj_uiboss.Send(nameof(csUI.MapMarkerSet));
        }
        if (Use.GetBI().tutorial != 0) ActiveMusic(new("Main"));
        else
        {
            Object.Add<csTutorial>();
            Object.Send(nameof(csTutorial.TutorialInit));
        }
        BaseData.load_state = "99%";
        obj_uiboss.Send(nameof(csUI.Opening), ok_new);
        yield return null;
        BaseData.load_state = "";
        ok_game = true;
    }

    static bool CellsReady()
    {
        foreach (var cell in mapinfo)
            if (cell.map?.Get<csMap>() is { ok_loading: false }) return false;
        return true;
    }
}
