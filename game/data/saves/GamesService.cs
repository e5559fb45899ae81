using System.Collections;
using System.Text.Json;

namespace Master;

/// <summary>A saved game as it was when it was opened.</summary>
public record SavedGame(string Name, TimeSpan Played, string Description, DateTime Written);

/// <summary>
/// The player's account and saved games at an online service, answering a frame later or more. A folder stands in for the
/// service, for example one that several devices share. Without one nobody can sign in, and every request fails.
/// </summary>
public class GamesService : Component
{
    public static string? Folder;

    public bool SignedIn { get; private set; }

    public void SignIn(Action<bool> answer) => Ask(() => Folder != null, reached => answer(SignedIn = reached));

    public void SignOut() => SignedIn = false;

    /// <summary>Opens a saved game, a new one when there is none of that name; null when that fails.</summary>
    public void Open(string name, Action<SavedGame?> answer) => Ask(() => Present(name), answer);

    /// <summary>
    /// Stores data and how long has been played. When another device has stored something since the game was opened,
    /// the longer play stays.
    /// </summary>
    public void Commit(SavedGame game, byte[] data, TimeSpan played, string description, Action<bool> answer) => Ask(() =>
    {
        var present = Present(game.Name);
        if (present != game && present.Played > played) return true;
        var stored = new SavedGame(game.Name, played, description, DateTime.UtcNow);
        Store(PathOf(game.Name), data);
        Store(PathOf(game.Name) + ".json", JsonSerializer.SerializeToUtf8Bytes(stored));
        return true;
    }, answer);

    /// <summary>Whole or not at all: a saved game with half of its facts could never be opened again.</summary>
    static void Store(string path, byte[] bytes)
    {
        Files.Write(path + "_New", bytes);
        Files.Replace(path + "_New", path);
    }

    /// <summary>The data of a saved game, empty for a new one; null when that fails.</summary>
    public void Read(SavedGame game, Action<byte[]?> answer) =>
        Ask(() => Files.Exists(PathOf(game.Name)) ? Files.Read(PathOf(game.Name)) : [], answer);

    static SavedGame Present(string name)
    {
        string path = PathOf(name) + ".json";
        SavedGame? game = Files.Exists(path) ? JsonSerializer.Deserialize<SavedGame>(Files.Read(path)) : null;
        return game ?? new SavedGame(name, TimeSpan.Zero, "", default);
    }

    static string PathOf(string name) => Path.Combine(Folder ?? throw new IOException("There is no games service."), name);

    /// <summary>Does the work on a thread of its own and gives the answer in a later frame; a failure answers with nothing.</summary>
    void Ask<T>(Func<T?> work, Action<T?> answer)
    {
        Start(Wait_Co());

        IEnumerator Wait_Co()
        {
            T? result = default;
            var worker = Worker.Start(() => result = work());
            yield return Wait.Until(() => worker.Stopped);
            answer(result);
        }
    }
}
