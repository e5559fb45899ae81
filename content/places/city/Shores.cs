namespace Tallowmark.Content;

/// <summary>
/// What stands between people and deep water. Ropes stop whoever comes in a hurry, and a landing stage leads out: only who turns
/// round on it, towards the land again, comes to its open side. So nobody drowns by running on.
/// </summary>
static class Shores
{
    /// <summary>Half of the width in which a landing stage leaves the shore.</summary>
    public const float Neck = 1.2f;

    /// <summary>
    /// How far it reaches out and aside, and where its wide part begins. One stops 1.7 before a rope and sinks .75 beyond an edge:
    /// there must be room for both on either side of that edge.
    /// </summary>
    const float Out = 5.2f, Aside = 4.2f, HeadFrom = 2.8f;

    /// <summary>From the middle of the shore out to +z, then aside to +x.</summary>
    /// <param name="foot">How deep its posts reach.</param>
    public static void Stage(Cell cell, float foot)
    {
        cell.Floor("WOOD", -Neck, 0, Neck, HeadFrom);
        cell.Floor("WOOD", -Neck, HeadFrom, Aside, Out);
        cell.Draw(kit =>
        {
            kit.Vary = .12f;
            for (float z = .3f; z < Out; z += .6f)
            {
                float end = z < HeadFrom ? Neck : Aside;
                kit.Ink(0x9A7B55, Surface.Worn).Box((end - Neck) / 2, -.16f, z, end + Neck, .16f, .54f);
            }
        });
        Ropes(cell, -Neck, 0, -Neck, Out, foot);
        Ropes(cell, -Neck, Out, Aside, Out, foot);
        Ropes(cell, Aside, 0, Aside, Out, foot);
        Ropes(cell, Neck, 0, Neck, HeadFrom - .4f, foot);
    }

    /// <summary>Posts in a row and a rope along them.</summary>
    /// <param name="foot">How deep they reach.</param>
    public static void Ropes(Cell cell, float fromX, float fromZ, float toX, float toZ, float foot)
    {
        const float high = 1.15f;
        Vector3 from = new(fromX, 0, fromZ), to = new(toX, 0, toZ), rope = new(0, .85f, 0), slack = new(0, .6f, 0);
        int spans = (int)MathF.Ceiling(Vector3.Distance(from, to) / 2.6f);
        cell.Draw(kit =>
        {
            for (int i = 0; i <= spans; i++)
            {
                Vector3 at = Vector3.Lerp(from, to, (float)i / spans), next = Vector3.Lerp(from, to, (i + 1f) / spans);
                kit.Ink(0x5E4A38, Surface.Worn).Lathe(at.X, foot, at.Z, 7, (.17f, 0), (.15f, high - foot));
                kit.Ink(0xE2DCCB, Surface.Smooth).Lathe(at.X, high - .22f, at.Z, 7, (.18f, 0), (.17f, .24f));
                if (i < spans) kit.Ink(0xC9B48A, Surface.Smooth).Tube(.06f, 4, at + rope, (at + next) / 2 + slack, next + rope);
            }
        });
        using (cell.At((fromX + toX) / 2, (fromZ + toZ) / 2, 0, foot))
            cell.Block(Layer.Prop, MathF.Max(.3f, MathF.Abs(toX - fromX)), MathF.Max(.3f, MathF.Abs(toZ - fromZ)), high - foot);
    }

    /// <summary>A road that runs on into the river, where the ferries came in; to the north.</summary>
    public static void Ferry(Cell cell)
    {
        const float lane = Cell.Lane, surface = Cell.Road + .06f, edge = 44.3f, far = 49.6f, stage = -.5f;
        cell.Draw(kit =>
        {
            kit.Flat = true;
            Span<Vector3> damp = stackalloc Vector3[14], shore = stackalloc Vector3[14];
            for (int i = 0; i < 12; i++)
            {
                float x = lane * (i / 5.5f - 1), z = 40.6f + .6f * MathF.Sin(i * 1.3f) + kit.Range(0, .3f);
                (damp[i], shore[i]) = (new(x, surface - .02f, z - .6f), new(x, surface, z));
            }
            (damp[12], damp[13], shore[12], shore[13]) = (new(lane, surface - .02f, edge),
                new(-lane, surface - .02f, edge), new(lane, surface, edge), new(-lane, surface, edge));
            kit.Ink(cell.District.RoadColor - 0x1E1E1A, Surface.Worn).Face(new(0, -2, 43), damp);
            kit.Ink(Cell.PaleWater, Surface.Glass).Face(new(0, -2, 43), shore);
            kit.Ink(Cell.DarkWater, Surface.Glass)
                .Face(new(0, -2, 48), new(-lane, surface, edge), new(lane, surface, edge),
                    new(lane, surface, 50.2f), new(-lane, surface, 50.2f));
            kit.Glints(-4.5f, 41.4f, 4.5f, 49.5f, surface, 34);
            (kit.Flat, kit.Vary) = (false, .05f);
            foreach (int side in new[] { -1, 1 })
                kit.Ink(0xA39A86).Box(side * 5.6f, Cell.Road, 47, 1.3f, 1.5f, 6, .06f)
                    .Ink(0xC2BAA9).Box(side * 5.6f, 1.3f, 47, 1.5f, .2f, 6.2f, .05f);
            using (kit.At(5.6f, 1.4f, 44.7f)) kit.Lifebuoy();
        });
        foreach (int side in new[] { -1, 1 })
            using (cell.At(side * 5.6f, 47)) cell.Block(Layer.Wall, 1.3f, 6, 1.5f);
        cell.Deep(-lane, edge, lane, far, surface);
        cell.Shallow(-4.7f, 41.8f, 4.7f, edge, surface);
        // nobody sinks through to the other bank
        using (cell.At(0, (far + 50) / 2, 0, -9)) cell.Block(Layer.Wall, lane * 2, 50 - far, 9);
        using (cell.At(0, 0, 0, surface))
        {
            Ropes(cell, -lane, edge, stage - Neck, edge, -.5f);
            Ropes(cell, stage + Neck, edge, lane, edge, -.5f);
        }
        using (cell.At(stage, edge, 0, surface + .1f)) Stage(cell, -.6f);
    }
}
