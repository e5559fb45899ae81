namespace Tallowmark.Tests;

public class RepeatTests
{
    /// <summary>What a fault report gives, a seed and what the player did, must be enough to see the fault again.</summary>
    [Fact]
    public void The_same_seed_and_the_same_keys_give_the_same_game()
    {
        // What templates are made already decides about a few frames of the start.
        Play();
        Assert.Equal(Play(), Play());
    }

    static List<string> Play()
    {
        TestGame.New(seed: 7);
        TestGame.ToPlay();
        List<string> log = [];
        foreach (var key in (Key[])[Key.W, Key.D, Key.Space, Key.A])
        {
            Input.Press(key);
            TestGame.Run(3);
            Input.Release(key);
            foreach (var person in Engine.Root.GetAllBelow<csHuman>(inactive: false))
                log.Add($"{Time.Frame} {person.Object.Name} {person.Object.Position} {person.this_action}");
        }
        return log;
    }
}
