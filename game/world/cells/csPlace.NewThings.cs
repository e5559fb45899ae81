using static Master.GameData;

namespace Tallowmark;

/// <summary>Makes the records of new things. The empty text means that there is none, for one reason or another.</summary>
public abstract partial class csPlace
{
    string MakeOrdered(int kind, int index, int amount) => kind switch
    {
        Door => OrderedDoor(index, amount),
        Journal => MakeJournal(index, amount),
        Subway => OrderedSubway(index),
        _ => MakeThing(kind, index, amount),
    };

    protected abstract string OrderedDoor(int type, int amount);

    /// <summary>Whether the table puts the door of a building here.</summary>
    protected bool HoldsDoorTo(int building) => BaseData.BuildingList.TryGetValue(building, out var row) && row.genname == TableName;

    protected virtual string OrderedSubway(int index) => "";

    /// <summary>A weapon, a stack, clothes or something to use. Row 0 draws one.</summary>
    protected static string MakeThing(int kind, int index, int amount)
    {
        if (index == 0) index = kind switch
        {
            Weapon => GameData.ItemGenNum(Weapon, 0),
            UseItem => GameData.ItemGenNum(UseItem, GameData.TypeLyingAbout()),
            Costume => GameData.ItemGenNum(Costume, CostumeData.Wearable),
            _ => 0,
        };
        return index == 0 || kind is < Weapon or > Active ? "" : NewItem(kind, index, kind == UseItem ? amount : 1);
    }

    /// <summary>A document of this place that the player hasn't got.</summary>
    protected string MakeJournal(int group, int number)
    {
        int key = group * 1000 + number;
        bool wanted = Use.GetJournal(key) is { } row && Holds(row) && !Use.Knows(key);
        return wanted ? NewItem(Journal, group, number) : "";
    }

    /// <summary>
    /// A door to some ordinary building of one of up to five classes. They are written as one number, two digits each;
    /// 00 stands for none.
    /// </summary>
    protected static string DoorToClass(int classes)
    {
        List<int> choice = [];
        for (; classes > 0; classes /= 100)
            if (classes % 100 != 0) choice.Add(classes % 100);
        return choice.Count == 0 ? "" : NewItem(Door, BuildingType.House, choice[Rand.Range(0, choice.Count)]);
    }
}
