namespace Tallowmark;

/// <summary>The pages of the story, and of the tutorial.</summary>
public partial class csUI
{
    public bool ok_cutscene;
    SceneObject obj_cutscene, tr_cutscenesub;
    Label lab_cutscene, lab_cutscenenext;
    Sprite spr_cutscene;
    Picture tex_cutscene;
    TweenAlpha ta_cutscene;

    SceneObject obj_tutorial;

    void BindCutScene()
    {
        tr_cutscenesub = obj_cutscene.Need("Sub");
        (ta_cutscene, tex_cutscene) = (obj_cutscene.Need<TweenAlpha>("Texture"), obj_cutscene.Need<Picture>("Texture"));
        spr_cutscene = tr_cutscenesub.Need<Sprite>("Sprite");
        (lab_cutscene, lab_cutscenenext) = (tr_cutscenesub.Need<Label>("Label_Text"), tr_cutscenesub.Need<Label>("Label_In"));
        lab_cutscene.LineSpacing = 35;
    }
}
