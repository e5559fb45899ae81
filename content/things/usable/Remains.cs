using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>What is left of people, and what they still had with them.</summary>
static class Remains
{
    const int Blood = 0x55211C, Bone = 0xD6CBB0;

    /// <summary>The satchel beside a dead person: the body itself is the one who died.</summary>
    public static void Satchel(MeshKit kit)
    {
        using (kit.At(0, 0, 0, yaw: 25, scale: .62f)) Bags.Bag(kit, 0x6B5A42, 1, .7f, .7f, 0x3E3024);
    }

    /// <summary>The same, turned out.</summary>
    public static void EmptySatchel(MeshKit kit)
    {
        using var lying = kit.At(0, 0, 0, yaw: 25, scale: .62f);
        kit.Smooth(0x6B5A42).Box(0, 0, 0, 1.15f, .14f, .95f, .06f);
        kit.Ink(Dark).Box(.1f, .14f, 0, .7f, .01f, .4f);
        kit.Smooth(0x3E3024).Tube(.05f, 4, new(-.5f, .08f, -.2f), new(-.9f, .05f, -.5f), new(-.5f, .05f, -.8f), new(0, .06f, -.5f));
    }

    public static void Skeleton(MeshKit kit, int cloth)
    {
        using (kit.At(0, 0, 0))
        {
            kit.Flat = true;
            kit.Ink(Blood).Patch(.1f, .03f, .2f, .9f, 1.1f, 14, .25f);
            kit.Smooth(cloth).Patch(.1f, .08f, -.4f, .8f, .5f, 9, .3f);
        }
        kit.Smooth(Bone);
        for (int rib = 0; rib < 5; rib++)
        {
            float z = .1f + rib * .16f;
            kit.Tube(.05f, 4, new(-.35f, .12f, z), new(-.2f, .36f, z), new(.2f, .36f, z), new(.35f, .12f, z));
        }
        kit.Tube(.06f, 4, new(0, .34f, 0), new(0, .34f, .9f));
        foreach (int side in new[] { -1, 1 })
        {
            kit.Tube(.06f, 4, new(side * .15f, .12f, -.1f), new(side * .3f, .15f, -.7f), new(side * .24f, .12f, -1.3f));
            kit.Tube(.05f, 4, new(side * .4f, .2f, .8f), new(side * .7f, .1f, .3f));
        }
        using (kit.At(0, 0, 0))
        {
            kit.Soft = .4f;
            kit.Blob(new(0, .28f, 1.2f), new(.26f, .26f, .3f), .03f);
        }
        kit.Smooth(0x2A2422).Box(-.1f, .48f, 1.1f, .1f, .06f, .1f).Box(.1f, .48f, 1.1f, .1f, .06f, .1f);
    }

    /// <summary>Somebody who was on the way somewhere: a rucksack and a hat beside the bones.</summary>
    public static void Traveller(MeshKit kit, Look look)
    {
        using (kit.At(.1f, 0, .3f)) Skeleton(kit, Slate);
        using (kit.At(-.8f, 0, 1.1f, yaw: 25)) Bags.Rucksack(kit, look);
        kit.Smooth(0x8A6B42).Lathe(.7f, 0, 1.2f, 9, (.42f, 0), (.42f, .05f), (.24f, .08f), (.2f, .3f));
    }
}

/// <summary>The player's own body, in the clothes that they died in.</summary>
sealed class OwnBody : Component
{
    static readonly MeshStore bodies = new(People.Fallen);

    public static Mesh In(int clothes) => bodies[clothes]!;

    public void SetActiveObjNum(string id) =>
        Object.Need<Renderer>("Obj").Mesh = In(Use.GIDA(id).subinfo is [var worn] ? worn.index : GameData.FirstCostume);
}
