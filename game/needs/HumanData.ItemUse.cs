namespace Master;

public static partial class GameData
{
    // What food and medicine do to whoever takes them.
    public partial class HumanData
    {
        /// <summary>What using one unit does to the character. Taking the unit from the stack is the caller's part.</summary>
        public void UseItem(string num_item)
        {
            var item = Use.GIDU(num_item);
            bool blocked = Sickness != null;
            int wound = Wound?.level ?? 0;
            if (IsSpoilt(item.index))
            {
                GetBuff(Effect.UpsetStomach, 10);
                blocked = true;
            }

            foreach (var effect in item.effect)
            {
                if (effect.type == Effect.TreatsBleeding) wound = Relieve(Wound, effect.level) ?? wound;
                else if (effect.type == Effect.SettlesStomach) blocked &= Relieve(Sickness, effect.level) is null or > 0;
                else if (blocked && BaseData.BuffData[effect.type].goodbad != 2) continue;
                else if (!blocked && effect.type == Effect.Healing && wound != 0)
                {
                    // Healing first makes up for the open wound.
                    if (effect.level > wound) GetBuff(Effect.Healing, effect.level - wound);
                }
                else GetBuff(effect.type, effect.level);
            }
        }

        /// <summary>Old food can make sick.</summary>
        static bool IsSpoilt(int row) =>
            BaseData.UseItemData[row].spoilt is > 0 and var limit && RandomGenerator.New().Next(0, 1000) < limit;

        /// <summary>Lowers an effect and removes it when nothing is left. The new level, or null without an effect.</summary>
        int? Relieve(HumanBuff? effect, int levels)
        {
            if (effect == null) return null;
            effect.level -= levels;
            if (effect.level < 1) buff.Remove(effect);
            return effect.level;
        }
    }
}
