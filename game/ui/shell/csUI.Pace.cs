namespace Tallowmark;

/// <summary>How fast time goes. It follows from what is open: nobody stops it, and nobody has to set it going again.</summary>
public partial class csUI
{
    /// <summary>A save that failed, and the two questions in a battle.</summary>
    bool ok_messagestops => ok_message && num_messagethis is Popup.NotSaved or Popup.LeaveWatch or Popup.CallBack;

    /// <summary>The player reads or chooses something. Nobody is eaten meanwhile. Only behind the choice of a quality the street moves on: its frames are measured.</summary>
    bool TimeStands =>
        ok_pause || ok_cutscene || obj_tutorial.ActiveSelf || ok_menuchoice || ok_help || ok_helpsub || ok_messagestops ||
        ok_language || ok_display || ok_hoykey;

    /// <summary>Slow motion while somebody dies, or the tutorial's street fades.</summary>
    float pace = 1;

    public void SetPace(float share) => pace = share;
}
