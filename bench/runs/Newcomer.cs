namespace Tallowmark.Bench;

/// <summary>
/// Somebody's first minutes in the city, with bare hands: meets one of the dead and fights, meets two and runs, then wanders
/// about, and strikes back when struck.
/// </summary>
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
        Console.Write($"{Meet(1, runs: false):F0} life left after one, {Meet(2, runs: true):F0} after two; ");
        csManager.tr_player.Add<Newcomer>().Live(new(new Random(seed)), seconds);
        return 0;
    }

    /// <summary>Before the player, on the crossing. Afterwards the player is as before.</summary>
    /// <returns>Life out of 100 after the fight, or after ten seconds of running.</returns>
    static float Meet(int dead, bool runs)
    {
        var player = csManager.tr_player;
        var record = Use.CCDH("1");
        var (place, full) = (player.Position, record.lifemax);
        (record.life, record.lifewound) = (full, full);
        player.LocalAngles = new(0, 180, 0);
        var enemies = Enumerable.Range(0, dead).Select(i => Duel.Enemy(Rand.Range(1, 9), i * .6f)).ToArray();
        if (runs) GameData.num_contralstate = 3;
        for (int frame = 0; frame < (runs ? 600 : 3600) && record.life > 0 && (runs || enemies[0].this_action != csHuman.ActionState.Dead); frame++)
        {
            // Northward, the enemies come from the south.
            if (runs) Input.Press(Key.W);
            if (runs) Input.Press(Key.A);
            if (!runs && frame % 12 == 0 && player.Get<csPlayer>()!.this_action == csHuman.ActionState.Idle) Input.Press(Key.Space);
            else Input.Release(Key.Space);
            Game.Frame();
        }
        foreach (var key in (ReadOnlySpan<Key>)[Key.W, Key.A, Key.Space]) Input.Release(key);
        float left = 100 * record.life / full;
        foreach (var enemy in enemies)
        {
            Use.CCDD(enemy.num_mychar);
            enemy.ReturnBank();
        }
        player.Position = place;
        (record.life, record.lifewound, record.stemina, GameData.num_contralstate) = (full, full, record.steminahungry, 2);
        return left;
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
