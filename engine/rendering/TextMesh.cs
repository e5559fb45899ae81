namespace Wick;

/// <summary>Text that stands in the world and faces the camera, its middle at the object's place.</summary>
public sealed class TextMesh : Listed<TextMesh>
{
    public string Text = "";

    /// <summary>Height of a line in world units.</summary>
    public float Size = .8f;

    /// <summary>With its alpha.</summary>
    public Color Color = Color.White;

    public bool Bold;

    /// <summary>Keeps the text as it was laid out last.</summary>
    Label? label;

    /// <summary>Writes all texts of the world over its picture, each where it stands. A renderer on the same object hides and shows it.</summary>
    internal static void DrawAll(Pen pen, Atlas atlas, Vector2 window)
    {
        if (Camera.Main is not { } camera) return;
        // Type keeps its size while the camera kicks: letters are drawn once for each size.
        float unit = window.Y / (2 * camera.RestSize);
        foreach (var text in All)
        {
            if (text.Text.Length == 0 || text.Color.A <= 0 || text.Object.Get<Renderer>() is { Enabled: false }) continue;
            if (camera.Sees(text.Object.Position, 4)) text.Draw(pen, atlas, camera, window, unit);
        }
    }

    void Draw(Pen pen, Atlas atlas, Camera camera, Vector2 window, float unit)
    {
        var at = camera.ScreenPoint(Object.Position);
        label ??= new() { On = Backdrop.World };
        (label.Text, label.Color, label.Light, label.FontSize) = (Text, Color, !Bold, Size * unit);
        pen.Goto(new(1, 0, 0, -1, at.X * window.X / Screen.Width, window.Y - at.Y * window.Y / Screen.Height), 1, new(0, 0, window.X, window.Y));
        label.Draw(pen, atlas);
    }
}
