/*
 * Drives signing in, uploading and downloading through csSave, and talks to GamesService directly
 * for conflicts. Requests report through the static SaveLoad.state_save: 0 while one is pending, 1
 * for success, 2 for a refused login. A test therefore asks first and then calls Answer, which
 * steps the engine until the state changes. NewDevice makes another csSave over the same service
 * folder, so that one test can play two devices.
 */
namespace Tallowmark.Tests;

/// <summary>Saved games of the games service, for which a folder stands in.</summary>
public sealed class CloudTests : IDisposable
{
    readonly SaveFolder folder = new();
    readonly csSave save;

    public CloudTests()
    {
        // The engine is reset before NewDevice hangs an object under its root, and the data folder
        // is set before the preferences are forgotten, so that none of an earlier test's values
        // are used.
        Engine.Reset();
        App.DataFolder = folder.Path;
        Preferences.Forget();
        GamesService.Folder = Directory.CreateDirectory(folder["service"]).FullName;
        SaveLoad.save_data = [];
        SaveLoad.LoadData = new();
        save = NewDevice();
    }

    public void Dispose()
    {
        // The folder is static and null means no service, so a later test can't come upon a
        // deleted one.
        GamesService.Folder = null;
        folder.Dispose();
    }

    static csSave NewDevice()
    {
        var device = new SceneObject("Save") { Parent = Engine.Root };
        device.Add<csSave>();
        device.Send("Init");
        return csSave.instace;
    }

    /// <summary>The answer of the service: never in the frame of the question.</summary>
    static int Answer()
    {
        // The request must have put the state back to 0 itself; a 1 left from the login before it
        // would fail here.
        Assert.Equal(0, SaveLoad.state_save);
        // Waits for at most 1000 frames, with a short sleep to let work outside the engine go on.
        // After that 0 is returned, which fails the callers that compare the result.
        for (int i = 0; i < 1000 && SaveLoad.state_save == 0; i++)
        {
            Engine.Step(0.02f);
            Thread.Sleep(1);
        }
        return SaveLoad.state_save;
    }

    [Fact]
    public void Without_a_service_nobody_is_signed_in_and_nothing_happens()
    {
        GamesService.Folder = null;
        save.Login();
        Assert.Equal(2, Answer());
        Assert.False(save.CheckLogin());
        // Without a login neither call may start a request, so the state stays at the 2 of the
        // refusal.
        save.SaveToCloud();
        save.LoadFromCloud();
        Assert.Equal((2, 0), (SaveLoad.state_save, Preferences.Get("LoginAuto")));
    }

    [Fact]
    public void The_next_start_remembers_who_signed_in_and_who_signed_out()
    {
        save.Login();
        Assert.Equal(1, Answer());
        // Forgetting plays the restart: what is read next must have been stored.
        Preferences.Forget();
        Assert.Equal(1, Preferences.Get("LoginAuto"));

        save.LogOut();
        Preferences.Forget();
        Assert.Equal(0, Preferences.Get("LoginAuto"));
    }

    [Fact]
    public void A_saved_game_goes_up_and_comes_down_on_another_device()
    {
        GameData.Clear();
        GameData.BI.totaltime = 5000;
        GameData.BI.helpsub = [1, 1, 1];
        // The missing DI and the short helpsub imitate a save of an older version.
        GameData.DI = null!;
        GameData.ItemDic = Sample.Of<Dictionary<string, GameData.ItemInfo>>(1);
        string items = Sample.Describe(GameData.ItemDic);
        Upload(save);

        GameData.Clear();
        Download(NewDevice());
        // First the download is unpacked into LoadData, where its playing time can be read; the
        // game takes it over in the steps after that.
        SaveLoad.SetCloudDataLoad();
        Assert.Equal(5000, SaveLoad.LoadData.GDBIO.totaltime);
        SaveLoad.SetCloudDataLoadInit();

        Assert.True(SaveFolder.Start());
        Assert.Equal(items, Sample.Describe(GameData.ItemDic));
        // What an older version left out is completed as in the local files.
        Assert.Equal((40, 1), (GameData.BI.helpsub.Length, GameData.DI.stage));
    }

    [Fact]
    public void When_two_devices_save_at_once_the_longer_play_is_kept()
    {
        var service = save.Object.Add<GamesService>();
        var game = Ask<SavedGame?>(answer => service.Open("Game", answer))!;
        // Both commits use the handle opened before either, so the second doesn't know of the
        // first. It reports success, yet the 9 hours win over the 2 that came later.
        foreach (byte hours in new byte[] { 9, 2 })
            Assert.True(Ask<bool>(answer => service.Commit(game, [hours], TimeSpan.FromHours(hours), "", answer)));
        Assert.Equal([9], Ask<byte[]?>(answer => service.Read(game, answer)));

        // Who has seen the longer play may replace it.
        game = Ask<SavedGame?>(answer => service.Open("Game", answer))!;
        Assert.Equal(9, game.Played.TotalHours);
        Ask<bool>(answer => service.Commit(game, [1], TimeSpan.FromHours(1), "", answer));
        Assert.Equal([1], Ask<byte[]?>(answer => service.Read(game, answer)));
    }

    /// <summary>
    /// Turns a callback into a return value. The callback sets the state that Answer waits for, so
    /// an answer within the same frame fails there.
    /// </summary>
    static T Ask<T>(Action<Action<T>> question)
    {
        T result = default!;
        SaveLoad.state_save = 0;
        question(answer =>
        {
            result = answer;
            SaveLoad.state_save = 1;
        });
        Answer();
        return result;
    }

    [Fact]
    public void A_damaged_saved_game_counts_as_none()
    {
        // The last sample is a properly packed block, but the 300 zeros in it are no saved game.
        foreach (byte[] damaged in new byte[][] { [1], [1, 2, 3, 4, 255, 255, 255, 127], Lz4Block.Compress(new byte[300]) })
        {
            SaveLoad.save_data = damaged;
            SaveLoad.SetCloudDataLoad();
            Assert.Equal(0, SaveLoad.LoadData.GDBIO.totaltime);
            Assert.Empty(SaveLoad.save_data);
        }
    }

    static void Upload(csSave device)
    {
        device.Login();
        Assert.Equal(1, Answer());
        Assert.Equal(1, SaveLoad.SetCloudData());
        device.SaveToCloud();
        Assert.Equal(1, Answer());
    }

    static void Download(csSave device)
    {
        device.Login();
        Assert.Equal(1, Answer());
        device.LoadFromCloud();
        Assert.Equal(1, Answer());
    }
}
