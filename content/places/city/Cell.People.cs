namespace Tallowmark.Content;

/// <summary>Who may wait in a cell on the first visit.</summary>
enum Danger
{
    /// <summary>Nobody who means harm.</summary>
    None,
    /// <summary>The dead, one by one: bare hands and the keys that one has just learned are enough.</summary>
    Few,
    /// <summary>The dead, in packs, too; but nobody who shoots first.</summary>
    Dead,
    Anybody,
}

/// <summary>Who is in a street on the first visit.</summary>
sealed partial class Cell
{
    public Danger Danger = Danger.Anybody;

    /// <summary>One person in a street instead of two.</summary>
    public bool Lonely;

    /// <summary>The cells on all sides of the first one, the one of the first task, and those from there to the next shelter: where somebody new goes next.</summary>
    static readonly int[] aroundFirst = [101, 102, 104, 105, 107, 108, 193, 199, 103, 185, 181, 186];

    /// <param name="number">Of an ordinary cell.</param>
    public static Danger DangerIn(int number) =>
        number == CityCells.First ? Danger.None
        : aroundFirst.Contains(number) ? Danger.Few
        : number < 300 ? Danger.Dead
        : Danger.Anybody;

    /// <summary>Somebody may be here on the first visit, by the luck of the place.</summary>
    public void Person() => Person(Danger switch
    {
        Danger.None => csGenGizmo.CharType.Normal,
        Danger.Few => people.Count % 2 == 0 ? csGenGizmo.CharType.Normal : csGenGizmo.CharType.Zombie,
        Danger.Dead => (people.Count % 8) switch { 0 or 6 => csGenGizmo.CharType.Normal, 3 => csGenGizmo.CharType.Trader, _ => csGenGizmo.CharType.Zombie },
        _ => csGenGizmo.CharType.Random,
    });

    void Person(csGenGizmo.CharType kind)
    {
        Keep(0, 0, .8f);
        Mark(people, marker => (marker.choice, marker.charchoice) = (csGenGizmo.Choice.Char, kind));
    }

    /// <summary>
    /// The dead keep together where they fell, along one of the two roads: from the crossing one sees them before they see
    /// anybody, and that the other road is a way round them.
    /// </summary>
    void Pack()
    {
        if (Danger < Danger.Dead) return;
        float z = Random.Range(23f, 43);
        for (int left = Random.Next(4); left > 0; left--) Somewhere(-4, z - 3, 4, z + 3, 2, () => Person(csGenGizmo.CharType.Zombie));
    }
}
