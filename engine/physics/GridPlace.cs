namespace Wick;

/// <summary>The columns that a collider stands in.</summary>
readonly record struct GridPlace(int MinX, int MinZ, int MaxX, int MaxZ)
{
    public bool Taken { get; } = true;
}
