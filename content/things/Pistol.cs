using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>A slide over a grip. The grip is at the origin, the barrel points along +z.</summary>
sealed record Pistol(float Length, float Height, int Metal, int Grip, float Width = .1f)
{
    /// <summary>A long magazine sticks out, with a small grip for the other hand.</summary>
    public bool Rapid;

    public Mounts Mounts => new(new(0, .07f + Height, Length * .3f), new(0, .07f + Height * .55f, Length * .82f), new(0, -.1f, Length * .62f));

    public void Draw(MeshKit kit)
    {
        kit.Smooth(Grip);
        using (kit.At(0, .02f, 0, pitch: 12)) kit.Block(0, -.32f, 0, Width * .95f, .34f, .18f, .02f);
        kit.Smooth(0x4A5256).Block(0, 0, Length * .34f, Width * .9f, .08f, Length * .9f);
        kit.Smooth(Metal).Block(0, .07f, Length * .34f, Width, Height, Length, .025f);
        kit.Smooth(Dark).Block(0, -.13f, .2f, .03f, .03f, .18f).Block(0, -.12f, .28f, .03f, .14f, .03f);
        for (int groove = 0; groove < 3; groove++) kit.Block(0, .1f, -Length * .1f + groove * .035f, Width * 1.04f, Height * .6f, .012f);
        kit.Block(0, .07f + Height, Length * .8f, .03f, .035f, .04f);
        if (!Rapid) return;
        kit.Smooth(0x4A5256).Block(0, -.16f, .46f, .07f, .2f, .07f);
        using (kit.At(0, 0, -.05f, pitch: 12)) kit.Block(0, -.62f, 0, .08f, .34f, .14f);
    }
}
