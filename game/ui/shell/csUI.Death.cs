namespace Tallowmark;

/// <summary>The end of a life, and the next start.</summary>
public partial class csUI
{
    public bool ok_dead;
    SceneObject obj_dead;
}
