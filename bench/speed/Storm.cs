namespace Tallowmark.Bench;

/// <summary>A late night in the yard: all fifty have come and press against the barricade, the player fires, and nobody ever falls.</summary>
sealed class Storm : Crowd
{
    const int Late = 91, Seconds = 60;

    public Storm() : base(Key.LeftShift, Key.Space)
    {
        for (int i = 0; i < Seconds * 60; i++)
        {
            Move();
            Engine.Step(1 / 60f);
        }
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
        foreach (var person in csManager.mapinfo[1, 1].map!.Need("Char").Children)
            if (person.Get<csZombieDefence>() is { } enemy && Use.CCDH(enemy.num_mychar) is { } record) record.life = record.lifewound = record.lifemax = 1e6f;
    }
}
