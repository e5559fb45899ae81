using static Tallowmark.Content.Palette;
using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>The settings. Each tap changes one at once; what needs more room opens at the right.</summary>
public static partial class Panels
{
    static SceneObject System() =>
        LeftPage("System", 1477,
            Setting(0, "Button_Level", "SwitchLevel", 1481, Written()), Choice(1, "Button_Safe", "SwitchSafe", 1482, "Icon_30"),
            Setting(2, "Button_Sound", "SwitchSound", 1483, Drawn("Icon_26")), Setting(3, "Button_Music", "SwitchMusic", 1484, Drawn("icon_music")),
            Setting(4, "Button_Life", "SwitchLife", 1485, Drawn("Icon_42")), Setting(5, "Button_Name", "SwitchName", 1487, Drawn("icon_letters")),
            Setting(6, "Button_Camera", "SwitchCamera", 1486, Drawn("Icon_74")), Choice(7, "Button_Attack", "SwitchAttack", 1491, "Icon_87"),
            Setting(8, "Button_MenuStyle", "SwitchMenuStyle", 1488, Written()), Setting(9, "Button_InvenStyle", "SwitchInvenStyie", 1489, Written()),
            Setting(10, "Button_Joystic", "SwitchJoystick", 1490,
                Sprite("Sprite_Box", "inset", (88, 0), (32, 32)), Sprite("Sprite_Front_0", "icon_check", (88, 0), (22, 22), Flame)),
            IconButton("Button_Help", "SystemHelpOpen", (-72, -55), "icon_help", width: 36, height: 36, size: 20),
            Setting(11, "Button_Quality", "SwitchQuality", 1492, Drawn("Icon_65").Sized(0.65f)),
            Setting(12, "Button_Display", "SwitchDisplay", 1493, Drawn("icon_window")),
            Setting(13, "Button_HotkeyHelp", "SwitchHotkeyHelp", 1495, Drawn("icon_keyboard")),
            Setting(13, "Button_Mouse", "SwitchMouse", 1500, Drawn("Icon_104")).Hidden(),
            LanguageSub(),
            Side("GraphicSub", 1492, "SwitchQualityClose",
            [
                .. Options("GraphicOptionActiveUI", 4, 110, 400, Quality),
                Middle("Label_In", (0, -132), 400, 56),
                Caption(857, (0, -184), color: Dim),
            ]),
            Side("DisplaySub", 1493, "SwitctDisplayClose",
            [
                .. Options("DisplayOptionActiveUI", 3, 100, 400, WindowSize),
                FullScreen("DisplayOptionActiveUI", (0, -90)),
                Caption(857, (0, -184), color: Dim),
            ]),
            Side("HelpSub", 1490, "SystemHelpClose",
                Node("Help_4",
                    Sprite("Sprite_Icon_0", "stick_ring", (0, 60), (160, 160)), Sprite("Sprite_Icon_1", "icon_hand", (0, 60), (60, 60)).Off(),
                    Sprite("Knob", "stick_knob", (0, 60), (70, 70)),
                    Middle("Label_Icon", (0, -100), 400, 110, 1005))),
            QuitSub());

    static SceneObject Setting(int place, string name, string message, int text, params ReadOnlySpan<SceneObject?> shown) =>
        Sprite(name, "button", (place % 2 == 0 ? -122 : 122, 275 - 66 * (place / 2)), (236, 54)).Touchable(236, 54).Sends(message)
            .Holding(Caption(text, (-104, 0), 16, 140, Align.Left)).Holding(shown);

    /// <summary>A picture alone would leave it open what is chosen: a line below says it.</summary>
    static SceneObject Choice(int place, string name, string message, int text, string icon)
    {
        var setting = Setting(place, name, message, text, Drawn(icon), Label("Label_Text", "", (-104, -12), 13, Align.Left, 172));
        setting.Need("Caption").LocalPosition += new Vector3(0, 9, 0);
        return setting;
    }

    static SceneObject Written() => Label("Label_Text", "", (106, 0), 16, Align.Right, 84, Flame);

    static SceneObject Drawn(string icon) => Sprite("Sprite_Front", icon, (88, 0), (30, 30));

    static SceneObject LanguageSub() =>
        Node("LanguageSub",
            Field(480, 90),
            Caption(1496, (0, 26), 13, 400, color: Mute),
            Label("Label_Before", "", (-130, -10), 13, width: 110, color: Mute),
            Label("Label", "", (0, -10), 22, width: 140),
            Label("Label_Next", "", (130, -10), 13, width: 110, color: Mute),
            IconButton("Button_Before", "OptionLanguageBefore", (-208, 0), "icon_left", width: 48, size: 20),
            IconButton("Button_Next", "OptionLanguageNext", (208, 0), "icon_right", width: 48, size: 20)).At(0, -226);

    static SceneObject QuitSub() =>
        Node("QuitSub",
            Button("Button_Quit", "OpenQuit", (0, -316), 480, 1497, icon: "icon_door"),
            Notice("QuitPop", 420, 290, 1498, "icon_door",
                Button("Button_Yes", "QuitActive", (-94, -104), 176, 1426, look: BadLook),
                Button("Button_No", "QuitClose", (94, -104), 176, 1427, look: MainLook)).At(595, 0).Hidden());

    /// <summary>A smaller sheet at the right of the settings.</summary>
    static SceneObject Side(string name, int title, string close, params ReadOnlySpan<SceneObject?> parts) =>
        Node(name, Sheet(460, 430), Caption(title, (-210, 193), 22, 360, Align.Left), CloseButton(close, (202, 193))).Holding(parts).At(595, 0).Hidden();
}
