namespace Tallowmark;

/// <summary>The living who aren't the player. They feel what happens to them.</summary>
public abstract class csPerson : csBrain
{
    void FireBuff() => Human.GetBuff(Effect.Warmth, 1);

    void FireDeBuff() => Catch(18);

    void VirusBuff() => Catch(17);

    void ZombieRangeDeBuff()
    {
        Catch(17);
        if (Rand.Range(0, 100) > 90) Catch(13, 5);
    }

    void Catch(int effect, int level = 1)
    {
        if (Human.bioreg < 1) Human.GetBuff(effect, level);
    }
}
