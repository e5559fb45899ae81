namespace Wick;

/// <summary>The buffers of one frame, as large as the picture.</summary>
sealed class FrameBuffers
{
    public readonly int Width, Height;

    /// <summary>People and whatever moves: colours, normals, depth.</summary>
    public readonly uint Color, Normal, Depth, IntoAlone;

    /// <summary>Everything, lit; and the same of the last frame, which is free once its glow was gathered.</summary>
    public uint Lit => lit.Texture;
    public uint LastLit => lastLit.Texture;

    public uint IntoLit => lit.Into;
    public uint IntoLastLit => lastLit.Into;
    public uint IntoEffects => lit.WithDepth;

    (uint Texture, uint Into, uint WithDepth) lit, lastLit;

    /// <summary>Where people and whatever moves were drawn.</summary>
    public readonly DrawnSquares Taken;

    /// <summary>What shines, so many times smaller.</summary>
    public readonly uint Bright, IntoBright;

    public const int BloomShare = 8;

    public FrameBuffers(int width, int height)
    {
        (Width, Height) = (width, height);
        Taken = new(width, height);
        Color = Gl.Texture(width, height);
        Normal = Gl.Texture(width, height);
        Depth = Gl.Depth(width, height);
        IntoAlone = Gl.Target(Depth, Color, Normal);
        (lit, lastLit) = (NewLit(), NewLit());
        Bright = Gl.Texture(width / BloomShare, height / BloomShare, smooth: true);
        IntoBright = Gl.Target(0, Bright);
    }

    (uint, uint, uint) NewLit()
    {
        uint texture = Gl.Texture(Width, Height);
        return (texture, Gl.Target(0, texture), Gl.Target(Depth, texture));
    }

    /// <summary>Begins a frame. It may be painted while the card still reads the last one.</summary>
    public void Turn() => (lit, lastLit) = (lastLit, lit);

    public void Free()
    {
        Gl.Free(IntoAlone, Color, Normal, Depth);
        Gl.Free(IntoBright, Bright);
        foreach (var (texture, into, withDepth) in new[] { lit, lastLit })
        {
            Gl.Free(into, texture);
            Gl.Free(withDepth);
        }
    }
}
