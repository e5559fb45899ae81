using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>The pages with one question each: save, travel, keep watch.</summary>
public static partial class Panels
{
    static SceneObject Save() =>
        Node("Save",
            Sheet(512, 400),
            Caption(1472, (-236, 179), 22, 400, Align.Left),
            CloseButton("PlayerLeftClose", (228, 179)),
            Node("SaveSub",
                Inset(120, 110, (0, 82)), Sprite("Picture", "Icon_73", (0, 82), (72, 72)),
                Middle("Label_In", (0, -22), 440, 80),
                Button("Button_Ok", "PlayerSaveOk", (0, -100), 176, 1467, look: MainLook),
                Button("Button_Login", "PlayerCloudSaveOpen", (92, -100), 176, 1468).Hidden()),
            Node("CloudSub",
                Inset(120, 110, (0, 82)), Sprite("Picture", "icon_cloud", (0, 82), (72, 72)),
                Middle("Label_In", (0, -22), 440, 80),
                Button("Button_Ok", "PlayerCloudLoginOk", (-92, -100), 176).Named("Label_In"),
                Button("Button_Close", "PlayerCloudSaveClose", (92, -100), 176, 1423)).Hidden(),
            Node("SavingSub").Hidden()).At(-230, 0).Hidden();

    static SceneObject GoOther() =>
        LeftPage("GoOther", 1473,
            Way("GoShelter", "Icon_90", 1464, "GoShelterActive", 200),
            Way("Save", "Icon_91", 1465, "PlayerSaveDeskOk", -10, "Label", 24),
            Way("Emergency", "icon_warn", 1466, "EmergencyActive", -220));

    static SceneObject Way(string name, string icon, int text, string message, float y, string label = "Label_In", float lines = 0) =>
        Node(name,
            Field(480, 196),
            Inset(100, 100, (-170, 30)), Sprite("Picture", icon, (-170, 30), (60, 60)),
            Lines(Sentence(label, (-104, 78), 330, 96), lines),
            Button("Button_Ok", message, (0, -62), 456, text)).At(0, y);

    static SceneObject GoDefense() =>
        LeftPage("GoDefense", 1480,
            Inset(480, 300, (0, 132), light: false),
            Picture("Picture", Pictures.Watch, (0, 132), (472, 292)),
            Middle("Label_In", (0, -96), 440, 130),
            Button("Button_Ok", "GoDefense", (0, -250), 280, 1463, look: MainLook));
}
