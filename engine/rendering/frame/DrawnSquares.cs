namespace Wick;

/// <summary>The squares of the picture in which something was drawn. A pass that has work only there needn't look at the rest.</summary>
sealed class DrawnSquares
{
    const int Edge = 32;

    readonly bool[] taken;
    readonly int columns;
    readonly Vector2 size;

    public DrawnSquares(int width, int height)
    {
        columns = (width + Edge - 1) / Edge;
        taken = new bool[columns * ((height + Edge - 1) / Edge)];
        size = new Vector2(Edge * 2f / width, Edge * 2f / height);
    }

    public void Clear() => Array.Clear(taken);

    /// <summary>Takes the squares of an area, in pixels.</summary>
    public void Take(in Area area)
    {
        int right = Math.Min((int)area.Right / Edge, columns - 1), top = Math.Min((int)area.Top / Edge, taken.Length / columns - 1);
        for (int y = Math.Max((int)area.Bottom / Edge, 0); y <= top; y++)
            for (int x = Math.Max((int)area.Left / Edge, 0); x <= right; x++) taken[y * columns + x] = true;
    }

    /// <summary>Neighbours in a row become one area.</summary>
    public void AddTo(ScreenAreas areas)
    {
        for (int i = 0; i < taken.Length; i++)
        {
            if (!taken[i]) continue;
            int from = i % columns, row = i / columns;
            while (i % columns < columns - 1 && taken[i + 1]) i++;
            areas.Add(new Area(from * size.X, row * size.Y, (i % columns + 1) * size.X, (row + 1) * size.Y).By(-1, -1));
        }
    }
}
