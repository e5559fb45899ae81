namespace Tallowmark;

/// <summary>Hunger, breath, healing and spirits: what time does to a body, in every frame.</summary>
public partial class csHuman
{
    /// <summary>
    /// Lets so many seconds pass for the body. How it moves counts (0 standing, 1 walking, 2 running, 3 sitting), and rain
    /// does on those who stand in it without good clothes.
    /// </summary>
    protected void ActiveHumanTic(int state_moving, float time)
    {
        // All rates are per tenth of a second.
        float tenths = time * 10;
        var human = Human;
        bool sheltered = ok_inout || human.heatcostume != 0;
        float rain = sheltered ? 0 : Math.Max(Use.GetEI().RainInten(Use.GetEI().rainstate), 0);
        switch (state_moving)
        {
            case 0: StandAwhile(human, tenths, rain, sheltered); break;
            case 1: WalkAwhile(human, tenths, rain, sheltered); break;
            case 2: RunAwhile(human, tenths, rain, sheltered); break;
            case 3: SitAwhile(human, tenths, rain); break;
        }
        WatchBreath(human);
        speed_walkadd = 1;
        if (human.buff.Count > 0) speed_walkadd += human.LetEffectsWork(tenths);
        else if (human.steminahungry < 0) human.mental -= tenths * human.mentalinc * 0.3f * (ok_inout ? 1 : 1 - 0.3f * Mist(Use.GetEI().miststate));
        human.KeepBounds();
        if ((human.life <= 0 || human.lifewound <= 0) && this_action != ActionState.Dead) StartCoroutineD(nameof(Dead_Co));
    }

    void StandAwhile(GameData.HumanData human, float tenths, float rain, bool sheltered)
    {
        human.steminahungry -= tenths * human.steminahungrydec * 0.2f * (1 + 0.3f * rain);
        if (human.steminahungry < 0)
        {
            Starve(human, tenths, 0.25f * (1 + 0.15f * rain), 0.015f);
            human.steminahungry = 0;
        }
        else Recover(human, tenths,
            life: 1.15f * (1 - 0.25f * rain),
            wound: sheltered ? 0.15f : 0.125f * (1 - 0.25f * rain),
            breath: sheltered ? 1.25f : 1 - 0.45f * rain, rain);
    }

    void WalkAwhile(GameData.HumanData human, float tenths, float rain, bool sheltered)
    {
        human.steminahungry -= tenths * human.steminahungrydec * 0.35f * (1 + 0.5f * rain);
        if (human.steminahungry < 0) Starve(human, tenths, sheltered ? 0.3f : 0.4f * (1 + 0.2f * rain), 0.02f);
        else Recover(human, tenths,
            life: 0.75f * (1 - 0.3f * rain),
            wound: 0.075f * (1 - 0.3f * rain),
            breath: 0.75f * (1 - 0.5f * rain), rain);
    }

    void RunAwhile(GameData.HumanData human, float tenths, float rain, bool sheltered)
    {
        human.steminahungry -= tenths * human.steminahungrydec * (sheltered ? 0.5f : 0.7f * (1 + 0.65f * rain));
        if (human.steminahungry < 0) Starve(human, tenths, sheltered ? 0.5f : 0.6f * (1 + 0.3f * rain), 0.04f);
        else human.stemina -= tenths * (sheltered ? 0.15f : 0.175f * (1 + 0.5f * rain));
    }

    void SitAwhile(GameData.HumanData human, float tenths, float rain)
    {
        human.steminahungry -= tenths * human.steminahungrydec * 0.1f * (1 + 0.3f * rain);
        if (human.steminahungry < 0) Starve(human, tenths, 0.15f * (1 + 0.1f * rain), 0.01f);
        else Recover(human, tenths,
            life: 2 * (1 - 0.3f * rain),
            wound: 0.4f * (1 - 0.3f * rain),
            breath: 3 * (1 - 0.5f * rain), rain);
    }

    /// <summary>Life, wounds and breath come back; in a fight only some breath.</summary>
    void Recover(GameData.HumanData human, float tenths, float life, float wound, float breath, float rain)
    {
        if (ok_restore)
        {
            human.life += tenths * human.lifeinc * life;
            human.lifewound += tenths * human.lifeinc * wound;
            human.stemina += tenths * human.steminainc * breath;
        }
        else human.stemina += tenths * human.steminainc * 0.5f * (1 - 0.4f * rain);
    }

    void Starve(GameData.HumanData human, float tenths, float wound, float mental)
    {
        human.lifewound -= tenths * human.lifeinc * wound;
        GetMental(-tenths * mental);
    }

    // ---- breath

    /// <summary>Who is out of breath can't run before a good part of it is back.</summary>
    void WatchBreath(GameData.HumanData human)
    {
        float enough = 0.15f * human.steminamax;
        if (ok_run && human.stemina < 0.05f * human.steminamax)
        {
            ok_run = false;
            if (IsPlayer) TellExhausted(enough);
        }
        else if (!ok_run && human.stemina > enough) ok_run = true;
    }

    /// <summary>Rest brings back no more breath than the satiety allows.</summary>
    protected void TellExhausted(float needed) => Tell(Use.GetLocal(Human.steminahungry > needed ? Text.Exhausted : Text.TooHungry));

    /// <summary>Spends the breath for an attack, if there is enough. For some seconds nothing heals after it.</summary>
    bool Exert(GameData.WeaponData weapon)
    {
        if (!HasBreath(weapon)) return false;
        var human = Human;
        human.stemina -= weapon.us;
        human.steminahungry -= 0.1f * weapon.us;
        timing_restore = 5;
        ok_restore = false;
        return true;
    }

    /// <summary>Only the player can be short of breath: all others get what an attack takes.</summary>
    protected virtual bool HasBreath(GameData.WeaponData weapon)
    {
        Human.stemina += weapon.us;
        Human.steminahungry = Human.steminamax;
        return true;
    }

    // ---- spirits

    /// <summary>Lifts the player's spirits or weighs on them; nobody else's matter.</summary>
    protected void GetMental(float num_mental)
    {
        if (IsPlayer) Human.mental += num_mental * (num_mental > 0 ? 1 + Human.Courage : Math.Max(1 - Human.Courage, 0));
    }

    /// <summary>Thick mist wears on the player outdoors, the more the thicker it is.</summary>
    void ActivePlayerTic(float time)
    {
        if (!IsPlayer) return;
        int mist = Use.GetEI().miststate;
        if (Use.GetPI().IsOutdoors && mist > 4) GetMental(-0.015f * time * Mist(mist - 3));
    }

    protected static float Mist(int state) => Math.Max(Use.GetEI().MistInten(state), 0);
}
