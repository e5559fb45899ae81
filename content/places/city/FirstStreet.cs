namespace Tallowmark.Content;

/// <summary>
/// Numbers 2991 and 2992: one street along a canal, where the game begins. It runs east through both cells and is free up
/// to 12 units on either side; what happens on it comes from the scenes.
/// </summary>
static class FirstStreet
{
    const float Side = 12.6f, Facade = 13.2f, LampZ = -12.7f;
    const int East = 1, West = 3;

    public static SceneObject Make(int number)
    {
        bool first = number == 2991;
        Border[] borders = [Border.Closed, Border.Closed, Border.Closed, Border.Closed];
        borders[first ? East : West] = Border.Street;
        return Cell.Make(number, District.All[0], borders, cell =>
        {
            Ground(cell);
            Canal(cell);
            if (first) FirstHouses(cell);
            else SecondHouses(cell);
            cell.Reserve(100, 24);
            cell.Grow(-49, Facade + 1, trees: 14);
            for (int i = 0; i < 5; i++)
                using (cell.At(-40 + i * 20, LampZ)) cell.StreetLamp(works: i % 4 != 1);
            // nobody gets further than this
            using (cell.At(first ? -28 : 43, 0)) Barricade(cell);
            if (!first) Narrows(cell);
            Dress(cell, first);
        });
    }

    static void Ground(Cell cell)
    {
        using (cell.At(0, 0, 0, Cell.Road))
        {
            cell.Sheet(-50, -5.2f, 50, 5.2f, 0, cell.District.RoadColor);
            cell.Pave(-50, 5, 50, Facade + 1, cell.District.Slabs);
            cell.Pave(-50, -Side, 50, -5, [0x959187, 0x8C887F, 0x9C978B], 2.5f);
            cell.Litter(60, -49, -12, 49, 12);
            cell.Draw(Queue);
        }
        foreach (int way in new[] { 90, 270 })
            using (cell.At(0, 0, way)) cell.RoadArm();
        cell.Floor("CONCRETE", -50, -Side, 50, Facade + 1, Cell.Road);
        cell.Sheet(-50, Facade + 1, 50, 50, 0, cell.District.Soil);
        cell.Floor("GRASS", -50, Facade + 1, 50, 50);
    }

    /// <summary>The last boats left from here. Those who waited put their things down in a row, and the row is still there.</summary>
    static void Queue(MeshKit kit)
    {
        for (float x = -24; x < 46; x += 2.1f)
        {
            if (kit.Chance(.3f)) continue;
            using (kit.At(x + kit.Range(-.4f, .4f), .03f, -10.6f + kit.Range(-.5f, .5f), kit.Range(-30, 30)))
                switch (kit.Random.Next(5))
                {
                    case 0: kit.Luggage(); break;
                    case 1:
                        kit.Suitcase();
                        using (kit.At(.1f, .42f, 0, 20, .8f)) kit.Suitcase(kit.Pick(0x55677A, 0xA8873F));
                        break;
                    case 2: // a blanket, and what was eaten on it
                        kit.Ink(kit.Pick(0x8A5148, 0x6F8A84, 0xA8966C), Surface.Smooth).Box(0, 0, 0, 2, .04f, 1.5f);
                        kit.Ink(0xC9C2B0, Surface.Smooth).Lathe(.3f, .04f, .1f, 7, (.2f, 0), (.22f, .06f)).Lathe(-.5f, .04f, -.2f, 6, (.08f, 0), (.08f, .35f));
                        break;
                    default: kit.Suitcase(); break;
                }
        }
        // an arrow to the landing steps, again and again
        kit.Flat = true;
        foreach (float x in new[] { -20, 19, 38 })
            using (kit.At(x, .02f, -3.2f))
                kit.Ink(0xD9D3C2, Surface.Paint)
                    .Face(new(0, -1, 0), new(-1.7f, .03f, -.25f), new(1.5f, .03f, -.25f), new(1.5f, .03f, .25f), new(-1.7f, .03f, .25f))
                    .Face(new(2, -1, 0), new(1.5f, .03f, -1.1f), new(3.1f, .03f, 0), new(1.5f, .03f, 1.1f));
    }

    static void Canal(Cell cell)
    {
        const float near = -Side - .8f, far = -29, water = -1.4f;
        using (cell.At(0, (near - 50) / 2)) cell.Block(Layer.Wall, 100, near + 50, 1.2f);
        cell.Sheet(-50, far, 50, near, water, Cell.DarkWater, Surface.Glass);
        cell.Sheet(-50, -50, 50, far, 0, cell.District.Soil);
        cell.Draw(kit =>
        {
            kit.Glints(-49, far + 1, 49, near - 1, water, 260);
            for (float x = -50; x < 50; x += 2.5f)
            {
                kit.Ink(0x8F8878).Box(x + 1.25f, water, near + .4f, 2.5f, Cell.Road - water, .8f);
                kit.Ink(0xA39A86).Box(x + 1.25f, Cell.Road, near + .4f, 2.46f, 1.1f, .6f, .05f);
                kit.Ink(0xC2BAA9).Box(x + 1.25f, Cell.Road + 1.1f, near + .4f, 2.5f, .18f, .8f, .04f).Box(x + 1.25f, -.1f, far - .4f, 2.46f, .4f, .9f, .05f);
                if (kit.Chance(.4f)) using (kit.At(x, Cell.Road, near + 1)) kit.Grass(.6f);
                if (kit.Chance(.4f)) using (kit.At(x, 0, kit.Range(-46, far - 2))) kit.Bush(kit.Range(.7f, 1.5f));
            }
        });
        foreach (var (x, z, yaw) in new[] { (-33f, -17f, 84f), (-6f, -16.6f, 95f), (19f, -22f, 60f), (38f, -17.5f, 268f) })
            using (cell.At(x, z, yaw, water - .1f))
            {
                int paint = cell.Random.Pick(0x7A4A44, 0x54706A, 0x8C7B5C);
                cell.Draw(kit => kit.Boat(paint));
            }
    }

    static void FirstHouses(Cell cell)
    {
        (cell.EndX, cell.EndZ) = (50, 50);
        Row(cell, (-49.5f, 12, 2, true), (-37, 11.5f, 1, false), (-25, 13, 2, true), (-2, 12.5f, 2, true), (11, 11, 1, true), (31, 18, 2, false));
        Yard(cell, -7, 17.5f);
        Yard(cell, 26.5f, 18);
    }

    static void SecondHouses(Cell cell)
    {
        (cell.EndX, cell.EndZ) = (50, 50);
        // the house in which one hides stands a little forward; its door comes with the scene
        cell.Keep(-19.25f, 8.25f, 1.6f);
        cell.PlaceHouse(-26, 9.9f, 13.5f, 13, 2, Fronts.South, shop: false, door: 6.75f);
        Row(cell, (-49.5f, 11, 2, true), (-38, 11.5f, 1, false), (-12, 10, 2, true), (7, 13, 2, true), (20.5f, 11, 1, true), (32, 14, 2, true));
        Yard(cell, 2.5f, 18);
    }

    static void Row(Cell cell, params ReadOnlySpan<(float X, float Width, int Floors, bool Shop)> houses)
    {
        foreach (var (x, width, floors, shop) in houses)
            using (cell.At(x, Facade))
                cell.Building(width, 12, House.HeightOf(floors), kit => new House(kit, cell.District, width, 12, floors, Fronts.South, shop, width / 2).Draw());
    }

    /// <summary>What makes it a street that people lived in. Nothing that one bumps into stands within the 12 units.</summary>
    static void Dress(Cell cell, bool first)
    {
        using (cell.At(0, 0, 0, Cell.Road))
        {
            cell.Draw(Kerbs);
            cell.Draw(Pavement);
            // the last summer's fair: from the lamps to the houses of two floors
            foreach (var (lamp, house) in first ? new[] { (-20, -17), (0, 4), (40, 37) } : [(-40, -44), (0, -6), (20, 14), (40, 36)])
                cell.Draw(kit => kit.Pennants(new(lamp, 7.2f, LampZ), new(house, 6.6f, Facade), 14));
        }
        Action<MeshKit>[] things = [kit => kit.Bench(), kit => kit.Planter(),
            kit => kit.RubbishBags(), kit => kit.Planter(), kit => kit.Tyres(), kit => kit.Bench()];
        var places = first ? new[] { -21.5f, -15.2f, .3f, 7, 13.4f, 34, 44.5f } : [-48, -9.8f, -4.6f, 9.6f, 17, 23.3f, 35];
        for (int i = 0; i < places.Length; i++)
            using (cell.At(places[i], 12.65f, 0, Cell.Road)) cell.Stand(Layer.Prop, things[i % things.Length]);
    }

    /// <summary>Level with the ground on either side, and a dark gutter before them.</summary>
    static void Kerbs(MeshKit kit)
    {
        kit.Flat = true;
        foreach (int side in new[] { -1, 1 })
            for (float x = -50; x < 50; x += 2.5f)
            {
                kit.Ink(0xC9C1B0).Box(x + 1.25f, 0, side * 5.25f, 2.42f, .09f, .5f);
                kit.Ink(0x5A5A5E)
                    .Face(new(x, -1, 0), new(x, .03f, side * 5), new(x + 2.5f, .03f, side * 5),
                        new(x + 2.5f, .03f, side * 4.45f), new(x, .03f, side * 4.45f));
                if (x % 20 == 0) kit.Drain(x + 1.25f, side * 4.7f);
            }
    }

    /// <summary>Beds where trees stood until the first winter without coal, things that fell from bags, weeds along the walls.</summary>
    static void Pavement(MeshKit kit)
    {
        for (float x = -43; x < 48; x += 12.5f)
            using (kit.At(x, .05f, 7.6f)) kit.TreeBed();
        for (float x = -49; x < 49; x += 1.7f)
            if (kit.Chance(.6f)) using (kit.At(x, 0, Facade - .5f)) kit.Grass(kit.Range(.25f, .6f), tufts: 5);
        foreach (float x in new[] { -7.5f, 18, 41 })
            using (kit.At(x + kit.Range(-2, 2), .1f, kit.Range(8.8f, 10), kit.Range(0, 360))) kit.Bicycle(kit.Pick(0x54706A, 0x7A4A44, 0x8C7B5C));
    }

    /// <summary>A gap in the row, with something to look at.</summary>
    static void Yard(Cell cell, float x, float z)
    {
        using (cell.At(x, z)) cell.Trace();
        using (cell.At(x, z + 7))
            if (cell.IsFree(2, 2)) cell.Tree(7, 8.5f);
    }

    /// <summary>Leads everybody past the houses: the last scene waits there.</summary>
    static void Narrows(Cell cell)
    {
        using (cell.At(22.2f, -6.2f)) cell.Block(Layer.Wall, 1, 13, 1.7f);
        foreach (var (z, yaw) in new[] { (-1.6f, 86f), (-5.4f, 94f) })
            using (cell.At(22.2f, z, yaw, Cell.Road)) cell.Draw(kit => kit.ConcreteBarrier());
        using (cell.At(22.2f, -9.9f, 90, Cell.Road)) cell.Draw(kit => kit.PlankBarrier());
    }

    static void Barricade(Cell cell)
    {
        cell.Block(Layer.Wall, 3.4f, 26, 3);
        using var road = cell.At(0, 0, 0, Cell.Road);
        cell.Draw(kit => kit.Bus());
        foreach (int side in new[] { -1, 1 })
        {
            using (cell.At(0, side * 7.4f, 84)) cell.Draw(kit => kit.ConcreteBarrier());
            using (cell.At(.3f, side * 10.8f, 95)) cell.Draw(kit => kit.PlankBarrier());
            using (cell.At(-1.8f, side * 9, 90)) cell.Draw(kit => kit.Sandbags(5, 3));
        }
    }
}
