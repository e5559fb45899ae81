using Tallowmark.Content;

namespace Tallowmark.Bench;

/// <summary>Plain people for looking at the renderer and for measuring it.</summary>
static class Figure
{
    static readonly int[] skins = [0x9CB185, 0x86A390, 0xB0B48C], clothes = [0xA8A08E, 0x55677A, 0x7A4A44, 0x8C7B5C, 0x6F8A84];

    public static SceneObject Player(bool torch = false) =>
        Person("Player", 0xC99672, 0x3A2A20, 0xD9762F, 0x44505C, MotionSet.Survivor, pack: true).Holding(torch ? Torch() : null);

    static SceneObject Torch() =>
        Kit.Node("Torch").At(0, 2, 1).Turned(0, 8).With<Light>(light => (light.Kind, light.Range, light.Angle, light.Intensity) = (LightKind.Spot, 8, 95, 3));

    public static SceneObject Zombie(int seed) => Person("Zombie", skins[seed % 3], 0x4A4038, clothes[seed % 5], clothes[(seed + 3) % 5], MotionSet.Dead, pack: false);

    static SceneObject Person(string name, int skin, int hair, int top, int legs, MotionSet motions, bool pack)
    {
        var mesh = Mesh.Make(kit => Body(kit, skin, hair, top, legs, pack));
        return Kit.Node(name)
            .With<Renderer>(renderer => (renderer.Mesh, renderer.Skinned) = (mesh, true))
            .With<PersonAnimator>(animator => animator.Motions = motions);
    }

    static void Body(MeshKit kit, int skin, int hair, int top, int legs, bool pack)
    {
        kit.Vary = .03f;
        kit.Soft = .45f;
        foreach (int arm in new[] { Bone.ArmL, Bone.ArmR })
        {
            Limb(kit, arm, .5f, .175f, .15f, top);
            Limb(kit, arm + 1, .42f, .145f, .115f, top);
            kit.Bone = arm + 2;
            kit.Ink(skin, Surface.Smooth).Box(0, -.25f, .02f, .18f, .27f, .22f, 0, .9f, .9f, bottom: true);
        }
        foreach (int leg in new[] { Bone.ThighL, Bone.ThighR })
        {
            Limb(kit, leg, .62f, .235f, .185f, legs);
            Limb(kit, leg + 1, .5f, .18f, .15f, legs);
            kit.Bone = leg + 2;
            kit.Ink(0x4A3626, Surface.Smooth).Box(0, -.13f, .1f, .29f, .27f, .56f, 0, .8f, .62f);
        }
        kit.Bone = Bone.Pelvis;
        kit.Ink(legs, Surface.Smooth).Lathe(0, 0, 0, 8, .72f, (.2f, -.24f), (.36f, -.1f), (.33f, .14f));
        kit.Bone = Bone.Chest;
        kit.Ink(top, Surface.Smooth).Lathe(0, 0, 0, 8, .64f, (.35f, -.1f), (.37f, .1f), (.45f, .46f), (.47f, .66f), (.33f, .82f), (.15f, .9f));
        kit.Ink(skin, Surface.Smooth).Lathe(0, .78f, .03f, 6, (.13f, 0), (.12f, .2f));
        if (pack) kit.Ink(0x3E5A52, Surface.Smooth).Box(0, .02f, -.48f, .66f, .76f, .36f, .09f, .86f, .8f);
        kit.Bone = Bone.Head;
        kit.Ink(skin, Surface.Smooth).Lathe(0, 0, .02f, 8, 1.06f, (.13f, 0), (.215f, .07f), (.25f, .24f), (.245f, .38f), (.13f, .5f));
        kit.Ink(hair, Surface.Smooth).Lathe(0, 0, -.035f, 8, 1.04f, (.235f, .24f), (.275f, .34f), (.25f, .46f), (.12f, .545f)).Box(0, .1f, -.2f, .4f, .26f, .14f, .05f);
    }

    static void Limb(MeshKit kit, int bone, float length, float upper, float lower, int color)
    {
        kit.Bone = bone;
        kit.Ink(color, Surface.Smooth).Lathe(0, 0, 0, 6, (lower, -length - lower * .3f), (upper, -.04f), (upper * .6f, upper * .6f));
    }
}
