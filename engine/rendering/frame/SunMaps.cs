using Raylib_cs;

namespace Wick;

/// <summary>
/// How far the sun gets: a depth picture along its way, kept in tiles. The sun moves in small steps. For each a second
/// picture is drawn, two tiles a frame; it takes the place of the first when the whole scenery is lit by it.
/// </summary>
sealed class SunMaps(SceneryPainter painter)
{
    public const int Size = 1216;
    const int Edge = 128;
    const float Units = 64, Step = .25f;

    public sealed class Map
    {
        internal readonly TileMap Tiles = TileMap.For(Size, Size, Edge);
        internal readonly uint Target;
        internal Vector3 Way;

        public readonly uint Depth;
        public ViewPlane Plane { get; private set; }

        public Map()
        {
            Depth = Gl.Depth(Tiles.Width, Tiles.Height, repeat: true);
            Target = Gl.Target(Depth);
        }

        internal void Aim(Vector3 way)
        {
            Way = way;
            Plane = ViewPlane.Along(-way, Vector3.UnitZ, Units / Size);
            Tiles.ForgetAll();
        }

        public (int X, int Y) Corner(Vector3 focus)
        {
            var (x, y) = Plane.Pixel(focus);
            return (x - Size / 2, y - Size / 2);
        }

        public Vector4 Start(Vector3 focus)
        {
            var (x, y) = Corner(focus);
            return Tiles.Start(x, y);
        }
    }

    readonly List<TileMap.Tile> todo = [];

    public Map Shown { get; private set; } = new();

    /// <summary>The next step of the sun. <see cref="Ready"/> says when it can be used.</summary>
    public Map Coming { get; private set; } = new();

    public bool Ready { get; private set; }

    public bool Preparing { get; private set; }

    /// <summary>False while a part of the picture in use shows what was there before.</summary>
    public bool UpToDate { get; private set; }

    /// <param name="leap">Nobody sees the change: it counts at once.</param>
    public void Update(Vector3 focus, Vector3 moved, Vector3 way, bool leap)
    {
        if (leap || Shown.Way == default)
        {
            Shown.Aim(way);
            Preparing = Ready = false;
        }
        else if (!Preparing && !Ready && Degrees(Shown.Way, way) > Step)
        {
            Coming.Aim(way);
            Preparing = true;
        }
        UpToDate = Complete(Shown, focus, moved, int.MaxValue);
        if ((Preparing || Ready) && Complete(Coming, focus, default, Ready ? int.MaxValue : 2)) (Preparing, Ready) = (false, true);
    }

    /// <summary>The scenery has the light of the next step.</summary>
    public void Advance()
    {
        (Shown, Coming) = (Coming, Shown);
        Ready = false;
    }

    public void Forget(Vector3 middle, Vector3 half, bool came)
    {
        UpToDate = false;
        foreach (var map in new[] { Shown, Coming })
            if (map.Plane.UnitsPerPixel > 0) map.Tiles.Forget(map.Plane.Cover(middle, half) / map.Plane.UnitsPerPixel, came);
    }

    // True when nothing was missing.
    bool Complete(Map map, Vector3 focus, Vector3 moved, int most)
    {
        var (x, y) = map.Corner(focus);
        todo.Clear();
        map.Tiles.FindMissing(x, y, Size, Size, todo, most);
        if (todo.Count < 2) map.Tiles.FindStale(x, y, Size, Size, todo, 2);
        bool complete = todo.Count == 0;
        if (complete) map.Tiles.FindAhead(x, y, Size, Size, map.Plane.Heading(moved), todo);
        if (todo.Count == 0) return true;

        painter.PaintTiles(map.Target, map.Tiles, map.Plane, todo, painter.PaintCasting);
        return complete;
    }

    static float Degrees(Vector3 a, Vector3 b) => MathF.Acos(Math.Clamp(Vector3.Dot(a, b), -1, 1)) * 180 / MathF.PI;
}
