using static Wick.Kit;

namespace Tallowmark.Tests;

public class AudioTests
{
    const float Frame = 1 / 60f;

    readonly AudioSource source;
    readonly SceneObject ear;

    public AudioTests()
    {
        Engine.Reset();
        var bell = Node("Bell").With<AudioSource>(source => source.Clip = new("bell", .5f));
        ear = Node("Ear").With<Listener>();
        bell.Parent = ear.Parent = Engine.Root;
        source = bell.Get<AudioSource>()!;
    }

    /// <summary>Nobody hears it here, and still a clip takes its time, even while the game stands still.</summary>
    [Theory]
    [InlineData(.4f, 1, false, true)]
    [InlineData(.6f, 1, false, false)]
    [InlineData(.6f, .5f, false, true)]
    [InlineData(5, 0, false, true)]
    [InlineData(5, 1, true, true)]
    public void A_silent_clip_takes_its_time(float seconds, float pitch, bool loop, bool playing)
    {
        (source.Pitch, source.Loop, source.Volume, Time.Keeper) = (pitch, loop, 0, () => 0);
        source.Play();
        for (float time = 0; time < seconds; time += Frame) Engine.Step(Frame);
        Assert.Equal(playing, source.Playing);
    }

    [Fact]
    public void A_paused_clip_goes_on_and_a_stopped_one_begins_again()
    {
        source.Play();
        for (int i = 0; i < 12; i++) Engine.Step(Frame);
        source.Pause();
        Engine.Step(Frame);
        Assert.False(source.Playing);
        source.Play();
        Assert.Equal(.2f, source.Position, .001f);
        source.Stop();
        source.Play();
        Assert.Equal(0, source.Position);
    }

    [Theory]
    [InlineData(3, .8f)]
    [InlineData(22.5f, .2f)]
    [InlineData(50, 0)]
    public void What_is_far_off_is_quiet(float distance, float heard)
    {
        (source.Volume, source.Spatial) = (.8f, 1);
        ear.Position = new(0, 0, distance);
        Assert.Equal(heard, source.Heard, .001f);
        source.Spatial = 0;
        Assert.Equal(.8f, source.Heard);
    }
}
