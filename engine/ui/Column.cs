namespace Wick;

/// <summary>Keeps the labels right below its object one under the other, however many lines each has.</summary>
public sealed class Column : Component
{
    /// <summary>Space between two texts.</summary>
    public float Gap;

    protected internal override void LateFrame()
    {
        float y = float.NaN;
        foreach (var child in Object.Children)
        {
            if (child.Get<Label>() is not { } label) continue;
            var place = child.LocalPosition;
            if (float.IsNaN(y)) y = place.Y;
            if (place.Y != y) child.LocalPosition = place with { Y = y };
            if (label.Text != "") y -= label.Height + Gap;
        }
    }
}
