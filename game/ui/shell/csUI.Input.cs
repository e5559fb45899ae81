namespace Tallowmark;

/// <summary>The touch stick, the keys and the gamepad in play.</summary>
public partial class csUI
{
    /// <summary>The stick is held; keys or a gamepad move the player.</summary>
    public bool ok_joy, ok_keyboard;

    SceneObject tr_joysub, tr_joy, tr_joyback, tr_joyarrow;
    TouchBox box_col;
    Sprite spr_joyarrow;

    public Vector3 vec_joyori, vec_joydir, vec_dircontroller;
    public float dis_joymove, pad_h, pad_v;
    public int num_padswitch;

    /// <summary>Held fire is running.</summary>
    public bool ok_attackcoutinue;

    void BindStick()
    {
        tr_joysub = obj_base.Need("BottomUI/JoystickSub");
        tr_joy = tr_joysub.Need("JoystickImage");
        tr_joyback = tr_joysub.Need("JoystickBack");
        box_col = tr_joysub.Need<TouchBox>("JoystickMove");
        tr_joyarrow = tr_joysub.Need("JoystickArrow");
        spr_joyarrow = tr_joyarrow.Need<Sprite>("Sprite_Front");
        tr_joysub.SetActive(true);
    }

    /// <summary>A finger that is still on the screen steers no more.</summary>
    void ReleaseSticks()
    {
        ok_joy = ok_keyboard = false;
        tr_joysub.LocalPosition = tr_joysub_d.LocalPosition = new(-430, 195, 0);
        tr_joy.LocalPosition = tr_joy_d.LocalPosition = Vector3.Zero;
        box_col.Enabled = box_col_d.Enabled = false;
        spr_joyarrow.Enabled = spr_joyarrow_d.Enabled = false;
    }
}
