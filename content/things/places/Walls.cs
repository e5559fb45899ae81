/*
 * Builds one template with all the walls as hidden children of Obj, side by side in the tree and
 * in the same spot. Row, RoundCityHall, Gate and Warehouse each make a kind of wall, and all end
 * in Shell, which keeps pictures and colliders under separate nodes. Long walls go through Line,
 * which repeats a static mesh. The names of the nodes are part of the contract: Gate itself finds
 * BuildingObj by name.
 */
using static Tallowmark.Content.Colors;
using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>
/// What closes a part of the city until the story opens it. One template holds all walls; the game shows the one that stands
/// there. They run along x, and the player sees them from the south or west.
/// </summary>
static class Walls
{
    /// <summary>
    /// The width for which Bridge, City, Laboratory and Sandbags are drawn, from x = -5 to 5. Line
    /// divides by it, so it can't change without redrawing them.
    /// </summary>
    const float Piece = 10;

    [Template("Prefab/Other/UsePro")]
    static SceneObject Wall() =>
        Node("",
            Node("Obj",
                Node("Wall_Name").Hidden(),
                Gate("Wall_Open", open: true),
                Gate("Wall_Close", open: false),
                Row("BridgeWall_0", 20, 4, Bridge),
                Row("MazeCityWall_0", 205, 6, City), Row("MazeCityWall_1", 150, 6, City), Row("MazeCityWall_2", 50, 6, City),
                RoundCityHall("CityHallWall_0"),
                Warehouse("Warehouse_0", 0), Warehouse("Warehouse_1", .45f), Warehouse("Warehouse_2", 1),
                Row("LaboratoryWall_0", 50, 5, Laboratory), Row("LaboratoryWall_1", 230, 5, Laboratory)))
        .OnLayer(Layer.Volume)
        .With<BoxCollider>(box => (box.Size, box.Center, box.Trigger) = (new(20, 10, 6), new(0, 4, 0), true))
        .With<csUsePro>();

    // ---- by the rule for what may hide the player: pictures below BuildingObj, colliders below its neighbour

    static SceneObject Shell(string name, SceneObject[] pictures, params SceneObject[] boxes) =>
        Node(name, Node("BuildingObj", pictures).AllOnLayer(Layer.Wall), Node("Collider", boxes).AllOnLayer(Layer.Building));

    static SceneObject Picture(string name, Mesh mesh, string material = "Road_Barrier") =>
        Node(name).With<Renderer>(r => (r.Mesh, r.Material) = (mesh, Materials.Object(material)));

    /// <summary>
    /// Lifted by half its height, because a box collider is centred on its node and this one has to
    /// stand on the ground.
    /// </summary>
    static SceneObject Box(string name, float x, float width, float height, float depth = 1.4f) =>
        Node(name).At(x, height / 2).With<BoxCollider>(box => box.Size = new(width, height, depth));

    /// <summary>
    /// Hides the whole line. RoundCityHall calls Line instead and hides the parent, or its three
    /// sides would stay hidden when the parent is shown.
    /// </summary>
    static SceneObject Row(string name, float length, float height, Mesh piece) => Line(name, length, height, piece).Hidden();

    /// <summary>As many equal pieces as make up the length; they share one mesh.</summary>
    static SceneObject Line(string name, float length, float height, Mesh piece)
    {
        // Rounds to whole pieces and stretches them to fit. For 205, 20.5 rounds to the even 20,
        // each piece covers 10.25 and is scaled by 1.025 along x. The length must be above 5, or
        // the count is zero and no piece is made.
        int count = (int)MathF.Round(length / Piece);
        float each = length / count;
        var pictures = new SceneObject[count];
        for (int i = 0; i < count; i++)
        {
            // Centres of equal shares, counted from the left end: a length of 20 puts them at -5
            // and 5.
            pictures[i] = Picture("Piece", piece).At((i + .5f) * each - length / 2, 0);
            pictures[i].LocalScale = new(each / Piece, 1, 1);
        }
        // One collider spans the full length, however many pieces are drawn.
        return Shell(name, pictures, Box("Box", 0, length, height));
    }

    /// <summary>Before its steps, and back along both sides to its corners.</summary>
    static SceneObject RoundCityHall(string name)
    {
        // The sides are turned to run along z and are centred at side / 2, so they start at the
        // front line, z = 0, and end at 20.
        const float front = 30, side = 20, high = 2.4f;
        return Node(name,
            Line("Front", front, high, Sandbags),
            Line("West", side, high, Sandbags).At(-front / 2, 0, side / 2).Turned(yaw: 90),
            Line("East", side, high, Sandbags).At(front / 2, 0, side / 2).Turned(yaw: 90)).Hidden();
    }

    // ---- a street's gate: posts and fence to both sides of a gap, in which a leaf slides

    const float Street = 20, Gap = 6.6f, High = 4.4f;

    static SceneObject Gate(string name, bool open)
    {
        // Each fence is 6.7 long and centred at 6.65, so it reaches from the gap's edge at 3.3 to
        // the street's edge at 10.
        float side = (Street - Gap) / 2, middle = (Gap + side) / 2;
        // The mesh has its thick post at one end. Turning the right fence by 180 degrees brings
        // that post to the gap on both sides.
        SceneObject[] Fences() => [Picture("Fence", fence).At(-middle, 0), Picture("Fence", fence).At(middle, 0).Turned(yaw: 180)];
        // These two boxes leave the gap free. The open gate adds a leaf without a collider, pushed
        // aside in front of the left fence; it needs its own OnLayer because Shell has already set
        // the layers. The closed gate adds a second shell, whose box fills the gap once turned by
        // 90 degrees.
        var gate = Shell(name, Fences(), Box("Left", -middle, side, High), Box("Right", middle, side, High));
        // Turned, for the game slides the leaf along its z.
        if (open) gate.Find("BuildingObj")!.Holding(Leaf("Leaf").At(-Gap * .96f, High / 2, -.3f).Turned(yaw: 90).OnLayer(Layer.Wall));
        else
            gate.Holding(Shell("Fence_4_10", [Leaf("Door").At(.2737849f, 2.274069f, 0)],
                Node("Door").At(0, High / 2).With<BoxCollider>(box => box.Size = new(1.2f, High, Gap))).Turned(yaw: 90));
        return gate.Hidden();
    }

    static SceneObject Leaf(string name) => Picture(name, leaf, "Signs");

    static readonly Mesh fence = Mesh.Make(kit =>
    {
        // The same length as side in Gate; the two must stay equal for the picture to match its
        // collider.
        float length = (Street - Gap) / 2;
        kit.Ink(0xA9A294).Box(0, 0, 0, length, .9f, 1, .05f, 1, .6f);
        kit.Smooth(0x4E5A58);
        // Thirteen bars make twelve equal spaces, with .15 left free at both ends.
        for (int bar = 0; bar <= 12; bar++) kit.Box(-length / 2 + .15f + bar * (length - .3f) / 12, .8f, 0, .12f, High - .9f, .12f);
        kit.Block(0, 1.3f, 0, length, .16f, .14f).Block(0, High - .5f, 0, length, .16f, .14f);
        kit.Ink(0x8C8474).Box(length / 2 - .3f, 0, 0, .7f, High + .5f, 1, .06f);
        kit.Smooth(Cream).Block(length / 2 - .3f, High + .5f, 0, .85f, .16f, 1.15f);
    }, 3);

    /// <summary>Round its own middle, along z.</summary>
    static readonly Mesh leaf = Mesh.Make(kit =>
    {
        // Reaches from -2.1 to 1.9. Raised by High / 2 in Gate, it hangs .1 above the ground.
        kit.Smooth(0x5E6E6C).Block(0, -2.1f, 0, .16f, 4, Gap, .03f);
        kit.Smooth(0x4E5A58);
        for (int rib = -2; rib <= 2; rib++) kit.Block(0, -2.1f, rib * 1.5f, .26f, 4.05f, .14f);
        kit.Smooth(0xC9A23E).Block(0, -.5f, 0, .2f, .5f, Gap - .2f);
        kit.Smooth(Dark);
        // Each stripe turns about the middle of the yellow band and is .03 thicker than it, so it
        // shows on both faces.
        for (int stripe = 0; stripe < 6; stripe++)
            using (kit.At(0, -.25f, -2.75f + stripe * 1.1f, pitch: 32)) kit.Block(0, -.28f, 0, .23f, .56f, .3f);
    }, 3);

    // ---- pieces of long walls, each ten units

    static readonly Mesh Bridge = Mesh.Make(kit =>
    {
        // shipping containers behind concrete blocks
        int paint = kit.Pick(0x7A4A3E, 0x4F6F78);
        kit.Smooth(paint).Box(0, 0, .7f, 9.6f, 3.4f, 1.9f, .05f);
        // Uses the paint picked once above, so that ribs and container match. The ribs sit on the
        // side toward -z, from which the wall is seen.
        for (int rib = 0; rib < 14; rib++) kit.Smooth(paint).Box(-4.5f + rib * .69f, .2f, -.28f, .3f, 3, .12f);
        for (int block = 0; block < 4; block++)
        {
            kit.Ink(0xB2A998);
            using (kit.At(-3.7f + block * 2.5f, 0, -1.1f, yaw: kit.Range(-6, 6))) kit.Box(0, 0, 0, 2.2f, 1.3f, .9f, .05f, .96f, .5f);
        }
        kit.Smooth(0xB8402F).Block(0, 2.2f, -.38f, 2.6f, .8f, .06f);
        kit.Smooth(White).Block(0, 2.5f, -.42f, 2, .2f, .04f);
    }, 5);

    static readonly Mesh City = Mesh.Make(kit =>
    {
        // concrete slabs between posts, wire on top, and here and there a stain or a mark of white paint
        for (int slab = 0; slab < 4; slab++) kit.Ink(0xA69D8C).Box(-3.75f + slab * 2.5f, 0, 0, 2.42f, 5.1f, .7f, .04f);
        // Five posts for four slabs: those at -5 and 5 fall on the end posts of the neighbouring
        // pieces and cover the seam.
        for (int post = 0; post <= 4; post++) kit.Ink(0x8C8474).Box(-5 + post * 2.5f, 0, 0, .4f, 5.5f, 1);
        kit.Ink(0x8C8474).Box(0, 0, 0, 10, .6f, 1.5f, 0, 1, .6f);
        kit.Smooth(0x4E5A58);
        // Each higher wire moves .1 toward -z, following the lean of the arms drawn next.
        for (int wire = 0; wire < 3; wire++) kit.Bar(new(-5, 5.5f + wire * .28f, -.1f * wire), new(5, 5.5f + wire * .28f, -.1f * wire), .05f);
        for (int post = 0; post <= 4; post++) kit.Bar(new(-5 + post * 2.5f, 5.4f, 0), new(-5 + post * 2.5f, 6.2f, -.25f), .09f);
        kit.Flat = true;
        // The slabs end at z = -.35; the marks reach .03 further, to stay visible.
        kit.Smooth(0xC9C4B4).Block(-2.5f, 2.2f, -.37f, .22f, 1.3f, .02f).Block(-2.2f, 2.2f, -.37f, .22f, 1.3f, .02f);
        kit.Ink(0x7A7466).Block(2.6f, .6f, -.37f, 1.3f, 2.2f, .02f);
    }, 7);

    static readonly Mesh Laboratory = Mesh.Make(kit =>
    {
        // white and clean as on the first day
        for (int slab = 0; slab < 2; slab++) kit.Smooth(0xD8D6CC).Box(-2.5f + slab * 5, 0, 0, 4.9f, 4.4f, .8f, .06f);
        kit.Smooth(0x3F6A70).Block(0, 3.3f, 0, 10, .22f, .88f);
        kit.Smooth(0x70787A).Box(0, 0, 0, 10, .4f, 1.2f).Block(0, 4.4f, 0, 10, .18f, 1.1f);
        kit.Glowing(0xBFE8E0).Block(0, 4.22f, -.5f, 3, .1f, .12f);
        for (int post = -1; post <= 1; post++) kit.Smooth(0x70787A).Box(post * 5, 0, 0, .3f, 4.7f, 1.1f);
    }, 8);

    static readonly Mesh Sandbags = Mesh.Make(kit =>
    {
        for (int layer = 0; layer < 3; layer++)
            for (int bag = 0; bag < 9; bag++)
            {
                // Odd layers shift by .5, so that bags lie over the joints below. The frame ends
                // with each pass of the loop, so that shifts and turns do not add up from bag to
                // bag.
                using var own = kit.At(-4.45f + bag * 1.1f + layer % 2 * .5f, layer * .42f, kit.Range(-.08f, .08f), kit.Range(-5, 5));
                kit.Soft = .3f;
                kit.Ink(0xA8966C, Surface.Worn).Box(0, 0, 0, 1.15f, .46f, .85f, .15f);
            }
        kit.Smooth(0x4E5A58);
        for (int post = 0; post < 4; post++) kit.Bar(new(-3.75f + post * 2.5f, 0, .3f), new(-3.75f + post * 2.5f, 2.6f, .3f), .1f);
        for (int wire = 0; wire < 3; wire++) kit.Bar(new(-5, 1.5f + wire * .45f, .3f), new(5, 1.5f + wire * .45f, .3f), .05f);
        kit.Smooth(0xB8402F).Block(0, 1.6f, .2f, 1.6f, .7f, .05f);
        kit.Smooth(White).Block(0, 1.85f, .16f, 1.2f, .18f, .03f);
    }, 9);

    // ---- the shutter in the warehouse

    /// <param name="raised">0 closed, 1 open.</param>
    static SceneObject Warehouse(string name, float raised)
    {
        const float width = 12, gate = 5, high = 4.9f, side = (width - gate) / 2;
        // Made anew for each warehouse, since the height of the shutter is part of the mesh.
        var mesh = Mesh.Make(kit =>
        {
            kit.Ink(0x97604A, Surface.Worn);
            foreach (int end in new[] { -1, 1 }) kit.Box(end * (gate + side) / 2, 0, 0, side, high, .5f);
            kit.Smooth(0x4E5A58).Block(0, high - .7f, -.1f, gate + .4f, .7f, .8f, .05f);
            // The opening below the lintel is 4.2 high. Closed, bottom is 0 and 11 slats fit; at
            // .45 it is 1.8 with 6 slats; at 1 it is 4, and the .2 left holds none.
            float bottom = raised * (high - .9f), left = high - .7f - bottom;
            int slats = (int)(left / .36f);
            for (int slat = 0; slat < slats; slat++) kit.Smooth(0x8C9690).Block(0, bottom + slat * .36f, 0, gate, .33f, .16f);
            if (raised == 0) kit.Smooth(0xC9A23E).Block(0, 1.6f, -.12f, 1.1f, .5f, .04f);
        }, 2);
        List<SceneObject> boxes = [Box("Left", -(gate + side) / 2, side, high, .6f), Box("Right", (gate + side) / 2, side, high, .6f)];
        // Anything short of fully raised blocks the way over the full height, even at .45 where
        // the picture shows a gap below.
        if (raised < 1) boxes.Add(Box("Shutter", 0, gate, high, .6f));
        return Shell(name, [Picture("Shutter", mesh, "Fortification")], [.. boxes]).Hidden();
    }
}
