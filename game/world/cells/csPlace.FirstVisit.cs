using static Master.GameData;

namespace Tallowmark;

/// <summary>The first visit: what the markers of the template make of the place.</summary>
public abstract partial class csPlace
{
    /// <summary>Out of 100: how many people are dead, and below which roll there is nobody.</summary>
    protected abstract (int Dead, int Nobody) PeopleOdds { get; }

    /// <summary>Out of 200, for people of any kind: below which roll it is a survivor, outlaw, soldier, trader; else a zombie.</summary>
    protected abstract (int Normal, int Outlaw, int Soldier, int Trader) AnybodyOdds { get; }

    /// <summary>How often out of 100 a marked thing is there.</summary>
    protected abstract int ThingOdds(csGenGizmo marker);

    protected abstract string MarkedDoor(int type, int amount);

    protected virtual string MarkedJournal(int group, int number) => MakeJournal(group, number);

    protected virtual string MarkedSubway(int index) => "";

    protected List<csGenGizmo> Markers()
    {
        List<csGenGizmo> markers = [];
        foreach (var spot in tr_new.Children)
            if (spot.ActiveSelf && spot.Get<csGenGizmo>() is { } marker) markers.Add(marker);
        return markers;
    }

    protected void Fill(csGenGizmo marker) => Try($"marker {marker.Object.Name}", () =>
    {
        if (marker.choice == csGenGizmo.Choice.Char) FillPerson(marker);
        if (marker.choice == csGenGizmo.Choice.Item) FillThing(marker);
    });

    void FillPerson(csGenGizmo marker)
    {
        int roll = Rand.Range(0, 100);
        bool dead = roll < PeopleOdds.Dead;
        if (!dead && roll < PeopleOdds.Nobody) return;
        int kind = marker.charchoice == csGenGizmo.CharType.Random ? Anybody() : (int)marker.charchoice;
        Appear(GameData.NewCharacter(kind, new(), marker.item_index), kind, marker.Object.LocalPosition, TurnAt(marker.Object.LocalPosition), dead);
    }

    int Anybody()
    {
        int roll = Rand.Range(0, 200);
        var (normal, outlaw, soldier, trader) = AnybodyOdds;
        return roll < normal ? Survivor : roll < outlaw ? Outlaw : roll < soldier ? Soldier : roll < trader ? Trader : Zombie;
    }

    /// <summary>Which way somebody looks who is found there.</summary>
    protected virtual Vector3 TurnAt(Vector3 place) => AnyTurn();

    protected static Vector3 AnyTurn() => new(0, Rand.Range(0, 360), 0);

    void FillThing(csGenGizmo marker)
    {
        if (Rand.Range(0, 100) >= ThingOdds(marker)) return;
        var id = (int)marker.itemtype switch
        {
            Door => MarkedDoor(marker.item_index, marker.item_amout),
            Journal => MarkedJournal(marker.item_index, marker.item_amout),
            Subway => MarkedSubway(marker.item_index),
            int kind => MakeThing(kind, marker.item_index, marker.item_amout),
        };
        AppearNew(id, marker.Object.LocalPosition, marker.Object.LocalAngles);
    }
}
