using System.Collections;

namespace Tallowmark;

/// <summary>Bodies smoke and catch fire, and bad blood spoils the air round them.</summary>
public partial class csHuman
{
    /// <summary>Seconds for which a body smokes before it catches fire.</summary>
    const float Smoulders = 3.5f;

    IEnumerator DeadFire_Co(Vector3 vec_gen)
    {
        if (HasBadBlood) Infect(vec_gen);
        yield return Wait.Game(Rand.Range(6f, 10f) - Smoulders);
        // Whoever searches the body is warned.
        csBank.ShowEffect("Fire_0", vec_gen);
        if (Vector3.Distance(csManager.tr_player.Position, vec_gen) < 2.5f) Tell(Use.GetLocal(Text.DeadBurn));
        yield return Wait.Game(Smoulders);

        Burn(vec_gen + Vector3.UnitY);
        var color = this_ren.Tint;
        for (int i = 0; i < 100; i++)
        {
            this_ren.Tint = Darker(color, 1 - 0.008f * i);
            yield return Wait.Game(0.05f);
        }
    }

    /// <summary>The place has found this character dead when it was filled: it lies there burnt, and searched by others.</summary>
    public void StartDead()
    {
        ani_this.Speed = 5;
        var fall = Collapse();
        LeaveCorpse(csPlace.Corpse, Remains.OfFound, fall);
        Use.CCDD(num_mychar);
        if (HasBadBlood && Rand.Range(0, 3) == 0) Infect(Object.Position);
        if (Rand.Range(0, 3) == 0) Burn(fall.Body);
        this_ren.Tint = Darker(this_ren.Tint, 0.2f);
    }

    protected static Color Darker(Color color, float part) => new(color.R * part, color.G * part, color.B * part, color.A);

    void Infect(Vector3 place) => Smoulder("ZombieRangeVirus", place)?.Send(nameof(csVirus.Active), !ok_inout);

    void Burn(Vector3 place) => Smoulder("FireHuman", place)?.Send(nameof(csFireHuman.Active));

    SceneObject? Smoulder(string name, Vector3 place)
    {
        if (obj_map == null) return null;
        var effect = csBank.Take(name, obj_map.Need("Eff"));
        effect.Position = place;
        effect.SetActive(true);
        return effect;
    }
}
