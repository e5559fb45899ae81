namespace Tallowmark.Bench;

/// <summary>
/// What weapons are worth: a player of the first level against one, two and four of the dead, who taps whenever an enemy is
/// done, and of several levels against one outlaw. The player can't die; what the fight would have cost is counted.
/// </summary>
sealed class Duel
{
    /// <summary>Seconds after which a fight is left undecided.</summary>
    const float Patience = 60;

    static readonly int[] weapons = [28, 1, 7, 14, 15, 22, 24], levels = [1, 13, 22, 32, 44];

    static SceneObject Player => csManager.tr_player;
    static SceneObject Map => csManager.mapinfo[1, 1].map!;

    /// <param name="rows">Weapons, by commas; 28 is bare hands.</param>
    /// <param name="seconds">How long each fight goes on; 0 is until the last one falls.</param>
    public static int Measure(int fights, string? rows, float seconds)
    {
        if (!Game.Open(window: false)) return 1;
        var place = Begin();
        Console.WriteLine("weapon                   dead   life lost    killed   seconds   lost 50   blows met   enemies apart");
        foreach (int weapon in rows?.Split(',').Select(int.Parse) ?? weapons)
            foreach (int dead in (int[])[1, 2, 4])
            {
                List<Duel> all = [];
                for (int i = 0; i < fights; i++)
                {
                    int seed = 1000 * dead + i;
                    all.Add(new(place, weapon, seconds, seed, () => [.. Enumerable.Range(0, dead).Select(i => Enemy(1 + (seed + i) % 8, (i - (dead - 1) / 2f) * .6f))]));
                }
                float mean = all.Average(duel => duel.lost), spread = MathF.Sqrt(all.Average(duel => (duel.lost - mean) * (duel.lost - mean)) / fights);
                Console.WriteLine($"{Use.GetLocal(BaseData.WeaponData[weapon].name),-24} {dead}   {mean,5:F1} ±{spread,4:F1}   {all.Average(duel => duel.killed),6:F2}   {all.Average(duel => duel.time),6:F1}   {all.Count(duel => duel.lost >= 50),3} of {fights}"
                    + (all.Exists(duel => duel.met > 0) ? $"   {100 * all.Sum(duel => duel.met) / all.Sum(duel => duel.blows),4} %" : "        ")
                    + (dead > 1 ? $"   {all.Sum(duel => duel.apart) / MathF.Max(all.Sum(duel => duel.pairs), 1):F2}" : ""));
            }
        return 0;
    }

    /// <summary>What one outlaw costs, in per cent of a life.</summary>
    public static int Outlaws(int fights, string? rows)
    {
        if (!Game.Open(window: false)) return 1;
        var place = Begin();
        Console.WriteLine($"{"level",-24}{string.Join("", levels.Select(level => $"{level,6}  "))}");
        foreach (int weapon in rows?.Split(',').Select(int.Parse) ?? [10, 15, 16])
        {
            Console.Write($"{Use.GetLocal(BaseData.WeaponData[weapon].name),-24}");
            foreach (int level in levels)
            {
                Grow(level);
                float lost = Enumerable.Range(0, fights).Average(i => new Duel(place, weapon, 0, seed: i, () => [Appear(GameData.Outlaw, 0, 0)]).lost);
                Console.Write($"{100 * lost / Use.CCDH("1").lifemax,6:F0} %");
            }
            Console.WriteLine();
        }
        return 0;
    }

    /// <summary>The middle of a street, and rounds for every gun.</summary>
    static Vector3 Begin()
    {
        Game.ToPlay();
        Game.Travel("150025150028");
        // Nobody learns from it, or the last fight would be an easier one.
        foreach (var deed in BaseData.AchievementList.Values) deed.maxlevel = 0;
        for (int row = 1; row <= 5; row++) Use.CCDH("1").carryitem.Add(GameData.NewItem(GameData.UseItem, row, 99));
        return Map.Position with { Y = Player.Position.Y };
    }

    /// <summary>Half of what was learnt made the player tougher, half stronger.</summary>
    static void Grow(int level)
    {
        var me = Use.CCDH("1");
        me.survivallevel = level;
        me.StateResetAll();
        (me.AHD.state_fitnessadd, me.AHD.state_strengthadd) = (me.state_add / 2, me.state_add - me.state_add / 2);
        me.StateUp();
    }

    float lost, time, apart;
    int killed, blows, met, pairs;

    Duel(Vector3 place, int weapon, float seconds, int seed, Func<csBrain[]> appear)
    {
        Rand.Seed(seed);
        var seeds = new Random(seed);
        RandomGenerator.New = () => new Random(seeds.Next());
        CleanUp();
        Player.Position = place;
        Player.LocalAngles = default;
        if (Use.GID(Use.CCDH("1").weaponslot[0])?.weaponinfo?.index != weapon) Stage.Arm(weapon);
        // Time to draw it.
        while (time < 2) Step(taps: false);
        var enemies = appear();
        (lost, time) = (0, 0);
        while (time < (seconds > 0 ? seconds : Patience) && (seconds > 0 || killed < enemies.Length))
        {
            Step(taps: true);
            Measure(enemies);
            killed = enemies.Count(enemy => enemy.this_action == csHuman.ActionState.Dead);
        }
    }

    /// <summary>How far from each other they stand round the player.</summary>
    void Measure(csBrain[] enemies)
    {
        var here = enemies.Where(enemy => enemy.this_action != csHuman.ActionState.Dead && Vector3.Distance(enemy.Object.Position, Player.Position) < 4).Select(enemy => enemy.Object.Position).ToArray();
        if (here.Length < 2) return;
        apart += here.Average(one => here.Where(other => other != one).Min(other => Vector3.Distance(one, other)));
        pairs++;
    }

    /// <summary>Somebody dead before the player, six steps away and wide awake.</summary>
    public static csZombie Enemy(int row, float angle) => (csZombie)Appear(GameData.Zombie, row, angle);

    static csBrain Appear(int kind, int row, float angle)
    {
        var at = Player.Position + new Vector3(MathF.Sin(angle), 0, MathF.Cos(angle)) * 6;
        Map.Send(nameof(csPlace.InstanceGen), new Arrival(csPlace.Character, kind, row, 1, Map.ToLocal(at), 180));
        var enemy = Map.Need("Char").Children[^1].Get<csBrain>()!;
        enemy.AI_state = csBrain.AIState.Search;
        enemy.Object.Send("ActiveSearchDetect");
        return enemy;
    }

    void Step(bool taps)
    {
        time += 1 / 60f;
        var record = Use.CCDH("1");
        (record.life, record.lifewound, record.stemina, record.steminahungry, record.survivalexp) = (record.lifemax, record.lifemax, record.steminamax, record.steminamax, 0);
        record.mental = record.mentalhope = record.mentalmax;
        if (Use.GID(record.weaponslot[0])?.weaponinfo is { } weapon) weapon.durathis = weapon.dura;
        foreach (var id in record.carryitem)
            if (Use.GID(id) is { useiteminfo: { type: GameData.UseItemData.Rounds } rounds }) rounds.amount = 99;
        bool idle = Player.Get<csPlayer>()!.this_action == csHuman.ActionState.Idle;
        if (taps && idle && (int)(time * 60) % 12 == 0) Input.Press(Key.Space);
        else Input.Release(Key.Space);
        Game.Frame();
        lost += record.lifemax - record.life;
        if (Use.GID(record.weaponslot[0])?.weaponinfo is not { type: not GameData.WeaponData.Gun } arm) return;
        // Every blow takes breath; only those that reach somebody wear the weapon.
        if (record.stemina <= record.steminamax - arm.us / 2) blows++;
        if (arm.durathis < arm.dura) met++;
    }

    /// <summary>The street as it was: nobody there, and nobody's body.</summary>
    static void CleanUp()
    {
        Use.CCDH("1").buff.Clear();
        foreach (var place in csManager.obj_fieldboss.Children)
        {
            foreach (var person in place.Find("Char")?.Children.ToArray() ?? [])
                if (person.Get<csBrain>() is { } brain)
                {
                    Use.CCDD(brain.num_mychar);
                    brain.ReturnBank();
                }
            foreach (var thing in place.Find("Obj")?.Children.ToArray() ?? [])
                if (thing.Get<csActveObj>() is { } box && Use.GID(box.num_myitem) is { activeinfo.index: csPlace.Corpse }) box.ReturnBank();
            foreach (var effect in place.Find("Eff")?.Children.ToArray() ?? []) csBank.Give(effect.Name, effect);
        }
    }
}
