namespace Tallowmark;

/// <summary>
/// The terminal's number game. Sixteen keys show numbers, which must be pressed in order; each that is pressed gives way to one of
/// those to come. Who wins against the clock opens the lower bunker; from then on one plays for the best time.
/// </summary>
public partial class csUI
{
    const int Keys = 16;

    public bool ok_hacking => obj_hacking.ActiveSelf;

    /// <summary>The bunker is open, the player plays for the best time.</summary>
    public bool ok_hackingbest;

    /// <summary>Numbers are dealt, until the board is cleared; the clock runs and keys count.</summary>
    public bool ok_hackingstart, ok_hackstartreal;

    /// <summary>How many numbers there are, and the next one to press.</summary>
    public int num_hacking, num_hackingthis;
    public float timer_hacking;

    SceneObject obj_hacking;
    Label lab_hackingtimer, lab_hackingbest;
    readonly SceneObject[] obj_hackingbutton = new SceneObject[Keys + 1];

    /// <summary>What each key shows, 0 for nothing, and what is still to be dealt.</summary>
    public readonly int[] num_hackingbutton = new int[Keys + 1];
    readonly List<int> list_hackingnum = [];

    void BindHacking()
    {
        obj_hacking = AddPage("Hacking", Side.Right, draw: HackingUpdate, ok: HackingStart, closed: HackingLeave);
        for (int i = 1; i <= Keys; i++) obj_hackingbutton[i] = obj_hacking.Need("HackingSub/Hacking_" + i);
        (lab_hackingtimer, lab_hackingbest) = (obj_hacking.Need<Label>("Label_Time"), obj_hacking.Need<Label>("Label_TimeBest"));
    }

    void HackingLeave()
    {
        ok_hackstartreal = false;
        LeaveObject();
    }

    void HackingOpen()
    {
        ok_hackingbest = Use.isMBOpen("LaboHacking");
        num_hacking = ok_hackingbest ? 32 : 24;
        ClearBoard();
    }

    void ClearBoard()
    {
        ok_hackingstart = ok_hackstartreal = false;
        for (int key = 1; key <= Keys; key++) ShowKey(key, 0);
        ShowStart(dealt: false);
        lab_hackingtimer.Text = Use.GetLocal(Text.PressStart);
        ShowBest();
    }

    /// <summary>The button deals the numbers, or clears them away.</summary>
    void ShowStart(bool dealt)
    {
        obj_hacking.Need<Sprite>("Button_Ok/Sprite_Front").Color = color_set[dealt ? Green : Red];
        obj_hacking.Need<Label>("Button_Ok/Caption").Text = Use.GetLocal(dealt ? Text.Clear : Text.Start);
    }

    void ShowBest() => lab_hackingbest.Text = ok_hackingbest ? Clock(Text.BestTime, Use.GetBI().hackingtime) : "";

    static string Clock(int caption, float seconds) => $"{Use.GetLocal(caption)}\n{seconds:N1}{Use.GetLocal(Text.Seconds)}";

    /// <summary>Writes a number on a key, or clears it, and stops whatever flashes there.</summary>
    void ShowKey(int key, int number)
    {
        num_hackingbutton[key] = number;
        var (label, shine) = (obj_hackingbutton[key].Need<Label>("Label"), obj_hackingbutton[key].Need("Sprite"));
        label.Text = number == 0 ? "" : number.ToString();
        shine.Get<TweenColor>()!.Enabled = false;
        label.Color = shine.Get<Picture>()!.Color = color_set[number == 0 ? Grey : Light];
    }

    /// <summary>Deals the numbers; pressed again, it gives up and clears the board.</summary>
    void HackingStart()
    {
        if (ok_hackingstart)
        {
            ClearBoard();
            return;
        }
        PlayHere("Computer");
        list_hackingnum.Clear();
        list_hackingnum.AddRange(Enumerable.Range(1, Keys));
        for (int key = 1; key <= Keys; key++) ShowKey(key, Draw());
        list_hackingnum.AddRange(Enumerable.Range(Keys + 1, num_hacking - Keys));
        num_hackingthis = 1;
        timer_hacking = ok_hackingbest ? 0 : 60;
        ShowClock();
        ShowBest();
        ShowStart(dealt: true);
        ok_hackingstart = ok_hackstartreal = true;
    }

    /// <summary>One of the numbers to come, 0 when all are dealt.</summary>
    int Draw()
    {
        if (list_hackingnum.Count == 0) return 0;
        int at = Rand.Range(0, list_hackingnum.Count), number = list_hackingnum[at];
        list_hackingnum.RemoveAt(at);
        return number;
    }

    void ShowClock() => lab_hackingtimer.Text = Clock(ok_hackingbest ? Text.Time : Text.TimeLeft, MathF.Max(0, timer_hacking));

    /// <summary>The clock runs although the menu has stopped the time.</summary>
    void HackingUpdate()
    {
        if (!ok_hackstartreal || ok_pause || ok_helpsub) return;
        timer_hacking += ok_hackingbest ? Time.RealDelta : -Time.RealDelta;
        ShowClock();
        if (ok_hackingbest || timer_hacking > 0) return;
        ok_hackstartreal = false;
        lab_hackingbest.Text = Use.GetLocal(Text.TooSlow);
        PlayHere("HackingFail");
        for (int key = 1; key <= Keys; key++)
        {
            obj_hackingbutton[key].Need<TweenColor>("Sprite").Enabled = false;
            obj_hackingbutton[key].Need<Label>("Label").Color = obj_hackingbutton[key].Need<Picture>("Sprite").Color = color_set[Grey];
        }
    }

    void HackingChoice(int key)
    {
        if (!ok_hackstartreal || num_hackingbutton[key] == 0) return;
        if (num_hackingbutton[key] != num_hackingthis)
        {
            PlayHere("SecretKeyError");
            Flash(key, Red);
            timer_hacking += ok_hackingbest ? 1 : -1;
            return;
        }
        PlayHere("Button_3");
        num_hackingthis++;
        ShowKey(key, Draw());
        Flash(key, Green);
        if (num_hackingthis > num_hacking) WinHacking();
    }

    /// <summary>From a colour back to the one that the key has.</summary>
    void Flash(int key, int color)
    {
        var flash = obj_hackingbutton[key].Need<TweenColor>("Sprite");
        (flash.From, flash.To) = (color_set[color], color_set[num_hackingbutton[key] == 0 ? Grey : Light]);
        flash.Play();
    }

    void WinHacking()
    {
        ok_hackstartreal = false;
        if (!ok_hackingbest) OpenBunker();
        else if (Use.GetBI().hackingtime == 0 || timer_hacking < Use.GetBI().hackingtime)
        {
            Use.GetBI().SetHackingTime(timer_hacking);
            SaveLoad.SaveBi();
            lab_hackingbest.Text = Use.GetLocal(Text.NewBestTime);
        }
        csHuman.Count(Deed.TerminalBeaten);
    }

    void OpenBunker()
    {
        var door = csManager.buildinginfo.building?.Need("Obj").Children.FirstOrDefault(thing =>
            thing.Get<csDoorObj>() is { } way && Use.GetBuildingInfo(Use.GIDD(way.num_myitem).building_conect)?.index == Site.LowerBunker);
        new Cue("BunkerDoor_0", door ?? csManager.tr_player, Follow: true).Play();
        lab_hackingbest.Text = Use.GetLocal(Text.DoorOpen);
        Use.MBOpen("LaboHacking");
        ActiveSystemText(Use.GetLocal(Text.BunkerOpen));
        RightClose();
    }
}
