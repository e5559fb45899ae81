using System.Collections;

namespace Tallowmark.Tests;

public class TimeTests
{
    readonly Sleeper sleeper;

    public TimeTests()
    {
        Engine.Reset();
        var bed = new SceneObject("bed") { Parent = Engine.Root };
        sleeper = bed.Add<Sleeper>();
    }

    /// <summary>How many frames a wait of a second takes.</summary>
    [Theory]
    [InlineData("Game_Co", 1, 0.05f, 20)]
    [InlineData("Game_Co", 0.2f, 0.05f, 100)]
    [InlineData("Real_Co", 0, 0.05f, 20)]
    [InlineData("Game_Co", 1, 3, 10)]   // a stall counts as a tenth of a second
    public void A_second_of_waiting(string wait, float scale, float frame, int frames)
    {
        Time.Keeper = () => scale;
        sleeper.Do(wait);
        for (int i = 1; i < frames; i++) Engine.Step(frame);
        Assert.Equal(["asleep"], sleeper.Told);
        Engine.Step(frame);
        Assert.Equal(["asleep", "awake"], sleeper.Told);
    }

    [Fact]
    public void One_stop_ends_all_of_a_name_and_everybody_who_waited_goes_on_once()
    {
        var first = sleeper.Do("Game_Co");
        for (int i = 0; i < 2; i++) sleeper.Do("Game_Co");
        for (int i = 0; i < 2; i++) sleeper.Do("After_Co", first);
        Engine.Step(0.1f);
        sleeper.Told.Clear();
        sleeper.Drop("Game_Co");
        for (int i = 0; i < 20; i++) Engine.Step(0.1f);
        Assert.Equal(["after", "after"], sleeper.Told);
    }

    [Fact]
    public void A_test_that_fails_ends_its_own_routine_alone()
    {
        sleeper.Do("Fail_Co");
        sleeper.Do("Game_Co");
        for (int i = 0; i < 10; i++) Engine.Step(0.1f);
        Assert.False(sleeper.Does("Fail_Co"));
        Assert.Equal(["asleep", "awake"], sleeper.Told);
    }

    [Fact]
    public void Nothing_begins_on_what_is_switched_off()
    {
        sleeper.Object.SetActive(false);
        Assert.True(sleeper.Do("Game_Co").Ended);
        sleeper.Object.SetActive(true);
        for (int i = 0; i < 20; i++) Engine.Step(0.1f);
        Assert.Empty(sleeper.Told);
    }

    sealed class Sleeper : Component
    {
        public readonly List<string> Told = [];

        public Routine Do(string name, object? argument = null) => Start(name, argument);

        public void Drop(string name) => Stop(name);

        public bool Does(string name) => Running(name);

        IEnumerator Game_Co() => Sleep(Wait.Game, 1);

        IEnumerator Real_Co() => Sleep(Wait.Real, 1);

        IEnumerator Sleep(Func<float, Wait> wait, float seconds)
        {
            Told.Add("asleep");
            yield return wait(seconds);
            Told.Add("awake");
        }

        IEnumerator After_Co(Routine other)
        {
            yield return other;
            Told.Add("after");
        }

        IEnumerator Fail_Co()
        {
            yield return Wait.Until(() => throw new InvalidOperationException("the test itself fails"));
            Told.Add("never");
        }
    }
}
