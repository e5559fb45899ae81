namespace Tallowmark.Tests;

public class SavePageTests
{
    readonly csUI ui;

    public SavePageTests()
    {
        SmallCity.Play();
        ui = TestGame.Ui;
        Use.GetBI().helpsub.AsSpan().Fill(1);
    }

    /// <summary>Opens the save page and presses its button by key.</summary>
    void Save()
    {
        ui.TotalMenuOpen(Menu.Save);
        Typist.Hit(Key.Return);
    }

    [Fact]
    public void A_save_goes_on_alone_and_is_there_tomorrow()
    {
        csManager.tr_player.Position += new Vector3(7, 0, 3);
        TestGame.Run(0.5f);
        var (place, code) = (csManager.tr_player.LocalPosition, ui.this_code);
        Save();
        Assert.Equal((true, 1), (ui.ok_loading, Use.GetPI().newgame));
        // Nothing acts until it has ended.
        foreach (var key in (Key[])[Key.Return, Key.Escape, Key.I, Key.W]) Typist.Hit(key);
        Assert.Equal((true, false, 0f), (ui.ok_loading, ui.ok_inven, Time.Scale));
        Assert.Equal(place, csManager.tr_player.LocalPosition);

        ui.PauseOn();
        TestGame.RunUntil(() => ui.ok_saving, 5);
        Assert.Equal((false, false, 0f), (ui.ok_loading, ui.ok_menuchoice, Time.Scale));
        ui.PauseOff();
        Assert.Equal(1, Time.Scale);
        Assert.Equal("BaseData GameData PlayerData", TestGame.Files);

        TestGame.Restart();
        TestGame.RunUntil(() => csManager.obj_uiboss != null && TestGame.Ui.num_uistate == csUI.TitleWaits, 60);
        TestGame.ToPlay();
        Assert.Equal(code, TestGame.Ui.this_code);
        Assert.Equal(1, Preferences.Get("FirstSave"));
    }

    [Fact]
    public void A_failed_save_says_so_and_does_not_count()
    {
        Preferences.Set("FirstSave", 0);
        // A folder stands where the file should be written.
        Directory.CreateDirectory(Path.Combine(App.DataFolder, "GameData_New"));
        TestGame.Expect("A save file can't be written");
        Save();
        TestGame.RunUntil(() => ui.ok_saving, 5);
        Assert.Equal((11, 0, 0), (ui.num_messagethis, Use.GetPI().newgame, Preferences.Get("FirstSave")));
        // Nobody is eaten while they read it.
        Assert.Equal((false, 0f), (ui.ok_loading, Time.Scale));
        Typist.Hit(Key.Escape);
        Assert.Equal((0, 1f), (ui.num_messagethis, Time.Scale));
    }
}
