using static Tallowmark.Content.Palette;
using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>
/// Shows one document as what it was: a sheet of its own paper, a picture in a frame, a phone, or a thing beside the text.
/// The texts come in up to three parts.
/// </summary>
public static partial class Panels
{
    static readonly string[] keepsakes =
    [
        "keep_ring", "keep_tin", "keep_plan_1", "keep_plan_2", "keep_plan_3", "keep_bomb", "keep_police", "keep_slip", "keep_watch",
        "keep_hall", "keep_pass", "keep_plate_1", "keep_plate_2", "keep_plate_3", "keep_plate_4", "keep_card_blue", "keep_card_red",
    ];

    static SceneObject JournalInfo()
    {
        var texts = Node("TextSub");
        for (int n = 1; n <= 14; n++) texts.Holding(Page(n).Hidden());
        var images = Node("ImageSub");
        for (int n = 1; n <= 32; n++) images.Holding(PicturePage(n).Hidden());
        var things = Node("ObjectSub");
        for (int n = 1; n <= 17; n++)
            things.Holding(Node($"Obj_{n}", Inset(384, 232), Sprite("Picture", keepsakes[n - 1], size: (220, 200))).At(0, 116).Hidden());

        return Node("JournalInfo",
            Card(440, 704),
            Paper(),
            Phone(), things, texts, images,
            Label("Label_Title", "", (0, 264), 22, width: 284),
            Label("Label_Number", "", (0, 240), 13, width: 200, color: Dim),
            CloseButton("RightClose", (196, 330))).At(365, 0).Hidden();
    }

    /// <summary>One of many papers on the same texture; the panel's code chooses it.</summary>
    static SceneObject Paper()
    {
        var paper = Picture("Texture_Back", Pictures.Papers, default, (385, 690));
        paper.Get<Picture>()!.Part = new(0, 0.75f, 0.14f, 0.25f);
        return paper;
    }

    /// <summary>1 fills a sheet, 2 stands below a phone's display, 3 below a thing.</summary>
    static SceneObject Page(int number) => number switch
    {
        2 => Parts(number, -50, 210, 260),
        3 => Parts(number, -24, 270, 360),
        _ => Parts(number, 226, 516, 284),
    };

    static SceneObject PicturePage(int number) => Parts(number, -66, 230, 284).Holding(Picture("Picture", Pictures.Framed(number), (0, 90), (300, 281)));

    static SceneObject Parts(int number, float top, float height, float width)
    {
        var parts = Node($"Sub_{number}").With<Column>(column => (column.Gap, column.Height) = (14, height));
        for (int part = 0; part < 3; part++) parts.Holding(Sentence($"Label_Text_{part}", (-width / 2, top), width, size: 16));
        return parts;
    }

    static SceneObject Phone()
    {
        var sound = Node("AudioSub").Hidden();
        for (int n = 0; n < 7; n++) sound.Holding(Sprite($"Bar_{n}", "white", (-84 + 28 * n, 60), (20, 130), Mind).Standing());
        return Node("HandPhoneSub",
            Sprite("Case", "phone", (0, 8), (340, 664)),
            Picture("Display_1", Pictures.Display(1), (0, 98), (250, 250)).Hidden(), Picture("Display_2", Pictures.Display(2), (0, 98), (250, 250)).Hidden(),
            sound).Hidden();
    }

    /// <summary>Grows from its foot.</summary>
    static SceneObject Standing(this SceneObject node)
    {
        node.Get<Widget>()!.Pivot = new(0.5f, 0);
        return node;
    }
}
