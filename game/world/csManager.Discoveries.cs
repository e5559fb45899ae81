namespace Tallowmark;

/// <summary>Quarters and buildings that the player comes to for the first time.</summary>
public partial class csManager
{
    /// <summary>Remembers a cell that has been the centre; true the first time.</summary>
    static bool Discover(string cell)
    {
        if (Use.isMBOpen(cell)) return false;
        Use.MBOpen(cell);
        csHuman.Count(Deed.PlaceFound);
        return true;
    }

    /// <summary>Experience for a new place, and the text that says what was found.</summary>
    static void RewardDiscovery(int text)
    {
        int experience = Use.CCDH("1").survivalexp switch { <= 10 => 5, <= 20 => 10, <= 30 => 20, _ => 30 };
        obj_player.Send(nameof(csPlayer.GetExp), experience);
        if (Use.GetBI().tutorial != 1) return;
        obj_uiboss.Send(nameof(csUI.ActiveSystemText), Use.GetLocal(text));
        obj_uiboss.Send(nameof(csUI.ActiveSystemText), Use.GetLocal(Text.Experience) + "+" + experience);
    }
}
