namespace Master;

/// <summary>Rows of the table of things to use up that the rules themselves ask for.</summary>
public static class Ware
{
    public const int FirstAidKit = 7, Charcoal = 8, Stimulant = 9, Disinfectant = 10, Gauze = 33, Coin = 34, PocketLint = 35, Lure = 36,
        WeaponKit = 37, ClothesKit = 38, Powder = 39, Bomb = 40, Battery = 41, MemorySerum = 47;
}
