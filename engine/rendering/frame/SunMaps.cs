using Raylib_cs;

namespace Wick;

/// <summary>
/// How far the sun gets: a depth picture along its way, kept in tiles. The sun moves in small steps. For each a second
/// picture is drawn, two tiles a frame; then they change places, and the scenery takes over the new light tile by tile.
/// </summary>
sealed class SunMaps(SceneryPainter painter)
{
    public const int Size = 1216;
    const int Edge = 128;
    const float Units = 64, Step = .25f, Jump = 2;

    sealed class Map
    {
        public readonly TileMap Tiles = TileMap.For(Size, Size, Edge);
        public readonly uint Depth, Target;
        public ViewPlane Plane;
        public Vector3 Way;

        public Map()
        {
            Depth = Gl.Depth(Tiles.Width, Tiles.Height, repeat: true);
            Target = Gl.Target(Depth);
        }

        public void Aim(Vector3 way)
        {
            Way = way;
            Plane = ViewPlane.Along(-way, Vector3.UnitZ, Units / Size);
            Tiles.ForgetAll();
        }
    }

    readonly List<TileMap.Tile> todo = [];
    Map shown = new(), coming = new();
    bool preparing;

    public uint Depth => shown.Depth;

    /// <summary>Toward the sun, as the picture in use has it.</summary>
    public Vector3 Way => shown.Way;

    public ViewPlane Plane => shown.Plane;

    public (int X, int Y) Corner(Vector3 focus)
    {
        var (x, y) = shown.Plane.Pixel(focus);
        return (x - Size / 2, y - Size / 2);
    }

    public Vector4 Start(Vector3 focus)
    {
        var (x, y) = Corner(focus);
        return shown.Tiles.Start(x, y);
    }

    /// <returns>True after a leap of the sun: the whole scenery needs its light anew.</returns>
    public bool Update(Vector3 focus, Vector3 moved, Vector3 way)
    {
        float apart = Degrees(shown.Way, way);
        bool leap = apart > Jump;
        if (leap)
        {
            shown.Aim(way);
            preparing = false;
        }
        else if (apart > Step && !preparing)
        {
            coming.Aim(way);
            preparing = true;
        }

        UpToDate = Complete(shown, focus, moved, int.MaxValue);
        if (preparing && Complete(coming, focus, default, 2))
        {
            (shown, coming) = (coming, shown);
            preparing = false;
        }
        return leap;
    }

    /// <summary>False while a part of the picture in use shows what was there before.</summary>
    public bool UpToDate { get; private set; }

    public void Forget(Vector3 middle, Vector3 half, bool came)
    {
        UpToDate = false;
        foreach (var map in new[] { shown, coming })
            if (map.Plane.UnitsPerPixel > 0) map.Tiles.Forget(map.Plane.Cover(middle, half) / map.Plane.UnitsPerPixel, came);
    }

    public void ForgetAll()
    {
        shown.Tiles.ForgetAll();
        preparing = false;
    }

    // True when nothing was missing.
    bool Complete(Map map, Vector3 focus, Vector3 moved, int most)
    {
        var (x, y) = map.Plane.Pixel(focus);
        todo.Clear();
        map.Tiles.FindMissing(x - Size / 2, y - Size / 2, Size, Size, todo, most);
        if (todo.Count < 2) map.Tiles.FindStale(x - Size / 2, y - Size / 2, Size, Size, todo, 2);
        bool complete = todo.Count == 0;
        if (complete) map.Tiles.FindAhead(x - Size / 2, y - Size / 2, Size, Size, map.Plane.Heading(moved), todo);
        if (todo.Count == 0) return true;

        painter.PaintTiles(map.Target, map.Tiles, map.Plane, todo, painter.PaintCasting);
        return complete;
    }

    static float Degrees(Vector3 a, Vector3 b) =>
        a == default ? 180 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b), -1, 1)) * 180 / MathF.PI;
}
