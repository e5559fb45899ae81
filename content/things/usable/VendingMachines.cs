using static Tallowmark.Content.Colors;

namespace Tallowmark.Content;

/// <summary>Machines that sell.</summary>
static class VendingMachines
{
    /// <summary>A machine that sells: its colour and what lies behind the glass tell what.</summary>
    public static void Vending(MeshKit kit, int color, Goods goods, int sign)
    {
        kit.Smooth(color).Box(0, 0, 0, 2.2f, 4, 1.8f, .1f);
        kit.Ink(0x23292D).Box(-.25f, 1.35f, -.9f, 1.45f, 2.2f, .06f);
        for (int board = 0; board < 3; board++)
            using (kit.At(-.25f, 1.4f + board * .72f, -.92f))
            {
                kit.Smooth(0x9AA2A2).Box(0, -.04f, 0, 1.4f, .05f, .2f);
                Shelves.Row(kit, 1.5f, goods, .2f);
            }
        kit.Smooth(sign).Box(0, 3.62f, -.9f, 1.9f, .28f, .08f);
        kit.Glowing(0x9FD0B8).Box(.8f, 2.6f, -.92f, .26f, .3f, .05f);
        kit.Smooth(Dark).Box(.8f, 1.9f, -.92f, .22f, .5f, .06f).Box(-.25f, .45f, -.92f, 1.3f, .45f, .08f);
    }

    public static void DrinksMachine(MeshKit kit, Look look) => Vending(kit, 0x9C4A3C, Goods.Tins, 0xE3CF95);

    public static void MedicineMachine(MeshKit kit, Look look)
    {
        Vending(kit, 0xCFD3CB, Goods.Medicine, MedicalGreen);
        kit.Smooth(White).Box(0, 3.72f, -.96f, .3f, .08f, .03f).Box(0, 3.65f, -.96f, .09f, .22f, .03f);
    }

    public static void AmmunitionMachine(MeshKit kit, Look look)
    {
        Vending(kit, Olive, Goods.Cartons, 0xC9AE82);
        for (int round = 0; round < 3; round++)
            using (kit.At(-.5f + round * .4f, 4, -.3f)) kit.Rounds(1, .14f, .5f);
    }
}
