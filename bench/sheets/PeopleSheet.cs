namespace Tallowmark.Bench;

/// <summary>Everybody there is, as their templates make them: <c>dotnet run --project bench -- people out.png</c>.</summary>
static class PeopleSheet
{
    static (string Path, int From, int To)[][] Rows =>
    [
        [("Costume/InGame/Player", 1, 15)],
        [("Costume/InGame/Player", 16, BaseData.CostumeData.Count)],
        [All("Normal", GameData.Survivor), All("Outlaw", GameData.Outlaw)],
        [All("Soldier", GameData.Soldier), All("Trader", GameData.Trader), All("Zombie", GameData.Zombie, from: 36)],
        [("Character/Zombie/Zombie", 1, 16)],
        [("Character/Zombie/Zombie", 17, 24), ("Character/Zombie/Zombie", 25, 30)],
        [("Character/Zombie/Zombie", 31, 35)],
    ];

    static (string, int, int) All(string name, int kind, int from = 1) => ($"Character/{name}/{name}", from, BaseData.CharData[kind].Count);

    public static void Fill(Sheet sheet)
    {
        var rows = Rows;
        for (int row = 0; row < rows.Length; row++)
        {
            var names = rows[row].SelectMany(group => Enumerable.Range(group.From, group.To - group.From + 1).Select(n => $"{group.Path}_{n}")).ToArray();
            for (int i = 0; i < names.Length; i++)
            {
                var person = Templates.Load("Prefab/" + names[i])!.Copy();
                person.Remove(person.Get<Body>());
                sheet.Put(person, (i + .5f) / names.Length, 1 - (row + .72f) / rows.Length, yaw: 212, names[i][(names[i].LastIndexOf('/') + 1)..]);
            }
        }
    }
}
