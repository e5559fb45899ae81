namespace Tallowmark.Content;

/// <summary>A piece of furniture in its place.</summary>
/// <param name="Back">The wall behind it, or behind somebody who looks the same way.</param>
/// <param name="Turn">A little askew.</param>
/// <param name="Plot">What it takes of the floor.</param>
/// <param name="Solids">What one bumps into.</param>
sealed record PlacedFurniture(Furniture What, Vector2 At, Side Back, Plot Plot, Plot[] Solids, float Turn)
{
    /// <summary>So far one brushes against furniture: nobody is stopped by a corner that an elbow would slip round.</summary>
    public const float Give = .16f;

    public float Yaw => Back.Yaw() + Turn;

    /// <summary>Dropped there: a bag or a box on the floor.</summary>
    public bool IsLoose => Turn != 0 && What.Row != 0;
}
