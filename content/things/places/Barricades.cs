/*
 * Builds a heap of loose pieces and a fixed obstacle, both painted with the Fortification
 * material. Rubble calls Loose for each number from 0 up; Loose takes the mesh of that number from
 * pieces, which has Piece draw it, and then works out place, turn and collider from the same
 * number. Nothing is random in the placing, so the heap is laid out alike each time. Obstacle
 * stands apart and uses the one hedgehog mesh.
 */
using static Tallowmark.Content.Colors;
using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>Heaps that close a way: one flies apart when it is blown up, the other is bought for the defence of the house.</summary>
static class Barricades
{
    /// <summary>
    /// Must equal the rows in Loose, 8 + 5 + 1. Any piece beyond these would land on the peak,
    /// inside the one already there.
    /// </summary>
    const int Pieces = 14, Rust = 0x8A4B2C;

    static readonly MeshStore pieces = MeshStore.Drawn(number => kit => Piece(kit, number));

    /// <summary>Fourteen loose pieces, wide enough for a street's gate. The game throws them about.</summary>
    [Template("Prefab/Other/DestoryObj")]
    static SceneObject Rubble() =>
        Node("", Node("Obj_1", [.. Enumerable.Range(0, Pieces).Select(Loose)]))
        .Tagged("DESTORYOBJ").OnLayer(Layer.Character)
        .With<SphereCollider>(c => (c.Radius, c.Center, c.Trigger) = (3, new(0, 1.5f, 0), true))
        .With<csDestroyObj>();

    static SceneObject Loose(int number)
    {
        var mesh = pieces[number]!;
        // a lower row of eight, five on top of them, one at the peak
        var (row, place, count) = number < 8 ? (0, number, 8) : number < 13 ? (1, number - 8, 5) : (2, 0, 1);
        // Centres each row on x = 0 and sets odd pieces half a unit behind even ones. Piece 9 is
        // second of five above: x = (1 - 2) * 1.45 = -1.45, z = .25, and its yaw is 423 % 30 - 15
        // = -12.
        float x = (place - (count - 1) / 2f) * 1.45f, z = number % 2 * .5f - .25f;
        // The collider is taken from the mesh bounds, so it follows any change in Piece.
        // Neighbours overlap, and being kinematic keeps them from pushing each other apart while
        // the heap stands.
        return Node($"Box_{number}").At(x, row * 1.45f, z).Turned(yaw: number * 47 % 30 - 15).OnLayer(Layer.Wall)
            .With<Renderer>(r => (r.Mesh, r.Material) = (mesh, Materials.Object("Fortification")))
            .With<BoxCollider>(box => (box.Size, box.Center) = (mesh.Max - mesh.Min, (mesh.Max + mesh.Min) / 2))
            .With<Body>(body => body.Kinematic = true);
    }

    static void Piece(MeshKit kit, int number)
    {
        // Five kinds in turn: over fourteen pieces the first four come three times, the beams
        // twice.
        switch (number % 5)
        {
            case 0:
                kit.Ink(0xA69D8C).Block(0, 0, 0, 1.9f, 1.5f, 1.7f, .1f);
                kit.Smooth(Rust).Bar(new(.5f, 1.4f, .2f), new(.8f, 2, .4f), .07f).Bar(new(-.4f, 1.4f, -.2f), new(-.5f, 1.9f, -.5f), .07f);
                break;
            case 1:
                kit.Ink(0x97604A, Surface.Worn).Block(0, 0, 0, 1.7f, 1.4f, 1.5f, .08f);
                for (int course = 0; course < 3; course++) kit.Ink(0xB3A894).Block(0, .32f + course * .42f, 0, 1.74f, .05f, 1.54f);
                break;
            case 2:
                kit.Ink(0x8C8474).Blob(new(0, .75f, 0), new(1.05f, .85f, .95f), .16f, 0);
                break;
            case 3:
                kit.Smooth(0x5E6E6C).Block(0, 0, 0, 2, 1.2f, 1.3f, .06f);
                kit.Smooth(0xC9A23E).Block(0, .5f, 0, 2.04f, .28f, 1.34f);
                break;
            default:
                kit.Ink(Oak, Surface.Worn);
                // Yaw alternates between -30 and 40, so each beam lies across the one below.
                for (int beam = 0; beam < 4; beam++)
                    using (kit.At(0, beam * .38f, 0, yaw: beam % 2 * 70 - 30)) kit.Block(0, 0, 0, 2.3f, .34f, .4f);
                break;
        }
    }

    static readonly Mesh hedgehog = Mesh.Make(kit =>
    {
        kit.Smooth(0x70605A);
        kit.Bar(new(-1.2f, 0, -.9f), new(1.2f, 1.7f, .9f), .26f, .2f)
            .Bar(new(1.2f, 0, -.9f), new(-1.2f, 1.7f, .9f), .26f, .2f).Bar(new(0, 0, 1.3f), new(0, 1.75f, -1.1f), .26f, .2f);
        kit.Smooth(0x4E5A58).Tube(.04f, 4, new(-1.3f, .9f, -.6f), new(-.4f, 1.2f, -1), new(.5f, .8f, -1), new(1.3f, 1.1f, -.5f));
    }, 2);

    /// <summary>Lower than a zombie's eyes, so that it can be shot over.</summary>
    [Template("Prefab/Other/Defence_Object")]
    static SceneObject Obstacle() => Node("").OnLayer(Layer.Wall)
        .With<Renderer>(r => (r.Mesh, r.Material) = (hedgehog, Materials.Object("Fortification")))
        .With<BoxCollider>(box => (box.Size, box.Center) = (new(2.6f, 1.6f, 2.4f), new(0, .8f, 0)));
}
