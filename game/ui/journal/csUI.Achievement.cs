namespace Tallowmark;

/// <summary>The page of achievements.</summary>
public partial class csUI
{
    public bool ok_achievement;
    SceneObject obj_achievement;
    readonly SceneObject[] obj_achievementchoice = new SceneObject[5], obj_achievementlist = new SceneObject[5];
    public int num_achievementchoicepos, num_achievementlistpos, num_achievementchoice, num_achievementtemp;
    public readonly string[] name_achievementobj = ["", "", "", "", ""];

    void BindAchievementChoices()
    {
        var list = obj_achievement.Need("ChoiceSub");
        for (int i = 0; i < 5; i++)
        {
            obj_achievementchoice[i] = AddRow("Button_ChoiceA", list, "Button_Choice_" + i, 0, 186 - 93 * i);
            Sends(obj_achievementchoice[i], nameof(AchievementChoice));
        }
    }

    void BindAchievementList()
    {
        var list = obj_achievement.Need("ListSub");
        for (int i = 0; i < 5; i++) obj_achievementlist[i] = AddRow("Button_ListA", list, "Button_Choice_" + i, 0, 186 - 93 * i);
    }
}
