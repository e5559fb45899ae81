namespace Wick;

/// <summary>One unit of ground. Graphs that follow somebody move these objects about instead of making new ones.</summary>
public sealed class GridNode
{
    /// <summary>On the ground, in the world.</summary>
    public Vector3 Position;
    public bool Walkable;

    /// <summary>Its place in the graph's array: z · width + x.</summary>
    public int Index;

    /// <summary>Nodes of one number can reach each other; 0 is nobody's.</summary>
    public int Area;

    /// <summary>One bit for each of the eight neighbours that can be stepped to.</summary>
    public byte Ways;

    // What the present search knows about this node.
    internal int Search;
    internal bool Done;
    internal float Cost;
    internal GridNode? Before;
}
