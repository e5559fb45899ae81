namespace Wick;

/// <summary>The textures of a kept picture: colours, normals and depth of its tiles, and how they look in the light.</summary>
sealed class KeptTextures
{
    public readonly uint Color, Normal, Depth, IntoSeen;

    // each alone, because a copy reads and writes only the first colours of a target
    readonly uint withDepth, normal;

    Light light;

    readonly record struct Light(uint Lit, uint Dim, uint Into, uint IntoLit, uint IntoDim);

    public KeptTextures(int width, int height)
    {
        Color = Gl.Texture(width, height, repeat: true);
        Normal = Gl.Texture(width, height, repeat: true);
        Depth = Gl.Depth(width, height, repeat: true);
        IntoSeen = Gl.Target(Depth, Color, Normal);
        withDepth = Gl.Target(Depth, Color);
        normal = Gl.Target(0, Normal);
        uint lit = Gl.Texture(width, height, repeat: true), dim = Gl.Texture(width, height, repeat: true);
        light = new(lit, dim, Gl.Target(0, lit, dim), Gl.Target(0, lit), Gl.Target(0, dim));
    }

    public uint Lit => light.Lit;
    public uint Dim => light.Dim;
    public uint IntoLight => light.Into;

    /// <summary>Takes over a rectangle from another sheet of this size.</summary>
    public void Copy(KeptTextures from, int x, int y, int width, int height)
    {
        Gl.Copy(from.withDepth, x, y, withDepth, x, y, width, height, depth: true);
        Gl.Copy(from.normal, x, y, normal, x, y, width, height);
        Gl.Copy(from.light.IntoLit, x, y, light.IntoLit, x, y, width, height);
        Gl.Copy(from.light.IntoDim, x, y, light.IntoDim, x, y, width, height);
    }

    public void SwapLight(KeptTextures other) => (light, other.light) = (other.light, light);

    public void Free()
    {
        foreach (uint target in new[] { withDepth, normal, light.IntoLit, light.IntoDim }) Gl.Free(target);
        Gl.Free(IntoSeen, Color, Normal, Depth);
        Gl.Free(light.Into, light.Lit, light.Dim);
    }
}
