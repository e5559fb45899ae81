namespace Tallowmark.Content;

/// <summary>Glints that rise from what can be taken or searched. The game plays them while the player is near.</summary>
static class Sparkle
{
    /// <param name="strength">Documents of the story shine above the furniture: one searches a whole house for them.</param>
    public static SceneObject Node(float radius, float strength = 1) => Kit.Node("Item_Eff").Turned(0, pitch: -90).With<Particles>(p =>
    {
        p.Look = ParticleLook.Glow;
        p.AtOnce = false;
        p.Rate = 2.2f * strength;
        p.Maximum = (int)(6 * strength);
        p.Radius = radius;
        p.Spread = 8;
        p.Speed = (.35f * strength, .7f * strength);
        p.Life = (.8f, 1.4f);
        p.Size = (.1f * strength, .22f * strength);
        p.Growth = .3f;
        p.Color = Color.Hex("FFE9B0", .85f);
    });
}
