namespace Tallowmark;

/// <summary>The save page.</summary>
public partial class csUI
{
    public bool ok_save;
    SceneObject obj_save, obj_savesub, obj_saveloginsub, obj_savingsub;

    /// <summary>The last save that was asked for has ended.</summary>
    public bool ok_saving;

    void BindSave()
    {
        obj_savesub = obj_save.Need("SaveSub");
        obj_saveloginsub = obj_save.Need("CloudSub");
        obj_savingsub = obj_save.Need("SavingSub");
    }
}
