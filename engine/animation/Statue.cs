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
        return new Mesh(Array.ConvertAll(person.Vertices, v => v.Posed(bones)), person.Indices, person.CastFrom, person.SeenTo);
    }
}
