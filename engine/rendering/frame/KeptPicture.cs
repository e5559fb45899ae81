using Raylib_cs;

namespace Wick;

/// <summary>
/// The camera never turns, so the still world is a picture that scrolls. Its tiles are drawn when they come into view
/// and lit once; a frame copies what it needs.
/// </summary>
sealed class KeptPicture
{
    const int Edge = 128;

    // Redrawing more than this at once is felt: a house that turns to glass touches thirty tiles.
    const int ChangedAtOnce = 3;

    /// <summary>Light alone costs less, and its edges show.</summary>
    const int LitAtOnce = 6;

    public readonly ViewPlane Plane;
    public readonly uint Color, Normal, Depth, Lit, Dim;

    readonly SceneryPainter painter;
    readonly TileMap map;
    readonly uint draw, light;
    readonly int width, height;
    readonly List<TileMap.Tile> todo = [], again = [];
    int turn;

    public KeptPicture(SceneryPainter painter, int width, int height, float unitsPerPixel)
    {
        (this.painter, this.width, this.height) = (painter, width, height);
        Plane = new(Camera.ViewRight, Camera.ViewUp, Camera.ViewForward, unitsPerPixel);
        map = TileMap.For(width, height, Edge);
        Color = Gl.Texture(map.Width, map.Height, repeat: true);
        Normal = Gl.Texture(map.Width, map.Height, repeat: true);
        Lit = Gl.Texture(map.Width, map.Height, repeat: true);
        Dim = Gl.Texture(map.Width, map.Height, repeat: true);
        Depth = Gl.Depth(map.Width, map.Height, repeat: true);
        draw = Gl.Target(Depth, Color, Normal);
        light = Gl.Target(0, Lit, Dim);
    }

    /// <summary>How many tiles the last frame drew.</summary>
    public int Drawn { get; private set; }

    public Vector4 Start(int left, int bottom) => map.Start(left, bottom);

    /// <summary>Draws and lights what the window lacks, then what changed; in an idle frame one tile ahead, or an old one's light anew.</summary>
    /// <param name="most">Missing tiles that may be drawn at once: all of them, unless nobody looks at the picture yet.</param>
    /// <param name="shine">Lights a tile; the point is its middle on the plane.</param>
    public void Update(int left, int bottom, Vector3 moved, Action<Matrix4x4, Vector2> shine, int most = int.MaxValue)
    {
        todo.Clear();
        map.FindMissing(left, bottom, width, height, todo, most);
        if (todo.Count == 0) map.FindAhead(left, bottom, width, height, Plane.Heading(moved), todo);
        if (todo.Count < ChangedAtOnce) map.FindStale(left, bottom, width, height, todo, ChangedAtOnce);
        Drawn = todo.Count;
        if (Drawn > 0) painter.PaintTiles(draw, map, Plane, todo, painter.PaintSeen);
        else FindOldLight(left, bottom);
        Shine(shine);
    }

    void FindOldLight(int left, int bottom)
    {
        while (again.Count > 0 && todo.Count < LitAtOnce)
        {
            if (map.Holds(again[^1])) todo.Add(again[^1]);
            again.RemoveAt(again.Count - 1);
        }
        if (todo.Count == 0) todo.Add(map.Next(left, bottom, width, height, turn++));
    }

    void Shine(Action<Matrix4x4, Vector2> shine)
    {
        Rlgl.EnableFramebuffer(light);
        Rlgl.DisableDepthTest();
        foreach (var tile in todo)
        {
            var (x, y) = map.PlaceOf(tile);
            Rlgl.Viewport(x, y, Edge, Edge);
            shine(Plane.Window(tile.X * Edge, tile.Y * Edge, Edge, Edge), new Vector2(tile.X + .5f, tile.Y + .5f) * (Edge * Plane.UnitsPerPixel));
        }
        Rlgl.EnableDepthTest();
    }

    /// <summary>Copies the lit window into a target of its size. Where it runs over the edge of the whole, it goes on at the other side.</summary>
    public void CopyLit(int left, int bottom, uint into)
    {
        var (x, y) = map.PixelOf(left, bottom);
        int w = Math.Min(width, map.Width - x), h = Math.Min(height, map.Height - y);
        Gl.Copy(light, x, y, into, 0, 0, w, h);
        Gl.Copy(light, 0, y, into, w, 0, width - w, h);
        Gl.Copy(light, x, 0, into, 0, h, w, height - h);
        Gl.Copy(light, 0, 0, into, w, h, width - w, height - h);
    }

    /// <summary>Something came there or went away (units of the plane): draw it anew, a few tiles a frame.</summary>
    public void Forget(in Area area, bool came) => map.Forget(area / Plane.UnitsPerPixel, came);

    public bool UpToDate(in Area area) => map.UpToDate(area / Plane.UnitsPerPixel);

    /// <summary>A lamp went on or off there: light these tiles first.</summary>
    public void LightAgain(in Area area) => map.Find(area / Plane.UnitsPerPixel, again);

    public void ForgetAll()
    {
        map.ForgetAll();
        again.Clear();
    }

    public void Free()
    {
        Gl.Free(draw, Color, Normal, Depth, Lit, Dim);
        Gl.Free(light);
    }
}
