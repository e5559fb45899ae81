namespace Tallowmark;

/// <summary>
/// Somebody who decides for themselves. A brain says what to do, and <see cref="csHuman"/> does it. In the streets both
/// rest while the player is too far away to notice.
/// </summary>
public abstract partial class csBrain : csHuman
{
    const float Notice = 40;

    /// <summary>The brain is on.</summary>
    public bool ok_move;

    /// <summary>Seconds since it last looked how far away the player is, and how often it does.</summary>
    float timing_player;
    protected abstract float LookOut { get; }

    /// <summary>The place it means to go to next, and where it stood when it noticed that there is something.</summary>
    protected Vector3 vec_next, vec_before;

    public override void SetCharNum(string num_char)
    {
        base.SetCharNum(num_char);
        Human.steminahungry = Human.stemina = Human.steminamax;
        WeaponGen();
        Start(nameof(PosCheck_Co));
    }

    public void SetActive() => ok_move = true;

    protected override void Frame()
    {
        WatchPlayer();
        if (ok_move) AIActiveUpdate();
    }

    void WatchPlayer()
    {
        if (csManager.obj_player is not { } player) return;
        timing_player += Time.Delta;
        if (timing_player <= LookOut) return;
        timing_player = 0;
        if (!Use.GetPI().IsOutdoors) return;
        var way = player.Position - Object.Position;
        bool near = new Vector2(way.X, way.Z).Length() < Notice;
        if (near != ok_move) ok_move = ani_this.Always = CanSearch = Straighten = near;
    }

    /// <summary>One step of thinking, and of doing what came of it.</summary>
    protected virtual void AIActiveUpdate()
    {
        if (!IsHeld) LiveOn();
    }

    /// <summary>The body does what was decided. Where a path can't lead to the goal, its end becomes the goal.</summary>
    protected void LiveOn()
    {
        base.Frame();
        if (HasNewPath) Target = TakePathEnd();
    }

    // ---- the player's aim

    public void ActiveTarget() => SetOutline(true);

    public void DeActiveTarget() => SetOutline(false);
}
