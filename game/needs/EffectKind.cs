using static Master.GameData;

namespace Master;

/// <summary>Rows of the table of effects that the rules themselves ask for.</summary>
public static class Effect
{
    public const int
        Healing = 2, Calm = 5, Bleeding = 8, Shock = 11, Pain = 12, UpsetStomach = 13, TreatsBleeding = 14, SettlesStomach = 15, Warmth = 16, Dimming = 17, Burns = 18;
}

/// <summary>
/// What food, medicine, illness or a fire can do to somebody for a while: all that there is to say of a kind stands in its line here.
/// Rows of <c>BuffData.csv</c> name it in the column <c>lowtype</c> and say how strong it is and how long it lasts.
/// </summary>
/// <param name="Number">Stands in tables and saved games.</param>
/// <param name="Good">Number of the text that tells of a good effect, 0 if there is none.</param>
/// <param name="Bad">The same of a bad one.</param>
/// <param name="Works">What it changes in the body.</param>
public sealed record EffectKind(int Number, string Icon, int Good, int Bad, EffectKind.Change? Works = null)
{
    /// <summary>Does to a body what the effect does in a frame, or before a sleep all that it would still have done.</summary>
    public delegate void Change(HumanData body, float amount, bool asleep);

    public static readonly EffectKind
        Life = new(1, "Icon_42", 1292, 1293, (body, amount, _) => body.life += amount),
        Wounds = new(2, "Icon_41", 1294, 1295, (body, amount, _) => body.lifewound += amount),
        Stamina = new(3, "Icon_43", 1296, 1297, (body, amount, _) => body.stemina += amount),
        Satiety = new(4, "Icon_34", 1298, 1299, (body, amount, asleep) => body.steminahungry += asleep ? amount : 0.6f * amount),
        Hope = new(5, "Icon_45", 1300, 1301, (body, amount, asleep) => body.mental += asleep || amount > 0 ? amount : amount * Math.Max(1 - body.Courage, 0)),
        Pace = new(6, "Icon_44", 1302, 1303) { SetsPace = true },
        // Nothing good works until it is over, nor does sleep come.
        Sickness = new(7, "Icon_47", 0, 1304) { SetsPace = true },
        Infection = new(8, "Icon_48", 0, 1305, (body, amount, asleep) => body.stemina += Harm(body, amount, asleep)) { StartsAnew = true },
        Burns = new(9, "Icon_50", 0, 1295, (body, amount, asleep) => Harm(body, amount, asleep)) { StartsAnew = true };

    /// <summary>One walks and runs faster or slower while it lasts.</summary>
    public bool SetsPace { get; init; }

    /// <summary>Caught again, a bad effect lasts as long as the new one. The time of others adds up.</summary>
    public bool StartsAnew { get; init; }

    /// <summary>Wounds as far as nothing protects from it. Sleep sees it off.</summary>
    static float Harm(HumanData body, float amount, bool asleep)
    {
        float harm = asleep ? 0 : Math.Min(amount * (1 - body.bioreg), 0);
        body.lifewound += harm;
        return harm;
    }

    /// <summary>By number. 0 stands for one that a saved run knows and that is gone since: it does nothing, and passes.</summary>
    static readonly EffectKind[] all =
        [new(0, "", 0, 0), .. typeof(EffectKind).GetFields().Select(static field => (EffectKind)field.GetValue(null)!).OrderBy(static kind => kind.Number)];

    public static IEnumerable<EffectKind> All => all.Skip(1);

    public static EffectKind Of(int number) => all[number < all.Length ? number : 0];
}
