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

    /// <summary>Moves up where another such text stands already, and waits while a line of the interface lies over it: for names of things.</summary>
    public bool GivesWay;

    /// <summary>Middle and size of those that have found room in this picture.</summary>
    static readonly List<(Vector2 Middle, Vector2 Size)> standing = [];

    /// <summary>The same of the interface's texts on plates, as the last picture showed them.</summary>
    internal static readonly List<(Vector2 Middle, Vector2 Size)> Plates = [];

    /// <summary>Keeps the text as it was laid out last.</summary>
    Label? label;

    /// <summary>Writes all texts of the world over its picture, each where it stands. A renderer on the same object hides and shows it.</summary>
    internal static void DrawAll(Pen pen, Atlas atlas, Vector2 window)
    {
        if (Camera.Main is not { } camera) return;
        // Type keeps its size while the camera kicks: letters are drawn once for each size.
        float unit = window.Y / (2 * camera.RestSize);
        standing.Clear();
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
        Vector2 place = new(at.X * window.X / Screen.Width, window.Y - at.Y * window.Y / Screen.Height);
        if (GivesWay)
        {
            var size = label.Measure(1);
            place = RoomAbove(place, size);
            if (Plates.Exists(plate => Meet(plate, (place, size)))) return;
        }
        pen.Goto(new(1, 0, 0, -1, place.X, place.Y), 1, new(0, 0, window.X, window.Y));
        label.Draw(pen, atlas);
    }

    static Vector2 RoomAbove(Vector2 place, Vector2 size)
    {
        for (int i = 0; i < standing.Count; i++)
        {
            var other = standing[i];
            if (!Meet(other, (place, size))) continue;
            place.Y = other.Middle.Y - (size.Y + other.Size.Y) / 2;
            // There it may meet one that it was clear of before.
            i = -1;
        }
        standing.Add((place, size));
        return place;
    }

    static bool Meet((Vector2 Middle, Vector2 Size) one, (Vector2 Middle, Vector2 Size) other)
    {
        var apart = Vector2.Abs(one.Middle - other.Middle) - (one.Size + other.Size) / 2;
        return apart.X < 0 && apart.Y <= -1;
    }
}
