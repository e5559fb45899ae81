using Tallowmark.Content;

namespace Tallowmark.Bench;

/// <summary>Everything that lies or stands about, each thing as large as its field: <c>dotnet run --project bench -- weapons out.png</c>.</summary>
static class ThingsSheet
{
    const int Columns = 16;

    public static void Weapons(Sheet sheet) =>
        Fill(sheet, Rows(BaseData.WeaponData.Count, "Weapon/Drop/Drop_Weapon_", n => BaseData.WeaponData[n].name, n => n is < 28 or > 32));

    public static void Items(Sheet sheet) => Fill(sheet,
    [
        .. Rows(BaseData.UseItemData.Count, "UseItem/Drop/Drop_UseItem_", n => BaseData.UseItemData[n].name, n => n != 35),
        .. Enumerable.Range(2, 6).Select(n => ($"UseItem/Drop/Drop_Journal_{n}", $"journal {n}")),
        .. Rows(BaseData.CostumeData.Count, "Costume/Drop/Drop_Costume_", n => BaseData.CostumeData[n].name, _ => true),
    ]);

    static IEnumerable<(string Path, string Label)> Rows(int count, string path, Func<int, int> name, Func<int, bool> shown) =>
        Enumerable.Range(1, count).Where(shown).Select(n => (path + n, $"{n} {Use.GetLocalOri(name(n), 0)}"));

    static void Fill(Sheet sheet, IEnumerable<(string Path, string Label)> all)
    {
        var things = all.ToArray();
        int rows = (things.Length + Columns - 1) / Columns;
        for (int i = 0; i < things.Length; i++)
        {
            var thing = Templates.Load("Prefab/" + things[i].Path)!.Copy();
            sheet.PutFitted(thing, (i % Columns + .5f) / Columns, 1 - (i / Columns + .6f) / rows, part: new(.8f / Columns, .68f / rows), yaw: 28, things[i].Label);
        }
    }
}
