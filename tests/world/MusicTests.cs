namespace Tallowmark.Tests;

public class MusicTests
{
    /// <summary>Whatever breaks off what, in the end one track plays, and none is forgotten that would play for ever.</summary>
    [Fact]
    public void One_track_plays_at_a_time()
    {
        TestGame.New();
        TestGame.ToPlay();
        // Nobody starts a fight meanwhile.
        TestGame.Ui.TotalMenuOpen(9);
        foreach (var (request, number) in ((string, int)[])[("Battle", 0), ("Event", 1), ("Battle", 0), ("MusicOff", 0), ("Battle", 0), ("Battle", 4), ("Main_Sub", 0)])
        {
            csManager.obj_this.Send(nameof(csManager.ActiveMusic), new Tune(request, number));
            TestGame.Run(0.2f);
        }
        TestGame.Run(5);
        var playing = csManager.obj_this.Need("Game/MusicSys").GetAllBelow<AudioSource>().Where(track => track.Playing);
        Assert.Equal("Main_Sub", Assert.Single(playing).Object.Name);
    }
}
