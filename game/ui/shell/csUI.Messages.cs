namespace Tallowmark;

/// <summary>What the player is told: short lines that rise and fade, and pop-ups that wait for an answer.</summary>
public partial class csUI
{
    SceneObject obj_message;
    readonly Label[] lab_systemtext = new Label[10];
    readonly TweenPosition[] tp_systemtext = new TweenPosition[10];
    readonly TweenAlpha[] ta_systemtext = new TweenAlpha[10];
    readonly Routine?[] co_systemtext = new Routine?[10];
    readonly Queue<string> systemtext_next = new();
    public int num_systemtext;

    public bool ok_message;
    SceneObject obj_messagepop;
    readonly SceneObject[] obj_messagepopsub = new SceneObject[27];

    /// <summary>The pop-up that is open, 0 for none.</summary>
    public int num_messagethis;

    void BindTicker()
    {
        for (int i = 0; i < 10; i++)
        {
            string line = "SystemTextSub/Label_Text_" + i;
            (lab_systemtext[i], tp_systemtext[i], ta_systemtext[i]) = (obj_message.Need<Label>(line), obj_message.Need<TweenPosition>(line), obj_message.Need<TweenAlpha>(line));
        }
        obj_missiontitle = obj_message.Need("MissionTitleSub");
        obj_missiontitle.SetActive(false);
    }

    void BindMessages()
    {
        for (int i = 1; i <= 26; i++) obj_messagepopsub[i] = obj_messagepop.Need("MessagePop_" + i);
    }
}
