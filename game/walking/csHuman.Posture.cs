using System.Collections;

namespace Tallowmark;

/// <summary>Sitting down to rest and crouching in fear: one posture for the rules, two for the eye.</summary>
public partial class csHuman
{
    const int Sitting = 4, Crouching = 5;

    /// <summary>Sits down, or gets up from wherever it is.</summary>
    public void SitDownUp() => DownUp(nameof(SitDown_Co), nameof(SitUp_Co));

    /// <summary>Crouches in fear, or gets up.</summary>
    public void FearDownUp() => DownUp(nameof(FearDown_Co), nameof(FearUp_Co));

    void DownUp(string down, string up)
    {
        if (this_action is ActionState.Delay or ActionState.NoAction or ActionState.Dead) return;
        if (this_action == ActionState.Sit)
        {
            StartCoroutineD(up);
            return;
        }
        ok_reloading = ok_reload;
        StopHands();
        StopCoroutinesD(nameof(WeaponOutput_Co), nameof(MeleeAttack_Co));
        StartCoroutineD(down);
    }

    IEnumerator SitDown_Co() => Lower(Sitting);

    IEnumerator FearDown_Co() => Lower(Crouching);

    IEnumerator Lower(int posture)
    {
        WeaponInput();
        this_action = ActionState.NoAction;
        this_actionnext = this_actionbefore = ActionState.Idle;
        ani_this.SetInt("MovingState", posture);
        yield return Wait.Game(0.5f);
        // An attack gets it up again at once.
        if (this_action == ActionState.NoAction) this_action = ActionState.Sit;
    }

    IEnumerator SitUp_Co() => Rise();

    IEnumerator FearUp_Co() => Rise();

    IEnumerator Rise()
    {
        this_action = ActionState.Delay;
        ani_this.SetInt("MovingState", 0);
        yield return Wait.Game(0.5f);
        TakeUp();
    }
}
