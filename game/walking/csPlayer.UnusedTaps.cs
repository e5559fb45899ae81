namespace Tallowmark;

/// <summary>Taps that send the player somewhere. Nothing on the screen offers them at present.</summary>
public partial class csPlayer
{
    /// <summary>A tap that only means the ground.</summary>
    public void InputFirstMove(Vector2 screen)
    {
        if (this_action == ActionState.Sit) SitDownUp();
        if (GroundAt(screen) is { } place) vec_movepos = place;
        obj_hitsave = null;
        MoveActive();
    }

    /// <summary>A tap that only means people and things.</summary>
    public void InputFirstObject(Vector2 screen)
    {
        if (this_action == ActionState.Sit) SitDownUp();
        obj_hitsave = Meant(new(screen, 0));
        if (obj_hitsave != null) MoveActive();
    }

    /// <summary>The finger stays down and draws the goal along.</summary>
    public void InputContinue(Vector2 screen)
    {
        if (!Walks) return;
        if (timing_targetcheck <= 0.2f)
        {
            timing_targetcheck += Time.Delta;
            return;
        }
        if (GroundAt(screen) is not { } place) return;
        PutMarker(place);
        GoBy(place);
    }

    static Vector3? GroundAt(Vector2 screen)
    {
        var (from, way) = csManager.camera_game.ScreenRay(screen);
        return Physics.Ray(from, way, 100, Layer.Mask(Layer.Ground), out var ground) ? ground.Point : null;
    }
}
