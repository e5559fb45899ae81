using Raylib_cs;

namespace Wick;

/// <summary>
/// Everything soft and fleeting over the lit picture, in one draw: contact shadows, light in the air, particles,
/// lines and trails. The colour's alpha covers what lies below; without alpha light is only added.
/// </summary>
sealed unsafe partial class Effects
{
    const int Most = 24000;

    // how the fragment shader fills a shape; see effect.frag
    const float Soft = 0, Line = .2f, Solid = .5f, Beam = 1;

    readonly Vertex[] vertices = new Vertex[Most];
    public readonly ShaderProgram Program = new("effect.vert", "effect.frag");
    readonly uint array, buffer;
    int count;

    /// <summary>So many points come first that lie below people: light in the air, added over somebody, leaves only a bright shape.</summary>
    int below;

    /// <summary>Where points count from.</summary>
    Vector3 origin;

    public Effects() => (array, buffer) = Gl.Streamed(Most * Vertex.Size, fullVertex: true);

    void Upload()
    {
        fixed (Vertex* first = vertices) Rlgl.UpdateVertexBuffer(buffer, first, count * Vertex.Size, 0);
    }

    /// <summary>Contact shadows and light in the air, before people are lit. It brightens what is dark, and covers nothing.</summary>
    public void DrawBelow(in Matrix4x4 view) => Draw(0, below, Gl.OneMinusTarget, view);

    /// <summary>Everything else.</summary>
    public void DrawAbove(in Matrix4x4 view)
    {
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthMask();
        Draw(below, count, Gl.One, view);
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
    }

    void Draw(int from, int to, int share, in Matrix4x4 view)
    {
        if (from == to) return;
        Gl.Blend(share, Gl.OneMinusSourceAlpha);
        Program.Use().Set("view", view);
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArray(from, to - from);
        Rlgl.DisableColorBlend();
    }

    void Point(Vector3 at, float x, float y, float kind, uint color)
    {
        if (count < Most) vertices[count++] = new(at - origin, Vertex.Pack(new(x, y, kind), 0), color);
    }

    /// <summary>A flat shape round a point, spanned by two half axes.</summary>
    void Quad(Vector3 at, Vector3 right, Vector3 up, uint color)
    {
        if (count > Most - 6) return;
        Point(at - right - up, -1, -1, Soft, color);
        Point(at + right - up, 1, -1, Soft, color);
        Point(at + right + up, 1, 1, Soft, color);
        Point(at - right - up, -1, -1, Soft, color);
        Point(at + right + up, 1, 1, Soft, color);
        Point(at - right + up, -1, 1, Soft, color);
    }

    /// <summary>Light that widens along its way, cut fine enough that it fades evenly.</summary>
    void Shaft(Vector3 from, Vector3 way, Vector3 side, float length, float width, float start, uint color)
    {
        const int along = 8, across = 4;
        for (int i = 0; i < along; i++)
            for (int j = 0; j < across; j++)
            {
                float x0 = i / (float)along, x1 = (i + 1) / (float)along, y0 = j * 2f / across - 1, y1 = (j + 1) * 2f / across - 1;
                Corner(x0, y0);
                Corner(x1, y0);
                Corner(x1, y1);
                Corner(x0, y0);
                Corner(x1, y1);
                Corner(x0, y1);
            }

        void Corner(float x, float y) => Point(from + way * (x * length) + side * (y * width * (start + (1 - start) * x)), x, y, Beam, color);
    }

    /// <summary>A line between two points, broadside to the camera.</summary>
    void Strip(Vector3 from, Vector3 to, float width, uint fromColor, uint toColor)
    {
        var across = Vector3.Cross(to - from, Camera.Eye);
        if (across.LengthSquared() < 1e-8f) return;
        across = Vector3.Normalize(across) * (width / 2);
        Band(from - across, from + across, to - across, to + across, fromColor, toColor);
    }

    void Band(Vector3 fromLow, Vector3 fromHigh, Vector3 toLow, Vector3 toHigh, uint fromColor, uint toColor)
    {
        if (count > Most - 6) return;
        Point(fromLow, 0, -1, Line, fromColor);
        Point(toLow, 1, -1, Line, toColor);
        Point(toHigh, 1, 1, Line, toColor);
        Point(fromLow, 0, -1, Line, fromColor);
        Point(toHigh, 1, 1, Line, toColor);
        Point(fromHigh, 0, 1, Line, fromColor);
    }

    /// <summary>Light of this strength, which covers nothing.</summary>
    static uint Glow(Vector3 color) => new Color(color.X, color.Y, color.Z, 0).Packed;

    static uint Glow(Color color) => Glow(color.Rgb * color.A);

    /// <summary>Something that covers what lies behind it.</summary>
    static uint Paint(Color color, float light) => (color * new Color(light, light, light)).Premultiplied.Packed;
}
