namespace Tallowmark.Bench;

/// <summary>
/// A late night in the yard: all fifty have come and press against the barricade, and the player fires. Nobody falls, or four
/// a second do, until six are left.
/// </summary>
sealed class Storm : Crowd
{
    const int Late = 91, Seconds = 60, Left = 6;

    readonly bool falling;
    int frame;

    public Storm(bool falling) : base(Key.LeftShift, Key.Space)
    {
        for (int i = 0; i < Seconds * 60; i++)
        {
            Move();
            Engine.Step(1 / 60f);
        }
        this.falling = falling;
    }

    public static void Begin()
    {
        csManager.obj_this.Send(nameof(csManager.DefenceInRoom), new object[] { "", "" });
        Game.Arrive();
        Use.GetDI().stage = Late;
        csManager.obj_this.Send(nameof(csManager.DefenceStart));
        Game.Arrive();
    }

    public override void Move()
    {
        Use.GIDW(GameData.Barricade).durathis = 1e6f;
        var enemies = csManager.mapinfo[1, 1].map!.Need("Char").GetAllBelow<csZombieDefence>().Where(enemy => enemy.this_action != csHuman.ActionState.Dead).ToList();
        foreach (var enemy in enemies)
            if (Use.CCDH(enemy.num_mychar) is { } record) record.life = record.lifewound = record.lifemax = 1e6f;
        if (falling && ++frame % 15 == 0 && enemies.Count > Left) enemies[0].InstanceDead("");
    }
}
