namespace Tallowmark;

/// <summary>Where to go: to something, or anywhere at all.</summary>
public abstract partial class csBrain
{
    /// <summary>Ways to go: a step aside, a stroll, to what it noticed, back again, round an enemy.</summary>
    protected const int Turn = 1, Stroll = 2, Next = 3, Back = 4, Detour = 6;

    protected void GotoMove(int num_state)
    {
        Target = num_state switch
        {
            Turn => Somewhere(aside: 0.2f, from: -1, to: 0.3f, 1, 1),
            Stroll => Somewhere(aside: 0.2f, from: -0.2f, to: 1, 5, 15),
            Next => vec_next,
            Back => vec_before,
            _ => Somewhere(aside: 0.5f, from: -0.2f, to: 0.5f, 4, 6),
        };
        SearchPath();
        timing_nowmoving = timing_targetcheck = 0;
    }

    /// <summary>A place in a direction that leads at least a bit aside, and ahead between two bounds.</summary>
    Vector3 Somewhere(float aside, float from, float to, float nearest, float farthest)
    {
        Vector3 way;
        do way = new(Rand.Range(-1f, 1), 0, Rand.Range(from, to));
        while (MathF.Abs(way.X) < aside);
        return Object.Position + Vector3.Transform(Vector3.Normalize(way), Object.Rotation) * Rand.Range(nearest, farthest);
    }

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
        this_action = this_actionbefore = this_actionnext = gait;
        ani_this.SetInt("Animation_int", 0);
    }
}
