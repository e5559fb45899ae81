using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>
/// Number 2999: the yard behind Wick House, where the last convoy stopped. The player holds out in the middle; they come
/// from the south, the west and the east. Between these ways stands what tells of the place, low where the view looks over it.
/// </summary>
static class Battlefield
{
    const float Slab = 4.4f;
    const int Soil = 0x7A735C;

    static readonly (float X, float Z)[] lanterns = [(-.6f, 3.9f), (3.9f, -.6f)];

    public static SceneObject Make() => Cell.Make(2999, District.All[7], [Border.Closed, Border.Closed, Border.Closed, Border.Closed], cell =>
    {
        cell.Floor("CONCRETE", -50, -50, 50, 50, Cell.Road);
        using (cell.At(0, 0, 0, Cell.Road))
        {
            cell.Sheet(-50, -50, 50, 50, 0, Soil);
            cell.Draw(Slabs);
            cell.Draw(Marks);
            cell.Draw(Shelter);
            cell.Litter(40, -40, -40, 40, -12);
            cell.Litter(30, -40, 11, 40, 36);
            foreach (var (x, z, yaw) in new[] { (-14.5f, 12.5f, 135f), (15f, 14f, 225f), (13f, -14.5f, -45f) })
                using (cell.At(x, z, yaw)) cell.Floodlight();
            Camp(cell);
            Convoy(cell);
            Graves(cell);
            foreach (var (x, z) in new[] { (9f, 12f), (-9f, 14f), (11.5f, -11f), (19.5f, -11.5f), (-19.5f, -11f), (-11f, -19f), (-20.5f, 12f), (11.5f, 17f) })
                using (cell.At(x, z, 0, .03f))
                    cell.Draw(kit =>
                    {
                        kit.Grass(1.5f, Soil);
                        kit.Bush(kit.Range(.7f, 1.1f));
                    });
        }
        // What the floodlights leave over for everybody between them: of all lamps people are lit by the nearest few.
        cell.Light(Cell.Always, csLight.Obj.Event_1, 16, 60, .14f, "A8C4F0", halo: false);
        foreach (var (x, z) in lanterns)
            using (cell.At(x, z)) cell.Light(Cell.Always, csLight.Obj.Event_1, 2.4f, 9, .5f, "FFD29A");
        using (cell.At(-20, 39)) cell.Building(40, 10, House.HeightOf(2), kit => new House(kit, cell.District, 40, 10, 2, Fronts.South, false, 20).Draw());
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < 4; i++)
            {
                Fence(cell, side * (24 + i * 4), 43, 0);
                // gaps in the middle: that is where they come in
                Fence(cell, side * 43, 12 + i * 8, 90);
                Fence(cell, side * 43, -12 - i * 8, 90);
                Fence(cell, side * (12 + i * 8), -43, 0);
            }
        cell.Grow(-48, 40, trees: 0);
        for (int i = 0; i < 14; i++)
            using (cell.At(cell.Random.Range(-34, 34), cell.Random.Range(25, 38)))
                if (cell.IsFree(2, 2)) cell.Tree(7, 9);
    }).Holding(Rampart.Make());

    static void Fence(Cell cell, float x, float z, float yaw)
    {
        using (cell.At(x, z, yaw, Cell.Road)) cell.Stand(Layer.Wall, 4, .4f, 3, kit => kit.WireFence());
    }

    // ---- between the ways

    /// <summary>Where the soldiers slept, in the north.</summary>
    static void Camp(Cell cell)
    {
        using (cell.At(3.5f, 15.5f, 12)) cell.Stand(Layer.Prop, kit => kit.ArmyTent());
        using (cell.At(-3, 12.5f, 70)) cell.Stand(Layer.Prop, kit => kit.Pallets());
        using (cell.At(-5.5f, 14.5f)) cell.Stand(Layer.Prop, kit => kit.Crates());
        using (cell.At(-17.5f, 15.5f, 35)) cell.Stand(Layer.Prop, kit => kit.Container(0x6F8A84));
        using (cell.At(-12.5f, 16.5f, 20)) cell.Stand(Layer.Prop, kit => kit.CableDrum());
        using (cell.At(16.5f, 18, -30)) cell.Stand(Layer.Prop, kit => kit.Helicopter());
    }

    /// <summary>It got no further than this.</summary>
    static void Convoy(Cell cell)
    {
        using (cell.At(17.5f, -15.5f, 155)) cell.Stand(Layer.Prop, kit => kit.Lorry(0x6E7652, 0x8C7B5C));
        using (cell.At(13, -19.5f, 40)) cell.Stand(Layer.Prop, kit => kit.Tyres());
        using (cell.At(21, -24, 130)) cell.Stand(Layer.Prop, kit => kit.Lorry(0x6E7652, 0));
    }

    /// <summary>Those who held the yard before.</summary>
    static void Graves(Cell cell)
    {
        foreach (var (x, z, yaw) in new[] { (-14.5f, -11f, 38f), (-12.5f, -14f, 50f), (-15.5f, -14f, 44f) })
            using (cell.At(x, z, yaw)) cell.Draw(kit =>
            {
                using (kit.At(0, 0, 0, scale: .8f)) Traces.Grave(kit);
            });
        using (cell.At(-11, -11.5f, 30)) cell.Draw(Traces.Candles);
        using (cell.At(-12, -13)) cell.Light(Cell.Always, csLight.Obj.Event_1, 1.6f, 8, .25f, "FFD8A8");
    }

    // ---- the ground

    /// <summary>Slabs, trodden dark on the three ways, broken and overgrown between them.</summary>
    static void Slabs(MeshKit kit)
    {
        (kit.Flat, kit.Vary) = (true, .035f);
        for (int column = -9; column < 9; column++)
            for (int row = -9; row < 9; row++)
            {
                float x = (column + .5f) * Slab, z = (row + .5f) * Slab, trodden = Trodden(x, z);
                using var place = kit.At(x, -.5f, z);
                if (IsGraveyard(x, z) || x * x + z * z > 60 && kit.Chance(.09f * (1 - trodden)))
                {
                    using (kit.At(0, .47f, 0)) kit.Grass(1.9f, Soil);
                    continue;
                }
                kit.Ink(trodden > .5f ? kit.Pick(0x9C9483, 0x958D7C) : kit.Pick(0xADA594, 0xA69E8C, 0xB4AC9B));
                if (kit.Chance(.14f)) Broken(kit);
                else kit.Box(0, 0, 0, Slab - .07f, .53f, Slab - .07f);
                if (kit.Chance(.45f * (1 - trodden)))
                    using (kit.At(kit.Pick(-2.2f, 2.2f), .53f, kit.Pick(-2.2f, 2.2f))) kit.Grass(kit.Range(.4f, 1.1f), 0x86826A);
            }
    }

    /// <summary>They took up four slabs for it.</summary>
    static bool IsGraveyard(float x, float z) => x is > -4 * Slab and < -2 * Slab && z is > -4 * Slab and < -2 * Slab;

    /// <summary>1 in the middle of a way by which they come, 0 beside it.</summary>
    static float Trodden(float x, float z)
    {
        float aside = z < -MathF.Abs(x) ? MathF.Abs(x) : MathF.Abs(z);
        return z > 0 && z > MathF.Abs(x) ? 0 : Math.Clamp(1.6f - aside / 6, 0, 1);
    }

    /// <summary>Something heavy came down on it: two or three pieces lean against each other.</summary>
    static void Broken(MeshKit kit)
    {
        const float half = Slab / 2 - .04f;
        float top = kit.Range(-1.2f, 1.2f), low = kit.Range(-1.2f, 1.2f);
        kit.Prism(0, .53f, new(-half, -half), new(low - .06f, -half), new(top - .06f, half), new(-half, half));
        kit.Prism(0, .58f, new(low + .06f, -half), new(half, -half), new(half, half), new(top + .06f, half));
    }

    /// <summary>A yellow ring: whoever is inside it is near. Blood, and the brass of many nights.</summary>
    static void Marks(MeshKit kit)
    {
        kit.Flat = true;
        for (int i = 0; i < 40; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 40);
            using (kit.At(cos * 9, .03f, sin * 9, -i * 9)) kit.Ink(0xC9A94E, Surface.Paint).Box(0, 0, 0, .3f, .02f, 1);
        }
        for (int i = 0; i < 9; i++)
            using (kit.At(kit.Range(-26, 26), .03f, kit.Range(-30, 10))) kit.BloodStains();
        for (int i = 0; i < 70; i++)
        {
            var (sin, cos) = MathF.SinCos(kit.Range(0, MathF.Tau));
            float away = kit.Range(.9f, 5.5f);
            using (kit.At(cos * away, .03f, sin * away, kit.Range(0, 180))) kit.Ink(0xB59A4C, Surface.Smooth).Box(0, 0, 0, .2f, .07f, .08f);
        }
    }

    /// <summary>The way up from the room, cartridges, and two lanterns.</summary>
    static void Shelter(MeshKit kit)
    {
        using (kit.At(-1.4f, .03f, 1.4f)) kit.Manhole();
        using (kit.At(.4f, .03f, 2.2f, 20, .8f)) kit.Crates();
        foreach (var (x, z) in lanterns)
            using (kit.At(x, 0, z))
            {
                kit.Smooth(0x4E4538).Box(0, 0, 0, .12f, 2.3f, .12f);
                kit.Ink(0xFFD08A, Surface.Lamplit).Box(0, 2.3f, 0, .3f, .36f, .3f);
                kit.Smooth(0x3A342C).Box(0, 2.66f, 0, .42f, .1f, .42f);
            }
    }
}
