using static Tallowmark.Content.HomeFurniture;
using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>Counters, tables to eat at, machines for washing.</summary>
static class ShopFurniture
{
    /// <param name="till">A till comes to stand beside it; otherwise a screen stands on it.</param>
    public static Furniture Counter(float width, int color = 0x7C6A50, bool till = true) => new("counter", width, 1.5f, 1.8f, kit =>
    {
        kit.Smooth(color).Box(0, 0, 0, width, 1.6f, 1.3f, .04f);
        for (float x = -width / 2 + .9f; x < width / 2 - .4f; x += 1.6f) kit.Smooth(color).Box(x, .25f, -.66f, 1.35f, 1.1f, .06f, .02f);
        kit.Smooth(Oak).Block(0, 1.6f, 0, width + .15f, .12f, 1.5f, .04f);
        Sheet(kit, -width * .3f, 1.73f, 0);
        if (!till) OfficeFurniture.Screen(kit, width * .2f, 1.73f, .1f, 1.1f, .8f, on: false);
        kit.Smooth(Brass).Lathe(0, 1.72f, -.3f, 8, (.16f, 0), (.14f, .08f), (.04f, .16f));
    })
    { Front = 1.7f, OffWall = 2.3f, Core = Plot.Around(default, width, 1.5f) };

    public static Furniture Booth(Random random)
    {
        int cloth = random.Pick(0x7A4440, Teal);
        return new("booth", 2.9f, 5.2f, 1.9f, kit =>
        {
            foreach (int side in new[] { -1, 1 })
                using (kit.At(0, 0, side * 1.75f, side > 0 ? 0 : 180))
                {
                    kit.Smooth(cloth).Block(0, .3f, -.1f, 2.8f, .7f, 1.3f, .1f).Block(0, .3f, .55f, 2.8f, 1.6f, .35f, .1f);
                    kit.Smooth(Dark).Box(0, 0, 0, 2.7f, .3f, 1.2f);
                }
            kit.Smooth(Steel).Lathe(0, 0, 0, 7, (.4f, 0), (.1f, .1f), (.1f, 1.4f));
            kit.Smooth(0xE0D8C6).Block(0, 1.4f, 0, 2.6f, .12f, 1.5f, .04f);
            Cup(kit, .5f, 1.52f, .2f);
            kit.Smooth(0x9C3F35).Lathe(-.9f, 1.52f, 0, 6, (.09f, 0), (.09f, .34f), (.04f, .44f));
        })
        { Front = .2f };
    }

    public static readonly Furniture WashingMachines = new("washing machines", 5.2f, 1.7f, 2, kit =>
    {
        for (int i = 0; i < 3; i++)
            using (kit.At(-1.72f + i * 1.72f, 0, 0))
            {
                kit.Smooth(0xD3D5CC).Box(0, 0, 0, 1.65f, 1.9f, 1.6f, .06f);
                kit.Smooth(Steel).Forward(0, .85f, -.88f, 10, (.52f, 0), (.55f, .08f));
                kit.Ink(0x39505A, Surface.Glass).Forward(0, .85f, -.93f, 10, (.36f, 0), (.4f, .04f));
                kit.Smooth(0x5E7F80).Box(0, 1.55f, -.82f, 1.5f, .24f, .04f);
            }
        kit.Smooth(0xA8A08E).Blob(new(.3f, 2.05f, 0), new(.5f, .25f, .4f), .15f, 0);
    })
    { Fitted = true };

    public static readonly Furniture FallenShelf = new("fallen shelf", 4.2f, 4.8f, 1, kit =>
    {
        using (kit.At(0, .42f, -1.6f, pitch: 86)) Shelves.Bookshelf(kit, new(false));
        for (int i = 0; i < 12; i++)
        {
            kit.Smooth(kit.Pick(0x8E4B3A, Slate, 0xC0A468, 0x5F6B45, 0xB9AF9A));
            using (kit.At(kit.Range(-2, 2), 0, kit.Range(-2.2f, -1.2f) + (i % 3 == 0 ? 3.6f : 0), kit.Range(0, 360))) kit.Box(0, 0, 0, .5f, .14f, .66f);
        }
    })
    { Front = 0 };
}
