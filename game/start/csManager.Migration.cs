namespace Tallowmark;

/// <summary>Brings a loaded state up to the present form. The settings remember how far that has gone.</summary>
public partial class csManager
{
    const int Newest = 5;

    // Cells whose station got another number.
    static readonly (string Cell, int Station)[] stations =
    [
        ("150032150026", 12), ("150033150029", 13), ("150033150031", 14), ("150033150033", 15), ("150035150037", 16),
        ("150039150038", 17), ("150041150038", 18), ("150042150041", 19), ("150041150043", 20),
    ];

    // Achievements once counted single weapons and foods: for each old one the family it belongs to, -1 for none.
    static readonly int[] weaponFamilies =
        [0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1, 2, 2, 2, 3, 3, 3, 4, 4, 4, 5, 5, 5, 6, 6, 6, 7, 0, 0, 0, 1, 1, 1, 2, 2, 3, 5, 5, 1, -1];
    static readonly int[] foodFamilies = [0, 0, 0, 0, 0, 1, 1, 1, 2, 2, 3, 3, 3, 4, 4, 4, 4, 4, 4, 4, 4, 4, 5, 5, 5, 5, 4, 0, 6];

    /// <summary>The row that only records what the chest in every shelter holds.</summary>
    public const int ShelterChest = 48;

    void FirstReset()
    {
        var settings = Use.GetBI();
        // A run that has only begun was never in an older form.
        if (settings.labo_first == 0 && settings.firstgame == 0 && Use.GAI().Count == 0 && Use.GJI().Count == 0) settings.SetLabo(Newest);

        if (settings.labo_first <= 1 && settings.tutorial != 0 && settings.firstgame != 0)
        {
            if (settings.labo_first == 0 && Tale.Has(Mission.WickHouse) && !Use.Knows(Story.PlateThree)) GameData.JournalInit(Story.PlateThree);
            foreach (var (cell, station) in stations) SubwayChange(cell, station);
            settings.SetLabo(2);
        }
        if (settings.labo_first == 2)
        {
            CountJournals();
            settings.SetLabo(3);
        }
        if (settings.labo_first == 3)
        {
            MergeAchievements(403001, weaponFamilies);
            MergeAchievements(404001, foodFamilies);
            settings.SetLabo(Newest);
        }

        if (settings.quickmenu == null) settings.SetQuickMenu(new int[5]);
        if (!string.IsNullOrEmpty(settings.shelterbox) && Use.ItemCheckSimple(settings.shelterbox)) return;
        // Settings that had to be made anew have forgotten which chest it is, not the run that it belongs to.
        string? chest = GameData.ItemDic.FirstOrDefault(static item => item.Value.activeinfo is { index: ShelterChest }).Key;
        settings.SetShelterBox(chest ?? GameData.NewItem(GameData.Active, ShelterChest, 1));
    }

    static void SubwayChange(string cell, int station)
    {
        foreach (var id in Use.GetMapInfo(cell)?.itemlist ?? [])
        {
            if (Use.GID(id) is not { itemtype: GameData.Subway }) continue;
            Use.GIDS(id).index = station;
            return;
        }
    }

    /// <summary>Journals found before they were counted.</summary>
    static void CountJournals()
    {
        var found = Use.GJI().Keys.GroupBy(key => int.Parse(key) / 1000).ToDictionary(group => group.Key, group => group.Count());
        CatchUp(6, Enumerable.Range(302, 6).Sum(type => found.GetValueOrDefault(type)));
        for (int type = 302; type <= 307; type++) CatchUp(type - 295, found.GetValueOrDefault(type));

        static void CatchUp(int lowtype, int count)
        {
            if (Use.GAI().TryGetValue((401000 + lowtype).ToString(), out var counted)) count -= counted.count;
            for (int i = 0; i < count; i++) Use.SetAchievement(401, lowtype, 0);
        }
    }

    static void MergeAchievements(int first, int[] families)
    {
        var sums = new GameData.AchievementInfo[families.Max() + 1];
        for (int i = 0; i < sums.Length; i++) sums[i] = new() { type = Use.GetAchievement(first + i)!.effecttype };
        for (int i = 0; i < families.Length; i++)
        {
            if (!Use.GAI().Remove((first + i).ToString(), out var old) || families[i] < 0) continue;
            sums[families[i]].level += old.level;
            sums[families[i]].count += old.count;
        }
        for (int i = 0; i < sums.Length; i++) Use.GAI()[(first + i).ToString()] = sums[i];
    }
}
