using static Wick.Kit;

namespace Tallowmark.Tests;

/// <summary>A city of bare cells for tests, each with a few people and things, turned all ways.</summary>
static class SmallCity
{
    const int Template = 990, Looks = 8;

    public const int Middle = 150026;

    static csManager Manager => csManager.obj_this.Get<csManager>()!;

    /// <summary>Starts the real game, then a new life in the bare city.</summary>
    public static void Enter()
    {
        AddTemplates();
        TestGame.New();
        TestGame.ToPlay();

        BaseData.MapList.Clear();
        for (int x = -12; x <= 12; x++)
            for (int z = -12; z <= 12; z++)
                BaseData.MapList[csManager.CellId(Middle + x, Middle + z)] = new() { mapnum = Template + (x + 3 * z + 48) % Looks, rot_y = (x + z + 24) % 4 };
        Manager.ok_game = false;
        csManager.obj_this.Send("ReStart");
        TestGame.RunUntil(() => csManager.mapinfo.Cast<csManager.MapInfo>().All(cell => cell.map == null), 5);
        EmptyWorld();
        TestGame.RunUntil(() => Manager.ok_game, 60);
    }

    /// <summary>The same, and through the title into play.</summary>
    public static void Play()
    {
        Enter();
        TestGame.RunUntil(() => TestGame.Ui.num_uistate == csUI.TitleWaits, 30);
        TestGame.ToPlay();
    }

    /// <summary>What the cells of the real city held doesn't belong into these.</summary>
    static void EmptyWorld()
    {
        GameData.MapDic.Clear();
        List<string> kept = [.. Use.CCDH("1").carryitem, .. Use.GetSI().Select(drop => drop.num_box), Use.GetBI().shelterbox, .. GameData.ItemDic.Keys.Where(id => id == Use.GetAd().num_item)];
        kept.AddRange(kept.SelectMany(id => Use.GID(id)!.activeinfo?.carryitem ?? []).ToList());
        foreach (var id in GameData.ItemDic.Keys.Except(kept).ToList()) GameData.ItemDic.Remove(id);
        foreach (var id in GameData.CharDic.Keys.Where(id => id != "1").ToList()) GameData.CharDic.Remove(id);
        foreach (var building in GameData.BuildingDic.Values) building.charlist.Clear();
    }

    public static void AddTemplates()
    {
        for (int n = 0; n < Looks; n++) Templates.Add($"Prefab/Map/Map_{Template + n}", Cell);
    }

    public static SceneObject Cell() =>
        Place(
            Marker(-20, -20, m => (m.choice, m.charchoice) = (csGenGizmo.Choice.Char, csGenGizmo.CharType.Random)),
            Marker(20, -20, m => (m.choice, m.charchoice) = (csGenGizmo.Choice.Char, csGenGizmo.CharType.Zombie)),
            Marker(-20, 20, m => m.itemtype = csGenGizmo.ItemType.Weapone),
            Marker(-25, 20, m => m.itemtype = csGenGizmo.ItemType.Drop),
            Marker(-30, 20, m => m.itemtype = csGenGizmo.ItemType.Costume),
            Marker(20, 20, m => (m.itemtype, m.item_index) = (csGenGizmo.ItemType.Active, 40)))
        .Tagged("MAP").OnLayer(Layer.Volume).With<BoxCollider>(volume => (volume.Trigger, volume.Center, volume.Size) = (true, new(0, 25, 0), new(98, 70, 98)));

    /// <summary>The groups that every place has, on a plain floor.</summary>
    public static SceneObject Place(params ReadOnlySpan<SceneObject> markers) =>
        Node("Place", Node("Char"), Node("Obj"), Node("Eff"), Node("Light"), Node("New", markers),
            Node("Ground").OnLayer(Layer.Ground).With<BoxCollider>(floor => (floor.Center, floor.Size) = (new(0, -0.5f, 0), new(100, 1, 100))));

    public static SceneObject Marker(float x, float z, Action<csGenGizmo> set) => Node("Marker").At(x, 0, z).With(set);

    // ---- single places, without the rest of the game

    /// <summary>The id of a cell that is in no way special.</summary>
    public const string Here = "150030150025";

    /// <summary>An empty scene with the pool in it, and nobody near.</summary>
    public static void Bare(int seed = 1)
    {
        AddTemplates();
        Crowd.New(seed);
        Fill("Character/Zombie", "Zombie_", BaseData.CharData[5].Count);
        Fill("Character/Normal", "Normal_", BaseData.CharData[2].Count);
        Fill("Character/Trader", "Trader_", BaseData.CharData[6].Count);
        Fill("UseItem/Drop", "Drop_UseItem_", BaseData.UseItemData.Count);
        Fill("UseItem/Drop", "Drop_Journal_", 8);
        Fill("Weapon/Drop", "Drop_Weapon_", BaseData.WeaponData.Count);
        Fill("Costume/Drop", "Drop_Costume_", BaseData.CostumeData.Count);
        Fill("ActiveObj/InGame", "InGame_ActiveObj_", BaseData.ActiveData.Count);
        csBank.BankObjGet("Other", "DoorObj", 0);
        csBank.BankObjGet("Other", "SubwayObj", 0);
        csManager.obj_player = csManager.tr_player = Node("Player").At(1000, 0, 0);
        csManager.mapinfo[1, 1].Reset();
        csManager.buildinginfo.Reset();
    }

    static void Fill(string folder, string name, int rows)
    {
        for (int n = 1; n <= rows; n++) csBank.BankObjGet(folder, name + n, 0);
    }

    /// <summary>Shows a cell with these markers, as on the first visit or a later one.</summary>
    public static csMap Show(string id, params ReadOnlySpan<SceneObject> markers)
    {
        BaseData.MapList[id] = new() { mapnum = Template };
        bool known = Use.GetMapInfo(id) != null;
        if (!known) GameData.MapDic[id] = new();
        var cell = Stand(Place(markers)).Add<csMap>();
        cell.Object.Send(known ? nameof(csMap.OldGen) : nameof(csMap.NewGen), id);
        return cell;
    }

    /// <summary>Shows an interior of a row of the building table.</summary>
    public static csBuilding Enter(string id, int row, params ReadOnlySpan<SceneObject> markers)
    {
        bool known = Use.GetBuildingInfo(id) is { firstin: 1 };
        if (!known) GameData.BuildingDic.TryAdd(id, new() { index = row, type = BaseData.BuildingList[row].type });
        var interior = Stand(Place(markers)).Add<csBuilding>();
        interior.Object.Send(known ? nameof(csBuilding.OldGen) : nameof(csBuilding.NewGen), id);
        Use.GetBuildingInfo(id)!.firstin = 1;
        return interior;
    }

    static SceneObject Stand(SceneObject place)
    {
        place.Parent = Engine.Root;
        return place;
    }

    /// <summary>Ids of the items that stand in a place now.</summary>
    public static List<string> Things(Component place) => [.. place.Object.Need("Obj").Children.Select(thing =>
        thing.Get<csDropObj>()?.num_myitem ?? thing.Get<csActveObj>()?.num_myitem ?? thing.Get<csEntrance>()!.num_myitem)];

    /// <summary>Whether it is the same thing when one comes back. Corpses decay, and people die, while nobody looks.</summary>
    public static bool Lasts(string id) => Use.GID(id) is not { activeinfo.index: csPlace.Corpse or csPlace.Remains };

    public static SceneObject Thing(csGenGizmo.ItemType kind, int index, int amount = 1, float x = 0, float z = 0) =>
        Marker(x, z, marker => (marker.itemtype, marker.item_index, marker.item_amout) = (kind, index, amount));
}
