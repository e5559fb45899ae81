namespace Tallowmark;

/// <summary>The yard: obstacles that were bought stand in the way of the dead, and all is cleared away afterwards.</summary>
public partial class csMap
{
    /// <summary>The yard and the cells round it.</summary>
    bool IsDefence => csManager.CellPlace(num_mymap) is { X: >= 30009 and <= 30011, Z: >= 30025 and <= 30027 };

    public void DefenceObjectGen()
    {
        List<Vector3> taken = [];
        for (int i = 0; i < Use.GetDI().upgrade[1, 3]; i++)
            if (PlaceOfObstacle(taken) is { } place)
            {
                taken.Add(place);
                var obstacle = csBank.Take("Defence_Object");
                Put(obstacle, tr_eff, place, new(0, Rand.Range(0f, 360f), 0));
                obstacle.SetActive(true);
            }
    }

    /// <summary>On one of the three sides from which the dead come, and not beside another; null when there is no room.</summary>
    static Vector3? PlaceOfObstacle(List<Vector3> taken)
    {
        for (int tries = 0; tries < 21; tries++)
        {
            float away = Rand.Range(8f, 28), aside = Rand.Range(-10f, 10);
            Vector3 place = Rand.Range(0, 3) switch { 0 => new(aside, 0, -away), 1 => new(-away, 0, aside), _ => new(away, 0, aside) };
            if (!taken.Exists(other => Vector3.Distance(place, other) <= 3.5f)) return place;
        }
        return null;
    }

    /// <summary>The battle is over.</summary>
    public void ReturnBankDefence()
    {
        Record.charlist.Clear();
        num_written = 0;
        foreach (var person in tr_char.Children.ToArray())
            if (person.Get<csPlayer>() == null) person.TrySend(nameof(csZombieDefence.ReturnBankDZ));
        foreach (var thing in tr_eff.Children.ToArray()) csBank.Give(thing.Name, thing);
    }
}
