namespace Tallowmark;

/// <summary>A subway station, and the map of the lines beside it.</summary>
public partial class csUI
{
    public bool ok_subway, ok_subwaymap, ok_subwaymove;
    SceneObject obj_subway, obj_subwaymap;
    Label lab_subwayname, lab_subwaytime, lab_lifesubwaynext, lab_steminasubwaynext, lab_mentalsubwaynext;
    Sprite spr_lifesubwaynext, spr_woundsubwaynext, spr_steminasubwaynext, spr_hungrysubwaynext, spr_mentalsubwaynext;

    public int num_subwaybattery, num_subwayindexthis, num_subwaychange, num_subwaythis;
    public int num_subwaytimetotal, num_subwaytimetotalmax;
    public string num_subwaythisreal = "", num_subwaynextreal = "", num_subwaybeforereal = "";

    SceneObject tr_subwaymapmarker;
    Sprite spr_subwaymapmarker;
    Picture tex_subwaymap;

    void BindSubway()
    {
        (lab_subwayname, lab_subwaytime) = (obj_subway.Need<Label>("Label_Name"), obj_subway.Need<Label>("Label_Time"));
        var next = obj_subway.Need("InfoNext");
        (spr_lifesubwaynext, spr_woundsubwaynext, lab_lifesubwaynext) = (next.Need<Sprite>("LifeSub/Life"), next.Need<Sprite>("LifeSub/Wound"), next.Need<Label>("LifeSub/Label"));
        (spr_steminasubwaynext, spr_hungrysubwaynext, lab_steminasubwaynext) = (next.Need<Sprite>("SteminaSub/Stemina"), next.Need<Sprite>("SteminaSub/Hungry"), next.Need<Label>("SteminaSub/Label"));
        (spr_mentalsubwaynext, lab_mentalsubwaynext) = (next.Need<Sprite>("MentalSub/Mental"), next.Need<Label>("MentalSub/Label"));
        spr_subwaymapmarker = obj_subwaymap.Need<Sprite>("MarkerPos/Sprite_Marker");
        tr_subwaymapmarker = spr_subwaymapmarker.Object;
        tex_subwaymap = obj_subwaymap.Need<Picture>("MapSub/Texture_Map");
    }
}
