namespace Tallowmark;

/// <summary>Splash, loading screen and title.</summary>
public partial class csUI
{
    /// <summary>True until the first game begins: only the first title shows the game's name.</summary>
    public bool ok_first = true;

    public bool ok_title;
    SceneObject obj_title;

    public bool ok_loading;
    SceneObject obj_loading;

    /// <summary>The player is asked whether to take a newer saved game of the cloud.</summary>
    public bool ok_cloud;

    public bool ok_name;
    Label lab_name;
    InputField input_name;

    /// <summary>A name is being typed.</summary>
    public bool ok_nametypeing;
}
