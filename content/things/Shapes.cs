namespace Tallowmark.Content;

/// <summary>Shapes that things are put together from, on top of the engine's own. What is carried about is closed on all sides: it lies as it falls.</summary>
static class Shapes
{
    public static MeshKit Smooth(this MeshKit kit, int color) => kit.Ink(color, Surface.Smooth);

    public static MeshKit Glowing(this MeshKit kit, int color) => kit.Ink(color, Surface.Glow);

    /// <summary>A closed box that stands on (x, y, z).</summary>
    public static MeshKit Block(this MeshKit kit, float x, float y, float z, float width, float height, float depth, float bevel = 0) =>
        kit.Box(x, y, z, width, height, depth, bevel, bottom: true);

    /// <summary>A disc or a ring of that thickness, standing on (x, y, z).</summary>
    public static MeshKit Disc(this MeshKit kit, float x, float y, float z, float radius, float thickness, int sides = 8) =>
        kit.Lathe(x, y, z, sides, (radius, 0), (radius, thickness));

    /// <summary>Turned round an axis that runs forward from (x, y, z): barrels, dials, wheels.</summary>
    public static MeshKit Forward(this MeshKit kit, float x, float y, float z, int sides, params ReadOnlySpan<(float Radius, float Z)> rings)
    {
        using (kit.At(x, y, z, pitch: 90)) kit.Lathe(0, 0, 0, sides, rings);
        return kit;
    }

    /// <summary>Turned round an axis that runs to the right from (x, y, z).</summary>
    public static MeshKit Across(this MeshKit kit, float x, float y, float z, int sides, params ReadOnlySpan<(float Radius, float X)> rings)
    {
        using (kit.At(x, y, z, roll: -90)) kit.Lathe(0, 0, 0, sides, rings);
        return kit;
    }

    /// <summary>A flat piece in the x-y plane. Its outline must be seen whole from its first corner.</summary>
    public static MeshKit Plate(this MeshKit kit, float thickness, params ReadOnlySpan<(float X, float Y)> outline)
    {
        int count = outline.Length;
        Span<Vector3> front = stackalloc Vector3[count], back = stackalloc Vector3[count];
        var middle = Vector3.Zero;
        for (int i = 0; i < count; i++)
        {
            front[i] = new(outline[i].X, outline[i].Y, -thickness / 2);
            back[i] = front[i] with { Z = thickness / 2 };
            middle += new Vector3(outline[i].X, outline[i].Y, 0) / count;
        }
        kit.Face(front[0] with { Z = 1 }, front);
        kit.Face(front[0] with { Z = -1 }, back);
        for (int i = 0; i < count; i++)
        {
            int next = (i + 1) % count;
            kit.Face(middle, front[i], front[next], back[next], back[i]);
        }
        return kit;
    }

    /// <summary>The mark of medicine on a front that looks to -z: a green cross, the red one is protected.</summary>
    public static MeshKit Cross(this MeshKit kit, float x, float y, float z, float size) =>
        kit.Smooth(Colors.MedicalGreen).Block(x, y - size * .17f, z, size, size * .34f, .03f).Block(x, y - size / 2, z, size * .34f, size, .03f);

    /// <summary>The same on something that is seen from above.</summary>
    public static MeshKit CrossOnTop(this MeshKit kit, float x, float y, float z, float size) =>
        kit.Smooth(Colors.MedicalGreen).Box(x, y, z, size, .02f, size * .34f).Box(x, y, z, size * .34f, .02f, size);

    /// <summary>Cartridges in a row, standing.</summary>
    public static MeshKit Rounds(this MeshKit kit, int count, float radius, float height, int tip = Colors.Copper)
    {
        for (int i = 0; i < count; i++)
        {
            float x = (i - (count - 1) * .5f) * radius * 2.2f;
            kit.Smooth(Colors.Gold).Lathe(x, 0, 0, 6, (radius, 0), (radius, height * .62f));
            kit.Smooth(tip).Lathe(x, height * .62f, 0, 6, (radius * .85f, 0), (radius * .5f, height * .25f), (0, height * .38f));
        }
        return kit;
    }

    /// <summary>The box round a mesh that stands in that place.</summary>
    public static (Vector3 Min, Vector3 Max) Bounds(this Mesh mesh, Matrix4x4 place)
    {
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (ref readonly var vertex in mesh.Vertices.AsSpan())
        {
            var point = Vector3.Transform(vertex.Position, place);
            min = Vector3.Min(min, point);
            max = Vector3.Max(max, point);
        }
        return (min, max);
    }
}
