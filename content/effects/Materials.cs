namespace Tallowmark.Content;

/// <summary>
/// The materials that the game exchanges by name. How a thing looks is in its mesh: a material only says whether it is outlined
/// or seen through. Each name has its variants as materials of their own.
/// </summary>
public static class Materials
{
    static readonly string[] common =
    [
        "ApocalypseInterior", "SimpleApocalypse", "SimpleAirport", "SimpleFarm", "SimpleInteriorsHouses", "SimpleOfficeInteriors", "SimpleShopInteriors",
        "SimpleTown", "SimpleTrains", "SimpleSpace", "SimpleItems", "Props_mix_A", "Props_Street", "SimpleIcons", "SimpleSpaceInteriors",
    ];

    static readonly string[] outlined =
        ["Key_6", "Key_7", "Key_8", "Key_9", "Key_10", "Key_11", "Key_12", "Dumpster_A", "Dumpster_B", "post_Box_a", "VendingMachine_A"];

    static readonly string[] buildings =
    [
        "Apartment_Damaged_a", "Apartment_Damaged_b", "Apartment_Damaged_c", "Barracks_a", "Barracks_b", "Barracks_c", "Burger_Shop", "Donut_Shop",
        "Factory_Green", "Factory_Red", "Factory", "Fire_Station", "House_Green", "House_Orange", "House_Red", "Icecream_Shop", "Office_Damaged_a",
        "Office_Damaged_b", "Shop_Damaged_a", "Shop_Damaged_b", "Shop_Damaged_c", "Tent_Medic", "Tent_Normal", "Town_Hall", "GuardTower", "Petrol_Station",
        "Petrol_Station_Fuel", "Police_Station",
    ];

    static readonly string[] objects = ["ATM_A", "ATM_B", "Mud_Hut", "PowerBox", "Signs", "Fortification", "Road_Barrier"];

    static readonly Dictionary<string, Material> all = MakeAll();

    /// <summary>Makes all of them known under their load paths.</summary>
    public static void Add()
    {
        foreach (var (path, material) in all) Material.Add(path, material);
    }

    /// <summary>One of the materials that things to pick up and to search must have: only these can be outlined.</summary>
    public static Material Common(string name) => all[Path("Common", name)];

    /// <summary>One of the materials of building shells: only these turn to glass in front of the player.</summary>
    public static Material Building(string name) => all[Path("Building", name)];

    /// <summary>The same for fences and barriers.</summary>
    public static Material Object(string name) => all[Path("Object", name)];

    static Dictionary<string, Material> MakeAll()
    {
        Dictionary<string, Material> made = [];
        foreach (var name in common) Make("Common", name, glass: true, outline: true);
        foreach (var name in outlined) Make("Outline", name, glass: false, outline: true);
        foreach (var name in buildings) Make("Building", name, glass: true, outline: false);
        foreach (var name in objects) Make("Object", name, glass: true, outline: false);
        return made;

        void Make(string folder, string name, bool glass, bool outline)
        {
            string path = Path(folder, name);
            made[path] = new(name);
            if (glass) made[path + "_Tran"] = new(name + "_Tran") { Glass = true };
            if (outline) made[path + "_Outline"] = new(name + "_Outline") { Outline = .05f, OutlineColor = Color.Hex("FFE1A0") };
        }
    }

    static string Path(string folder, string name) => $"RealAsset/{folder}/Material/{name}";
}
