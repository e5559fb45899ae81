using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>What grows under glass.</summary>
static class NatureFurniture
{
    public static readonly Furniture Bed = new("raised bed", 3.4f, 1.7f, 1.2f, kit =>
    {
        kit.Ink(Wood, Surface.Worn).Box(0, 0, 0, 3.3f, .6f, 1.6f, .03f);
        kit.Ink(0x4F4230).Box(0, .58f, 0, 3.1f, .05f, 1.4f);
        for (int plant = 0; plant < 6; plant++)
            kit.Ink(kit.Pick(0x7F9440, 0x5F8A4C, Props.LightLeaf), Surface.Leaf)
                .Blob(new(-1.3f + plant * .52f, .85f, kit.Range(-.3f, .3f)), new(.3f, .34f, .3f), .2f, 0);
    })
    { Front = .6f };

    public static readonly Furniture LemonTree = new("lemon tree", 1.7f, 1.7f, 2, kit =>
    {
        kit.Ink(0xA8674A).Lathe(0, 0, 0, 9, (.5f, 0), (.7f, .9f), (.62f, .9f), (.6f, .8f));
        kit.Ink(0x6E5843).Lathe(0, .8f, 0, 6, (.09f, 0), (.07f, 1));
        kit.Soft = .5f;
        for (int i = 0; i < 4; i++)
            kit.Ink(kit.Pick(Props.Leaf, Props.DarkLeaf), Surface.Leaf)
                .Blob(new(kit.Range(-.35f, .35f), 2 + kit.Range(-.1f, .5f), kit.Range(-.35f, .35f)), new(.62f, .5f, .62f), .15f);
        for (int i = 0; i < 7; i++)
            kit.Smooth(0xD9BE4A)
                .Blob(new(kit.Range(-.7f, .4f), 1.9f + kit.Range(-.1f, .7f), kit.Range(-.75f, .3f)), new(.13f, .15f, .13f), .02f, 0);
    })
    { Front = 0 };
}
