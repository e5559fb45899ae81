/*
 * Reports the outcome of sign-in, saving and loading through SaveLoad.state_save: 0 while a
 * request runs, then 1 for success or 2 for failure, set in the service's callback. Saving and
 * loading both open the saved game first, then commit or read it. The bytes pass through
 * SaveLoad.save_data, which must be filled before a save. Init has to run first, because it
 * creates the service that the other methods use.
 */
namespace Master;

/// <summary>Signs the player in to the games service and carries the saved game there and back. Poll <see cref="SaveLoad.state_save"/>.</summary>
public class csSave : Component
{
    const string SavedGameName = "TallowmarkSave";

    public static csSave instace;

    GamesService service;

    public void Init()
    {
        instace = this;
        service = Object.Add<GamesService>();
    }

    public void Login()
    {
        // Cleared before the request, so that a poller can't take an earlier result for this one.
        SaveLoad.state_save = 0;
        service.SignIn(signedIn =>
        {
            Preferences.Set("LoginAuto", signedIn ? 1 : 0);
            if (signedIn) Preferences.Save();
            SaveLoad.state_save = signedIn ? 1 : 2;
        });
    }

    public void LogOut()
    {
        service.SignOut();
        Preferences.Set("LoginAuto", 0);
        Preferences.Save();
    }

    public bool CheckLogin() => service.SignedIn;

    public void SaveToCloud() => OpenSavedGame(SavedGameName, 1);

    public void LoadFromCloud() => OpenSavedGame(SavedGameName, 0);

    /// <summary>Does nothing while nobody is signed in.</summary>
    public void OpenSavedGame(string filename, int bSave)
    {
        // Leaves state_save untouched, so what is polled afterwards still belongs to an earlier
        // request.
        if (!CheckLogin()) return;
        SaveLoad.state_save = 0;
        // Only 1 saves; any other value reads.
        service.Open(filename, bSave == 1 ? OnSavedGameOpenedToSave : OnSavedGameOpenedToRead);
    }

    void OnSavedGameOpenedToSave(SavedGame? game)
    {
        // The service keeps the longer play when two devices have saved.
        if (game == null) SaveLoad.state_save = 2;
        else SaveGame(game, SaveLoad.save_data, TimeSpan.FromSeconds(GameData.BI.totaltime));
    }

    void SaveGame(SavedGame game, byte[] savedData, TimeSpan totalPlaytime) =>
        service.Commit(game, savedData, totalPlaytime, $"Saved game at {DateTime.Now}", OnSavedGameWritten);

    void OnSavedGameWritten(bool written) => SaveLoad.state_save = written ? 1 : 2;

    void OnSavedGameOpenedToRead(SavedGame? game)
    {
        if (game == null) SaveLoad.state_save = 2;
        else service.Read(game, OnSavedGameDataRead);
    }

    void OnSavedGameDataRead(byte[]? data)
    {
        // After a failed read save_data keeps its former bytes. It is filled before state_save
        // turns 1, so whoever sees 1 finds the new data.
        if (data != null) SaveLoad.save_data = data;
        SaveLoad.state_save = data != null ? 1 : 2;
    }
}
