namespace Tallowmark.Content;

/// <summary>What people chose for their own four walls: it goes through the whole home, so that one knows it again.</summary>
/// <param name="Second">Of every other tile.</param>
/// <param name="Trim">Wood of the furniture.</param>
sealed record Decor(FloorStyle Floor, int Color, int Second, int Wall, WallStyle Dress, int Curtain, int Cloth, int Trim)
{
    /// <summary>Shelters and houses with a name take them in the order of the table's rows: neighbours there never look alike.</summary>
    static readonly Decor[] all =
    [
        new(FloorStyle.Boards, 0xB8966C, 0, 0xA9B2A0, WallStyle.Stripes, 0xA8503C, Colors.Teal, Colors.Wood),
        new(FloorStyle.Slabs, 0x8E8F8A, 0, 0x6F8792, WallStyle.Concrete, 0xD0A24A, 0x5F6F86, 0x4E5A58),
        new(FloorStyle.Tiles, 0xD8D0BC, 0x56595A, 0xC4A056, WallStyle.TiledFoot, 0x4E5A58, 0x7A4A44, 0x5A4030),
        new(FloorStyle.Tiles, 0xDADBD0, 0x5F8A9C, 0xDCD8C8, WallStyle.TiledFoot, 0xB0563F, 0x5F8A9C, 0xC9C4B4),
        new(FloorStyle.Boards, 0x6A7F68, 0, 0xD9CFB6, WallStyle.Panels, 0xB8683C, 0x6B7A58, 0x6F8468),
        new(FloorStyle.Tiles, 0xB4745A, 0x9E6048, 0xE0D8C4, WallStyle.Stripes, 0x5E8A6A, 0x7F9440, 0xA57C50),
        new(FloorStyle.Stone, 0x8F8676, 0x7A7264, 0x9A6A52, WallStyle.Brick, 0xC9AE82, 0xA87A3C, 0x5A4030),
        new(FloorStyle.Boards, 0x8A989A, 0, 0xD6D6C8, WallStyle.Panels, 0x44688A, 0x44688A, 0xB9BDB2),
        new(FloorStyle.Boards, 0x5E4536, 0, 0xB9A070, WallStyle.Stripes, 0x6E3A34, 0x8A4A3C, 0x4A3426),
        new(FloorStyle.Carpet, 0x7C3F38, 0, 0xC7B48C, WallStyle.Panels, 0x4F6F5A, 0x4F6F5A, 0x6A4630),
        new(FloorStyle.Boards, 0xC4BBA4, 0, 0x5F8C8C, WallStyle.Panels, 0xE0D2B0, 0xC08A4A, 0xD0C8B4),
        new(FloorStyle.Tiles, 0xE0DCCC, 0xC9B0A4, 0xD8A898, WallStyle.TiledFoot, 0xE6E2D6, 0xB98A80, 0xE0DACA),
        new(FloorStyle.Carpet, 0x465F70, 0, 0xA9A796, WallStyle.Stripes, 0xC48A3C, 0x9A7048, 0x8C6A48),
        new(FloorStyle.Stone, 0xB8AE98, 0xA0967F, 0x55656C, WallStyle.Concrete, 0xC88A4A, 0x6F7F6A, 0x9C7A54),
        new(FloorStyle.Boards, 0x7A5260, 0, 0xC8C0AE, WallStyle.Stripes, 0x6F5570, 0x6F5570, 0x7A5A44),
    ];

    public static int Count => all.Length;

    public static Decor Of(int taste) => all[taste % all.Length];
}
