namespace Tallowmark;

/// <summary>
/// The one controller of the interface, on the object "UI". Every panel, widget and timer of the screen is a field of it,
/// in the file of its subject. Other components send it messages by name.
/// A panel is open while its object <c>obj_x</c> shows, which <c>ok_x</c> says. Those of the menu are pages: <see cref="Page"/>.
/// </summary>
public partial class csUI : Component
{
    // What the screen is doing. Between two of these it is passing over, or blocked for all input.
    public const int AtTitle = 0, TitleWaits = 1, Passing = 2, InField = 3, OnPage = 4, AtDeath = 5, ChoosingFirst = 6, ChoosingNext = 7, Blocked = 9,
        ShowingBanner = 10, ShowingHint = 19, InRoom = 101, InBattle = 102;

    /// <summary>One of the above. Room and battle are those of the defence mode.</summary>
    public int num_uistate;

    /// <summary>Cover the whole screen while the pointer must reach nothing.</summary>
    TouchBox no_click, no_clickshift;

    static GameData.HumanData Player => Use.CCDH("1");

    static csHero PlayerControl => csManager.obj_player.Get<csHero>()!;

    static bool Desktop => BaseData.BuildType is BaseData.BUILDTYPE.Windows_Steam or BaseData.BUILDTYPE.Windows_StandAlone;

    void ActiveUIState(int num_temp) => num_uistate = num_temp;

    /// <summary>Plays a sound at the player.</summary>
    static void Play(string clip) => new Cue(clip, csManager.tr_player, Follow: true).Play();

    /// <summary>The same, but the sound stays where the player stands now.</summary>
    static void PlayHere(string clip) => new Cue(clip, csManager.tr_player).Play();

    protected override void Created()
    {
        no_click = Object.Need<TouchBox>("Root/NoClick");
        no_clickshift = Object.Need<TouchBox>("Root/NoClickShift");
        BindScreens();
        BindPointer();
    }
}
