using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>The question whether to save, with the account of the games service where there is one.</summary>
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
}
