namespace Wick;

/// <summary>The buffers of one frame, as large as the picture.</summary>
sealed class Targets
{
    public readonly int Width, Height;

    /// <summary>People and whatever moves: colours, normals, depth. Then everything, lit.</summary>
    public readonly uint Color, Normal, Depth, Lit;

    public readonly uint IntoAlone, IntoLit, IntoEffects;

    /// <summary>Where people and whatever moves were drawn.</summary>
    public readonly Squares Taken;

    /// <summary>What shines, so many times smaller.</summary>
    public readonly uint Bright, IntoBright;

    public const int BloomShare = 8;

    public Targets(int width, int height)
    {
        (Width, Height) = (width, height);
        Taken = new(width, height);
        Color = Gl.Texture(width, height);
        Normal = Gl.Texture(width, height);
        Lit = Gl.Texture(width, height);
        Depth = Gl.Depth(width, height);
        IntoAlone = Gl.Target(Depth, Color, Normal);
        IntoLit = Gl.Target(0, Lit);
        IntoEffects = Gl.Target(Depth, Lit);
        Bright = Gl.Texture(width / BloomShare, height / BloomShare, smooth: true);
        IntoBright = Gl.Target(0, Bright);
    }

    public void Free()
    {
        Gl.Free(IntoAlone, Color, Normal, Depth, Lit);
        Gl.Free(IntoBright, Bright);
        foreach (uint target in new[] { IntoLit, IntoEffects }) Gl.Free(target);
    }
}
