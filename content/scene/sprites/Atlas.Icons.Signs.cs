namespace Tallowmark.Content;

/// <summary>Icons that the game itself asks for by number: settings, places, slots and pointers.</summary>
public static partial class Atlas
{
    static void AddSigns()
    {
        Icon("Icon_27", // sound off
            "+ M6 24 H18 L34 9 V55 L18 40 H6Z",
            "+s6 M42 22 L60 42 M60 22 L42 42");
        Icon("Icon_28", // attack everybody
            "+ M20 6 L28 9 L30 18 L20 26 L10 18 L12 9Z",
            "+ M4 58 V42 L11 30 H29 L36 42 V58Z",
            "+ M46 8 L53 11 L54 19 L46 26 L38 19 L39 11Z",
            "+ M41 58 V40 L37 30 H53 L60 40 V58Z");
        Icon("Icon_30", // attack enemies only
            "+ M32 4 L52 12 L58 30 L50 44 L46 58 H18 L14 44 L6 30 L12 12Z",
            "- M14 24 L28 30 V36 L18 37Z M50 24 L36 30 V36 L46 37Z",
            "- M20 46 H44 V51 H20Z");
        Icon("Icon_64", // quality low
            "+ M5 10 H59 V46 H5Z",
            "- M11 16 H53 V40 H11Z",
            "+ M24 46 H40 V53 H48 V59 H16 V53 H24Z",
            "+ M17 30 H25 V36 H17Z");
        Icon("Icon_65", // quality high
            "+ M5 10 H59 V46 H5Z",
            "- M11 16 H53 V40 H11Z",
            "+ M24 46 H40 V53 H48 V59 H16 V53 H24Z",
            "+ M17 30 H25 V36 H17Z M28 25 H36 V36 H28Z M39 20 H47 V36 H39Z");
        Icon("Icon_74", // camera kick on
            "+ M14 22 H24 L28 15 H38 L42 22 H52 V48 H14Z",
            "- M33 26 L41 30 L42 37 L37 43 L29 43 L24 37 L25 30Z",
            "+s5 M6 20 V50 M60 20 V50");
        Icon("Icon_75", // camera kick off
            "+ M8 20 H20 L25 12 H39 L44 20 H56 V52 H8Z",
            "- M32 25 L41 29 L43 38 L37 45 L27 45 L21 38 L23 29Z");
        Icon("Icon_78", // clothes: worn
            "+ M22 6 H42 L60 18 L53 32 L46 28 V58 H18 V28 L11 32 L4 18Z",
            "- M26 6 H38 L32 16Z",
            "-s3 M32 20 V58");
        Icon("Icon_80", "+ M10 10 H54 V54 H10Z", "- M16 16 H48 V48 H16Z", "+ M28 21 H36 V28 H43 V36 H36 V43 H28 V36 H21 V28 H28Z"); // thing in a quick slot
        Icon("Icon_82", // weapon in a slot
            "+ M4 18 H56 V30 H38 L34 36 H26 L22 52 H8 L13 30 H4Z",
            "- M27 30 H33 L31 33 H26Z",
            "-s3 M14 18 V24 M20 18 V24");
        Icon("Icon_85", // attack all round
            "+ M32 24 L40 32 L32 40 L24 32Z",
            "+ M32 2 L42 15 H22Z M32 62 L42 49 H22Z M2 32 L15 22 V42Z M62 32 L49 22 V42Z");
        Icon("Icon_86", "+ M32 38 L40 46 L32 54 L24 46Z", "+ M32 4 L43 18 H21Z M8 14 L24 18 L12 30Z M56 14 L40 18 L52 30Z"); // near ahead
        Icon("Icon_87", "+ M32 42 L40 50 L32 58 L24 50Z", "+ M32 4 L48 22 H37 V36 H27 V22 H16Z"); // straight ahead
        Icon("Icon_96", // held fire
            "+ M32 40 L40 48 L32 56 L24 48Z",
            "+ M28 4 H36 V16 H28Z M28 20 H36 V32 H28Z",
            "+s5 M12 8 V30 M52 8 V30");

        // Places on the map.
        Icon("Icon_90", // shelter
            "+ M32 4 L60 28 H53 V58 H11 V28 H4Z",
            "- M32 20 L42 34 L40 46 L34 50 H30 L24 46 L22 34Z",
            "+ M32 32 L36 40 L32 46 L28 40Z");
        Icon("Icon_91", // house
            "+ M32 5 L60 30 H52 V58 H12 V30 H4Z",
            "- M26 38 H38 V58 H26Z");
        Icon("Icon_92", // station of the line
            "+ M16 6 H48 L54 14 V44 L46 52 H18 L10 44 V14Z",
            "- M17 15 H47 V30 H17Z",
            "- M17 38 H25 V44 H17Z M39 38 H47 V44 H39Z",
            "+s5 M18 50 L10 61 M46 50 L54 61");
        Icon("Icon_93", // story building
            "+ M32 60 L14 32 L16 14 L32 4 L48 14 L50 32Z",
            "- M32 16 L40 24 L32 32 L24 24Z");
        Icon("Icon_94", // ammunition shop
            "+ M6 8 H58 L61 24 H3Z",
            "+ M9 27 H55 V58 H9Z",
            "- M17 54 V40 L21 34 L25 40 V54Z M29 54 V40 L33 34 L37 40 V54Z M41 54 V40 L45 34 L49 40 V54Z");
        Icon("Icon_118", // place of your death
            "+ M32 4 L52 12 L58 30 L50 44 L46 58 H18 L14 44 L6 30 L12 12Z",
            "- M16 26 H27 V37 L18 38Z M48 26 H37 V37 L46 38Z M32 39 L36 46 H28Z",
            "-s3 M26 50 V60 M32 50 V60 M38 50 V60");
        Icon("icon_you", "+ M32 4 L54 58 L32 46 L10 58Z");
        Icon("Icon_100", "+ M5 14 L23 7 L41 14 L59 7 V50 L41 57 L23 50 L5 57Z", "-s3 M23 5V52 M41 12V59"); // minimap on
        Icon("Icon_117", "+ M5 14 L23 7 L41 14 L59 7 V50 L41 57 L23 50 L5 57Z", "-s3 M23 5V52 M41 12V59", "-s9 M4 60 L60 4", "+s5 M6 62 L62 6"); // minimap off

        // Pointers.
        Icon("Icon_104", "+ M4 2 L50 34 L30 38 L42 58 L32 62 L21 42 L6 56Z");
        Icon("Icon_107", "+s5 M32 8 L54 32 L32 56 L10 32Z"); // ground
    }
}
