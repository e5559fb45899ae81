namespace Tallowmark;

/// <summary>Spit over a barricade: it flies through everything but the player, and only hurts.</summary>
public class csZombieRangeDefence : csZombieRange
{
    protected override bool BurstsOn(SceneObject other) => other.Tag == "PLAYER";

    protected override void Hit(SceneObject victim)
    {
        if (victim.Tag == "PLAYER") Hurt(victim);
    }
}
