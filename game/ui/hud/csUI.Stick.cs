namespace Tallowmark;

/// <summary>The touch stick. It is there for a finger or the left mouse button, in the field and in a defence battle.</summary>
public partial class csUI
{
    /// <summary>The knob must be this far from the middle to move the player.</summary>
    const float StickRest = 50;

    /// <summary>The stick is held.</summary>
    public bool ok_joy;

    SceneObject tr_joysub, tr_joy, tr_joyback, tr_joyarrow;
    TouchBox box_col;
    Sprite spr_joyarrow;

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

    /// <summary>A finger came down on the stick's part of the screen.</summary>
    void PlayerMoveActive()
    {
        if (ok_joy) return;
        ok_joy = box_col.Enabled = box_col_d.Enabled = true;
        if (Use.GetBI().joystick == 0 && StickFinger() is { } finger)
        {
            // The stick comes to the finger.
            foreach (var stick in (SceneObject[])[tr_joysub, tr_joysub_d]) stick.Position = Ui.ScreenToWorld(finger);
        }
        foreach (var part in (SceneObject[])[tr_joy, tr_joyback, tr_joy_d, tr_joyback_d]) part.LocalPosition = Vector3.Zero;
    }

    /// <summary>Where the finger is that steers: the last one on the stick's field.</summary>
    static Vector2? StickFinger()
    {
        Vector2? finger = null;
        foreach (var touch in Input.Touches)
            if (touch.Phase != TouchPhase.Ended && Ui.BoxAt(touch.Position) is { Name: "JoystickMove" }) finger = touch.Position;
        return finger;
    }

    void JoysticMoveUpdate() => FollowFinger(tr_joy, tr_joyarrow, spr_joyarrow);

    void JoysticMoveUpdateDefence() => FollowFinger(tr_joy_d, tr_joyarrow_d, spr_joyarrow_d);

    void FollowFinger(SceneObject knob, SceneObject arrow, Sprite arrowFront)
    {
        if (StickFinger() is not { } finger)
        {
            PlayerMoveDeActive();
            return;
        }
        knob.Position = Ui.ScreenToWorld(finger);
        var away = knob.LocalPosition;
        bool moves = away.Length() >= StickRest;
        arrowFront.Enabled = moves;
        if (!moves)
        {
            csManager.obj_player.Send(nameof(csPlayer.PlayerStop));
            return;
        }
        var way = Vector3.Normalize(away);
        csManager.obj_player.Send(nameof(csPlayer.PlayerMove), (GameData.num_contralstate, way));
        arrow.LocalAngles = new(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90);
    }

    /// <summary>For all that takes over the screen: the stick is let go, and the player stops.</summary>
    public void PlayerMoveDeActive()
    {
        if (!ok_joy) return;
        csManager.obj_player.Send(nameof(csPlayer.PlayerStop));
        ReleaseSticks();
    }

    /// <summary>A finger that is still on the screen steers no more.</summary>
    void ReleaseSticks()
    {
        ok_joy = box_col.Enabled = box_col_d.Enabled = false;
        PlaceSticks();
        tr_joy.LocalPosition = tr_joy_d.LocalPosition = Vector3.Zero;
        spr_joyarrow.Enabled = spr_joyarrow_d.Enabled = false;
    }

    /// <summary>Puts the sticks where they wait. That of the field keeps to the left corner while its group shrinks to the right.</summary>
    void PlaceSticks()
    {
        tr_joysub_d.LocalPosition = new(-430, 195, 0);
        var (scale, right) = HudSize;
        tr_joysub.LocalPosition = new(210 - (640 + right) / scale, 195, 0);
    }
}
