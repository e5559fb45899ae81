namespace Tallowmark.Content;

/// <summary>The sides of a house that look to a street, in its own frame.</summary>
[Flags]
enum Fronts { None, South = 1, West = 2, North = 4, East = 8 }

/// <summary>
/// Draws one house, its south-west corner on the origin. One bumps into a solid box; for the eye the ground floor of a
/// shop stands back behind its front, so that one looks into the window. Only sides that the camera sees get windows.
/// </summary>
/// <param name="door">How far along its southern front the door is, or along the western one if that has the only street.</param>
sealed partial class House(MeshKit kit, District style, float width, float depth, int floors, Fronts streets, bool shop, float? door)
{
    const float GroundFloor = 4.5f, Storey = 4.3f, ShopDepth = 1.4f;

    readonly int wall = kit.Pick(style.Walls), trim = kit.Pick(style.Trims), paint = kit.Pick(style.ShopFronts);
    readonly float height = HeightOf(floors);

    public static float HeightOf(int floors) => GroundFloor + (floors - 1) * Storey;

    public void Draw()
    {
        Body();
        int entrance = streets.HasFlag(Fronts.South) ? 0 : 1;
        for (int side = 0; side < 4; side++)
            using (OnSide(side))
                if (IsSeen())
                    Side(side % 2 == 0 ? width : depth, streets.HasFlag((Fronts)(1 << side)), side == entrance ? door : null);
        using (kit.At(width / 2, height, depth / 2)) Top();
    }

    /// <summary>The frame of a wall: x to the right along it, y up, -z out.</summary>
    MeshKit.Frame OnSide(int side) => side switch
    {
        0 => kit.At(0, 0, 0),
        1 => kit.At(0, 0, depth, 90),
        2 => kit.At(width, 0, depth, 180),
        _ => kit.At(width, 0, 0, 270),
    };

    bool IsSeen() => Vector3.Dot(Vector3.TransformNormal(-Vector3.UnitZ, kit.Place), Camera.Eye) > 0;

    void Body()
    {
        kit.Vary = .02f;
        float west = Set(Fronts.West), south = Set(Fronts.South), east = Set(Fronts.East), north = Set(Fronts.North);
        kit.Ink(shop ? 0x6E6252 : wall);
        kit.Box(west + (width - west - east) / 2, 0, south + (depth - south - north) / 2, width - west - east, GroundFloor - .3f, depth - south - north);
        float foot = GroundFloor - (shop ? .5f : .3f);
        kit.Ink(wall).Box(width / 2, foot, depth / 2, width, height - foot, depth, bottom: shop);
        if (shop) Inside();
        else kit.Ink(style.Plinth).Box(width / 2, 0, depth / 2, width + .16f, .8f, depth + .16f, .04f);
        if (floors > 1) kit.Ink(trim).Box(width / 2, GroundFloor - .15f, depth / 2, width + .34f, .3f, depth + .34f, .06f);
        kit.Ink(trim).Box(width / 2, height - .25f, depth / 2, width + .6f, .42f, depth + .6f, .1f);
        kit.Vary = .05f;

        float Set(Fronts front) => shop && streets.HasFlag(front) ? ShopDepth : 0;
    }

    void Inside()
    {
        using var flat = kit.At(0, 0, 0);
        kit.Flat = true;
        kit.Ink(0x80694E, Surface.Worn).Box(width / 2, 0, depth / 2, width - .1f, .2f, depth - .1f);
    }

    void Side(float length, bool street, float? door)
    {
        if (shop && street) ShopFront(length, door);
        else GroundFloorWindows(length, street, door);
        for (int floor = 1; floor < floors; floor++) Windows(length, GroundFloor + (floor - 1) * Storey + 1);
        Weather(length, shop && street ? GroundFloor : .1f);
    }

    void GroundFloorWindows(float length, bool street, float? door)
    {
        int count = Math.Max(1, (int)(length / 3.6f));
        float pitch = length / count;
        for (int i = 0; i < count; i++)
        {
            float x = (i + .5f) * pitch;
            bool isDoor = door is { } at ? MathF.Abs(x - at) < pitch * .5f + .4f : street && i == count / 2;
            if (!isDoor) Window(x, 1.35f, 1.7f, 2.2f, pitch);
            else if (door == null || i == DoorWindow(door.Value, pitch, count)) Door(door ?? x);
        }
    }

    // A door between two windows takes the place of both.
    static int DoorWindow(float door, float pitch, int count) => Math.Clamp((int)(door / pitch), 0, count - 1);

    void Door(float x)
    {
        kit.Ink(0xCFC4AE).Box(x, 0, -.08f, 2.5f, 4, .3f, .05f);
        kit.Ink(paint, Surface.Smooth).Box(x, .1f, -.16f, 1.9f, 3.5f, .2f, .03f);
        kit.Ink(0x8D8576).Box(x, 0, -.75f, 2.6f, .24f, 1.1f, .05f);
        using var flat = kit.At(0, 0, 0);
        (kit.Flat, kit.Vary) = (true, .08f);
        for (int i = 0; i < 4; i++) kit.Ink(paint, Surface.Smooth).Box(x + (i % 2 - .5f) * .9f, .5f + i / 2 * 1.5f, -.28f, .6f, 1.2f, .05f);
        kit.Ink(0xC9B27A, Surface.Smooth).Box(x + .75f, 1.6f, -.32f, .12f, .25f, .1f);
    }

    /// <summary>What years did to a wall, and what people hung on it.</summary>
    void Weather(float length, float foot)
    {
        using var worn = kit.At(0, 0, 0);
        kit.Ink(0x6E7470, Surface.Smooth).Box(length - .35f, foot, -.12f, .18f, height - .3f - foot, .18f);
        if (style.Boards > 0) Boards(length, foot);
        kit.Flat = true;
        // over a shop of one floor there is no wall left for it
        if (height - foot > 2)
            for (int i = 0; i < (int)(length * style.BareBrick); i++) BareBrick(kit.Range(.6f, length - 1.6f), kit.Range(foot + .5f, height - 1.4f));
        kit.Flat = false;
        if (kit.Chance(style.Ivy))
            using (kit.At(kit.Range(1.5f, MathF.Max(1.6f, length - 1.5f)), foot, 0)) kit.Ivy(kit.Range(2, 4), kit.Range(2.5f, height - foot));
        if (floors > 1 && kit.Chance(.14f)) Message(kit.Range(2, MathF.Max(2.1f, length - 2)));
    }

    /// <summary>Plaster came off.</summary>
    void BareBrick(float x, float y)
    {
        kit.Vary = .1f;
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 3; i++)
                if (kit.Chance(.67f))
                    kit.Ink(style.Brick, Surface.Worn).Face(new(x, y, 9), Pane(x + i * .52f + row % 2 * .26f, y + row * .2f, .46f, .16f, -.006f));
        kit.Vary = .05f;
    }

    /// <summary>Shadow lines of wooden cladding.</summary>
    void Boards(float length, float foot)
    {
        using var flat = kit.At(0, 0, 0);
        (kit.Flat, kit.Vary) = (true, .04f);
        for (float y = foot + .8f; y < height - .4f; y += style.Boards)
            kit.Ink(Darker(wall, .82f), Surface.Worn).Face(new(length / 2, y, 9), Pane(length / 2, y, length - .1f, .09f, -.008f));
    }

    /// <summary>A sheet with two words on it, for whoever might still fly over.</summary>
    void Message(float x)
    {
        kit.Ink(0xD8D2C0, Surface.Smooth)
            .Face(new(x, 5, 9), new(x - 1.1f, 6.1f, -.3f), new(x + 1.1f, 6.1f, -.3f), new(x + 1, 3.6f, -.55f), new(x - 1.05f, 3.9f, -.5f));
        kit.Ink(0x7A3F36, Surface.Smooth).Box(x, 5.1f, -.48f, 1.5f, .2f, .03f).Box(x + .08f, 4.5f, -.56f, 1, .2f, .03f);
    }

    /// <summary>The corners of an upright rectangle that stands on (x, y).</summary>
    static Vector3[] Pane(float x, float y, float width, float height, float z) =>
        [new(x - width / 2, y, z), new(x + width / 2, y, z), new(x + width / 2, y + height, z), new(x - width / 2, y + height, z)];

    static int Darker(int color, float by) => (int)((color >> 16 & 255) * by) << 16 | (int)((color >> 8 & 255) * by) << 8 | (int)((color & 255) * by);
}
