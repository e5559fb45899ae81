namespace Tallowmark.Content;

/// <summary>Glints that rise from what can be taken or searched. The game plays them while the player is near.</summary>
static class Sparkle
{
    public static SceneObject Node(float radius) => Kit.Node("Item_Eff").Turned(0, pitch: -90).With<Particles>(p =>
    {
        p.Look = ParticleLook.Glow;
        p.AtOnce = false;
        p.Rate = 2.2f;
        p.Maximum = 6;
        p.Radius = radius;
        p.Spread = 8;
        p.Speed = (.35f, .7f);
        p.Life = (.8f, 1.4f);
        p.Size = (.1f, .22f);
        p.Growth = .3f;
        p.Color = Color.Hex("FFE9B0", .85f);
    });
}
