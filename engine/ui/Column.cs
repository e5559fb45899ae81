namespace Wick;

/// <summary>
/// Keeps the labels right below its object one under the other, however many lines each has, and takes smaller type
/// for all of them where they would be higher than they may.
/// </summary>
public sealed class Column : Component
{
    /// <summary>Space between two texts.</summary>
    public float Gap;

    /// <summary>From the first text's upper edge; 0 knows no end.</summary>
    public float Height;

    const float FontSize = 16, SmallSize = 13;

    readonly List<string> shown = [];

    protected override void Activated() => shown.Clear();

    protected internal override void LateFrame()
    {
        if (Same()) return;
        shown.Clear();
        foreach (var child in Object.Children) shown.Add(child.Get<Label>()?.Text ?? "");
        if (Arrange(FontSize) > Height && Height > 0) Arrange(SmallSize);
    }

    bool Same()
    {
        if (shown.Count != Object.ChildCount) return false;
        for (int i = 0; i < shown.Count; i++)
            if (Object.Child(i).Get<Label>() is { } label && label.Text != shown[i]) return false;
        return true;
    }

    /// <summary>The height of all texts.</summary>
    float Arrange(float fontSize)
    {
        float used = 0, top = Object.ChildCount > 0 ? Object.Child(0).LocalPosition.Y : 0;
        foreach (var child in Object.Children)
        {
            if (child.Get<Label>() is not { } label) continue;
            label.FontSize = fontSize;
            child.LocalPosition = child.LocalPosition with { Y = top - used };
            if (label.Text != "") used += label.Height + Gap;
        }
        return used;
    }
}
