namespace Tallowmark;

/// <summary>The rings that answer a tap, and the mouse cursor.</summary>
public partial class csUI
{
    readonly SceneObject[] obj_pointer = new SceneObject[20];
    readonly TweenAlpha[] ta_pointer = new TweenAlpha[20];
    readonly TweenScale[] ts_pointer = new TweenScale[20];

    /// <summary>The ring that shows next.</summary>
    public int num_pointer;

    SceneObject tr_mouse;
    Sprite spr_mouse;

    void BindPointer()
    {
        var rings = Object.Need("Root/Point");
        for (int i = 0; i < 20; i++)
        {
            var ring = obj_pointer[i] = AddRow("Sprite_Point", rings, "Sprite_Point", 0, 0);
            (ta_pointer[i], ts_pointer[i]) = (ring.Need<TweenAlpha>(""), ring.Need<TweenScale>(""));
            ring.SetActive(false);
        }
        spr_mouse = rings.Need<Sprite>("Mouse_Point");
        tr_mouse = spr_mouse.Object;
        spr_mouse.Enabled = false;
    }
}
