using System.Collections;

namespace Tallowmark;

/// <summary>A moment spent on a thing before it opens or is picked up. A bar over the head shows how far it is.</summary>
public partial class csHuman
{
    /// <summary>How the animator calls work low down and higher up.</summary>
    const int Low = 6, High = 7;

    /// <summary>Works a box, a bench or whatever else stands there, until it opens.</summary>
    IEnumerator ActiveObj_Co()
    {
        var thing = obj_target!;
        var shape = thing.Get<BoxCollider>();
        var row = BaseData.ActiveData[Use.GIDA(thing.Get<csActveObj>()!.num_myitem).index];
        if (row.tool == 1) ani_this.SetTrigger("Work_t");
        else ani_this.SetInt("MovingState", Target.Y - Object.Position.Y < 1 ? Low : High);
        if (row.sound >= 0) PlaySound("BoxOpen_" + row.sound, report: true);

        for (float spent = 0; spent < 1 && IsThere(); spent += Time.Delta)
        {
            ShowProgress(spent);
            yield return null;
        }
        FinishWork();
        if (IsThere()) thing.Send(nameof(csActveObj.Active), Object);
        else if (IsPlayer) Object.Send(nameof(csPlayer.CloseActiveObj));

        bool IsThere() => obj_target == thing && shape is { Awake: true };
    }

    /// <summary>Picks a thing up from the ground.</summary>
    IEnumerator DropObj_Co()
    {
        var thing = obj_target;
        ani_this.SetInt("MovingState", thing!.Position.Y - Object.Position.Y < 0.5f ? Low : High);
        for (float spent = 0; spent < 1 && thing is { Active: true }; spent += Time.Delta)
        {
            ShowProgress(spent);
            yield return null;
            thing = obj_target;
        }
        FinishWork();
        obj_target = null;
        thing?.TrySend(nameof(csDropObj.Active), Object);
    }

    /// <summary>Shows the bar of a work under way, filled to a part of it.</summary>
    protected void ShowProgress(float part)
    {
        obj_activesub.SetActive(true);
        obj_activestate.LocalScale = new(part, 0.15f, 1);
    }

    protected void HideProgress()
    {
        obj_activesub.SetActive(false);
        obj_activestate.LocalScale = new(0, 0.15f, 1);
    }

    protected void FinishWork()
    {
        HideProgress();
        ani_this.SetInt("MovingState", 0);
        // The sound may end by itself.
        obj_audiotemp = null;
        this_action = ActionState.Idle;
    }

    /// <summary>Leaves off what the hands are at. Whoever was at it stands there idle; whoever is on the way to something goes on.</summary>
    protected void LeaveWork()
    {
        StopWork();
        bool works = this_action is ActionState.ActiveObj or ActionState.DropObj && this_actionsub is ActionStateSub.ActiveObjWait or ActionStateSub.DropObjWait;
        if (works || this_action == ActionState.Dress) this_action = ActionState.Idle;
    }
}
