using static Tallowmark.Content.Palette;
using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>A night's sleep: for how many hours, and how the survivor will be then.</summary>
public static partial class Panels
{
    static SceneObject Sleep()
    {
        var counter = Node("Counter");
        Digits(counter, 2, 108, n => $"Label_{3 - n}", "SleepUp", "SleepDown", n => 3 - n);
        return RightPage("Sleep", 1456,
            Inset(480, 176, (0, 208), light: false), View(Pictures.Bed, 0, (0, 208), (472, 168)),
            Field(480, 200, (0, 10)),
            Node("Timer", counter).At(-130, 10), Caption(181, (-8, 10), 19, 50, Align.Left, Dim),
            Sprite("Icon", "icon_rate", (118, 78), (30, 30), Dim),
            Lines(Label("Label_Time", "", (118, 28), 19, width: 210), 28),
            Button("Button_Max", "SleepMax", (118, -44), 150, 1425),
            Node("InfoNext").Holding(Needs(0, -126, 460, 42)),
            Label("Label_Hungry", "", (0, -243), 17, width: 480, color: Flame).Says(1325),
            Button("Button_Ok", "SleepOk", (0, -288), 300, 1456, look: MainLook));
    }

    /// <summary>A strip out of a higher picture.</summary>
    /// <param name="low">Where it begins, as a share of the whole.</param>
    static SceneObject View(Texture texture, float low, (float, float) at, (float Width, float Height) size)
    {
        var view = Picture("Picture", texture, at, size);
        view.Get<Picture>()!.Part = new(0, low, 1, size.Height / size.Width * texture.Width / texture.Height);
        return view;
    }
}
