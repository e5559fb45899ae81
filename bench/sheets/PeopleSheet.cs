namespace Tallowmark.Bench;

/// <summary>Everybody there is, as their templates make them: <c>dotnet run --project bench -- people out.png</c>.</summary>
static class PeopleSheet
{
    static readonly (string Path, int From, int To)[][] rows =
    [
        [("Costume/InGame/Player", 1, 15)],
        [("Costume/InGame/Player", 16, 30)],
        [("Character/Normal/Normal", 1, 8), ("Character/Outlaw/Outlaw", 1, 8)],
        [("Character/Soldier/Soldier", 1, 4), ("Character/Trader/Trader", 1, 4), ("Character/Zombie/Zombie", 36, 39)],
        [("Character/Zombie/Zombie", 1, 16)],
        [("Character/Zombie/Zombie", 17, 24), ("Character/Zombie/Zombie", 25, 30)],
        [("Character/Zombie/Zombie", 31, 35)],
    ];

    public static void Fill(Sheet sheet)
    {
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
