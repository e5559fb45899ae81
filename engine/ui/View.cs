namespace Wick;

/// <summary>A window that shows what a camera below another panel sees: the small map of the large one.</summary>
public sealed class View : Widget
{
    readonly DrawList seen = new();

    /// <summary>Shows nothing while this is off.</summary>
    public UiCamera? Camera;

    internal override void Draw(Pen pen, Atlas atlas)
    {
        if (Camera is not { Awake: true, Object.Parent: { } panel }) return;
        var area = Area(pen, Size);
        pen.Within(area.X, area.Y, area.Z, area.W);

        var eye = Camera.Object.LocalPosition;
        var scale = Size / Camera.Span * pen.Unit;
        var middle = pen.Origin + new Vector2(area.X + area.Z, area.Y + area.W) / 2;
        seen.Fill(panel, new(scale.X, 0, 0, -scale.Y, middle.X - eye.X * scale.X, middle.Y + eye.Y * scale.Y), pen.Clip, pen.Alpha);
        seen.Draw(pen, atlas);
    }
}
