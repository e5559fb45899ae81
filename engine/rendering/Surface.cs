namespace Wick;

/// <summary>What a face is made of. The light pass reads it from the fourth byte of the vertex colour.</summary>
public enum Surface : byte
{
    /// <summary>Stone, asphalt, plaster: grain and cracks.</summary>
    Rough = 255,
    /// <summary>Planks, bricks, boards: grain, no cracks.</summary>
    Worn = 235,
    /// <summary>Cloth, metal, skin: a fine light along the rim.</summary>
    Smooth = 208,
    /// <summary>Panes and water: streaks of sky.</summary>
    Glass = 160,
    /// <summary>A pane with a lamp behind it: glass by day, and from dusk on it shines in its colour.</summary>
    Lamplit = 134,
    /// <summary>Shines by itself, at any hour.</summary>
    Glow = 112,
    /// <summary>Foliage: lets light through and moves in the wind.</summary>
    Leaf = 64,
    /// <summary>Road markings, worn down to the asphalt in places.</summary>
    Paint = 16,
}
