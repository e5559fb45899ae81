namespace Wick;

/// <summary>A person as a plain mesh, in one pose for ever: corpses, sleepers, clothes on a hanger.</summary>
public static class Statue
{
    public static Mesh Of(Mesh person, Clip clip, float time)
    {
        Span<float> pose = stackalloc float[Channel.Count];
        var bones = new Matrix4x4[Bone.Count];
        clip.Sample(time, pose);
        Skeleton.Solve(pose, Matrix4x4.Identity, bones);
        return new Mesh(Array.ConvertAll(person.Vertices, v => Moved(v, bones)), person.Indices, person.CastFrom, person.SeenTo);
    }

    static Vertex Moved(Vertex vertex, Matrix4x4[] bones)
    {
        ref var bone = ref bones[vertex.Normal >> 24];
        Vector3 normal = new((sbyte)vertex.Normal, (sbyte)(vertex.Normal >> 8), (sbyte)(vertex.Normal >> 16));
        return new(Vector3.Transform(vertex.Position, bone), Vertex.Pack(Vector3.TransformNormal(normal / 127, bone), 0), vertex.Color);
    }
}
