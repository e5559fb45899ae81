/*
 * Builds the two things that can be set down, with meshes made once from the drawings in Supplies.
 * Both follow one plan: a visible Obj, a Lamp, the tag BOMB, the Item layer and a sphere collider.
 * As the tag is shared, the component at the end, csBomb or csSignal, is what tells them apart.
 * The bomb adds a ring that is a picture without a collider.
 */
using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>What the player sets down: the bomb and the lure.</summary>
static class BombAndLure
{
    static readonly Mesh bomb = Mesh.Make(Supplies.Bomb), lure = Mesh.Make(Supplies.Lure);

    /// <summary>How far the bomb reaches: dashes on the ground.</summary>
    static readonly Mesh warning = Mesh.Make(kit =>
    {
        (kit.Flat, kit.Vary) = (true, 0);
        kit.Glowing(0xE0503C);
        const int dashes = 36;
        const float outer = 10, inner = 9.75f;
        for (int dash = 0; dash < dashes; dash++)
        {
            // Each dash owns 10 degrees and fills .55 of it, leaving a gap of 4.5. Dash 9 starts
            // at 90 degrees, at (0, 0, 10).
            var (sin, cos) = MathF.SinCos(dash * MathF.Tau / dashes);
            var (sin2, cos2) = MathF.SinCos((dash + .55f) * MathF.Tau / dashes);
            kit.Face(new(0, -1, 0), new(cos * outer, 0, sin * outer), new(cos2 * outer, 0, sin2 * outer),
                new(cos2 * inner, 0, sin2 * inner), new(cos * inner, 0, sin * inner));
        }
    });

    [Template("Prefab/Other/SimpleBomb")]
    static SceneObject Bomb() => Node("",
            Node("Obj").Sized(.9f).With<Renderer>(r => r.Mesh = bomb),
            Node("Range").At(0, .06f).With<Renderer>(r => r.Mesh = warning),
            Lamp("FF3B30").At(0, .8f))
        .Tagged("BOMB").AllOnLayer(Layer.Item)
        .With<SphereCollider>(c => (c.Radius, c.Center) = (.5f, new(0, .4f, 0)))
        .With<csBomb>();

    [Template("Prefab/Other/Signal")]
    static SceneObject Lure() => Node("",
            Node("Obj").With<Renderer>(r => r.Mesh = lure),
            Lamp("FF7A5A").At(0, .9f))
        .Tagged("BOMB").AllOnLayer(Layer.Item)
        .With<SphereCollider>(c => (c.Radius, c.Center) = (.4f, new(0, .3f, 0)))
        .With<csSignal>();

    static SceneObject Lamp(string color) => Node("Light")
        .With<Light>(l => (l.Range, l.Intensity, l.Color, l.Fleeting, l.Halo) = (4, 2, Color.Hex(color), true, false));
}
