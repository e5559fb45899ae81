using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>Dirt, and what tells the story of the house.</summary>
sealed partial class Interior
{
    /// <summary>Where somebody slept on the floor, if somebody did.</summary>
    Vector2? CampIn(Room room) =>
        happening == Happening.Camp && room == plan.Largest ? furnishers[room.Number].FreeSpot(2, new Random(seed + 11)) : null;

    void Leftovers(MeshKit kit, Furnisher furnisher)
    {
        var room = furnisher.Room;
        bool kept = happening == Happening.Kept;
        if (room.Kind is RoomKind.Bedroom or RoomKind.Sleeping or RoomKind.Shelter or RoomKind.Study or RoomKind.MotelRoom or RoomKind.Hall) At(1.7f, Rug);
        int count = (int)(room.Plot.Area / (kept ? 50 : 16));
        for (int i = 0; i < count; i++) At(.4f, () => Litter(kit, room.Kind));
        if (RoomStyle.Of(room.Kind, taste).Floor is FloorStyle.Slabs or FloorStyle.Stone)
            for (int i = 0; i < count / 4; i++) At(.5f, Stain);
        if (room.Plot.Area > 60 && room.Kind != RoomKind.Corridor) Aftermath(At, kit, furnisher);

        void At(float radius, Action draw)
        {
            if (furnisher.FreeSpot(radius, kit.Random) is not { } spot) return;
            using (kit.At(spot.X, .045f, spot.Y)) draw();
        }

        void Rug()
        {
            int color = kit.Pick(0x7C3B35, 0x4F6670, 0x6E6A48, 0x8A6A48);
            using var lying = kit.At(0, 0, 0, kit.Range(-8, 8));
            kit.Flat = true;
            kit.Smooth(color).Box(0, 0, 0, 4.2f, .03f, 2.9f);
            kit.Smooth(0xC9AE82).Box(0, .012f, 0, 3.8f, .03f, 2.5f);
            kit.Smooth(color).Box(0, .024f, 0, 3.4f, .03f, 2.1f);
        }

        void Stain()
        {
            kit.Flat = true;
            kit.Smooth(0x7E786A).Patch(0, 0, 0, kit.Range(.4f, 1.1f), kit.Range(.3f, .8f), 11);
        }
    }

    void Aftermath(Action<float, Action> at, MeshKit kit, Furnisher furnisher)
    {
        switch (happening)
        {
            case Happening.Flight:
                for (int i = 0; i < 3; i++)
                    at(.6f, () =>
                    {
                        kit.Garment();
                        using (kit.At(.5f, .04f, kit.Range(-.3f, .3f), kit.Range(0, 360))) kit.Garment();
                    });
                break;
            case Happening.LastStand:
                at(1.3f, () =>
                {
                    kit.BloodStains();
                    Casings(kit);
                });
                at(1, () => HomeFurniture.Chair(kit, 0, 0, kit.Range(0, 360), fallen: true));
                break;
            case Happening.Camp:
                if (CampIn(furnisher.Room) is not { } camp) break;
                using (kit.At(camp.X - .6f, .05f, camp.Y, kit.Range(-20, 40))) ArmyFurniture.SleepingBag.Draw(kit);
                using (kit.At(camp.X + 1.4f, .05f, camp.Y)) Candles(kit);
                break;
            case Happening.Nature:
                for (int i = 0; i < 4; i++) at(.8f, () => kit.Grass(kit.Range(.4f, .9f), 0x85876A, kit.Random.Next(5, 9)));
                at(1.2f, () => kit.Puddle(1.2f, .9f, RoomStyle.Of(furnisher.Room.Kind, taste).Color - 0x202020));
                break;
            case Happening.Looted:
                for (int i = 0; i < 3; i++) at(.6f, () => Emptied(kit));
                break;
        }
    }

    static void Litter(MeshKit kit, RoomKind room)
    {
        if (room is not (RoomKind.Ward or RoomKind.Office or RoomKind.Classroom or RoomKind.Archive or RoomKind.PoliceHall))
        {
            kit.Litter();
            return;
        }
        kit.Flat = true;
        for (int i = 0; i < 2; i++) HomeFurniture.Sheet(kit, i * .4f, i * .012f, kit.Range(-.3f, .3f));
    }

    static void Casings(MeshKit kit)
    {
        kit.Flat = true;
        for (int i = 0; i < 9; i++)
            using (kit.At(kit.Range(-1.6f, 1.6f), .02f, kit.Range(-1.6f, 1.6f), kit.Range(0, 360))) kit.Smooth(Gold).Box(0, 0, 0, .07f, .06f, .2f);
    }

    static void Candles(MeshKit kit)
    {
        for (int i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.3f);
            HomeFurniture.Candle(kit, cos * .3f, 0, sin * .3f, kit.Range(.12f, .4f));
        }
        for (int i = 0; i < 3; i++) kit.Smooth(kit.Pick(0x9C4A3C, 0xB4BAB8, Leaf)).Disc(.7f, 0, -.5f + i * .34f, .13f, .3f, 7);
        kit.Smooth(0x7A6A50);
        using (kit.At(-.1f, 0, -.9f, 20)) kit.Box(0, 0, 0, .7f, .5f, .5f, .1f);
    }

    /// <summary>A box turned out, or books on the floor.</summary>
    static void Emptied(MeshKit kit)
    {
        if (kit.Chance(.5f))
        {
            using var box = kit.At(.4f, 0, .3f, kit.Range(0, 360));
            kit.Ink(Cardboard).Box(0, 0, 0, .8f, .5f, .6f, 0, 1.05f, 1.05f);
            kit.Ink(0x5E4A32).Box(0, .45f, 0, .7f, .06f, .5f);
            return;
        }
        for (int i = 0; i < 4; i++)
        {
            kit.Smooth(kit.Pick(0x8E4B3A, Slate, 0xC0A468, 0xB9AF9A));
            using (kit.At(kit.Range(-.7f, .7f), 0, kit.Range(-.6f, .6f), kit.Range(0, 360))) kit.Box(0, 0, 0, .5f, .14f, .66f);
        }
    }
}
