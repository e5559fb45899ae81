using static Tallowmark.Content.Palette;
using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>The pages that say how far the survivor has come. Their rows are made at the start, see <see cref="Rows"/>.</summary>
public static partial class Panels
{
    static SceneObject Mission() => LeftPage("Mission", 1474, Node("ListSub").Holding(Paging("MissionList")));

    static SceneObject Journal() =>
        LeftPage("Journal", 1475,
            Node("ChoiceSub",
                ListButton("Button_ChoiceUp", "JournalChoiceUp", (0, 268), 148, "icon_up"),
                ListButton("Button_ChoiceDown", "JournalChoiceDown", (0, -268), 148, "icon_down")).At(-168, 0),
            Node("ListSub").Holding(Paging("JournalList", width: 324)).At(82, 0));

    static SceneObject Achievement() =>
        LeftPage("Achievement", 1476,
            Node("ChoiceSub",
                ListButton("Button_ChoiceUp", "AchievementChoiceUp", (0, 268), 96, "icon_up"),
                ListButton("Button_ChoiceDown", "AchievementChoiceDown", (0, -268), 96, "icon_down")).At(-194, 0),
            Node("ListSub").Holding(Paging("AchievementList", width: 376)).At(54, 0));
}
