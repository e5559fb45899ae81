/*
 * Builds the picture of a mine from one bent outline, extruded once as the body and twice as
 * narrower bands, with four splayed legs below.
 */
using static Wick.Kit;

namespace Tallowmark.Content;

static class Claymore
{
    /// <summary>As its button in the yard shows it, for the pages of the watch.</summary>
    [Template("Prefab/Other/Claymore")]
    static SceneObject Mine() => Node("Claymore", Node("Mine").Turned(-24, -20).With<Renderer>(mine => mine.Mesh = Mesh.Make(kit =>
    {
        ReadOnlySpan<Vector2> bent = [new(-0.46f, 0.16f), new(-0.42f, 0), new(-0.16f, -0.14f), new(0.16f, -0.14f), new(0.42f, 0), new(0.46f, 0.16f)];
        kit.Ink(0x4C5938).Prism(-0.14f, 0.46f, bent).Ink(0x7D8C5C);
        // Moved .02 along z, so that the bands stand out from the body instead of lying in its
        // surface.
        using (kit.At(0, 0, -0.02f)) kit.Prism(-0.05f, 0.09f, bent).Prism(0.14f, 0.09f, bent);
        kit.Ink(0x3B3F42);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            kit.Bar(new(0.28f * side, -0.14f, 0), new(0.36f * side, -0.42f, -0.12f), 0.06f)
                .Bar(new(0.28f * side, -0.14f, 0), new(0.36f * side, -0.42f, 0.16f), 0.06f);
    }))).OnLayer(Layer.Ui);
}
