namespace Tallowmark;

/// <summary>Quality and window, on the small panels beside the options. A first tap selects, a second one confirms.</summary>
public partial class csUI
{
    /// <summary>Selected and not yet confirmed.</summary>
    public int num_graphicsave, num_displaysave;

    // ---- quality

    void SwitchQuality()
    {
        num_graphicsave = Use.GetBI().quality;
        ShowSide(obj_graphicsub);
        SwitchQualitySet();
    }

    void SwitchQualitySet()
    {
        Mark(obj_graphicsub, 4, num_graphicsave);
        obj_graphicsub.Need<Label>("Label_In").Text = Use.GetLocal(Text.LowPicture + num_graphicsave);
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

    void SwitchQualityClose() => ShowSide(null);

    // ---- window

    void SwitchDisplay()
    {
        num_displaysave = csManager.WindowSize;
        ShowSide(obj_displaysub);
        SwitchDisplaySet();
    }

    void SwitchDisplaySet() => ShowWindow(obj_displaysub, num_displaysave);

    void DisplayOptionActiveUI(int num_temp)
    {
        if (num_temp == 3)
        {
            SwitchFullScreen();
            SwitchDisplay();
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

    void SwitctDisplayClose() => ShowSide(null);

    // ---- both here and before the first game

    static void ShowWindow(SceneObject panel, int size)
    {
        Mark(panel, 3, size);
        for (int i = 0; i < 3; i++)
        {
            var option = panel.Need($"Option_{i}");
            option.Need<TouchBox>("").Enabled = csManager.WindowFits(i);
            option.Need<Label>("Label").Alpha = csManager.WindowFits(i) ? 1 : .35f;
        }
        panel.Need<Sprite>("FullScreen/Sprite_Front").Enabled = Use.GetBI().displayfull != 0;
    }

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
        csManager.obj_this.Send(nameof(csManager.SetDisplay));
        csManager.obj_this.Send(nameof(csManager.SetQuality));
    }
}
