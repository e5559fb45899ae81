namespace Tallowmark;

/// <summary>The materials that things change into: glass, or the one with a line round it.</summary>
public partial class csBank
{
    public static readonly Dictionary<string, Material?> Mat_Bank = [];

    /// <summary>The materials that are exchanged by name. Each folder has other variants of them.</summary>
    public static readonly (string Folder, string[] Variants, string[] Names)[] Materials =
    [
        ("Common", ["", "_Tran", "_Outline"],
        [
            "ApocalypseInterior", "SimpleApocalypse", "SimpleAirport", "SimpleFarm", "SimpleInteriorsHouses", "SimpleOfficeInteriors",
            "SimpleShopInteriors", "SimpleTown", "SimpleTrains", "SimpleSpace", "SimpleItems", "Props_mix_A", "Props_Street", "SimpleIcons",
            "SimpleSpaceInteriors",
        ]),
        ("Outline", ["", "_Outline"],
        [
            "Key_6", "Key_7", "Key_8", "Key_9", "Key_10", "Key_11", "Key_12", "Dumpster_A", "Dumpster_B", "post_Box_a", "VendingMachine_A",
        ]),
        ("Building", ["", "_Tran"],
        [
            "Apartment_Damaged_a", "Apartment_Damaged_b", "Apartment_Damaged_c", "Barracks_a", "Barracks_b", "Barracks_c", "Burger_Shop",
            "Donut_Shop", "Factory_Green", "Factory_Red", "Factory", "Fire_Station", "House_Green", "House_Orange", "House_Red", "Icecream_Shop",
            "Office_Damaged_a", "Office_Damaged_b", "Shop_Damaged_a", "Shop_Damaged_b", "Shop_Damaged_c", "Tent_Medic", "Tent_Normal", "Town_Hall",
            "GuardTower", "Petrol_Station", "Petrol_Station_Fuel", "Police_Station",
        ]),
        ("Object", ["", "_Tran"],
        [
            "ATM_A", "ATM_B", "Mud_Hut", "PowerBox", "Signs", "Fortification", "Road_Barrier",
        ]),
    ];

    public static string MaterialPath(string folder, string name) => $"RealAsset/{folder}/Material/{name}";
}
