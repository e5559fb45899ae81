using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>Light that fills the rooms, and lamps that the game switches.</summary>
sealed partial class Interior
{
    /// <summary>Always on, warm and cool in turn, over the six largest rooms: no more lamps light somebody.</summary>
    IEnumerable<SceneObject> FillLights()
    {
        bool warm = true;
        foreach (var room in plan.Rooms.OrderByDescending(room => room.Plot.Area).Take(6))
        {
            float length = MathF.Max(room.Plot.Width, room.Plot.Depth);
            var middle = room.Plot.Middle;
            yield return premises.Kind.Underground
                ? Fill(middle, 4.6f, length * .75f + 3, warm ? new(1.55f, 1.24f, .86f) : new(.72f, .95f, .92f))
                : Fill(middle + new Vector2(0, room.Plot.Depth * .2f), 5.5f, length * .7f + 6, warm ? new(.92f, .68f, .43f) : new(.52f, .59f, .59f));
            warm = !warm;
        }
    }

    /// <param name="light">Its strength in red, green and blue.</param>
    static SceneObject Fill(Vector2 at, float height, float range, Vector3 light) =>
        Node("Fill").At(at.X, height, at.Y).With<Light>(lamp =>
        {
            float most = MathF.Max(light.X, light.Y);
            var color = Vector3.SquareRoot(light / most);
            (lamp.Range, lamp.Intensity, lamp.Color, lamp.Halo) = (range, most / 2, new(color.X, color.Y, color.Z), false);
        });

    /// <summary>The game decides by their names which of them are on.</summary>
    IEnumerable<SceneObject> Lamps()
    {
        foreach (var piece in Furniture)
        {
            if (piece.What == HomeFurniture.Lamp) yield return Lamp("Lamp", csLight.Obj.Lamp, piece.At, HomeFurniture.LampHeight, 7, "C89A5C");
            if (piece.What == WorksFurniture.DrumOven) yield return Oven(piece);
        }
        if (CampIn(plan.Largest) is { } camp) yield return Lamp("Light", csLight.Obj.Candle, camp + new Vector2(1.4f, 0), 1.2f, 8, "F0B070");
        foreach (var lamp in StoryLamps()) yield return lamp;
        // bad air where the sick were cut open
        foreach (var room in plan.Rooms)
            if (room.Kind == RoomKind.Surgery && FreeSpot(room, 1, 9) is { } spot) yield return Place(Node("Virus_N", Flames.Virus()).With<csVirus>(), spot);
    }

    SceneObject Lamp(string name, csLight.Obj kind, Vector2 at, float height, float range, string color) =>
        Place(Node(name).With<Light>(light => (light.Range, light.Color, light.Enabled) = (range, Color.Hex(color), false))
            .With<csLight>(light => light.obj = kind), at, height: height);

    /// <summary>A fire that warms.</summary>
    SceneObject Oven(PlacedFurniture piece) =>
        Place(Node("Fire", Flames.Fire(.3f)).With<Light>(light => (light.Range, light.Color, light.Enabled) = (8, Color.Hex("B86A38"), false))
            .With<csFire>(), piece.At + piece.Back.Ahead() * .7f, height: 1);

    /// <summary>Switched by the story: in the gatehouse one at the lever, in the ward one at the door and many over the beds.</summary>
    IEnumerable<SceneObject> StoryLamps()
    {
        if (premises.Row == Site.Gatehouse) yield return Humming(csLight.Obj.Event_0);
        if (premises.Row != Site.Ward) yield break;
        yield return Humming(csLight.Obj.Event_2_1);
        foreach (var room in plan.Rooms)
            if (room.Kind is RoomKind.Ward) yield return Lamp("Light", csLight.Obj.Event_2_2, room.Plot.Middle, 4, 9, "F2F0D8");
    }

    SceneObject Humming(csLight.Obj kind) =>
        Lamp("Light", kind, Entry.Inside(Entry.From, .6f), 3.2f, 7, "FF0000").With<AudioSource>(hum =>
            (hum.Clip, hum.Loop, hum.Spatial, hum.Near, hum.Far) = (Sounds.Clip("LampHum"), true, 1, 2, 10));
}
