using System.Collections;

namespace Tallowmark;

/// <summary>Saved games in the cloud, where there is a service for them: the question at the start, the copy of each save, and the account.</summary>
public partial class csUI
{
    /// <summary>These builds can keep the run in the cloud, too.</summary>
    static bool HasCloud => BaseData.BuildType is BaseData.BUILDTYPE.Android_GooglePlay or BaseData.BUILDTYPE.Android_OneStore;

    /// <summary>The player is asked whether to take a newer saved game of the cloud.</summary>
    public bool ok_cloud;

    // ---- at the start

    public void CloudSaveLoad() => ShowCloudQuestion(true);

    public void CloudSaveLoadOk() => AnswerCloud(take: true);

    public void CloudSaveLoadNo() => AnswerCloud(take: false);

    void AnswerCloud(bool take)
    {
        ShowCloudQuestion(false);
        csManager.obj_this.Send(nameof(csManager.RealLoad), take);
    }

    void ShowCloudQuestion(bool on)
    {
        ok_cloud = on;
        obj_loading.Need("BackUp").SetActive(on);
    }

    // ---- the copy

    IEnumerator Upload_Co()
    {
        var image = SaveLoad.CloudImage();
        int packed = 0;
        var packer = Worker.Start(() => packed = SaveLoad.SetCloudData(image));
        while (!packer.Stopped) yield return null;
        if (packed == 1)
        {
            csSave.instace.SaveToCloud();
            while (SaveLoad.state_save == 0) yield return null;
        }
        if (packed != 1 || SaveLoad.state_save != 1) MessageOpen(Popup.CopyFailed);
    }

    // ---- the account

    void ShowAccount()
    {
        if (!HasCloud) return;
        bool signedIn = csSave.instace.CheckLogin();
        obj_savesub.Need<Label>("Button_Login/Label").Color = color_set[signedIn ? Green : Grey];
        obj_saveloginsub.Need<Label>("Label_In").Text = Use.GetLocal(signedIn ? Text.SignedIn : Text.SignedOut);
        obj_saveloginsub.Need<Label>("Button_Ok/Label_In").Text = Use.GetLocal(signedIn ? Text.SignOut : Text.SignIn);
    }

    void PlayerCloudSaveOpen()
    {
        if (!HasCloud) return;
        obj_saveloginsub.SetActive(true);
        ShowAccount();
    }

    void PlayerCloudSaveClose() => obj_saveloginsub.SetActive(false);

    void PlayerCloudLoginOk()
    {
        if (!HasCloud) return;
        if (csSave.instace.CheckLogin()) csSave.instace.LogOut();
        else Start(nameof(PlayerCloudLoginOk_Co));
    }

    IEnumerator PlayerCloudLoginOk_Co()
    {
        LoadingOnOff(true, false);
        csSave.instace.Login();
        while (SaveLoad.state_save == 0) yield return null;
        if (SaveLoad.state_save != 1) MessageOpen(Popup.SignInFailed);
        LoadingOnOff(false, false);
    }
}
