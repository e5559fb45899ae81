using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>The rooms behind every door: one template for each row of the building table.</summary>
static class Interiors
{
    [Template("Prefab/Building/Building_{n}")]
    static SceneObject? Make(int row)
    {
        if (Premises.Of(row) is not { } premises) return null;
        return premises.IsOrdinary
            ? Node("Building", Node("Char"), Node("Obj"), Node("Eff"), Node("New"), Node("Light"), Node("Event"), Node("Rooms"))
                .With<TurnedRooms>(rooms => rooms.Row = row)
            : Interior.Make(premises, turns: 0).ToObject();
    }
}
