using static Master.GameData.ActiveData;
using static Master.GameData.SupplyInfo;

namespace Tallowmark;

/// <summary>What the model shows of the state, and the line round it.</summary>
public partial class csActveObj
{
    void Wake()
    {
        this_boxcol.Enabled = true;
        ok_active = true;
        ani_icon?.Play();
        ShowState();
    }

    void Sleep()
    {
        ok_active = false;
        ani_icon?.Stop();
        if (light_point != null) light_point.Enabled = false;
        emit.Stop();
    }

    void ShowState()
    {
        switch (type)
        {
            case Container:
                ShowContents();
                Sparkle(IsFull);
                break;
            case Machine:
                Sparkle(true);
                break;
            case Corpse:
                ShowContents();
                break;
            case Chest or Bed or Workbench:
                Shine(true);
                break;
            case OfferBox:
                ShowOffer(Use.GetAd().ok_ad == 1);
                break;
            case Radio:
                obj_icon?.SetActive(CallsForGoods || Use.GetBI().totaltime - Record.time >= 1600);
                break;
            case SupplyBox:
                ShowLock();
                break;
        }
        if (!ClosesEmpty || IsFull) return;
        // The next look wakes it again: then it may have been filled.
        this_boxcol.Enabled = false;
        SetOutline(false);
        ok_active = false;
    }

    void ShowContents()
    {
        if (empty == null || full == null) return;
        empty.SetActive(!IsFull);
        full.SetActive(IsFull);
    }

    void ShowOffer(bool ready)
    {
        offer?.SetActive(ready);
        if (ani_icon != null) ani_icon.Speed = ready ? 1 : 0.25f;
        Shine(ready);
    }

    /// <summary>The story waits for what is to be laid here.</summary>
    static bool CallsForGoods => Tale.Has(Mission.Radio) && !Tale.Has(Mission.Orders);

    void ShowLock()
    {
        var drop = Use.GetSI().Find(drop => drop.num_box == num_myitem);
        if (drop is { num_state: not (InItsCell or LockedForGood) }) return;
        bool waits = drop is { num_state: InItsCell };
        Shine(waits);
        Sparkle(waits);
    }

    void Shine(bool on)
    {
        if (light_point != null) light_point.Enabled = on;
    }

    void Sparkle(bool on)
    {
        if (on) emit.Play();
        else emit.Stop();
    }

    /// <summary>Whatever the template shows, full or empty. When the object is created, none of it has come on yet.</summary>
    OutlinedModel AllParts()
    {
        OutlinedModel model = new();
        foreach (var part in Object.Children)
            if (part.Name is not ("Front" or "Item_Eff" or "Point" or "Icon_Ani" or "Normal_24")) model.Add(part);
        return model;
    }

    public void SetOutline(bool on)
    {
        if (on && (ClosesEmpty || type == SupplyBox) && !IsFull) return;
        ok_color = on;
        outline?.Set(on);
        foreach (var part in ren_list_char)
        {
            part.Outline = on ? 0.06f : 0;
            part.OutlineColor = on ? Color.White : new(1, 0, 0);
        }
    }
}
