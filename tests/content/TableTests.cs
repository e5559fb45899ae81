using System.Text.RegularExpressions;
using Tallowmark.Content;

namespace Tallowmark.Tests;

/// <summary>What the game takes for granted about its tables. A failure names file, row and column.</summary>
public partial class TableTests
{
    static readonly string[] People = ["NormalData", "OutlawData", "SoldierData", "ZombieData", "TraderData"];

    static readonly string[] CountedFromOne =
        [.. People, "WeaponData", "UseItemData", "CostumeData", "ActiveObjData", "NameData", "SubwayData", "DefenceData"];

    static readonly string[] Others =
        ["LocalData", "JournalDataText", "BuffData", "BigMapListData", "SmallMapListData", "BuildingData", "SoundListData",
         "MusicListData", "JournalData", "AchievementData", "MissionData"];

    static readonly string[] Languages = new Table("LocalData").Header[2..];

    /// <summary>Columns that hold words; all others hold whole numbers or lists of them.</summary>
    static readonly string[] Words =
        ["note", "genname", "code", "detour", "color", "map_offset", "map_marker", .. Languages];

    static readonly string[] NamedByText = ["SoundListData", "MusicListData", "BigMapListData"];

    readonly Faults faults = new();

    [GeneratedRegex("^-?[0-9]+(_[0-9]+)*$")]
    private static partial Regex NumberList();

    [GeneratedRegex("^([0-9]+_[0-3])?$")]
    private static partial Regex MapCell();

    [Fact]
    public void Every_line_can_be_read()
    {
        foreach (var name in CountedFromOne.Concat(Others)) faults.Expect(Table.Texts.ContainsKey(name), $"{name}.csv is missing");
        foreach (var (name, text) in Table.Texts)
        {
            faults.Expect(text.EndsWith('\n') && !text.Contains('\r'), $"{name}.csv: lines end with a line feed alone, the last one too");
            if (name.StartsWith("MapData_")) ReadGrid(new(name));
            else ReadRows(new(name));
        }
        faults.AssertNone();
    }

    void ReadGrid(Table grid)
    {
        faults.Expect(grid.Rows.Count == 30, $"{grid.Name}.csv has {grid.Rows.Count} lines of cells, not 30");
        foreach (var row in grid.Rows)
            faults.Expect(row.Cells.Length == 31 && row.Cells[1..].All(MapCell().IsMatch), $"{grid.Name}.csv, {row.Cells[0]}: 30 cells, empty or like 106_0");
    }

    void ReadRows(Table table)
    {
        HashSet<string> keys = [];
        foreach (var row in table.Rows)
        {
            faults.Expect(keys.Add(row.Cells[0]), row, table.Header[0], "used twice");
            // a cell too many comes from a comma inside a text
            faults.Expect(row.Cells.Length == table.Header.Length, $"{table.Name}.csv, row {row.Cells[0]}: {row.Cells.Length} cells under {table.Header.Length} headings");
            foreach (var (column, cell) in table.Header.Zip(row.Cells))
            {
                if (Words.Contains(column) || column == "name" && NamedByText.Contains(table.Name))
                    faults.Expect(cell.Trim() != "", row, column, "empty");
                else
                    faults.Expect(NumberList().IsMatch(cell), row, column, "not a whole number");
            }
        }
    }

    [Fact]
    public void Numbers_have_no_gaps()
    {
        foreach (var name in CountedFromOne)
            faults.Expect(CountUp(new Table(name).Rows.Select(row => row.Int("index"))), $"{name}.csv: index counts 1, 2, 3 …");
        foreach (var name in new[] { "JournalData", "AchievementData", "MissionData" })
        {
            var types = new Table(name).Rows.ToLookup(row => row.Int("type"), row => row.Int("lowtype"));
            foreach (var type in types)
                faults.Expect(CountUp(type.Order()), $"{name}.csv: lowtype counts 1, 2, 3 … within type {type.Key}, in any order");
            foreach (var (type, count) in played.Where(known => known.table == name).Select(known => (known.type, known.count)))
                faults.Expect(types[type].Count() >= count, $"{name}.csv: the game plays or counts {count} of type {type}");
        }
        faults.AssertNone();
    }

    /// <summary>What the code asks for by its key: of each type the first so many.</summary>
    static readonly (string table, int type, int count)[] played =
    [
        ("JournalData", 301, 33), ("JournalData", 302, 63), ("JournalData", 303, 25), ("JournalData", 308, 79),
        ("JournalData", 390, 1), ("JournalData", 391, 10), ("JournalData", 392, 1), ("JournalData", 393, 5), ("JournalData", 394, 1),
        ("JournalData", 395, 3), ("JournalData", 396, 1), ("JournalData", 397, 2), ("JournalData", 398, 1), ("JournalData", 399, 1),
        ("AchievementData", 401, 14), ("AchievementData", 402, 16), ("AchievementData", 403, 8), ("AchievementData", 404, 7), ("AchievementData", 405, 11),
        ("MissionData", 501, 42),
    ];

    /// <summary>The game itself reads them all, in its own order.</summary>
    [Fact]
    public void The_game_loads_its_tables()
    {
        RealTables.Load();
        Assert.Equal(new Table("JournalData").Rows.Count, BaseData.JournalList.Count);
        Assert.Equal(106, BaseData.MapList[City.Start].mapnum);
    }

    static bool CountUp(IEnumerable<int> numbers) => numbers.Select((number, i) => number == i + 1).All(fits => fits);

    [Fact]
    public void Items_belong_together()
    {
        Table weapons = new("WeaponData"), items = new("UseItemData"), buffs = new("BuffData");
        foreach (var gun in weapons.Rows.Where(row => row.Int("type") == 2))
        {
            faults.Expect(items.Rows.Exists(item => item["type"] == "101" && item["lowtype"] == gun["ammo"]), gun, "ammo", "no such rounds");
            faults.Expect(gun.Int("range") > 0, gun, "range", "its bullets fly nowhere");
            faults.Expect(Firearm.Of(gun.Int("index")).Shot != "", gun, "index", "Firearm.cs doesn't say how it sounds");
        }
        foreach (var twins in items.Rows.GroupBy(row => (row["type"], row["lowtype"])))
            faults.Expect(twins.Count() == 1, twins.Last(), "lowtype", "stacks of two different items would merge");
        foreach (var item in items.Rows)
        {
            faults.Expect(item.List("effects").All(effect => buffs[effect] != null), item, "effects", "no such effect");
            faults.Expect(item.Int("carriedas") == 0 || items[item.Int("carriedas")] != null, item, "carriedas", "no such item");
            faults.Expect(item.List("levels").Length == item.List("effects").Length, item, "levels", "one for each effect");
        }
        foreach (var thing in new Table("ActiveObjData").Rows)
        {
            faults.Expect(thing.List("rule kinds").Length == thing.List("rule types").Length, thing, "rule types", "one for each kind");
            if (thing.Int("type") == 151)
                faults.Expect(thing.List("stock").All(item => item != 35 && items[item] != null), thing, "stock", "no such ware");
        }
        foreach (var costume in new Table("CostumeData").Rows)
            faults.Expect(costume["type"] == "50", costume, "type", "only clothes of type 50 can be worn");
        foreach (var (name, kind) in People.Select((name, i) => (name, i + 2)))
            foreach (var person in new Table(name).Rows)
            {
                faults.Expect(person.Int("type") == kind, person, "type", $"people of this table are of kind {kind}");
                faults.Expect(person.List("weapon").All(weapon => weapon == 0 || weapons[weapon] != null), person, "weapon", "no such weapon");
            }
        faults.AssertNone();
    }

    [Fact]
    public void Effects_are_shown_told_and_felt()
    {
        Atlas.Add();
        var written = new Table("LocalData").Rows.Select(row => row.Int("index")).ToHashSet();
        faults.Expect(CountUp(EffectKind.All.Select(kind => kind.Number)), "The numbers of EffectKind count 1, 2, 3 …");
        foreach (var kind in EffectKind.All)
        {
            faults.Expect(Sprites.Has(kind.Icon), $"EffectKind {kind.Number}: no icon {kind.Icon}");
            faults.Expect(kind.Works != null || kind.SetsPace, $"EffectKind {kind.Number} does nothing");
            foreach (int text in new[] { kind.Good, kind.Bad }.Where(text => text != 0)) faults.Expect(written.Contains(text), $"EffectKind {kind.Number}: LocalData.csv has no text {text}");
        }
        foreach (var effect in new Table("BuffData").Rows)
        {
            var kind = EffectKind.Of(effect.Int("lowtype"));
            faults.Expect(kind.Number > 0, effect, "lowtype", "EffectKind.cs has no such kind");
            faults.Expect(effect["goodbad"] is "1" or "2", effect, "goodbad", "1 is good, 2 bad");
            // These two act at once: no icon ever stands for them.
            if (effect.Int("index") is Effect.TreatsBleeding or Effect.SettlesStomach) continue;
            faults.Expect((effect["goodbad"] == "1" ? kind.Good : kind.Bad) > 0, effect, "goodbad", "EffectKind.cs names no text for it");
        }
        faults.AssertNone();
    }

    [Fact]
    public void Whatever_is_drawn_by_chance_can_be_found()
    {
        Table weapons = new("WeaponData"), items = new("UseItemData"), costumes = new("CostumeData");
        foreach (var body in weapons.Rows.Where(row => row.Int("type") > 2))
            faults.Expect(body.Int("dc") == 0, body, "dc", "this is no thing that could lie on the ground");
        foreach (var (table, types) in new[] { (weapons, new[] { 1, 2 }), (items, [101, 102, 103, 104, 105, 106, 108]), (costumes, [50]) })
            foreach (var type in types)
                faults.Expect(table.Rows.Exists(row => row.Int("type") == type && row.Int("dc") > 0), $"{table.Name}.csv: nothing of type {type} has a dc above 0");
        faults.AssertNone();
    }

    /// <summary>A name is drawn until first and last name differ, in whichever language is on.</summary>
    [Fact]
    public void Everybody_gets_a_name()
    {
        Table names = new("NameData");
        var last = names.Rows.FindAll(row => row["type"] == "3");
        faults.Expect(last.Count > 0, "NameData.csv has no last names (type 3)");
        foreach (var person in People.SelectMany(name => new Table(name).Rows))
            foreach (var language in Languages)
                faults.Expect(names.Rows.Exists(row => row["type"] == person["gender"] && last.TrueForAll(l => l[language] != row[language])), person, "gender", $"no first name in {language}");
        faults.AssertNone();
    }

    /// <summary>Columns that name a text: unread titles of achievements are left out, names of sounds are no texts.</summary>
    static readonly (string table, string[] columns)[] texts =
    [
        ("WeaponData", ["name"]), ("UseItemData", ["name", "info", "told"]), ("CostumeData", ["name"]), ("BuffData", ["name"]),
        ("ActiveObjData", ["name"]), ("SubwayData", ["name"]), ("BuildingData", ["name"]), ("MissionData", ["title", "text"]), ("AchievementData", ["name", "task"]),
    ];

    /// <summary>The compiler knows these names; their rows must be there, too.</summary>
    [Fact]
    public void What_code_calls_by_name_is_there()
    {
        Ask(typeof(Text), "LocalData", row => row.Int("index"));
        Ask(typeof(Popup), "LocalData", row => row.Int("index") - 1520);
        Ask(typeof(Site), "BuildingData", row => row.Int("index"));
        Ask(typeof(Story), "JournalData", row => row.StoryKey);
        Ask(typeof(Mission), "MissionData", row => row.StoryKey);
        Ask(typeof(Effect), "BuffData", row => row.Int("index"));
        faults.AssertNone();

        void Ask(Type names, string table, Func<Row, int> numberOf)
        {
            var numbers = new Table(table).Rows.Select(numberOf).ToHashSet();
            foreach (var name in names.GetFields().Where(field => field.IsLiteral))
                faults.Expect(numbers.Contains((int)name.GetRawConstantValue()!), $"{table}.csv has no row for {names.Name}.{name.Name} = {name.GetRawConstantValue()}");
        }
    }

    [Fact]
    public void Every_text_is_written()
    {
        var written = new Table("LocalData").Rows.ToDictionary(row => row["index"]);
        faults.Expect(written.Values.Any(row => row["type"] == "2"), "LocalData.csv has no loading tip (type 2)");
        foreach (var (table, columns) in texts)
            foreach (var row in new Table(table).Rows)
                foreach (var column in columns)
                    faults.Expect(written.ContainsKey(row[column]) || table == "BuildingData" && row[column] == "0", row, column, "LocalData.csv has no such text");

        // these are filled with a number, so the code fails on any other brace
        var filled = Enumerable.Range(Text.MorePoints, 15).Append(Text.LongerTorch).Append(Text.BatteriesLeft).Select(number => number.ToString())
            .Concat(new Table("AchievementData").Rows.Select(row => row["task"])).ToHashSet();
        foreach (var row in written.Values)
            foreach (var language in Languages)
            {
                var around = row[language].Split("{0}");
                faults.Expect(around.Length == (filled.Contains(row["index"]) ? 2 : 1) && !around.Any(part => part.Contains('{') || part.Contains('}')),
                    row, language, "{0} stands where a number is filled in, once, and no other braces anywhere");
            }
        faults.AssertNone();
    }

    // Pages of a scene or document follow one another with "^&^" between them.
    [Fact]
    public void Every_journal_is_written()
    {
        var written = new Table("JournalDataText").Rows.ToDictionary(row => row["index"]);
        foreach (var row in new Table("JournalData").Rows)
        {
            foreach (var column in new[] { "titlesub", "text" })
                faults.Expect(written.ContainsKey(row[column]), row, column, "JournalDataText.csv has no such text");
            if (!written.TryGetValue(row["text"], out var text)) continue;
            foreach (var language in Languages)
            {
                var pages = text[language].Split("^&^");
                faults.Expect(pages.Length <= 3 && pages.All(page => page.Trim() != ""), text, language, "one to three pages, none empty");
            }
        }
        // the letters that open Wick House stand on four plates, in the same alphabet for everybody
        foreach (var (plate, letters) in new[] { ("308070", "VO"), ("308074", "RT"), ("308063", "EX"), ("308068", "IA") })
            foreach (var language in Languages)
                if (written.TryGetValue(plate, out var text)) faults.Expect(text[language].Contains(letters), text, language, $"the plate's letters are {letters}");
        faults.AssertNone();
    }
}
