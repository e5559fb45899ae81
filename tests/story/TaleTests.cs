namespace Tallowmark.Tests;

/// <summary>Scenes in words, and what follows from them.</summary>
public class TaleTests
{
    readonly csUI ui;

    public TaleTests()
    {
        TestGame.New();
        TestGame.ToPlay();
        ui = TestGame.Ui;
    }

    /// <summary>Says whether it showed.</summary>
    bool Read(int scene)
    {
        csManager.obj_this.Send(nameof(csManager.CutSceneActive), scene);
        bool shows = ui.ok_cutscene && Time.Scale == 0;
        while (ui.ok_cutscene)
        {
            TestGame.Run(2);
            Typist.Hit(Key.Space);
        }
        return shows;
    }

    /// <summary>Whatever follows from a scene, the player can go on afterwards.</summary>
    [Fact]
    public void Every_scene_can_be_read_to_its_end()
    {
        // Scenes wait for papers.
        foreach (int paper in BaseData.JournalList.Keys) GameData.JournalInit(paper);
        foreach (var (number, row) in BaseData.JournalList)
        {
            if (row.type is not (301 or 308 or >= 390)) continue;
            Assert.True(Read(number), $"{number} doesn't show");
            while (ui.ok_message || ui.ok_menuchoice) Typist.Hit(Key.Escape);
            Assert.True((ui.num_uistate, Time.Scale, ui.obj_base.Active) == (csUI.InField, 1, true), $"the game doesn't go on after {number}");
        }
        // The others come with papers of other kinds.
        Assert.InRange(Use.GMI().Count, 27, BaseData.MissionList.Count - 1);
    }

    [Fact]
    public void A_scene_waits_until_the_player_knows_what_it_speaks_of()
    {
        Assert.False(Read(308027) || Use.Knows(308027));
        GameData.JournalInit(302028);
        Assert.True(Read(308027) && Use.GMI().ContainsKey("501010"));
    }

    /// <summary>Whoever has taken everything off the screen would miss what is said next.</summary>
    [Fact]
    public void A_scene_ends_the_clear_view()
    {
        Typist.Hit(Key.Home);
        Assert.True(Read(301021) && ui.obj_base.Active && ui.Object.Need("Root/Message").Active);
    }
}
