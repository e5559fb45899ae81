namespace Tallowmark;

/// <summary>Quality and window, on the small panels beside the options. A first tap selects, a second one confirms.</summary>
public partial class csUI
{
    SceneObject obj_graphicsub, obj_displaysub;

    /// <summary>Selected and not yet confirmed.</summary>
    public int num_graphicsave, num_displaysave;

    // ---- quality

    void SwitchQuality()
    {
        num_graphicsave = Use.GetBI().quality;
        obj_graphicsub.SetActive(true);
        SwitchQualitySet();
    }

    void SwitchQualitySet()
    {
        Mark(obj_graphicsub, 4, num_graphicsave);
        obj_graphicsub.Need<Label>("Label_In").Text = Use.GetLocal(858 + num_graphicsave);
    }

    void GraphicOptionActiveUI(int num_temp)
    {
        if (num_temp != num_graphicsave)
        {
            num_graphicsave = num_temp;
            SwitchQualitySet();
            return;
        }
        Change(() => Use.GetBI().SetQuality(num_temp));
        csManager.obj_this.Send(nameof(csManager.SetQuality));
        SwitchQualityClose();
    }

    void SwitchQualityClose() => obj_graphicsub.SetActive(false);

    // ---- window

    void SwitchDisplay()
    {
        num_displaysave = Use.GetBI().display;
        obj_displaysub.SetActive(true);
        SwitchDisplaySet();
    }

    void SwitchDisplaySet()
    {
        Mark(obj_displaysub, 3, num_displaysave);
        obj_displaysub.Need<Sprite>("FullScreen/Sprite_Front").Enabled = Use.GetBI().displayfull != 0;
    }

    void DisplayOptionActiveUI(int num_temp)
    {
        if (num_temp == 3)
        {
            SwitchFullScreen();
            SwitchDisplaySet();
        }
        else if (num_temp != num_displaysave)
        {
            num_displaysave = num_temp;
            SwitchDisplaySet();
        }
        else
        {
            Change(() => SetWindow(num_temp));
            ApplyDisplay();
            SwitctDisplayClose();
        }
    }

    void SwitctDisplayClose() => obj_displaysub.SetActive(false);

    static void Mark(SceneObject panel, int count, int chosen)
    {
        for (int i = 0; i < count; i++) panel.Need<Sprite>($"Option_{i}/Sprite_Back").Color = color_set[i == chosen ? 1 : 3];
    }

    // ---- both here and before the first game

    static void SwitchFullScreen()
    {
        Use.GetBI().SetDisplayFull();
        Prefer("DisplayOptionFull", Use.GetBI().displayfull);
        SaveLoad.SaveBi();
        ApplyDisplay();
    }

    static void SetWindow(int size)
    {
        Use.GetBI().SetDisplay(size);
        Prefer("DisplayOption", size);
    }

    static void Prefer(string name, int value)
    {
        Preferences.Set(name, value);
        Preferences.Save();
    }

    static void ApplyDisplay()
    {
        csManager.obj_this.Send("SetDisplay");
        csManager.obj_this.Send(nameof(csManager.SetQuality));
    }
}
