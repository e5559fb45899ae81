using System.Collections;
using static Master.GameData;

namespace Tallowmark;

/// <summary>Places where nobody lives on: deep water, bad air, the depth below the world.</summary>
public partial class csHuman
{
    /// <summary>A place kills whoever comes into it: "WATER", "VIRUS" or anything else.</summary>
    public virtual void InstanceDead(string name_state)
    {
        if (this_action == ActionState.Dead || Use.CCD(num_mychar) is not { } character) return;
        if (name_state == "VIRUS" && character.chartype == Zombie) return;
        if (name_state == "WATER")
        {
            PlaySound("WaterIn_" + Rand.Range(0, 2));
            csBank.ShowEffect("Water_0", Object.Position + new Vector3(0, 6, 0));
        }
        StartCoroutineD(nameof(Dead_Co));
    }

    /// <summary>Looks now and then whether the character has fallen out of the world. Then it is gone, with all it carried.</summary>
    protected IEnumerator PosCheck_Co()
    {
        // Not at once: who comes to life is still being made.
        do yield return Wait.Game(0.6f);
        while (Object.LocalPosition.Y >= -100);
        if (Use.CCD(num_mychar) == null) yield break;

        LetGo();
        Vanish();
    }

    /// <summary>Nothing is left of it, nor of what it carried.</summary>
    protected virtual void Vanish()
    {
        DestroyThings();
        Use.CCDD(num_mychar);
    }
}
