namespace Tallowmark;

/// <summary>The options page. Every change is applied and written at once.</summary>
public partial class csUI
{
    public bool ok_system;
    SceneObject obj_system, obj_graphicsub, obj_displaysub, obj_quitsub;

    /// <summary>Chosen on the sub-panels and not yet confirmed.</summary>
    public int num_graphicsave, num_displaysave;

    void BindSystem() => (obj_quitsub, obj_graphicsub, obj_displaysub) = (obj_system.Need("QuitSub"), obj_system.Need("GraphicSub"), obj_system.Need("DisplaySub"));
}
