namespace Wick;

/// <summary>The buffers of one frame, as large as the picture.</summary>
sealed class Targets
{
    public readonly int Width, Height;

    /// <summary>People and whatever moves: colours, normals, depth. Then everything, lit.</summary>
    public readonly uint Color, Normal, Depth, Lit;

    public readonly uint IntoAlone, IntoNormal, IntoDepth, IntoLit, IntoEffects;

    /// <summary>What shines, a quarter as large.</summary>
    public readonly uint Bright, Spread, IntoBright, IntoSpread;

    public Targets(int width, int height)
    {
        (Width, Height) = (width, height);
        Color = Gl.Texture(width, height);
        Normal = Gl.Texture(width, height);
        Lit = Gl.Texture(width, height, smooth: true);
        Depth = Gl.Depth(width, height);
        IntoAlone = Gl.Target(Depth, Color, Normal);
        IntoNormal = Gl.Target(0, Normal);
        IntoDepth = Gl.Target(Depth);
        IntoLit = Gl.Target(0, Lit);
        IntoEffects = Gl.Target(Depth, Lit);
        Bright = Gl.Texture(width / 4, height / 4, smooth: true);
        Spread = Gl.Texture(width / 4, height / 4, smooth: true);
        IntoBright = Gl.Target(0, Bright);
        IntoSpread = Gl.Target(0, Spread);
    }

    public void Free()
    {
        Gl.Free(IntoAlone, Color, Normal, Depth, Lit);
        Gl.Free(IntoBright, Bright);
        Gl.Free(IntoSpread, Spread);
        foreach (uint target in new[] { IntoNormal, IntoDepth, IntoLit, IntoEffects }) Gl.Free(target);
    }
}
