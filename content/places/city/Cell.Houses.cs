using static Tallowmark.Content.UsableObjects;
using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>Houses on their lots, with doors that may lead in, and whatever else is tall enough to hide somebody.</summary>
sealed partial class Cell
{
    static readonly int[] machines = [DrinksMachine, DrinksMachine, MedicineMachine, AmmunitionMachine];

    // The name under which the game looks up the transparent variant.
    static readonly Material houseMaterial = new("SimpleTown");

    /// <summary>Tall ones stand where both streets are in front of them, seen from the camera.</summary>
    void Houses(View view)
    {
        float? door = view == View.BothFronts ? DoorX - Front : null;
        int low = District.Low, high = District.High;
        switch (view)
        {
            case View.BothFronts:
                PlaceHouse(Front, Front, 13.6f, 12, Math.Max(Math.Min(2, high), Floors()), Fronts.South | Fronts.West, District.Shops > 0, door);
                PlaceHouse(24.8f, Front, 9.4f, Random.Range(10, 12), Floors(), Fronts.South, Shop());
                PlaceHouse(Front, 23.2f, Random.Range(10, 12), 12.6f, Floors(), Fronts.West, Shop());
                PlaceHouse(Front, 36.4f, 11, 11.8f, Floors(), Fronts.West, Shop());
                PlaceHouse(43.2f, Front, 5.4f, 7.5f, 1, Fronts.South, Shop());
                break;
            case View.SouthFront:
                PlaceHouse(Front, Front, 11.6f, 11, Math.Min(2, low), Fronts.South, Shop());
                PlaceHouse(22.8f, Front, 12, Random.Range(11, 13), Floors(), Fronts.South, Shop());
                PlaceHouse(35.1f, Front, 12.6f, 12, Floors(), Fronts.South, Shop());
                break;
            case View.WestFront:
                PlaceHouse(Front, Front, 11, 10, Math.Min(2, high), Fronts.West, Shop());
                PlaceHouse(Front, 21.2f, 12, 12.4f, Floors(), Fronts.West, Shop());
                PlaceHouse(Front, 34, 11, 13, Floors(), Fronts.West, Shop());
                break;
        }

        int Floors() => Random.Next(low, high + 1);
        bool Shop() => Random.Chance(.6f * District.Shops);
    }

    /// <summary>A house with its south-west corner here, cut where the cell ends; nothing where there is no room.</summary>
    /// <param name="door">Where its door is along the first of its fronts, when the story needs it there.</param>
    public void PlaceHouse(float x, float z, float width, float depth, int floors, Fronts streets, bool shop, float? door = null)
    {
        width = MathF.Min(width - District.Apart, EndX - x);
        depth = MathF.Min(depth - District.Apart, EndZ - z);
        if (width < 4.5f || depth < 4.5f) return;
        using var corner = At(x, z);
        // ground that is kept before a door may touch the wall
        using (At(width / 2, depth / 2))
            if (!IsFree(width - 1, depth - 1)) return;
        bool onStreet = streets != Fronts.None;
        if (onStreet && door == null && Random.Chance(.08f)) Ruin(width, depth);
        else
        {
            if (onStreet) door ??= Entrance(width, depth, streets, shop);
            var style = District;
            Building(width, depth, House.HeightOf(floors), kit => new House(kit, style, width, depth, floors, streets, shop, door).Draw());
            if (shop && streets.HasFlag(Fronts.South) && Random.Chance(.3f))
                using (At(door > width / 2 ? 1.6f : width - 1.6f, -1.4f)) Container(Random.Pick(machines));
        }
        AtTheFoot(width, depth, streets);
    }

    void Ruin(float width, float depth)
    {
        using (At(width / 2, depth / 2)) Stand(Layer.Wall, width, depth, 2, kit => House.Ruin(kit, District, width, depth));
    }

    /// <summary>In every second house a door that may lead to rooms, with ground before it that stays free; where along the front it is.</summary>
    float? Entrance(float width, float depth, Fronts streets, bool shop)
    {
        if (Random.Chance(.45f)) return null;
        bool south = streets.HasFlag(Fronts.South);
        float door = (south ? width : depth) * Random.Range(.3f, .7f);
        using var spot = south ? At(door, -1.66f, 180) : At(-1.66f, depth - door, 270);
        Keep(0, 0, 1.2f);
        // A marker holds them as one number, two digits each.
        int[] classes = shop ? District.ShopDoors : District.HomeDoors;
        Find(csGenGizmo.ItemType.Door, BuildingType.House, classes.Aggregate((all, one) => 100 * all + one));
        return door;
    }

    /// <summary>
    /// Something tall with its south-west corner here. It becomes glass when it hides the player: that takes a shell without
    /// colliders, and solid boxes two levels below its parent.
    /// </summary>
    /// <param name="roof">How far it rises over its solid box.</param>
    public void Building(float width, float depth, float height, Action<MeshKit> draw, float roof = 7)
    {
        Shell(width, depth, height, draw, roof, Random.Next());
        using (At(width / 2, depth / 2)) ground.Block(place, width, depth);
    }

    /// <summary>Something high along the northern side of the frame, in pieces: each becomes glass for itself.</summary>
    public void HighRim(float from, float to, float height, Action<MeshKit, float, float> draw)
    {
        const float piece = 20, south = 46.5f;
        int seed = Random.Next();
        for (float x = from; x < to; x += piece)
        {
            float start = x, end = MathF.Min(x + piece, to);
            using (At(start, south))
                Shell(end - start, 50 - south, height, kit =>
                {
                    using (kit.At(-start, 0, -south)) draw(kit, start, end);
                }, 2, seed + (int)x);
        }
    }

    void Shell(float width, float depth, float height, Action<MeshKit> draw, float roof, int seed)
    {
        var frame = place;
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (float x in new[] { -2, width + 2 })
            foreach (float z in new[] { -2, depth + 2 })
            {
                var corner = Vector3.Transform(new Vector3(x, 0, z), frame);
                (min, max) = (Vector3.Min(min, corner), Vector3.Max(max, corner + new Vector3(0, height + roof, 0)));
            }
        var shell = Mesh.Later(min - Vector3.UnitY, max, kit =>
        {
            kit.Place = frame;
            draw(kit);
        }, seed);
        using (At(width / 2, depth / 2))
            houses.Add(Node("House",
                Node("BuildingObj").OnLayer(Layer.Wall).With<Renderer>(renderer => (renderer.Mesh, renderer.Material) = (shell, houseMaterial)),
                Node("Collider", Box("Box", width, depth, height).OnLayer(Layer.Building))));
    }
}
