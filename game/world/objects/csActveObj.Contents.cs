namespace Tallowmark;

/// <summary>What others took out of a box or laid into it while nobody looked.</summary>
public partial class csActveObj
{
    const int Span = 600;

    void SettleContents()
    {
        var box = Record;
        if (box.time == 0) return;
        int rounds = Math.Clamp((Use.GetBI().totaltime - box.time) / Span, 0, 10);
        for (int round = 0; round < rounds; round++)
        {
            if (round == 0)
            {
                if (Rand.Range(0, 3) == 0) LoseOne(box);
                continue;
            }
            int roll = Rand.Range(0, 4);
            if (roll == 0) LoseOne(box);
            if (roll is 1 or 2 && box.carryitem.Count < box.size) GameData.AddItemGen(num_myitem);
        }
        box.time = Use.GetBI().totaltime;
        GameData.BoxArrayItem(num_myitem);
    }

    /// <summary>A weapon or clothes go as a whole, of a stack only a part.</summary>
    static void LoseOne(GameData.ActiveData box)
    {
        if (box.carryitem.Count == 0) return;
        var id = box.carryitem[Rand.Range(0, box.carryitem.Count)];
        if (Use.GID(id) is not { itemtype: <= GameData.Costume } item) return;
        if (item.useiteminfo is { } stack)
        {
            stack.amount -= Rand.Range(1, stack.amount + 1);
            if (stack.amount > 0) return;
        }
        box.carryitem.Remove(id);
        Use.GIDR(id);
    }
}
