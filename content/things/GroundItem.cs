using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>What lies on the ground to be picked up: the model, a sparkle that gives it away, and its name.</summary>
static class GroundItem
{
    /// <summary>The game lays things down this high above the ground.</summary>
    const float Above = .1f;

    /// <param name="tag">Survivors take whatever bears it; documents don't, or they would be lost.</param>
    public static SceneObject Of(SceneObject model, float scale = 1, string tag = "DROPOBJ")
    {
        model.LocalScale *= scale;
        var (min, max) = MenuModel.Measure(model);
        model.LocalPosition -= new Vector3((min.X + max.X) / 2, min.Y + Above - .02f, (min.Z + max.Z) / 2);
        return Around(Node("Obj", model), max.Y - min.Y, tag);
    }

    /// <param name="models">Holds the model, or several of which the game shows one.</param>
    public static SceneObject Around(SceneObject models, float height, string tag) =>
        Node("",
            models,
            Sparkle.Node(radius: .45f, strength: tag == "" ? 2.5f : 1).At(0, .15f),
            // Turned to the camera and switched on by the game.
            Node("NameText").At(0, height + .55f).With<Renderer>(r => r.Enabled = false).With<TextMesh>(t => (t.Size, t.GivesWay) = (.5f, true)))
        .Tagged(tag).AllOnLayer(Layer.Item)
        .With<csDropObj>()
        .With<ClipPlayer>(clip => (clip.PlaysAtOnce, clip.Motions) = (false, [new("Lie")]))
        .With<SphereCollider>(c => (c.Radius, c.Center, c.Trigger) = (.45f, new(0, .35f, 0), true));
}
