using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>Ways that need no walking: home, a new shelter, a way out for the stuck.</summary>
public static partial class Panels
{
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
}
