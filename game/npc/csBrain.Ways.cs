namespace Tallowmark;

/// <summary>Where to go: to something, or anywhere at all.</summary>
public abstract partial class csBrain
{
    /// <summary>Ways to go: a step aside, a stroll, to what it noticed, back again, home, round an enemy.</summary>
    protected const int Turn = 1, Stroll = 2, Next = 3, Back = 4, Home = 5, Detour = 6;

    protected void GotoMove(int num_state) => HeadFor(num_state switch
    {
        Turn => Somewhere(aside: 0.2f, from: -1, to: 0.3f, 1, 1),
        Stroll => Somewhere(aside: 0.2f, from: -0.2f, to: 1, 5, 15),
        Next => vec_next,
        Back => vec_before,
        Home => vec_first,
        _ => Somewhere(aside: 0.5f, from: -0.2f, to: 0.5f, 4, 6),
    });

    protected void HeadFor(Vector3 place)
    {
        Target = place;
        SearchPath();
        timing_nowmoving = timing_targetcheck = 0;
    }

    /// <summary>A place in a direction that leads at least a bit aside, and ahead between two bounds.</summary>
    Vector3 Somewhere(float aside, float from, float to, float nearest, float farthest)
    {
        Vector3 way;
        do way = new(Rand.Range(-1f, 1), 0, Rand.Range(from, to));
        while (MathF.Abs(way.X) < aside);
        return Object.Position + Turned(way) * Rand.Range(nearest, farthest);
    }

    /// <summary>A direction as it sees it, in the world.</summary>
    protected Vector3 Turned(Vector3 way) => Vector3.Transform(Vector3.Normalize(way), Object.Rotation);

    protected bool HasArrived => Vector3.Distance(Object.Position, Target) < 0.36f;

    protected void Follow(Vector3 place, ActionState gait)
    {
        vec_next = place;
        GotoMove(Next);
        Go(gait);
    }

    /// <summary>Sets out, and keeps that pace.</summary>
    protected void Go(ActionState gait)
    {
        LeaveWork();
        this_actionbefore = gait;
        Do(gait);
        ani_this.SetInt("Animation_int", 0);
    }

    /// <summary>Whoever staggers or gets up comes to an end with that first.</summary>
    void Do(ActionState action)
    {
        this_actionnext = action;
        if (this_action != ActionState.Delay) this_action = action;
    }

    /// <summary>Walks on a throw of 20 below the number, else runs.</summary>
    protected virtual ActionState Hurry(int walk) => Rand.Range(0, 20) < walk ? ActionState.Walk : ActionState.Run;
}
