namespace Tallowmark.Tests;

/// <summary>Locks that open to whoever solves them.</summary>
public class LockTests
{
    readonly csUI ui;

    public LockTests()
    {
        SmallCity.Play();
        ui = TestGame.Ui;
        Use.GetBI().helpsub.AsSpan().Fill(1);
    }

    void Press(int number) => Finger.Tap("Hacking/HackingSub/Hacking_" + Array.IndexOf(ui.num_hackingbutton, number));

    void Play()
    {
        Finger.Tap("Hacking/Button_Ok");
        Assert.Equal(Enumerable.Range(1, 16), ui.num_hackingbutton[1..].Order());
        for (int number = 1; number <= ui.num_hacking; number++) Press(number);
        Assert.False(ui.ok_hackstartreal);
    }

    [Fact]
    public void The_terminal_opens_the_bunker_then_keeps_the_best_time()
    {
        var terminal = World.Item(4, BaseData.ActiveData.First(row => row.Value.type == GameData.ActiveData.Terminal).Key);
        ui.ActiveOpen(terminal);
        Finger.Tap("Hacking/Button_Ok");
        float before = ui.timer_hacking;
        Press(5);
        Assert.InRange(before - ui.timer_hacking, 1, 1.2f);
        TestGame.Run(60);
        Assert.False(ui.ok_hackstartreal || Use.isMBOpen("LaboHacking"));
        Finger.Tap("Hacking/Button_Ok");
        Play();
        Assert.True(Use.isMBOpen("LaboHacking"));
        Assert.False(ui.ok_hacking);
        Assert.Equal(1, Time.Scale);

        float best = 0;
        foreach (float pause in (float[])[1, 3])
        {
            ui.ActiveOpen(terminal);
            Assert.Equal(32, ui.num_hacking);
            Finger.Tap("Hacking/Button_Ok");
            TestGame.Run(pause);
            Finger.Tap("Hacking/Button_Ok");
            Play();
            ui.timer_hacking += pause;
            Finger.Tap("Hacking/Button_Ok");
            if (best == 0) best = Use.GetBI().hackingtime;
            Typist.Hit(Key.Escape);
        }
        Assert.InRange(best, 1, 10);
        TestGame.Restart();
        TestGame.ToTitle();
        Assert.InRange(Use.GetBI().hackingtime, 1, best);
    }

    [Fact]
    public void The_gate_wants_its_word()
    {
        GameData.JournalInit(Story.PlateFour);
        ui.SecretKeyOpen(csManager.tr_player);
        Assert.Equal("IV   IA", ui.Object.Need<Label>("Root/SecretKey/Label_Plates").Text);
        Finger.Tap("SecretKey/KeySub/Key_1/Down");
        Assert.Equal("Z", ui.Object.Need<Label>("Root/SecretKey/KeySub/Key_1/Label").Text);
        Finger.Tap("SecretKey/KeySub/Key_1/Up");
        Finger.Tap("SecretKey/Button_Ok");
        Assert.True(ui.ok_secretkey && !Use.isMBOpen("LabolatoryOpen"));
        for (int wheel = 1; wheel <= 8; wheel++)
            for (int letter = 'A'; letter < "VORTEXIA"[wheel - 1]; letter++) ui.Object.Send("SecretKeyUp", wheel);
        Finger.Tap("SecretKey/Button_Ok");
        Assert.True(Use.isMBOpen("LabolatoryOpen") && !ui.ok_secretkey);
        Assert.Equal(1, Time.Scale);
    }
}
