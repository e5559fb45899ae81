using static Tallowmark.Content.UsableObjects;

namespace Tallowmark.Content;

/// <summary>
/// Something that people put into a room. It is drawn round the middle of its footprint, with its back to +z, where the wall
/// is, and its front to -z.
/// </summary>
sealed record Furniture(string Name, float Width, float Depth, float Height, Action<MeshKit> Draw)
{
    /// <summary>Free floor that people need before it.</summary>
    public float Front { get; init; } = 1.5f;

    /// <summary>How far it stands off the wall: somebody works behind a counter.</summary>
    public float OffWall { get; init; }

    /// <summary>Its row among the things that can be searched or used; 0 for scenery.</summary>
    public int Row { get; init; }

    /// <summary>Stands flush beside others of its kind.</summary>
    public bool Fitted { get; init; }

    /// <summary>Nobody bumps into it.</summary>
    public bool Passable { get; init; }

    /// <summary>What of it is in the way, round its own middle, where that isn't all that one sees: chairs are pushed aside.</summary>
    public Plot? Core { get; init; }

    /// <summary>What one bumps into, for a piece that stands there with that wall behind it.</summary>
    public Plot[] Solids(Vector2 at, Side back)
    {
        if (Passable) return [];
        if (Core is { } core) return [Turned(core)];
        var whole = Plot.Around(default, Width, Depth);
        return Array.ConvertAll(Footprint.Of(Draw).Parts, part => Turned(Plot.Around(part.Middle, part.Size.X, part.Size.Y).Within(whole)));

        Plot Turned(Plot own)
        {
            var middle = back switch
            {
                Side.North => own.Middle,
                Side.East => new(own.Middle.Y, -own.Middle.X),
                Side.South => -own.Middle,
                _ => new(-own.Middle.Y, own.Middle.X),
            };
            return Plot.Around(at + middle, back.RunsEast() ? own.Width : own.Depth, back.RunsEast() ? own.Depth : own.Width);
        }
    }

    /// <summary>A piece of the game's list of things to search, as it looks in this house.</summary>
    /// <param name="usable">False for plain scenery that looks the same.</param>
    public static Furniture Of(int row, int cloth, int wood, bool usable)
    {
        var piece = Piece(row)!;
        // what can't be searched stands open and empty already: closed doors are worth the way
        return new($"object {row}", piece.Width + .1f, piece.Depth + .1f, piece.Height, kit => piece.Draw(kit, new(false, cloth, wood)))
        {
            Front = 1.6f,
            Row = usable ? row : 0,
            Core = Plot.Around(default, piece.Width, piece.Depth),
            Passable = piece.IsSteppedOver,
            Fitted = row is KitchenCupboard or Fridge or Locker or Bookshelf or MedicineCabinet or GunCabinet or FilingCabinet or SchoolLocker,
        };
    }
}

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
