using System.Collections;

namespace Tallowmark;

public partial class csHuman
{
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
