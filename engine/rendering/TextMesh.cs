namespace Wick;

/// <summary>Text that stands in the world and faces the camera, its middle at the object's place.</summary>
public sealed partial class TextMesh : Listed<TextMesh>
{
    public string Text = "";

    /// <summary>Height of a line in world units.</summary>
    public float Size = .8f;

    /// <summary>With its alpha.</summary>
    public Color Color = Color.White;

    public bool Bold;
}
