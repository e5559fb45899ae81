namespace Tallowmark.Bench;

/// <summary>One fight of a player who taps whenever a blow is done. They can't die; what it would have cost is counted.</summary>
sealed class Duel
{
    /// <summary>Seconds after which a fight is left undecided.</summary>
    const float Patience = 60;

    public float Lost, Seconds;
    public int Killed, Blows, Met;

    /// <summary>How far from each other enemies stood round the player, added up over so many looks.</summary>
    public float Apart;
    public int Looks;

    static SceneObject Player => csManager.tr_player;
    static SceneObject Map => csManager.mapinfo[1, 1].map!;

    /// <param name="seconds">How long it goes on; 0 is until the last enemy falls.</param>
    public static Duel Fight(Vector3 place, int weapon, int seed, Func<csBrain[]> appear, float seconds = 0)
    {
        Rand.Seed(seed);
        var seeds = new Random(seed);
        RandomGenerator.New = () => new Random(seeds.Next());
        CleanUp();
        Ready(place, weapon);
        Duel duel = new();
        var enemies = appear();
        while (seconds > 0 ? duel.Seconds < seconds : duel.Seconds < Patience && duel.Killed < enemies.Length) duel.Step(enemies);
        Input.Release(Key.Space);
        return duel;
    }

    static void Ready(Vector3 place, int weapon)
    {
        Player.Position = place;
        Player.LocalAngles = default;
        if (Use.GID(Use.CCDH("1").weaponslot[0])?.weaponinfo?.index != weapon) Stage.Arm(weapon);
        // Time to draw it.
        for (int i = 0; i < 120; i++)
        {
            Refresh();
            Game.Frame();
        }
    }

    void Step(csBrain[] enemies)
    {
        Seconds += 1 / 60f;
        Refresh();
        Tap();
        Game.Frame();
        CountCost();
        LookRound(enemies);
        Killed = enemies.Count(enemy => enemy.this_action == csHuman.ActionState.Dead);
    }

    /// <summary>As before the first blow, with a sound weapon and all rounds.</summary>
    static void Refresh()
    {
        var record = Use.CCDH("1");
        (record.life, record.lifewound, record.stemina, record.steminahungry) = (record.lifemax, record.lifemax, record.steminamax, record.steminamax);
        (record.mental, record.mentalhope, record.survivalexp) = (record.mentalmax, record.mentalmax, 0);
        if (Use.GID(record.weaponslot[0])?.weaponinfo is { } weapon) weapon.durathis = weapon.dura;
        foreach (var id in record.carryitem)
            if (Use.GID(id) is { useiteminfo: { type: GameData.UseItemData.Rounds } rounds }) rounds.amount = 99;
    }

    /// <summary>Five times a second.</summary>
    void Tap()
    {
        bool idle = Player.Get<csPlayer>()!.this_action == csHuman.ActionState.Idle;
        if (idle && (int)(Seconds * 60) % 12 == 0) Input.Press(Key.Space);
        else Input.Release(Key.Space);
    }

    void CountCost()
    {
        var record = Use.CCDH("1");
        Lost += record.lifemax - record.life;
        if (Use.GID(record.weaponslot[0])?.weaponinfo is not { type: not GameData.WeaponData.Gun } arm) return;
        // Every blow takes breath; only those that reach somebody wear the weapon.
        if (record.stemina <= record.steminamax - arm.us / 2) Blows++;
        if (arm.durathis < arm.dura) Met++;
    }

    void LookRound(csBrain[] enemies)
    {
        var near = enemies.Where(enemy => enemy.this_action != csHuman.ActionState.Dead).Select(enemy => enemy.Object.Position)
            .Where(place => Vector3.Distance(place, Player.Position) < 4).ToArray();
        if (near.Length < 2) return;
        Apart += near.Average(one => near.Where(other => other != one).Min(other => Vector3.Distance(one, other)));
        Looks++;
    }

    /// <summary>Somebody dead before the player, six steps away and wide awake.</summary>
    public static csZombie Enemy(int row, float angle) => (csZombie)Appear(GameData.Zombie, row, angle);

    public static csBrain Appear(int kind, int row, float angle)
    {
        var at = Player.Position + new Vector3(MathF.Sin(angle), 0, MathF.Cos(angle)) * 6;
        Map.Send(nameof(csPlace.InstanceGen), new Arrival(csPlace.Character, kind, row, 1, Map.ToLocal(at), 180));
        var enemy = Map.Need("Char").Children[^1].Get<csBrain>()!;
        enemy.AI_state = csBrain.AIState.Search;
        enemy.Object.Send("ActiveSearchDetect");
        return enemy;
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
