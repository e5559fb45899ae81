namespace Wick;

/// <summary>What everybody is in the eyes of a lamp: one box for each bone.</summary>
static class PersonShadow
{
    public static Mesh Make() => Mesh.Make(kit =>
    {
        Box(Bone.Pelvis, -.2f, .7f, .35f, .5f);
        Box(Bone.Chest, -.1f, .92f, 1, .58f);
        Box(Bone.Head, 0, .52f, .56f, .54f);
        foreach (int arm in new[] { Bone.ArmL, Bone.ArmR })
        {
            Box(arm, -.5f, .32f, .6f, .32f);
            Box(arm + 1, -.62f, .26f, .62f, .26f);
        }
        foreach (int leg in new[] { Bone.ThighL, Bone.ThighR })
        {
            Box(leg, -.62f, .42f, .7f, .42f);
            Box(leg + 1, -.72f, .34f, .74f, .4f);
        }

        void Box(int bone, float y, float width, float height, float depth)
        {
            kit.Bone = bone;
            kit.Box(0, y, 0, width, height, depth);
        }
    });
}
