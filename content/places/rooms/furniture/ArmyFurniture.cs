using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>Where people slept in rows, were locked up, or held out.</summary>
static class ArmyFurniture
{
    public static readonly Furniture Bunk = new("bunk bed", 2.7f, 5.6f, 3.4f, kit =>
    {
        for (int floor = 0; floor < 2; floor++)
            using (kit.At(0, floor * 1.7f, 0))
            {
                kit.Smooth(Steel).Block(0, .5f, 0, 2.4f, .14f, 5.3f);
                kit.Smooth(0xC9C4B0).Box(0, .64f, 0, 2.3f, .28f, 5.1f, .08f);
                kit.Smooth(Olive).Box(0, .72f, -.8f, 2.4f, .26f, 3.2f, .08f);
                kit.Smooth(0xE0D8C6).Box(0, .9f, 2, 1.5f, .26f, .8f, .1f);
            }
        kit.Smooth(Steel);
        foreach (int side in new[] { -1, 1 })
            foreach (int end in new[] { -1, 1 }) kit.Box(side * 1.2f, 0, end * 2.65f, .13f, 3.3f, .13f);
        for (int rung = 0; rung < 4; rung++) kit.Box(.6f, .4f + rung * .55f, -2.75f, .9f, .07f, .07f);
    })
    { Front = 0 };

    /// <summary>For walls that are cut low.</summary>
    public static readonly Furniture RifleStand = new("rifle stand", 3.2f, 1, 2, kit =>
    {
        kit.Smooth(0x4A5248).Box(0, 0, 0, 3.1f, .4f, .9f, .04f).Block(0, 1.25f, .25f, 3.1f, .14f, .2f)
            .Box(-1.5f, 0, .25f, .14f, 1.3f, .2f).Box(1.5f, 0, .25f, .14f, 1.3f, .2f);
        for (int rifle = 0; rifle < 6; rifle++)
        {
            if (!kit.Chance(.7f)) continue;
            using var leaning = kit.At(-1.2f + rifle * .48f, .4f, -.1f, pitch: 12);
            kit.Smooth(0x5B4630).Box(0, 0, 0, .16f, .55f, .12f);
            kit.Smooth(Black).Box(0, .55f, 0, .12f, .5f, .12f).Box(0, 1.05f, 0, .07f, .5f, .07f);
        }
    })
    { Fitted = true };

    public static readonly Furniture CampBed = new("camp bed", 2.3f, 5, 1, kit =>
    {
        kit.Smooth(Steel);
        foreach (int side in new[] { -1, 1 })
            foreach (int end in new[] { -1, 1 }) kit.Box(side * .9f, 0, end * 2.2f, .1f, .6f, .1f);
        kit.Smooth(0x7E7A5A).Block(0, .55f, 0, 2.1f, .14f, 4.8f, .03f);
        kit.Smooth(Olive);
        using (kit.At(0, .68f, -.5f, kit.Range(-4, 4))) kit.Box(0, 0, 0, 2, .28f, 3.2f, .1f);
        kit.Smooth(0xE0D8C6).Box(0, .68f, 1.8f, 1.4f, .28f, .8f, .1f);
    })
    { Front = 0 };

    public static readonly Furniture Cot = new("cell bunk", 2.2f, 5, 1.2f, kit =>
    {
        kit.Ink(0x8E8A80).Box(0, 0, 0, 2, .8f, 4.8f, .04f);
        kit.Smooth(0xB9AF9A).Box(0, .8f, 0, 1.9f, .2f, 4.6f, .07f);
        kit.Smooth(0x6B7A74);
        using (kit.At(.1f, .95f, -1, 7)) kit.Box(0, 0, 0, 1.8f, .16f, 2.2f, .06f);
    })
    { Front = 1 };

    public static readonly Furniture SleepingBag = new("sleeping bag", 1.9f, 4, .5f, kit =>
    {
        kit.Soft = .3f;
        kit.Smooth(0x8E8A70).Box(0, 0, 0, 1.8f, .1f, 3.9f);
        kit.Smooth(Slate).Box(0, .1f, -.3f, 1.5f, .3f, 3, .13f, .92f, .96f);
        kit.Smooth(0xC9AE82).Box(0, .1f, 1.45f, 1, .26f, .6f, .1f);
    })
    { Front = 0, Passable = true };

    /// <summary>A table turned over, and sandbags before it.</summary>
    public static readonly Furniture Cover = new("cover", 4.6f, 2.8f, 1.9f, kit =>
    {
        using (kit.At(0, 0, .2f, pitch: -7))
        {
            kit.Ink(Oak, Surface.Worn).Box(0, 0, 0, 3.8f, 1.9f, .16f, .04f);
            kit.Smooth(Wood);
            foreach (int side in new[] { -1, 1 })
                foreach (float y in new[] { .25f, 1.6f }) kit.Bar(new(side * 1.6f, y, .05f), new(side * 1.6f, y, 1.3f), .16f);
        }
        using (kit.At(0, 0, -.7f)) kit.Sandbags(4, 2);
    })
    { Front = 0 };
}
