namespace Tallowmark;

/// <summary>The travel page: home, a shelter, a way out for the stuck.</summary>
public partial class csUI
{
    public bool ok_goother;
    SceneObject obj_goother;

    /// <summary>Seconds until a stuck player may be freed again.</summary>
    public float timing_evergency;
}
