namespace Tallowmark.Content;

/// <summary>Centre: the square where the army held out, with its tents, its bus and its radio.</summary>
static class Checkpoint
{
    public static void Plan(Cell cell)
    {
        cell.Soil(11, 11, 50, 50);
        cell.Pave(11, 11, cell.EndX > 45 ? 50 : 46, cell.EndZ > 45 ? 50 : 46, cell.District.Slabs, 2.5f);
        Stand(19, 30, 22, 3.2f, 11, 3.3f, kit => kit.Bus());
        Stand(33, 20, 90, 6, 8, 3, kit => kit.ArmyTent());
        Stand(41, 24, 90, 6, 8, 3, kit => kit.ArmyTent());
        Stand(28, 30, 0, 3, 3, 3, Statue);
        using (cell.At(26, 25.5f)) cell.StreetLamp(works: true);
        using (cell.At(35, 33)) Post(cell);
        Stand(24, 40, 10, 3.4f, 1, 1.6f, kit => kit.ConcreteBarrier());
        Stand(28, 41, -6, 3.4f, 1, 1.6f, kit => kit.ConcreteBarrier());
        Stand(32, 40.5f, 4, 3.4f, 1, 1.6f, kit => kit.ConcreteBarrier());
        Stand(41, 38, 70, 3, 7.2f, 2.3f, kit => kit.Car(0x5E6645, Props.Wreck.OpenHood));
        for (int i = 0; i < 3; i++) cell.Somewhere(13, 13, 44, 44, 5, cell.Trace);
        cell.Grow(17, 17, trees: 1, 0xA09A8A);

        void Stand(float x, float z, float yaw, float width, float depth, float height, Action<MeshKit> shape)
        {
            using (cell.At(x, z, 180 + yaw))
                if (cell.IsFree(width + .8f, depth + .8f)) cell.TryStand(Layer.Usable, width, depth, height, shape);
        }
    }

    /// <summary>Sandbags round a radio; the way in is a corner.</summary>
    static void Post(Cell cell)
    {
        if (!cell.IsFree(8, 8)) return;
        for (int side = 0; side < 4; side++)
            using (cell.At(0, 0, side * 90))
            using (cell.At(0, -3)) cell.Stand(Layer.Wall, kit => kit.Sandbags(4, 3));
        using (cell.At(0, 0, 180))
        {
            cell.Stand(Layer.Usable, kit => kit.Crates());
            cell.Draw(kit =>
            {
                kit.Ink(Props.Pole, Surface.Smooth).Bar(new(.9f, 0, .9f), new(.9f, 6.4f, .9f), .13f);
                kit.Ink(0x7A8A6A, Surface.Smooth).Face(new(1, 5, 9), new(.95f, 6.3f, .9f), new(3, 6.05f, .7f), new(2.8f, 4.9f, .8f), new(.95f, 5.1f, .9f));
            });
        }
    }

    /// <summary>The founder points at the bus that never left.</summary>
    static void Statue(MeshKit kit)
    {
        kit.Ink(0xB9B09C).Box(0, 0, 0, 3.4f, .5f, 3.4f, .08f).Box(0, .5f, 0, 2.2f, 2.2f, 2.2f, .08f, .9f, .9f);
        kit.Ink(0x5E7A6C, Surface.Smooth);
        foreach (int leg in new[] { -1, 1 }) kit.Lathe(leg * .3f, 2.7f, 0, 6, (.28f, 0), (.22f, 1.5f));
        using (kit.At(0, .03f, 0))
        {
            kit.Flat = true;
            Crossings.SquareBands(kit);
            using (kit.At(6.6f, 0, 0)) Queue(kit);
        }
        kit.Ink(0x5E7A6C, Surface.Smooth).Lathe(0, 4, 0, 7, (.55f, 0), (.65f, 1.1f), (.2f, 1.4f))
            .Bar(new(.5f, 5, 0), new(1.5f, 6.1f, -.4f), .28f).Lathe(0, 5.3f, 0, 7, (.2f, 0), (.3f, .3f), (.1f, .7f));
    }

    /// <summary>A mark for everybody who waited for the bus. Some left their things on theirs.</summary>
    static void Queue(MeshKit kit)
    {
        for (float z = -8; z < 8; z += 1.9f)
            using (kit.At(kit.Range(-.1f, .1f), .04f, z))
            {
                kit.Ink(0xA8925C, Surface.Paint).Patch(0, 0, 0, .45f, .45f, 12, 0);
                using (kit.At(kit.Range(-.3f, .3f), .02f, 0, kit.Range(0, 360)))
                    if (kit.Chance(.35f)) kit.Suitcase();
                    else if (kit.Chance(.4f)) kit.Garment();
            }
    }
}
