namespace Master;

public static partial class GameData
{
    public partial class HumanData
    {
        /// <summary>An open wound; its level says how bad it is.</summary>
        public HumanBuff? Wound => buff.Find(static effect => effect.Kind == EffectKind.Wounds && effect.goodbad == 2);

        /// <summary>While it lasts, nothing good works.</summary>
        public HumanBuff? Sickness => buff.Find(static effect => effect.Kind == EffectKind.Sickness);

        /// <summary>What is at work of the same sort as a row of the table: such effects become one.</summary>
        public HumanBuff? EffectLike(int num_eff)
        {
            var row = BaseData.BuffData[num_eff];
            return buff.Find(effect => effect.lowtype == row.lowtype && effect.goodbad == row.goodbad);
        }

        /// <summary>Puts an effect on the character, or strengthens the one of its sort that is at work.</summary>
        public void GetBuff(int num_eff, int num_level)
        {
            var row = BaseData.BuffData[num_eff];
            var added = new HumanBuff
            {
                name = row.name,
                type = row.type,
                lowtype = row.lowtype,
                goodbad = row.goodbad,
                effect = row.effect,
                level = num_level,
            };
            var dice = RandomGenerator.New();
            for (int i = 0; i < num_level; i++) added.effecttime += dice.Next(row.timemin, row.timemax);

            // What really calms isn't lost in the faint warmth of a fire.
            if (EffectLike(num_eff) is { goodbad: 1 } faint && faint.effect < row.effect) buff.Remove(faint);
            if (EffectLike(num_eff) is { } present) Strengthen(present, added, row.maxlevel);
            else buff.Add(added);

            if (Sickness != null) buff.RemoveAll(effect => effect.goodbad == 1);
        }

        static void Strengthen(HumanBuff present, HumanBuff added, int maxlevel)
        {
            present.level = Math.Min(present.level + added.level, maxlevel);
            if (added.goodbad == 1) present.effecttime = Math.Max(present.effecttime, added.effecttime);
            else if (added.Kind.StartsAnew) present.effecttime = added.effecttime;
            else present.effecttime += added.effecttime;
        }

        /// <summary>Lets all effects work for so many tenths of a second, and ends those whose time is over. Answers by what part they change the pace.</summary>
        public float LetEffectsWork(float tenths)
        {
            float pace = 0;
            foreach (var effect in buff)
            {
                var (kind, strength) = (effect.Kind, StrengthOf(effect));
                // A pace isn't added up from frame to frame: it is that of a sixtieth of a second at any frame rate.
                if (kind.SetsPace) pace = strength * (10 / 60f);
                kind.Works?.Invoke(this, tenths * strength, asleep: false);
                effect.effecttime -= tenths;
            }
            for (int at; (at = buff.FindIndex(static effect => effect.effecttime <= 0)) >= 0;) RemoveBuff(at);
            return pace;
        }

        public void RemoveBuff(int num_item) => buff.RemoveAt(num_item);

        /// <summary>
        /// What an effect changes in a tenth of a second. Good ones help and bad ones harm; what the player has achieved makes the one
        /// stronger, the other weaker.
        /// </summary>
        public float StrengthOf(HumanBuff effect) => effect.effect * 0.002f * effect.level * effect.goodbad switch
        {
            1 => 1 + (AHD?.achi_buff ?? 0),
            2 => (AHD?.achi_debuff ?? 0) - 1,
            _ => 1,
        };
    }

    /// <summary>An effect at work on a character.</summary>
    public class HumanBuff
    {
        public int name;
        public int type;
        /// <summary>Number of its <see cref="Kind"/>.</summary>
        public int lowtype;
        /// <summary>1 good, 2 bad.</summary>
        public int goodbad;
        /// <summary>Strength of one level.</summary>
        public float effect;
        /// <summary>Tenths of a second that it still lasts.</summary>
        public float effecttime;
        public int level;

        public EffectKind Kind => EffectKind.Of(lowtype);
    }
}
