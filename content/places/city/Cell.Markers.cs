using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>The finished cell as the game uses it: named groups of markers, lights and triggers, and the scenery.</summary>
sealed partial class Cell
{
    const float Top = 34, Bottom = -4;

    SceneObject ToObject()
    {
        var root = Node("Map",
            Node("Char"), Node("Obj"), Node("Eff"),
            // people first: things among the first markers cost a frame each
            Node("New", [.. people, .. finds]),
            Node("Light", [.. lights]),
            Node("Event", [.. triggers]),
            gates.Count > 0 ? Node("Pro", [.. gates]) : null,
            barricades.Count > 0 ? Node("DestoryObj", [.. barricades]) : null,
            Node("Ground", [.. levels.Select(Floor)]).OnLayer(Layer.Ground).With<Renderer>(renderer => renderer.Mesh = Scenery()),
            Node("Solid", [.. solids]),
            Node("Houses", [.. houses]));
        // whoever steps into this volume belongs to the cell from then on
        return root.Tagged("MAP").OnLayer(Layer.Volume).With<BoxCollider>(volume =>
            (volume.Size, volume.Center, volume.Trigger) = (new(98, 70, 98), new(0, 25, 0), true));
    }

    Mesh Scenery()
    {
        // Shapes remember their cell as long as it stands: what only the plan needs is let go.
        ground = null!;
        shapes.TrimExcess();
        return Mesh.Later(new(-GroundMap.Half, Bottom, -GroundMap.Half), new(GroundMap.Half, Top, GroundMap.Half), kit =>
        {
            foreach (var (place, turn, seed, shape) in shapes)
                using (kit.At(place.X, place.Y, place.Z, turn))
                {
                    kit.Random = new Random(seed);
                    shape(kit);
                }
        });
    }

    void Mark(List<SceneObject> group, Action<csGenGizmo> set) => group.Add(Posed("Marker").With(set));

    /// <summary>Something may lie or stand here on the first visit.</summary>
    public void Find(csGenGizmo.ItemType kind, int index = 0, int amount = 0) =>
        Mark(finds, marker => (marker.itemtype, marker.item_index, marker.item_amout) = (kind, index, amount));

    /// <summary>A wall of the story, which opens as it goes on; x runs along it.</summary>
    public void StoryWall(int number) => Mark(gates, marker => (marker.choice, marker.item_index) = (csGenGizmo.Choice.UsePro, number));

    /// <summary>What has to be blown away.</summary>
    public void Barricade(int number) => Mark(barricades, marker => (marker.choice, marker.item_index) = (csGenGizmo.Choice.DestoryObj, number));

    /// <summary>Begins a scene of the story when the player comes in, in the cell that the scene's table row names.</summary>
    public void Scene(int number, float width, float depth) => triggers.Add(Posed("Event_" + number).OnLayer(Layer.Volume)
        .With<BoxCollider>(volume => (volume.Size, volume.Center, volume.Trigger) = (new(width, 6, depth), new(0, 3, 0), true))
        .With<csEvent>(scene => scene.num_myevent = number));

    /// <summary>Stands only in one of the places that share this template.</summary>
    public void OnlyIn(string cell, SceneObject thing) => triggers.Add(Posed(cell).Holding(thing));
}
