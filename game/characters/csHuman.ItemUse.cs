using static Master.GameData.UseItemData;

namespace Tallowmark;

/// <summary>Eating, drinking, treating wounds, changing batteries.</summary>
public partial class csHuman
{
    /// <summary>In the midst of a reaction, sitting down, or dead: nobody thinks, and nothing can be used.</summary>
    protected bool IsHeld => this_action is ActionState.Delay or ActionState.NoAction or ActionState.Dead;

    /// <summary>Uses one unit, be it from the bag or straight out of a box.</summary>
    public void ActiveUse(string num_carry)
    {
        if (IsHeld) return;
        var item = Use.GIDU(num_carry);
        ShowUse(item);
        if (item.type is Medicine or Food) Consume(num_carry, item);
        else if (item.type == Batteries) ChangeBattery(item);
        // Bombs and lures are kept: nobody knows yet how to lay them.
        if (item.type is Medicine or Food or Batteries or Materials) Spend(num_carry);
    }

    void ShowUse(GameData.UseItemData item)
    {
        var (sound, trigger) = (item.type, SortOf(item.index)) switch
        {
            (Medicine or Batteries, _) => ("Use", "Heal_t"),
            (Food, 2 or 3) => ("Drink", "Drink_t"),
            (Food, 4 or 5) => ("Eat_0", "Eat_t"),
            (Food, 6) => ("Eat_1", "Eat_t"),
            _ => ("", ""),
        };
        if (sound == "") return;
        PlaySound(sound, follow: true);
        if (!ok_weapon) ani_this.SetTrigger(trigger);
    }

    /// <summary>Sorts that the player's achievements count: 1 medicine, 2 drinks, 3 spirits, 4 snacks, 5 meals, 6 tins; 0 none.</summary>
    static int SortOf(int row) => row switch
    {
        >= 6 and <= 10 or 33 => 1,
        >= 11 and <= 13 or 42 => 2,
        14 or 15 or 43 => 3,
        >= 16 and <= 18 or 44 => 4,
        >= 19 and <= 27 or 32 or 45 => 5,
        >= 28 and <= 31 or 46 => 6,
        _ => 0,
    };

    void Consume(string id, GameData.UseItemData item)
    {
        var human = Human;
        int wound = human.Wound?.level ?? 0;
        bool sick = human.Sickness != null;
        human.UseItem(id);
        if (!IsPlayer) return;

        bool works = TellSickness(item, sick);
        if (wound > (human.Wound?.level ?? 0)) TellState(Use.GetLocal(530));
        TellEffects(item, good: true, works);
        TellEffects(item, good: false, works);
        if (works) LearnByUse(item);
        if (SortOf(item.index) is > 0 and var sort) Count(404, 0, sort);
    }

    /// <summary>Whether it did any good: to the sick only their own medicine does.</summary>
    bool TellSickness(GameData.UseItemData item, bool sick)
    {
        if (!sick && Human.Sickness == null) return true;
        if (!sick)
        {
            Count(402, 7);
            TellState(Use.GetLocal(529));
        }
        bool cure = item.effect.Exists(static effect => effect.type == 15);
        if (cure) TellState(Use.GetLocal(531));
        return cure;
    }

    static void TellEffects(GameData.UseItemData item, bool good, bool works)
    {
        if (good && !works) return;
        // What eases wounds and sickness has been told already.
        var names = item.effect.Where(effect => BaseData.BuffData[effect.type].goodbad == 1 == good && !(good && effect.type is 14 or 15))
            .Select(static effect => Use.GetLocal(BaseData.BuffData[effect.type].name));
        if (string.Join(",", names) is { Length: > 0 } list) TellState(list);
    }

    static void TellState(string text) => Tell(Use.GetLocal(516) + ":" + text);

    void ChangeBattery(GameData.UseItemData item)
    {
        if (ok_flash) FlashOnOff(0);
        Use.GetPI().FlashTimeCharge();
        LearnByUse(item);
        Count(404, 0, 7);
    }

    /// <summary>The nearer the next level, the more there is to learn from simple things.</summary>
    void LearnByUse(GameData.UseItemData item) =>
        Learn(item.exp * Use.CCDH("1").survivalexp switch { <= 10 => 1, <= 25 => 2, <= 40 => 3, _ => 4 });

    /// <summary>Gives the player experience and says so.</summary>
    protected void Learn(int exp)
    {
        GetExp(exp);
        if (Use.GetBI().tutorial == 1) Tell(Use.GetLocal(552) + "+" + exp);
    }

    void Spend(string id)
    {
        var stack = Use.GIDU(id);
        stack.amount--;
        if (stack.amount < 1)
        {
            Human.LeaveItem(id);
            Use.GIDR(id);
        }
        ItemArray();
    }

    /// <summary>Takes an item into the bag.</summary>
    public void ItemGet(string num_item) => Human.GetItem(num_item);

    /// <summary>Tidies the bag.</summary>
    public void ItemArray() => Human.ArrayItem();
}
