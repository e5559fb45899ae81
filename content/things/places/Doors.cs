using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>Ways into other places: a mark on the ground in front of them and a sign above it. The doors themselves belong to the houses.</summary>
static class Doors
{
    const float Above = 3.1f;

    static readonly Mesh mark = Mesh.Make(kit =>
    {
        (kit.Flat, kit.Vary) = (true, 0);
        Ring(kit, 1.15f, .95f);
        kit.Glowing(0xE9E2CC);
        foreach (float z in new[] { .1f, -.35f })
            kit.Face(new(0, -1, 0), new(0, .02f, z - .3f), new(.42f, .02f, z + .1f),
                new(.42f, .02f, z + .28f), new(0, .02f, z - .12f), new(-.42f, .02f, z + .28f), new(-.42f, .02f, z + .1f));
    });

    /// <summary>A flat ring on the ground.</summary>
    static void Ring(MeshKit kit, float outer, float inner)
    {
        kit.Glowing(0xE9E2CC);
        const int sides = 24;
        for (int i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
            var (sin2, cos2) = MathF.SinCos((i + 1) * MathF.Tau / sides);
            kit.Face(new(0, -1, 0), new(cos * outer, .02f, sin * outer),
                new(cos2 * outer, .02f, sin2 * outer), new(cos2 * inner, .02f, sin2 * inner), new(cos * inner, .02f, sin * inner));
        }
    }

    /// <summary>Points at the door, behind whoever comes out of it. The game tints it by whether the place is known.</summary>
    public static SceneObject GroundMark() =>
        Node("Ground_Ani", Node("Ground").With<Renderer>(r => (r.Mesh, r.Material) = (mark, new Material("GroundMark"))))
            .At(0, .05f).With<ClipPlayer>(clip => clip.Motions = [new("Breathe", Swell: .07f, Period: 2)]);

    [Template("Prefab/Other/DoorObj")]
    static SceneObject Door() => Node("",
            GroundMark(),
            Signs.Over("Shelter_Ani", Signs.Shelter, Above), Signs.Over("House_Ani", Signs.House, Above), Signs.Over("Field_Ani", Signs.Field, Above),
            Signs.Over("Exit_Ani", Signs.Exit, Above), Signs.Over("Defence_Ani", Signs.Shield, Above), Signs.Over("Ammo_Ani", Signs.Cartridges, Above),
            Node("Point").At(0, 3.4f, .6f).With<Light>(l => (l.Range, l.Intensity, l.Color) = (9, 1.6f, Color.Hex("FFD08A"))))
        .Tagged("DOOR").AllOnLayer(Layer.Door)
        .With<SphereCollider>(c => (c.Radius, c.Center, c.Trigger) = (1.5f, new(0, 1, 0), true))
        .With<csDoorObj>();
}
