namespace Tallowmark.Bench;

/// <summary>Somebody's first minutes in the city, with bare hands: wanders about, and strikes back when struck.</summary>
sealed class Newcomer : Component
{
    const float Sight = 25;

    string first = "nobody", last = "nobody";
    float time, struck = -100, lost;

    /// <summary>Everybody alive who came near, once each.</summary>
    readonly HashSet<(string Kind, string Id)> met = [];

    public static int Measure(int seed, int seconds)
    {
        Log.Output = _ => { };
        Rand.Seed(seed);
        if (!Game.Open(window: false)) return 1;
        Game.ToPlay();
        csManager.tr_player.Add<Newcomer>().Live(new(new Random(seed)), seconds);
        return 0;
    }

    void Live(Runner legs, int seconds)
    {
        var player = Object.Get<csPlayer>()!;
        for (int frame = 0; time < seconds && player.this_action != csHuman.ActionState.Dead; frame++)
        {
            time += 1 / 60f;
            bool fights = time - struck < 4;
            if (fights) legs.LetGo();
            else legs.Steer(1 / 60f);
            if (Time.Scale == 0 && frame % 10 == 0) Input.Press(Key.Return);
            else Input.Release(Key.Return);
            if (fights && player.this_action == csHuman.ActionState.Idle && frame % 12 == 0) Input.Press(Key.Space);
            else Input.Release(Key.Space);
            Game.Frame();
            if (frame % 30 == 0) LookRound();
        }
        Console.WriteLine($"{(time < seconds ? "dead" : "alive")} after {time:F0} s; struck first by {first}, last by {last}; life lost {lost:F0}; met "
            + string.Join(", ", met.CountBy(one => one.Kind).Select(kind => $"{kind.Value} {kind.Key}")));
    }

    void LookRound()
    {
        foreach (var place in csManager.obj_fieldboss.Children)
            foreach (var person in place.Find("Char")?.Children ?? [])
                if (person.Get<csBrain>() is { } brain && brain.this_action != csHuman.ActionState.Dead && Vector3.Distance(person.Position, Object.Position) < Sight)
                    met.Add((person.Tag, brain.num_mychar));
    }

    public void AttackHit(Blow blow)
    {
        if (blow.Missed) return;
        last = $"{blow.Attacker.Tag} at {time:F0} s";
        if (lost == 0) first = last;
        lost += blow.Damage;
        struck = time;
    }
}
