namespace Tallowmark.Content;

/// <summary>Wick Row: cars on cars, and the crane that put them there.</summary>
static class Scrapyard
{
    public static void Plan(Cell cell)
    {
        cell.Soil(11, 11, 50, 50);
        foreach (var (x, z, yaw) in new[] { (17f, 20f, 4f), (21.4f, 20.5f, -3f), (25.8f, 20f, 2f), (40f, 21f, 88f), (40f, 26f, 93f), (17f, 41f, 92f) })
        {
            int first = cell.Random.Next(9), high = cell.Random.Next(1, 3);
            cell.Place(x, z, yaw, kit =>
            {
                for (int i = 0; i < high; i++)
                    using (kit.At(kit.Range(-.2f, .2f), i * 1.75f, 0, kit.Range(-5, 5)))
                        kit.AnyCar(Props.CarPaints[(first + i * 4) % 9], (Props.Body)(i % 3),
                            i == high - 1 ? Props.Wreck.Stripped : Props.Wreck.Burnt);
            });
        }
        cell.Place(30, 32, 30, Crane);
        for (int i = 0; i < 5; i++) cell.Place(24 + i * 2.2f, 42, 0, kit => kit.Tyres());
        cell.Place(39, 41, 0, kit => kit.Container(0x6F8A84));
        cell.Furnish(33, 25, 2);
    }

    static void Crane(MeshKit kit)
    {
        foreach (int side in new[] { -1, 1 }) kit.Ink(0x2B2C2E).Box(side * 1.3f, 0, 0, .7f, 1, 4.2f, .3f);
        kit.Ink(0x5E7F78, Surface.Smooth).Box(0, 1, 0, 3, 1.6f, 3.2f, .1f);
        kit.Ink(0x32444D, Surface.Glass).Box(-.8f, 2.6f, -.8f, 1.3f, 1.4f, 1.4f);
        foreach (int side in new[] { -1, 1 }) kit.Ink(0xB59A4C, Surface.Smooth).Bar(new(side * .4f, 2.4f, -1), new(side * .2f, 7.5f, -5.6f), .18f);
        for (int i = 0; i < 6; i++) kit.Bar(new(-.35f, 2.8f + i * .85f, -1.4f - i * .76f), new(.35f, 3.2f + i * .85f, -1.8f - i * .76f), .1f);
        kit.Ink(0x2E3032, Surface.Smooth).Bar(new(0, 7.4f, -5.6f), new(0, 4.3f, -5.6f), .07f).Lathe(0, 3.9f, -5.6f, 10, (.9f, 0), (.9f, .3f), (.3f, .5f));
        using (kit.At(0, 1.9f, -5.6f, 20, 1, 8, 14)) kit.AnyCar(0x8A5148, Props.Body.Bubble, Props.Wreck.Stripped);
    }
}
