namespace Tallowmark;

/// <summary>What the player chooses before the first game: language, quality or display, keys.</summary>
public partial class csUI
{
    public bool ok_language, ok_graphic, ok_display, ok_hoykey;
    SceneObject obj_language, obj_graphic, obj_display, obj_hoykey;

    public int num_languagechoice, num_hotkeychoice;
    readonly Label[] lab_language = new Label[3];
    readonly Sprite[] spr_language = new Sprite[3], spr_graphicchoice = new Sprite[4], spr_displaychoice = new Sprite[3], spr_hotkey = new Sprite[2];
    Label lab_graphictext, lab_graphicfps;

    void BindChoices()
    {
        for (int i = 0; i < 3; i++)
        {
            lab_language[i] = obj_language.Need<Label>($"Button_{i}/Label");
            spr_language[i] = obj_language.Need<Sprite>($"Button_{i}/Sprite_Back");
            spr_displaychoice[i] = obj_display.Need<Sprite>($"Option_{i}/Sprite_Back");
        }
        for (int i = 0; i < 4; i++) spr_graphicchoice[i] = obj_graphic.Need<Sprite>($"Option_{i}/Sprite_Back");
        for (int i = 0; i < 2; i++) spr_hotkey[i] = obj_hoykey.Need<Sprite>($"HotkeyChoiceSub/Option_{i}/Sprite_Back");
        (lab_graphictext, lab_graphicfps) = (obj_graphic.Need<Label>("Label_In"), obj_graphic.Need<Label>("Label_FPS"));
    }
}
