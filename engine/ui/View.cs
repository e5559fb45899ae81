namespace Wick;

/// <summary>A window that shows a part of another panel: the small map of the large one.</summary>
public sealed class View : Widget
{
    readonly DrawList seen = new();

    /// <summary>Stands in the panel, at the middle of the window, and turned like what is up here. While it is off, nothing shows.</summary>
    public SceneObject? Eye;

    /// <summary>What it shows of the panel; the rest would only lie below or beside it.</summary>
    public SceneObject[] Parts = [];

    /// <summary>Width and height of the window, in the panel's units.</summary>
    public Vector2 Span;

    internal override void Draw(Pen pen, Atlas atlas)
    {
        if (Eye is not { Active: true }) return;
        var area = Area(pen, Size);
        pen.Within(area.X, area.Y, area.Z, area.W);

        Matrix3x2.Invert(Ui.PlaceOf(Eye), out var place);
        place *= Matrix3x2.CreateScale(Size / Span * pen.Unit * new Vector2(1, -1));
        place.Translation += pen.Origin + new Vector2(area.X + area.Z, area.Y + area.W) / 2;
        seen.Fill(Parts, place, pen.Clip, pen.Alpha);
        seen.Draw(pen, atlas);
    }
}
