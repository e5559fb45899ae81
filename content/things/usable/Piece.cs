namespace Tallowmark.Content;

/// <summary>How a piece looks in one house: searched things stand open and are empty; cloth and wood go with the room.</summary>
readonly record struct Look(bool Full, int Cloth = Colors.Teal, int Wood = Colors.Wood)
{
    public static readonly Look Plain = new(true), Searched = new(false);
}

/// <summary>Something that stands in a room or a street: built on the floor round its own middle, front to -z, back to +z.</summary>
sealed record Piece(float Width, float Depth, float Height, Action<MeshKit, Look> Draw)
{
    /// <summary>One bends down to it.</summary>
    public bool Low;

    /// <summary>Bags, boxes on the floor, the dead: they stop nobody.</summary>
    public bool IsSteppedOver => Low && Height <= 1.3f;

    public Mesh Mesh(Look look, int seed) => Wick.Mesh.Make(kit => Draw(kit, look), seed);
}
