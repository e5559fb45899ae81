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

    // What is seen from the ground up to the highest roofs needs no more pixels than this.
    const int Widest = 1664;
    const float Roofs = 16;

    public sealed class Map
    {
        internal readonly TileMap Tiles = TileMap.For(Widest, Widest, Edge);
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

        /// <summary>The part of this picture that lights what the camera sees: a roof lies far from the ground that it hides.</summary>
        internal (int Left, int Bottom, int Width, int Height) Reach(in Area seen)
        {
            var area = Area.None;
            foreach (float x in (ReadOnlySpan<float>)[seen.Left, seen.Right])
                foreach (float y in (ReadOnlySpan<float>)[seen.Bottom, seen.Top])
                    foreach (float top in (ReadOnlySpan<float>)[0, Roofs])
                    {
                        var at = Camera.ViewRight * x + Camera.ViewUp * y;
                        var (right, up) = Plane.Pixel(at + Camera.ViewForward * ((top - at.Y) / Camera.ViewForward.Y));
                        area = area.With(right, up);
                    }
            int width = (int)MathF.Min(area.Right - area.Left, Widest), height = (int)MathF.Min(area.Top - area.Bottom, Widest);
            return ((int)(area.Left + area.Right - width) / 2, (int)(area.Bottom + area.Top - height) / 2, width, height);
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
    public Map Next { get; private set; } = new();

    public bool Ready { get; private set; }

    public bool Preparing { get; private set; }

    /// <summary>False while a part of the picture in use shows what was there before.</summary>
    public bool UpToDate { get; private set; }

    /// <param name="seen">On the plane of the camera, with all tiles that come next.</param>
    /// <param name="leap">Nobody sees the change: it counts at once.</param>
    public void Update(in Area seen, Vector3 moved, Vector3 way, bool leap)
    {
        if (leap || Shown.Way == default)
        {
            Shown.Aim(way);
            Preparing = Ready = false;
        }
        else if (!Preparing && !Ready && Degrees(Shown.Way, way) > Step)
        {
            Next.Aim(way);
            Preparing = true;
        }
        UpToDate = Complete(Shown, seen, moved, int.MaxValue);
        if ((Preparing || Ready) && Complete(Next, seen, default, Ready ? int.MaxValue : 2)) (Preparing, Ready) = (false, true);
    }

    /// <summary>The scenery has the light of the next step.</summary>
    public void Advance()
    {
        (Shown, Next) = (Next, Shown);
        Ready = false;
    }

    public void Forget(Vector3 middle, Vector3 half, bool came)
    {
        UpToDate = false;
        foreach (var map in new[] { Shown, Next })
            if (map.Plane.UnitsPerPixel > 0) map.Tiles.Forget(map.Plane.Cover(middle, half) / map.Plane.UnitsPerPixel, came);
    }

    // True when nothing was missing.
    bool Complete(Map map, in Area seen, Vector3 moved, int most)
    {
        var (x, y, width, height) = map.Reach(seen);
        todo.Clear();
        map.Tiles.FindMissing(x, y, width, height, todo, most);
        if (todo.Count < 2) map.Tiles.FindStale(x, y, width, height, todo, 2);
        bool complete = todo.Count == 0;
        if (complete) map.Tiles.FindAhead(x, y, width, height, map.Plane.Heading(moved), todo);
        if (todo.Count == 0) return true;

        painter.PaintTiles(map.Target, map.Tiles, map.Plane, todo, painter.PaintCasting);
        return complete;
    }

    static float Degrees(Vector3 a, Vector3 b) => MathF.Acos(Math.Clamp(Vector3.Dot(a, b), -1, 1)) * 180 / MathF.PI;
}
