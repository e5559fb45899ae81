namespace Tallowmark.Tests;

public class TweenTests
{
    readonly SceneObject root = Desk.New();

    (Label, TweenAlpha) Fading()
    {
        var text = Kit.Node("text").With<Label>().With<TweenAlpha>(t => t.Duration = 1);
        text.SetParent(root, keepPose: false);
        return (text.Get<Label>()!, text.Get<TweenAlpha>()!);
    }

    static void Wait(float seconds)
    {
        for (int i = 0; i < MathF.Round(seconds * 20); i++) Engine.Step(0.05f);
    }

    [Fact]
    public void A_fade_starts_only_by_play_and_runs_while_time_stands_still()
    {
        var (label, fade) = Fading();
        Time.Keeper = () => 0;
        Wait(0.5f);
        Assert.Equal(1, label.Alpha);
        fade.Play(0, 1, delay: 0.5f);
        Wait(0.5f);
        Assert.Equal(0, label.Alpha, 0.01f);
        Wait(0.5f);
        Assert.Equal(0.5f, label.Alpha, 0.01f);
        Wait(0.6f);
        Assert.Equal(1, label.Alpha);

        label.Alpha = 0.3f;
        Wait(0.1f);
        Assert.Equal(0.3f, label.Alpha); // finished, it writes no more
    }

    [Fact]
    public void A_fade_can_be_stopped_and_restarted_in_any_order()
    {
        var (label, fade) = Fading();
        fade.Play(1, 0);
        Wait(0.5f);
        fade.Enabled = false;
        Wait(0.5f);
        Assert.Equal(0.5f, label.Alpha, 0.01f);

        fade.Play();
        fade.Reset();
        fade.Enabled = true;
        Wait(0.25f);
        Assert.Equal(0.75f, label.Alpha, 0.01f);
    }

    /// <summary>Two lines that rose behind a hidden screen would lie on each other for the rest of their way.</summary>
    [Fact]
    public void A_fade_goes_on_while_it_is_hidden()
    {
        var (label, fade) = Fading();
        fade.Play(0, 1);
        root.SetActive(false);
        Wait(0.5f);
        root.SetActive(true);
        Wait(0.05f);
        Assert.Equal(0.55f, label.Alpha, 0.01f);
    }

    [Fact]
    public void Without_a_widget_the_panel_fades()
    {
        var panel = Kit.Node("panel").With<Panel>().With<TweenAlpha>();
        panel.SetParent(root, keepPose: false);
        panel.Get<TweenAlpha>()!.Play(1, 0, 0.1f);
        Wait(0.1f);
        Assert.Equal(0, panel.Get<Panel>()!.Alpha);
    }
}
