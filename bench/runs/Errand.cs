namespace Tallowmark.Bench;

/// <summary>
/// The way of a task, along the streets, by somebody who has what the story has brought them: runs, stands and fires when somebody
/// comes close, binds wounds, and gets their breath back when nobody is near.
/// </summary>
sealed class Errand
{
    const float Near = 9, Far = 30, Patience = 6;
    const int Bandage = 6;

    /// <summary>From where to where, the level, a weapon for the hand, a gun, its rounds and how many.</summary>
    static readonly Dictionary<int, (string From, string To, int Level, int Blade, int Gun, int Rounds, int Count)> tasks = new()
    {
        [3] = ("150024150027", "150030150028", 4, 4, 15, 1, 40),
        [5] = ("150031150026", "150036150028", 7, 4, 15, 1, 40),
        [6] = ("150036150028", "150032150028", 8, 4, 15, 1, 40),
        [7] = ("150032150028", "150032150032", 9, 4, 15, 1, 40),
        [8] = ("150032150032", "150036150032", 10, 4, 15, 1, 40),
        [11] = ("150036150032", "150032150033", 11, 10, 16, 2, 50),
    };

    static SceneObject Player => csManager.tr_player;
    static GameData.HumanData Record => Use.CCDH("1");

    readonly Dictionary<string, int> steps;
    readonly Runner legs;
    readonly HashSet<string> met = [], killed = [];
    float time, lost, before, began;
    int dead;
    bool resting, emptied;

    public static int Measure(int task, int seed)
    {
        var plan = tasks[task];
        Log.Output = _ => { };
        Rand.Seed(seed);
        if (!Game.Open(window: false)) return 1;
        Game.ToPlay();
        GameData.MissionInit(501000 + task);
        Equip(plan.Level, plan.Blade, plan.Gun, plan.Rounds, plan.Count);
        Game.Travel(plan.From);
        new Errand(plan.To, seed).Go(plan.Rounds);
        return 0;
    }

    static void Equip(int level, int blade, int gun, int rounds, int count)
    {
        var player = Player.Get<csPlayer>()!;
        while (Record.survivallevel < level) player.GetExp(Record.survivalexpnext - Record.survivalexp + 1);
        Record.state_fitness += level;
        Record.state_strength += level;
        Record.StateChange(1, 0);
        player.InputQuickWeaponIn((0, Item(1, gun)));
        player.InputQuickWeaponIn((1, Item(1, blade)));
        Record.carryitem.AddRange([Item(2, rounds, count), Item(2, Bandage, 4)]);
        Record.life = Record.lifewound = Record.lifemax;

        static string Item(int kind, int row, int amount = 1) => GameData.NewItem(kind, new(), new(), row, amount);
    }

    Errand(string goal, int seed)
    {
        steps = CityWays.From(goal);
        legs = new(new Random(seed), Way);
        before = Record.life;
    }

    static string Here => csManager.CentreId;

    /// <summary>To the next cell; round a corner by the crossing.</summary>
    Vector3 Way()
    {
        Vector3[] sides = [Vector3.UnitZ, Vector3.UnitX, -Vector3.UnitZ, -Vector3.UnitX];
        var on = sides[Enumerable.Range(0, 4).Where(side => CityWays.IsWay(Here, side)).MinBy(side => steps.GetValueOrDefault(CityWays.Beyond(Here, side), 1000))];
        var off = (Player.Position - csManager.mapinfo[1, 1].map!.Position) * new Vector3(on.Z, 0, on.X);
        return MathF.Abs(off.X) + MathF.Abs(off.Z) < 11 ? on : -Vector3.Normalize(off with { Y = 0 });
    }

    void Go(int rounds)
    {
        var player = Player.Get<csPlayer>()!;
        int had = Left(rounds);
        for (int frame = 0; time < 400 && player.this_action != csHuman.ActionState.Dead && steps[Here] > 0; frame++)
        {
            time += 1 / 60f;
            if (Time.Scale == 0 && frame % 10 == 0) Input.Press(Key.Return);
            else Input.Release(Key.Return);
            float enemy = Nearest();
            // Who can't be hit for so long stands behind a wall.
            if (enemy > Near || killed.Count > dead || Record.life < before) (dead, began) = (killed.Count, time);
            bool fights = enemy < Near && time - began < Patience;
            if (time - began > 2 * Patience) began = time;
            resting = enemy > Far && Record.stemina < (resting ? .9f : .3f) * Record.steminahungry;
            if (fights || resting) legs.Stop();
            else legs.Steer(1 / 60f);
            if (fights && player.this_action == csHuman.ActionState.Idle && frame % 12 == 0) Input.Press(Key.Space);
            else Input.Release(Key.Space);
            if (frame % 60 == 0) GameData.num_contralstate = 3;
            if (frame % 60 == 0 && !emptied && Left(rounds) == 0 && Use.GID(Record.weaponslot[0])?.weaponinfo?.maginammo == 0)
            {
                emptied = true;
                Input.Press(Key.Q);
            }
            else Input.Release(Key.Q);
            if (frame % 60 == 0 && Record.life < .5f * Record.lifemax && Record.carryitem.Find(id => Use.GID(id)?.useiteminfo?.index == Bandage) is { } bandage)
                Player.Send("InputUse", bandage);
            Game.Frame();
            if (Record.life < before) lost += before - Record.life;
            before = Record.life;
        }
        Console.WriteLine($"{(player.this_action == csHuman.ActionState.Dead ? "dead" : steps[Here] == 0 ? "there" : "late")} after {time:F0} s, {steps[Here]} cells left; life lost {100 * lost / Record.lifemax:F0} %, left {100 * Record.life / Record.lifemax:F0} %; "
            + $"{had - Left(rounds)} rounds, {4 - Left(Bandage)} bandages; met {met.Count}, killed {killed.Count}");
    }

    static int Left(int row) => Record.carryitem.Sum(id => Use.GID(id)?.useiteminfo is { } item && item.index == row ? item.amount : 0);

    /// <summary>How far away the next enemy stands.</summary>
    float Nearest()
    {
        float near = 1000;
        foreach (var place in csManager.obj_fieldboss.Children)
            foreach (var person in place.Find("Char")?.Children ?? [])
                if (person.Active && person.Get<csBrain>() is { } brain and (csZombie or csOutlaw))
                {
                    float distance = Vector3.Distance(person.Position, Player.Position);
                    if (distance > Far) continue;
                    if (brain.this_action != csHuman.ActionState.Dead)
                    {
                        met.Add(brain.num_mychar);
                        near = MathF.Min(near, distance);
                    }
                    else if (met.Contains(brain.num_mychar)) killed.Add(brain.num_mychar);
                }
        return near;
    }
}
