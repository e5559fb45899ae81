namespace Wick;

/// <summary>Finds room for small pictures in a strip of a large one, row by row.</summary>
sealed class AtlasRoom(int width, int top, int bottom)
{
    const int Gap = 2;

    int x = Gap, y = top + Gap, height;

    /// <summary>The first row below everything that was placed.</summary>
    public int End => y + height + Gap;

    public bool Place(int w, int h, out int left, out int up)
    {
        if (x + w + Gap > width)
        {
            y += height + Gap;
            (x, height) = (Gap, 0);
        }
        (left, up) = (x, y);
        if (w + 2 * Gap > width || y + h + Gap > bottom) return false;
        x += w + Gap;
        height = Math.Max(height, h);
        return true;
    }

    public void Clear() => (x, y, height) = (Gap, top + Gap, 0);
}
