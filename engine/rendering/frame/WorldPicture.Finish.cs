using Raylib_cs;

namespace Wick;

/// <summary>Rings on the ground, effects, glow, and the way to the screen.</summary>
public sealed partial class WorldPicture
{
    void DrawRings()
    {
        foreach (var projector in Projector.All)
        {
            if (!InSight(projector.Object.Position, 40)) continue;
            Gl.Blend(Gl.SourceAlpha, Gl.OneMinusSourceAlpha);
            Prepare(ring, kept.Shown);
            ring.Set("time", hour.Seconds);
            var at = projector.Object.Position - origin;
            ring.Set("ring", new Vector4(at.X, 0, at.Z, projector.Size));
            ring.Set("ringColor", new Vector4(projector.Color.Rgb, projector.Color.A));

            var area = Area.None;
            for (int i = 0; i < 4; i++)
            {
                var on = Vector4.Transform(new Vector4(at.X + (i % 2 * 2 - 1) * projector.Size, 0, at.Z + (i / 2 * 2 - 1) * projector.Size, 1), view);
                area = area.With(on.X, on.Y);
            }
            int from = areas.Count;
            areas.Add(area);
            areas.Upload();
            areas.Draw(from, areas.Count);
            Rlgl.DisableColorBlend();
        }
    }

    void DrawEffects()
    {
        Gl.Into(targets.IntoEffects, targets.Width, targets.Height);
        HideBehindKept(effects.Program);
        effects.DrawAbove(view);
    }

    /// <summary>Gathers the glow from the last frame: reading this one's picture would make the card wait for it.</summary>
    void DrawBloom()
    {
        if (!Display.Bloom) return;
        Rlgl.DisableDepthTest();
        Gl.Into(targets.IntoBright, targets.Width / FrameBuffers.BloomShare, targets.Height / FrameBuffers.BloomShare);
        bloom.Use().Set("pixel", new Vector2(1f / targets.Width, 1f / targets.Height));
        bloom.Set("map", 0);
        Gl.Smooth(targets.LastLit, true);
        Gl.Bind(0, targets.LastLit);
        Rlgl.EnableVertexArray(triangle);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.EnableDepthTest();
    }

    void Finish(Camera camera, int width, int height)
    {
        float crop = 2 * camera.Size / (Screen.Height * kept.Plane.UnitsPerPixel);
        if (crop > .998f) crop = 1;
        // a leap uses the longer way, too: the driver compiles a program when it first draws with it
        bool exact = crop == 1 && width == Screen.Width && height == Screen.Height && !leap;

        if (exact) Gl.Into(0, width, height);
        else Gl.Into(targets.IntoLastLit, targets.Width, targets.Height);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        var program = Display.Bloom ? glowing : last;
        program.Use().Set("map", 4);
        Gl.Smooth(targets.Lit, false);
        Gl.Bind(4, targets.Lit);
        program.Set("bloomMap", 5);
        Gl.Bind(5, targets.Bright);
        program.Set("size", new Vector2(targets.Width, targets.Height));
        var air = hour.Air;
        program.Set("hazeColor", air * (Vector3.One + air * .18f) / (Vector3.One + air * .62f));
        program.Set("haze", hour.Haze);
        program.Set("leak", hour.Leak * .9f);
        program.Set("gust", new Vector2(left % 100000, (float)(Time.Game * .13 % 1)));
        program.Set("lineA", Line(lineA));
        program.Set("lineB", Line(lineB));
        Rlgl.EnableVertexArray(triangle);
        Rlgl.DrawVertexArray(0, 3);
        if (!exact) Enlarge(crop, width, height);
        Rlgl.EnableBackfaceCulling();

        // pure white would be the brightest thing in the picture
        static Vector3 Line(Color? color) => (color ?? Color.White).Rgb * new Vector3(1, .87f, .55f);
    }

    /// <summary>Brings the finished picture to the window's size, or its middle when the camera is kicked.</summary>
    void Enlarge(float crop, int width, int height)
    {
        Gl.Into(0, width, height);
        enlarge.Use().Set("crop", crop);
        enlarge.Set("map", 4);
        Gl.Smooth(targets.LastLit, true);
        Gl.Bind(4, targets.LastLit);
        Rlgl.DrawVertexArray(0, 3);
    }
}
