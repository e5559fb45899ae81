using static Tallowmark.Content.UsableObjects;

namespace Tallowmark.Content;

/// <summary>What can be searched or used in a room, and where the same things are only scenery.</summary>
sealed partial class Furnisher
{
    int Cloth => Decor.Of(taste).Cloth;

    /// <summary>Where a shelter is, people keep house; elsewhere the same things are scenery. Devices of the story stand in their own places.</summary>
    Furniture Usable(int row) => Furniture.Of(row, Cloth, Decor.Of(taste).Trim, usable: row switch
    {
        OfferBox or Workbench or AmmunitionBench or BombBench or Storage => premises.IsShelter && Room.Kind == RoomKind.Shelter,
        Radio => false,
        Terminal => premises.Needs.Contains(Terminal),
        _ => true,
    });

    /// <summary>Something for sale, at a wall or out in the room, and on no paper.</summary>
    public bool AddMachine(int row, bool wall, IEnumerable<Vector2> papers)
    {
        kept.AddRange(papers.Select(paper => Plot.Around(paper, 1.8f, 1.8f)));
        return wall ? Wall(Usable(row), 1, farWalls) : Middle(Usable(row));
    }
}
