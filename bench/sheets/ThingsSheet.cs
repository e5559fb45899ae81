/*
 * Draws game templates side by side on a sheet, each in a field of its own with a label. The
 * public methods differ mainly in the path and label pairs they gather, most of them through Rows,
 * and in the child parts they name to be hidden. All of them end in Fill, which loads, copies and
 * places the things. A path may end in '#' and a child's path, and then that child alone is drawn.
 */
namespace Tallowmark.Bench;

/// <summary>Everything that lies or stands about, each thing as large as its field: <c>dotnet run --project bench -- weapons out.png</c>.</summary>
static class ThingsSheet
{
    /// <summary>Dark enough for blades and paper.</summary>
    static readonly SceneObject mat = Kit.Node("Mat").With<Renderer>(r => r.Mesh = Mesh.Make(kit =>
    {
        (kit.Flat, kit.Vary) = (true, 0);
        kit.Ink(0x5C6561, Surface.Smooth).Box(0, 0, 0, 90, .02f, 60);
    }));

    public static void Weapons(Sheet sheet) =>
        Fill(sheet, Rows(BaseData.WeaponData.Count, "Weapon/Drop/Drop_Weapon_", n => BaseData.WeaponData[n].name, n => IsCarried(BaseData.WeaponData[n])));

    /// <summary>Neither bare hands nor the claws of the dead.</summary>
    public static bool IsCarried(BaseData.WeaponDataOrigin weapon) => weapon.type is GameData.WeaponData.Melee or GameData.WeaponData.Gun;

    /// <summary>
    /// Range takes a start and a count, so the journals run from 2 to 7.
    /// </summary>
    public static void Items(Sheet sheet) => Fill(sheet,
    [
        .. Rows(BaseData.UseItemData.Count, "UseItem/Drop/Drop_UseItem_", n => BaseData.UseItemData[n].name, n => n != 35),
        .. Enumerable.Range(2, 6).Select(n => ($"UseItem/Drop/Drop_Journal_{n}", $"journal {n}")),
        .. Rows(BaseData.CostumeData.Count, "Costume/Drop/Drop_Costume_", n => BaseData.CostumeData[n].name, _ => true),
    ]);

    public static void Objects(Sheet sheet) => Fill(sheet, Usable, "Empty", "Icon_Ani");

    /// <summary>Searched, with the signs over those that have one.</summary>
    public static void Emptied(Sheet sheet) => Fill(sheet, Usable, "NonEmpty");

    /// <summary>A few templates or parts of them, large: <c>show out.png Prefab/Other/DoorObj Prefab/Other/UsePro#Obj/Wall_Close</c>.</summary>
    public static Action<Sheet> Some(string[] paths) => sheet => Fill(sheet,
        from path in paths.Select(path => path.Replace("Prefab/", ""))
        where Templates.Load("Prefab/" + path.Split('#')[0]) != null
        select (path, path[(path.LastIndexOf('/') + 1)..]));

    /// <summary>
    /// The filter leaves a gap and nothing is renumbered, so a label's number is still the index
    /// into the data.
    /// </summary>
    static IEnumerable<(string, string)> Usable =>
        Rows(BaseData.ActiveData.Count, "ActiveObj/InGame/InGame_ActiveObj_", n => BaseData.ActiveData[n].name, n => n != 48);

    /// <summary>
    /// Numbers run from 1 to count inclusive. The filter comes first, so names are looked up for
    /// the shown ones alone.
    /// </summary>
    static IEnumerable<(string Path, string Label)> Rows(int count, string path, Func<int, int> name, Func<int, bool> shown) =>
        Enumerable.Range(1, count).Where(shown).Select(n => (path + n, $"{n} {Use.GetLocalOri(name(n), 0)}"));

    static void Fill(Sheet sheet, IEnumerable<(string Path, string Label)> all, params string[] hidden)
    {
        // The rows are lazy; the array keeps the length and the indexing below from running the
        // query again.
        var things = all.ToArray();
        sheet.Put(mat.Copy(), .5f, .5f, yaw: 45);
        if (things.Length == 0) return;
        // More columns than rows, with rows rounded up: 10 things give the root of 17, about 4.1,
        // so 5 columns and (10 + 4) / 5 = 2 rows.
        int columns = (int)MathF.Ceiling(MathF.Sqrt(things.Length * 1.7f)), rows = (things.Length + columns - 1) / columns;
        for (int i = 0; i < things.Length; i++)
        {
            var path = things[i].Path.Split('#');
            // What follows switches parts on and off, so it works on a copy and not on what Load
            // returned.
            var thing = Templates.Load("Prefab/" + path[0])!.Need(path.ElementAtOrDefault(1) ?? "").Copy();
            thing.SetActive(true);
            foreach (var part in hidden) thing.Find(part)?.SetActive(false);
            // The second number falls from row to row. In 5 columns and 2 rows, thing 7 comes to
            // (2 + .5) / 5 = .5 and 1 - (1 + .48) / 2 = .26.
            sheet.PutFitted(thing, (i % columns + .5f) / columns, 1 - (i / columns + .48f) / rows,
                part: new(.8f / columns, .68f / rows), yaw: things[i].Path.Contains("Weapon") ? 80 : 28, things[i].Label);
        }
    }
}
