namespace Tallowmark;

/// <summary>The door at which the player stands.</summary>
public partial class csUI
{
    public string num_doorthis = "";
    public SceneObject? obj_doorthis;
}
