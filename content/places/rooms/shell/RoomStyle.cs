/*
 * Turns the kind of a room and the taste of its house into the look it is built with. RoomStyle.Of
 * is the way in: it asks Decor for the choices of the house, hands them to the rooms that people
 * live in, and gives the other kinds fixed colours or one from a short list. Shell asks for the
 * style anew wherever it needs it and keeps no copy, so the same kind and taste have to give the
 * same answer whenever they are asked for.
 */
namespace Tallowmark.Content;

/// <summary>
/// Boards and Carpet have drawing routines of their own in Shell, while the other three share
/// Tiles, which sets the size of the pieces by this value.
/// </summary>
enum FloorStyle { Boards, Tiles, Slabs, Carpet, Stone }

/// <summary>
/// TiledFoot and Panels are both drawn by Shell.Foot and differ there in height, width and colour.
/// Concrete also changes what hangs on the wall: a room without a hanging of its own gets a pipe,
/// lamp or sign in place of a picture.
/// </summary>
enum WallStyle { Stripes, TiledFoot, Panels, Concrete, Brick }

/// <summary>
/// None leaves AddWindows with a width of zero, and it stops there. The value also picks the
/// dressing: curtains for Home, bars for High, blinds for Office, coloured panes and a higher top
/// for Church.
/// </summary>
enum WindowStyle { None, Home, High, Shop, Church, Office }

/// <summary>How a room is built: its floor in one or two colours, its walls, its windows.</summary>
readonly record struct RoomStyle(FloorStyle Floor, int Color, int Second, int Wall, WallStyle Dress, WindowStyle Window)
{
    /// <summary>What people walk on, as the game names it for steps.</summary>
    public string Ground => Floor is FloorStyle.Boards or FloorStyle.Carpet ? "WOOD" : "CONCRETE";

    /// <param name="taste">Of the house: rooms of one kind look alike in it.</param>
    public static RoomStyle Of(RoomKind kind, int taste)
    {
        var own = Decor.Of(taste);
        // The taste picks by remainder, so lists of equal length in one style stay in step: for
        // Sales, taste 7 gives index 2 in all three lists of five, and floor, second colour and
        // wall belong together. Keep such lists equally long. A negative taste would give a
        // negative index and throw.
        int One(params ReadOnlySpan<int> colors) => colors[taste % colors.Length];
        // A Second of 0 means a floor of one colour, so black can't be a second colour. A kind
        // without an arm, such as Tunnel or Command, ends in the last one: slabs, concrete and no
        // windows.
        return kind switch
        {
            RoomKind.Living or RoomKind.Shelter or RoomKind.Sleeping => new(own.Floor, own.Color, own.Second, own.Wall, own.Dress, WindowStyle.Home),
            RoomKind.Bedroom or RoomKind.Study =>
                new(own.Floor == FloorStyle.Carpet ? FloorStyle.Carpet : FloorStyle.Boards,
                    own.Trim, 0, own.Wall, WallStyle.Stripes, WindowStyle.Home),
            RoomKind.MotelRoom => new(FloorStyle.Carpet, One(0x6F7A68, 0x8A6A58, 0x5E7274), 0, 0xC9B08C, WallStyle.Panels, WindowStyle.Home),
            RoomKind.Child => new(FloorStyle.Boards, 0xB09068, 0, 0x9DB0B4, WallStyle.Stripes, WindowStyle.Home),
            RoomKind.Kitchen => new(FloorStyle.Tiles, 0xD2C9B4, One(0x7E9490, 0xA87A5C, 0x8C9A72), 0xBFC2AC, WallStyle.TiledFoot, WindowStyle.Home),
            RoomKind.Bath or RoomKind.Wc => new(FloorStyle.Tiles, 0xB9C4C0, 0xCFD3CB, 0xB3C0BA, WallStyle.TiledFoot, WindowStyle.High),
            RoomKind.Hall => new(own.Floor, own.Color, own.Second, own.Wall, WallStyle.Panels, WindowStyle.Home),
            RoomKind.Corridor => new(FloorStyle.Tiles, 0xBDB8A6, 0xA9AFA2, 0xB4B59E, WallStyle.TiledFoot, WindowStyle.Office),
            RoomKind.Reception or RoomKind.Lobby => new(FloorStyle.Tiles, 0xCDC3AC, 0x9FA79C, 0xC2B394, WallStyle.Panels, WindowStyle.Office),
            RoomKind.Atrium => new(FloorStyle.Tiles, 0xD6D8CE, 0x8FB0AA, 0xC4CEC6, WallStyle.TiledFoot, WindowStyle.Church),
            RoomKind.Ward or RoomKind.Surgery => new(FloorStyle.Tiles, 0xC4C9BE, 0xA8B8B0, 0xB9C6BC, WallStyle.TiledFoot, WindowStyle.Office),
            RoomKind.Classroom =>
                new(FloorStyle.Boards, One(0xB0905F, 0x9C8A74, 0x8C9478), 0,
                    One(0xC4BC96, 0x9FB8BC, 0xD0A888), WallStyle.TiledFoot, WindowStyle.Office),
            RoomKind.Sales or RoomKind.Pharmacy =>
                new(FloorStyle.Tiles, One(0xCFC8B4, 0xC8D0C4, 0xD8C8A8, 0xC4C8CC, 0xD4C0B0),
                    One(0xBDB9A6, 0x8FAE9C, 0xB98A5C, 0x7F98A8, 0xA8685A),
                    One(0xBFB08E, 0x9FB4A0, 0xD0A860, 0x92A8B4, 0xC08C78), WallStyle.TiledFoot, WindowStyle.Shop),
            RoomKind.GunShop => new(FloorStyle.Boards, 0x8A6E50, 0, 0x8F8468, WallStyle.Panels, WindowStyle.Shop),
            RoomKind.Diner or RoomKind.Mess =>
                new(FloorStyle.Tiles, 0xD6CDB6, One(0x8C5A4C, 0x4F7F80, 0x5A5A56, 0xB08A3C),
                    One(0x8FA9A4, 0xD0B078, 0xB5806C, 0x7F98A8), WallStyle.TiledFoot, WindowStyle.Shop),
            RoomKind.Nave or RoomKind.Sacristy =>
                new(FloorStyle.Stone, 0xB3A88F, 0x9C9280, 0xC3B596, WallStyle.Concrete,
                    kind == RoomKind.Nave ? WindowStyle.Church : WindowStyle.High),
            RoomKind.Council => new(FloorStyle.Carpet, 0x6E4A42, 0, 0xB8A27C, WallStyle.Panels, WindowStyle.Church),
            RoomKind.PoliceHall => new(FloorStyle.Tiles, 0xB4B5AA, 0x93A0A4, 0xA3AEAE, WallStyle.TiledFoot, WindowStyle.Office),
            RoomKind.Cell or RoomKind.Armoury => new(FloorStyle.Slabs, 0x8E8D84, 0, 0x9A9C92, WallStyle.Concrete, WindowStyle.High),
            RoomKind.Office or RoomKind.Studio or RoomKind.Archive =>
                new(FloorStyle.Carpet, One(0x7A7A66, 0x667478, 0x84705C), 0, 0xBDB092, WallStyle.Panels, WindowStyle.Office),
            RoomKind.Lab or RoomKind.Control or RoomKind.Test or RoomKind.ColdStore =>
                new(FloorStyle.Tiles, 0xC2CAC4, 0x9DB0AC, 0xA6B8B4, WallStyle.TiledFoot, WindowStyle.Office),
            RoomKind.Warehouse or RoomKind.Garage or RoomKind.WorkHall or RoomKind.Plant or RoomKind.Store or RoomKind.Workshop or RoomKind.Laundry or RoomKind.Depot
                => new(FloorStyle.Slabs, 0x98948A, 0, 0xA0957E, WallStyle.Brick, WindowStyle.High),
            RoomKind.TramShed => new(FloorStyle.Slabs, 0x98948A, 0, 0xA0957E, WallStyle.Brick, WindowStyle.None),
            RoomKind.Greenhouse => new(FloorStyle.Stone, 0xA69E8A, 0x8F8A78, 0xBFC8B4, WallStyle.Brick, WindowStyle.Shop),
            _ => new(FloorStyle.Slabs, 0x87877F, 0, 0x939688, WallStyle.Concrete, WindowStyle.None),
        };
    }
}
