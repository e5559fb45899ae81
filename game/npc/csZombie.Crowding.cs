namespace Tallowmark;

/// <summary>
/// Elbow room. The dead come at somebody from all sides instead of in a heap. A few strike; the others wait for their turn
/// further out. So one sees who strikes and who is hit.
/// </summary>
public partial class csZombie
{
    const int Strikers = 3;

    /// <summary>How far from its target it waits: what is meant for another doesn't reach so far.</summary>
    const float Ring = 3.7f;

    /// <summary>Within this it looks for a place of its own.</summary>
    const float Around = 8;

    /// <summary>Who stands before the camera hides the fight: that side counts as taken, too, with this part of the room.</summary>
    const float Hidden = 0.7f;

    static readonly List<SceneObject> crowd = [];

    /// <summary>Where others stand round the target, as angles.</summary>
    static readonly List<float> taken = [];

    float timing_room;

    /// <summary>Seconds for which it has looked for a place instead of striking. It doesn't do so forever.</summary>
    float timing_place;

    /// <summary>It may strike, and since when.</summary>
    bool ok_turn;
    double time_turn;

    /// <summary>How far round the target its own place is, as an angle.</summary>
    float round;

    /// <summary>On its way it heads for its place.</summary>
    protected override Vector3 MakeRoom(Vector3 velocity)
    {
        float speed = velocity.Length();
        if (speed < 0.1f || !IsInCrowd(out var way, out _)) return velocity;
        return Vector3.Normalize(velocity + Round(way) * Math.Min(MathF.Abs(round) * 2, 1.5f) * speed) * speed;
    }

    /// <summary>
    /// Whom the target strikes at stands its ground: blows reach who they are meant for. What is big or bursts waits for nobody.
    /// </summary>
    protected override bool KeepsBack(SceneObject target)
    {
        ok_stands = false;
        if (kind.Gait != null || ok_defence || IsMeant(target) || !IsInCrowd(out var way, out float distance)) return false;
        bool placed = MathF.Abs(round) < 0.25f;
        if (ok_turn)
        {
            if (placed || distance > 3 || timing_place > 2) return false;
            timing_place += Time.Delta;
            return Step(way, Round(way) - way * Math.Max(2.3f - distance, 0));
        }
        float farther = Ring - distance;
        if (farther < -0.3f) return false;
        return Step(way, (placed ? Vector3.Zero : Round(way)) - way * (farther < 0.3f ? 0 : farther));
    }

    /// <summary>Keeps its eyes on the target while it moves, or stands.</summary>
    bool Step(Vector3 way, Vector3 step)
    {
        ok_stands = step == Vector3.Zero;
        if (!ok_stands) ri_this.MoveBy(Vector3.Normalize(step) * Speed * Time.Delta);
        TurnToward(way);
        return true;
    }

    Vector3 Round(Vector3 way) => new Vector3(-way.Z, 0, way.X) * MathF.Sign(round);

    bool IsMeant(SceneObject target) => target.Get<csHuman>()?.obj_target == Object;

    /// <summary>Whether it is close to whom it fights. Now and then it looks round for the others.</summary>
    bool IsInCrowd(out Vector3 way, out float distance)
    {
        way = default;
        distance = 0;
        if (this_action != ActionState.Melee || obj_target is not { } target) return false;
        way = target.Position - Object.Position;
        way.Y = 0;
        distance = way.Length();
        if (distance is < 0.1f or > Around) return false;
        way /= distance;
        if (Tick(ref timing_room, 0.1f)) LookRound(target);
        return true;
    }

    void LookRound(SceneObject target)
    {
        Physics.Overlap(target.Position, Around, Layer.Mask(Layer.Character), crowd);
        taken.Clear();
        double turn = TurnAt(target);
        foreach (var one in crowd)
            if (one != Object && one.Get<csZombie>() is { } other && other.obj_target == target && other.TurnAt(target) < turn)
                taken.Add(Angle(one.Position - target.Position));
        bool strikes = taken.Count < Strikers;
        if (strikes && !ok_turn) time_turn = Time.Game;
        ok_turn = strikes;
        round = FindPlace(Angle(Object.Position - target.Position), strikes ? 1.4f : 0.75f);
    }

    /// <summary>
    /// Who comes before whom: the one that the target fights, those that are close and strike already, then the nearest. Who
    /// is kept off by a fence loses its turn when it goes to look for another way.
    /// </summary>
    double TurnAt(SceneObject target)
    {
        float distance = Vector3.Distance(target.Position, Object.Position);
        return IsMeant(target) ? -1 : ok_turn && distance < Ring ? time_turn : 1e9 + distance;
    }

    /// <summary>The way to the nearest angle with so much room to all that are taken.</summary>
    static float FindPlace(float from, float room)
    {
        if (IsFree(from, room)) return 0;
        float best = float.MaxValue;
        Try(Angle(Camera.Eye), room * Hidden);
        foreach (float one in taken) Try(one, room);
        return best == float.MaxValue ? 0 : best;

        void Try(float one, float away)
        {
            foreach (float angle in (ReadOnlySpan<float>)[one + away, one - away])
                if (MathF.Abs(Between(from, angle)) < MathF.Abs(best) && IsFree(angle, room)) best = Between(from, angle);
        }
    }

    static bool IsFree(float angle, float room)
    {
        if (MathF.Abs(Between(Angle(Camera.Eye), angle)) < room * Hidden - 0.01f) return false;
        foreach (float one in taken)
            if (MathF.Abs(Between(one, angle)) < room - 0.01f) return false;
        return true;
    }

    static float Angle(Vector3 way) => MathF.Atan2(way.X, way.Z);

    static float Between(float from, float to) => (float)Math.IEEERemainder(to - from, Math.Tau);
}
