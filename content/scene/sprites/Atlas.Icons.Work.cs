namespace Tallowmark.Content;

/// <summary>Icons of work, help and machines.</summary>
public static partial class Atlas
{
    static void AddWorkIcons()
    {
        Icon("icon_barricade",
            "+ M4 30 H60 V42 H4Z M4 46 H60 V58 H4Z",
            "+ M10 30 V14 L15 6 L20 14 V30Z M27 30 V14 L32 6 L37 14 V30Z M44 30 V14 L49 6 L54 14 V30Z");
        Icon("icon_bench",
            "+ M4 26 H60 V36 H4Z M9 38 H17 V59 H9Z M47 38 H55 V59 H47Z",
            "+ M20 10 H44 V18 H35 V25 H29 V18 H20Z");
        Icon("icon_claymore",
            "+ M4 20 L12 12 Q32 4 52 12 L60 20 V42 H4Z",
            "-s3 M12 22 Q32 14 52 22 M12 31 Q32 23 52 31",
            "+s5 M16 42 L10 58 M48 42 L54 58");
        Icon("icon_cloud",
            "+ M14 26 L24 12 L38 12 L47 24 L57 28 L60 40 L53 50 H13 L4 42 L6 31Z",
            "- M28 48 V36 H21 L32 25 L43 36 H36 V48Z");
        Icon("icon_gamepad",
            "+ M14 16 H50 L58 24 L62 46 L54 54 L44 42 H20 L10 54 L2 46 L6 24Z",
            "- M16 24 H21 V29 H26 V34 H21 V39 H16 V34 H11 V29 H16Z",
            "- M43 23 H48 V28 H43Z M50 29 H55 V34 H50Z M43 35 H48 V40 H43Z M36 29 H41 V34 H36Z");
        Icon("icon_keyboard",
            "+ M3 16 H61 V50 H3Z",
            "- M9 22 H16 V28 H9Z M20 22 H27 V28 H20Z M31 22 H38 V28 H31Z M42 22 H55 V28 H42Z",
            "- M9 32 H20 V38 H9Z M24 32 H31 V38 H24Z M35 32 H42 V38 H35Z M46 32 H55 V38 H46Z",
            "- M17 42 H47 V46 H17Z");
        Icon("icon_gear",
            "+ M27 4 H37 L39 13 L47 8 L56 17 L51 25 L60 27 V37 L51 39 L56 47 L47 56 L39 51 L37 60 H27 L25 51 L17 56 L8 47 L13 39 L4 37 V27 L13 25 L8 17 L17 8 L25 13Z",
            "- M25 25 H39 V39 H25Z");
        Icon("icon_hand",
            "+ M18 34 V14 H25 V30 H27 V7 H34 V30 H36 V9 H43 V31 H45 V17 H51 V44 L43 60 H25 L8 40 L13 34Z");
        Icon("icon_help",
            "+ M32 4 L52 12 L60 32 L52 52 L32 60 L12 52 L4 32 L12 12Z",
            "-s6 M23 26 L25 18 L32 15 L40 19 L41 26 L33 33 V40",
            "- M29 45 H36 V51 H29Z");
        Icon("icon_letters",
            "+ M4 12 H30 V52 H4Z M34 12 H60 V52 H34Z",
            "- M15 20 H19 L25 44 H20 L19 39 H15 L14 44 H9Z",
            "- M41 20 H51 L53 24 V30 L50 32 L53 35 V40 L50 44 H41Z");
        Icon("icon_minus", "+ M8 26 H56 V38 H8Z");
        Icon("icon_music", "+ M20 10 L56 4 V44 L50 52 L40 50 L40 42 L48 38 V18 L28 21 V50 L22 58 L11 56 L11 48 L20 44Z");
        Icon("icon_pause", "+ M12 8 H27 V56 H12Z M37 8 H52 V56 H37Z");
        Icon("icon_power", "+s8 M20 14 L9 26 V42 L22 56 H42 L55 42 V26 L44 14", "+ M27 4 H37 V32 H27Z");
        Icon("icon_quick", "+ M5 5 H29 V29 H5Z M35 5 H59 V29 H35Z M5 35 H29 V59 H5Z", "+ M43 35 H51 V43 H59 V51 H51 V59 H43 V51 H35 V43 H43Z");
        Icon("icon_reset", "+s8 M18 18 L32 11 L47 17 L54 32 L47 47 L32 54 L17 47", "+ M4 14 L26 8 L22 30Z");
        Icon("icon_shield", "+ M32 4 L56 12 V32 L48 48 L32 60 L16 48 L8 32 V12Z", "-s4 M32 14 V50 M16 28 H48");
        Icon("icon_vest",
            "+ M16 5 H25 V14 H39 V5 H48 L50 22 L56 28 V58 H8 V28 L14 22Z",
            "- M14 33 H29 V42 H14Z M35 33 H50 V42 H35Z M14 47 H29 V53 H14Z M35 47 H50 V53 H35Z");
        Icon("icon_slot", "+s6 M8 20 V8 H20 M44 8 H56 V20 M56 44 V56 H44 M20 56 H8 V44", "+ M32 18 L46 32 L32 46 L18 32Z");
        Icon("icon_storage",
            "+ M4 20 L14 8 H50 L60 20 V56 H4Z",
            "-s3 M4 22 H60 M4 40 H60",
            "- M26 27 H38 V32 H26Z M26 45 H38 V50 H26Z");
        Icon("icon_supply",
            "+ M32 2 L54 10 L61 26 L48 22 L40 26 L32 22 L24 26 L16 22 L3 26 L10 10Z",
            "+s3 M5 25 L22 42 M59 25 L42 42 M24 25 L28 42 M40 25 L36 42",
            "+ M18 41 H46 V61 H18Z",
            "-s3 M18 51 H46");
        Icon("icon_terminal",
            "+ M5 8 H59 V46 H5Z M18 50 H46 V58 H18Z",
            "- M11 14 H53 V40 H11Z",
            "+s5 M17 20 L25 27 L17 34 M30 34 H43");
        Icon("icon_torch",
            "+ M4 26 H34 L44 16 V48 L34 38 H4Z",
            "+s5 M50 24 L60 18 M51 32 H62 M50 40 L60 46",
            "- M14 29 H22 V34 H14Z");
        Icon("icon_window", "+ M4 8 H60 V56 H4Z", "- M10 20 H54 V50 H10Z", "- M44 11 H52 V16 H44Z", "+s5 M18 42 L30 30 M22 30 H30 V38");
        Icon("icon_plan_1", "+ M8 5 H46 L56 15 V59 H8Z", "-s3 M16 48 H48 M16 41 H48", "- M32 14 L44 20 V32 L32 37 L20 32 V20Z", "+ M28 22 H36 V29 H28Z");
        Icon("icon_plan_2", "+ M8 5 H46 L56 15 V59 H8Z", "-s3 M16 48 H48 M16 41 H48", "-s4 M18 20 H30 V32 H44 M30 20 V14 M38 32 V24");
        Icon("icon_plan_3", "+ M8 5 H46 L56 15 V59 H8Z", "-s3 M16 48 H48 M16 41 H48", "- M20 16 H44 V24 H36 V34 H28 V24 H20Z");
    }
}
