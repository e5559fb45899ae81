namespace Tallowmark;

/// <summary>Somebody or something new for a place: what the messages "InstanceGen" and "JournalGen" carry.</summary>
/// <param name="Sort"><see cref="csPlace.Character"/> or <see cref="csPlace.Item"/>.</param>
/// <param name="Kind">Kind of character or of item.</param>
/// <param name="Row">Row of its table, 0 for any; type of a door; group of a document.</param>
/// <param name="Amount">Size of a stack, 0 for any; building behind a door; number of a document in its group.</param>
/// <param name="Place">As the place itself measures.</param>
/// <param name="Yaw">People with 0 look anywhere.</param>
public readonly record struct Arrival(int Sort, int Kind, int Row, int Amount, Vector3 Place, float Yaw = 0)
{
    public static Arrival OfPaper(int number, Vector3 place, float yaw) => new(csPlace.Item, GameData.Journal, number / 1000, number % 1000, place, yaw);
}
