using static Master.GameData;

namespace Tallowmark;

/// <summary>Turns records into people and things, and makes new ones on request.</summary>
public abstract partial class csPlace
{
    public const int Character = 1, Item = 2;

    /// <summary>Puts somebody or something new here. Weapons, use items and clothes of row 0 are drawn.</summary>
    public void InstanceGen(Arrival order)
    {
        if (order.Sort == Character)
        {
            Vector3 turn = order.Yaw == 0 ? AnyTurn() : new(0, order.Yaw, 0);
            Appear(GameData.NewCharacter(order.Kind, new(), order.Row), order.Kind, order.Place, turn);
        }
        if (order.Sort == Item) AppearNew(MakeOrdered(order.Kind, order.Row, order.Amount), order.Place, new(0, order.Yaw, 0));
    }

    /// <summary>The same for a document, wherever it belongs and whether or not the player has it.</summary>
    public void JournalGen(Arrival order)
    {
        if (order is { Sort: Item, Kind: Journal }) AppearNew(NewItem(Journal, order.Row, order.Amount), order.Place, new(0, order.Yaw, 0));
    }

    /// <summary>Puts a new character of a kind anywhere.</summary>
    public void NPCGenRandom(int num_chartype)
    {
        if (FreeSpot(21, Anywhere, People) is { } spot)
            Appear(GameData.NewCharacter(num_chartype, new(), 0), num_chartype, Object.ToLocal(spot), AnyTurn());
    }

    /// <summary>Brings a character to life. It learns who it is only after it has its role and is awake.</summary>
    protected SceneObject Appear(string id, int kind, Vector3 place, Vector3 turn, bool dead = false)
    {
        var queue = Use.ItemBankName(1, id, 0);
        var person = csBank.Take(queue);
        Put(person, tr_char, place, turn);
        if (AddRole(person, kind) is { } human) human.name_bank = queue;
        person.SetActive(true);
        person.Send(nameof(csHuman.SetCharNum), id);
        person.Send(nameof(csHuman.SetThis), (Object, Indoors));
        person.Send(nameof(csBrain.SetActive));
        if (dead) person.Send(nameof(csHuman.StartDead));
        return person;
    }

    static csHuman? AddRole(SceneObject person, int kind) => kind switch
    {
        Survivor => person.Add<csNormal>(),
        Outlaw => person.Add<csOutlaw>(),
        Soldier => person.Add<csSoldier>(),
        Zombie => person.Add<csZombie>(),
        Trader => person.Add<csTrader>(),
        ZombieDefence => person.Add<csZombieDefence>(),
        _ => null,
    };

    protected SceneObject Show(string id, Vector3 place, Vector3 turn)
    {
        var (use, message) = Use.GID(id)!.itemtype switch
        {
            Active => (4, nameof(csActveObj.SetActiveObjNum)),
            Door => (0, nameof(csDoorObj.SetDoorNum)),
            Subway => (0, nameof(csSubwayObj.SetSubwayNum)),
            _ => (1, nameof(csDropObj.SetDropObjNum)),
        };
        var thing = csBank.Take(Use.ItemBankName(2, id, use));
        Put(thing, tr_obj, place, turn);
        thing.SetActive(true);
        thing.Send(message, id);
        return thing;
    }

    /// <summary>Shows an item that was just made, if it was.</summary>
    protected void AppearNew(string id, Vector3 place, Vector3 turn)
    {
        if (id != "") NowHere(id, Show(id, place, turn));
    }

    /// <summary>Whether something of a sort stands here.</summary>
    protected bool Has(Func<GameData.ItemInfo, bool> sort)
    {
        foreach (var thing in tr_obj.Children)
            if (Use.GID(ItemOf(thing)) is { } item && sort(item)) return true;
        return false;
    }

    /// <summary>A new thing stands here.</summary>
    protected virtual void NowHere(string id, SceneObject thing) { }

    protected static void Put(SceneObject thing, SceneObject group, Vector3 place, Vector3 turn)
    {
        thing.SetParent(group, keepPose: false);
        thing.LocalPosition = place;
        thing.LocalAngles = turn;
        thing.LocalScale = Vector3.One;
    }
}
