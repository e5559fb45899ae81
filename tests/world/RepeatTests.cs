namespace Tallowmark.Tests;

public class RepeatTests
{
    /// <summary>What a fault report gives, a seed and what the player did, must be enough to see the fault again.</summary>
    [Fact]
    public void The_same_seed_and_the_same_keys_give_the_same_game_over_borders_of_cells_too()
    {
        var first = Play();
        for (int i = 0; i < 3; i++) Assert.Equal(first, Play());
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
            // Beyond the border cells are made by workers.
            csManager.tr_player.Position = csManager.mapinfo[1, 1].map!.Position + new Vector3(62, 0, 0);
            TestGame.Run(3);
            foreach (var person in Engine.Root.GetAllBelow<csHuman>(inactive: false))
                log.Add($"{Time.Frame} {person.Object.Name} {person.Object.Position} {person.this_action}");
        }
        return log;
    }
}
