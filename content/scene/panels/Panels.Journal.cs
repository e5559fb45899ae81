using static Tallowmark.Content.Pieces;
using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>The pages that say how far the survivor has come. Their rows are made at the start, see <see cref="Rows"/>.</summary>
public static partial class Panels
{
    static SceneObject Mission() => LeftPage("Mission", 1474, List("MissionList", 0, 488, "Icon_72", 882));

    static SceneObject Journal() =>
        LeftPage("Journal", 1475,
            Node("ChoiceSub",
                ListButton("Button_ChoiceUp", "JournalChoiceUp", (0, 268), 148, "icon_up"),
                ListButton("Button_ChoiceDown", "JournalChoiceDown", (0, -268), 148, "icon_down")).At(-168, 0).With<WrittenRows>(),
            List("JournalList", 82, 324, "Icon_54", 1569));

    static SceneObject Achievement() =>
        LeftPage("Achievement", 1476,
            Node("ChoiceSub",
                ListButton("Button_ChoiceUp", "AchievementChoiceUp", (0, 268), 96, "icon_up"),
                ListButton("Button_ChoiceDown", "AchievementChoiceDown", (0, -268), 96, "icon_down")).At(-206, 57).Sized(0.75f).With<WrittenRows>(),
            List("AchievementList", 54, 376, "Icon_60", 1551));

    /// <param name="hint">Stands there until the list has a row.</param>
    static SceneObject List(string message, float x, float width, string icon, int hint)
    {
        var empty = Node("Hint", Sign(icon, (0, 60), 280), Middle("Text", (0, -50), 400, 120, hint)).At(-x, 0);
        return Node("ListSub", empty).At(x, 0).Holding(Paging(message, width: width)).With<WrittenRows>(rows => rows.Hint = empty);
    }
}
