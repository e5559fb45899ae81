using static Master.GameData;

namespace Tallowmark;

/// <summary>Scenes of the story: whether the player is ready for one, and what it brings into the world before it is read.</summary>
public partial class csManager
{
    /// <summary>By scene: the paper that must have been found before, 0 for none, and the things that appear.</summary>
    static readonly Dictionary<int, (int Gate, Arrival[] Things)> scenes = new()
    {
        [301003] = (302001, [Paper(302007, -24.3f, 0, 15.5f, 147), Paper(302008, -24.44f, 0, 8.82f, -130)]),
        [301004] = (302001, []),
        [301009] = (302008, []),
        [301016] = (308018, []),
        [301018] = (302028, []),
        [301022] = (301021, []),
        [301026] = (303021, []),
        [301027] = (303021, [Paper(302045, -13.32f, 0, 7.2f, -46.41f)]),
        [301028] = (302045, [Paper(303023, 39.66f, 0.31f, 28.98f, -120)]),
        [301029] = (308058, []),
        [308003] = (302008, []),
        [308004] = (302008, []),
        [308014] = (302008, []),
        [308022] = (308018, [DoorTo(134, 3, -23.9f, -37.15f, 180)]),
        [308025] = (303004, [Paper(302028, 5.35f, 0, -6.21f, 175)]),
        [308027] = (302028, [DoorTo(115, 1, 28.42f, 42.4f, 270)]),
        [308031] = (301021, [Paper(303014, -7, 0, 4.8f, 140)]),
        [308033] = (303014, []),
        [308034] = (308033, [Paper(302034, 11.63f, 1.21f, 5, -35)]),
        [308037] = (302034, [Paper(302037, 6.8f, 0, 41.3f, -120)]),
        [308040] = (302037, [Paper(303018, 38.42f, 0, 20.4f, 100)]),
        [308043] = (303018, [Paper(302040, -29.92f, 0, 41.38f, 100)]),
        [308054] = (308053, [Paper(308055, -10.17f, 1.2f, -7.31f, 45)]),
        [308059] = (308058, [Paper(308060, -8.37f, 1.6f, 10.13f, 117)]),
        [308065] = (0, [DoorTo(149, 3, 8.13f, 30.23f, 270)]),
        [308071] = (302062, [Paper(302063, -2.2f, 0, -1.43f, 190)]),
    };

    static Arrival Paper(int number, float x, float y, float z, float yaw) =>
        new(csPlace.Item, Journal, number / 1000, number % 1000, new(x, y, z), yaw);

    static Arrival DoorTo(int building, int type, float x, float z, float yaw) =>
        new(csPlace.Item, Door, type, building, new(x, 0, z), yaw);

    /// <summary>Shows a scene, unless the player doesn't know yet what it speaks of.</summary>
    public void CutSceneActive(int scene)
    {
        if (scenes.TryGetValue(scene, out var plan))
        {
            if (plan.Gate != 0 && !Use.Knows(plan.Gate)) return;
            foreach (var thing in plan.Things) PlaceOf(thing)?.Send(nameof(csPlace.InstanceGen), thing);
        }
        if (scene == 308049) BreakThroughRoof();
        JournalInit(scene);
        if (scene / 1000 == 301 && Use.SetAchievement(401, 5, 0)) RefreshPlayer();
        obj_uiboss.Send(nameof(csUI.CutSceneActive), scene);
    }

    /// <summary>Where a thing of a scene belongs: to the interior round the player, or to a cell that must be live.</summary>
    static SceneObject? PlaceOf(Arrival thing)
    {
        var cell = thing.Kind == Door ? BaseData.BuildingList[thing.Amount].genname
            : Use.GetJournal(thing.Row * 1000 + thing.Amount) is { gentype: 1 } row ? row.genname
            : null;
        return cell == null ? buildinginfo.building : LiveCell(cell);
    }

    /// <summary>Six of the dead come down with the ceiling.</summary>
    static void BreakThroughRoof()
    {
        if (buildinginfo.building is not { } house) return;
        foreach (var hole in (Vector3[])[new(6.14f, 7, -6.71f), new(6.56f, 7, -2.17f), new(8.21f, 7, 4.04f), new(5.57f, 7, -1.11f), new(11.98f, 7, -7.76f), new(5.45f, 7, 5.07f)])
        {
            house.Send(nameof(csPlace.InstanceGen), new Arrival(csPlace.Character, Zombie, 0, 1, hole));
            csBank.ShowEffect("Dust_1", hole - new Vector3(0, 500, 0)).SetParent(house.Need("Eff"));
        }
        PlayAtPlayer("House_4");
    }
}
