/*
 * Builds a station entrance that holds both its states, Open and Close, as children of one
 * template. Entrance draws both meshes, so they differ in nothing but the boards over the closed
 * one. Light, trigger and the Walls collider hang on the root and serve either state. Walls is
 * added after AllOnLayer, which would otherwise move it from Prop to Door.
 */
using static Tallowmark.Content.Colors;
using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>The ways down to the underground.</summary>
static class Stations
{
    static readonly Mesh open = Mesh.Make(kit => Entrance(kit, closed: false), 4), closed = Mesh.Make(kit => Entrance(kit, closed: true), 4);

    /// <summary>Stairs behind the spot where one arrives.</summary>
    [Template("Prefab/Other/SubwayObj")]
    static SceneObject Station() => Node("",
            Node("Open", Doors.GroundMark(), Stairs(open), Signs.Floating("Sign_Ani", Signs.Station, new(0, 5.2f, -2))),
            Node("Close", Stairs(closed)),
            Node("Point").At(0, 3.4f, -1.4f).With<Light>(l => (l.Range, l.Intensity, l.Color) = (10, 1.5f, Color.Hex("CFE4E0"))))
        .Tagged("SUBWAY").AllOnLayer(Layer.Door)
        .Holding(Node("Walls").At(0, .6f, -4).OnLayer(Layer.Prop).With<BoxCollider>(box => box.Size = new(3.9f, 1.2f, 4.8f)))
        .With<SphereCollider>(c => (c.Radius, c.Center, c.Trigger) = (1.6f, new(0, 1, 0), true))
        .With<csSubwayObj>();

    static SceneObject Stairs(Mesh mesh) => Node("Stairs").With<Renderer>(r => r.Mesh = mesh);

    static void Entrance(MeshKit kit, bool closed)
    {
        // The middle is -4, where Station puts its Walls collider by hand; move both together.
        const float near = -1.7f, far = -6.3f, middle = (near + far) / 2;
        // the steps go down into the dark: each a little darker and lower, all above the ground that can't be cut open
        for (int step = 0; step < 8; step++)
        {
            // Falls from 0x9A to 0x38 over eight steps, while the height falls from .3 to .09. A
            // tenth step would still be .03 high, an eleventh would have no height left.
            int grey = 0x9A - step * 0x0E;
            kit.Ink(grey << 16 | grey << 8 | grey).Box(0, 0, near - .3f - step * .54f, 3, .3f - step * .03f, .52f);
        }
        kit.Ink(0xA9A294);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * 1.75f, 0, middle, .4f, 1.1f, far - near, .05f);
        kit.Box(0, 0, far - .15f, 3.9f, 1.1f, .4f, .05f);
        kit.Smooth(0x3F6A70);
        foreach (int side in new[] { -1, 1 })
        {
            kit.Bar(new(side * 1.75f, 1.45f, near + .1f), new(side * 1.75f, 1.45f, far), .09f, sides: 6);
            for (int post = 0; post < 4; post++) kit.Box(side * 1.75f, 1.05f, near - .2f - post * 1.4f, .08f, .4f, .08f);
            kit.Box(side * 1.75f, 0, near + .1f, .22f, 4.1f, .22f, .03f);
        }
        kit.Block(0, 3.6f, near + .1f, 4.4f, .75f, .26f, .06f);
        kit.Smooth(Cream).Block(0, 3.75f, near + .26f, 2.6f, .42f, .06f).Block(0, 3.75f, near - .06f, 2.6f, .42f, .06f);
        if (!closed) return;
        kit.Ink(0x9A7A4C, Surface.Worn);
        for (int board = 0; board < 4; board++)
            using (kit.At(0, .5f + board * .75f, near + .28f, roll: board % 2 * 8 - 4)) kit.Block(0, 0, 0, 3.8f, .34f, .1f);
        kit.Smooth(Red);
        // Each plank reaches 1.1 to both sides of its pivot, so the two cross at their middles, in
        // front of the boards.
        foreach (int lean in new[] { -1, 1 })
            using (kit.At(0, 1.7f, near + .4f, roll: lean * 42)) kit.Block(0, -1.1f, 0, .2f, 2.2f, .05f);
    }
}
