namespace Wick;

/// <summary>A window that shows a part of another panel: the small map of the large one.</summary>
public sealed class View : Widget
{
    readonly DrawList seen = new();

    /// <summary>Stands in the panel, at the middle of the part. While it is off, nothing shows.</summary>
    public SceneObject? Eye;

    /// <summary>Width and height of the part, in the panel's units.</summary>
    public Vector2 Span;

    internal override void Draw(Pen pen, Atlas atlas)
    {
        if (Eye is not { Active: true, Parent: { } panel }) return;
        var area = Area(pen, Size);
        pen.Within(area.X, area.Y, area.Z, area.W);

        var eye = Eye.LocalPosition;
        var scale = Size / Span * pen.Unit;
        var middle = pen.Origin + new Vector2(area.X + area.Z, area.Y + area.W) / 2;
        seen.Fill(panel, new(scale.X, 0, 0, -scale.Y, middle.X - eye.X * scale.X, middle.Y + eye.Y * scale.Y), pen.Clip, pen.Alpha);
        seen.Draw(pen, atlas);
    }
}
