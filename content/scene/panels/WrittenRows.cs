namespace Tallowmark.Content;

/// <summary>Shows of a list only the rows that something stands on, and while there are none a hint in place of the whole list.</summary>
class WrittenRows : Component
{
    /// <summary>Says what will be in the list.</summary>
    public SceneObject? Hint;

    protected override void LateFrame()
    {
        bool any = false;
        foreach (var row in Object.Children)
        {
            if (!IsRow(row)) continue;
            bool written = IsWritten(row);
            row.SetActive(written);
            any |= written;
        }
        // The others are the buttons that lead through the list.
        foreach (var part in Object.Children)
            if (!IsRow(part)) part.SetActive(any != (part == Hint));
    }

    /// <summary>Rows are numbered.</summary>
    static bool IsRow(SceneObject part) => char.IsDigit(part.Name[^1]);

    static bool IsWritten(SceneObject row)
    {
        foreach (var part in row.Children)
            if (part.Get<Label>() is { Text: not "" } || part.Get<Preview>() != null && part.ChildCount > 0) return true;
        return false;
    }
}
