using static Master.GameData;

namespace Tallowmark.Bench;

/// <summary>Who is on the screen, and whether it is wise to meet them.</summary>
sealed partial class Life
{
    static readonly int houses = Layer.Mask(Layer.Wall, Layer.Building);

    static readonly Vector3 eyes = new(0, 2.5f, 0);

    /// <summary>Who couldn't be hit for a while stands behind a wall: until when nobody minds them.</summary>
    readonly Dictionary<csBrain, float> ignored = [];

    static float Away(Component somebody) => Flat(somebody.Object.Position, Player.Position);

    /// <summary>The world is another one after a death.</summary>
    void Forget()
    {
        ignored.Clear();
        shunned.Clear();
        dangers.Clear();
        seen.Clear();
        asked.Clear();
    }

    static float Flat(Vector3 a, Vector3 b) => new Vector2(a.X - b.X, a.Z - b.Z).Length();

    static bool Hunts(csBrain who) => csManager.Hunters.ContainsKey(who.Object);

    /// <summary>Those who mean harm, the nearest first. Rooms are shown with low walls, but houses hide who is behind them.</summary>
    List<csBrain> Enemies() =>
        [.. (House != null ? [House] : csManager.obj_fieldboss.Children.AsEnumerable()).SelectMany(place => place.Find("Char")?.Children ?? [])
            .Select(person => person.Active ? person.Get<csBrain>() : null).OfType<csBrain>()
            .Where(who => who.this_action != csHuman.ActionState.Dead && (who is csZombie or csOutlaw || Hunts(who)) && Sees(who) && !(ignored.GetValueOrDefault(who) > Clock && Away(who) > 3))
            .OrderBy(Away)];

    static bool Sees(csBrain who)
    {
        var way = who.Object.Position - Player.Position;
        return csManager.camera_game.Sees(who.Object.Position, 0) && (House != null || !Physics.Ray(Player.Position + eyes, way, way.Length(), houses, out _));
    }

    static string KindOf(csBrain who) => who switch
    {
        csOutlaw => "outlaw",
        not csZombie => "others",
        _ => Use.CCD(who.num_mychar)?.humaninfo.lowtype switch { HumanData.Bomber => "burster", HumanData.Giant => "giant", HumanData.Spitter => "spitter", _ => "dead" },
    };

    /// <summary>What part of a life somebody careful expects to lose to them.</summary>
    static float Cost(csBrain who) => (KindOf(who), Rounds > 7) switch
    {
        ("dead", true) => .05f,
        ("dead", false) => .1f,
        ("spitter", true) => .07f,
        ("spitter", false) => .15f,
        ("burster", true) => .1f,
        ("burster", false) => .25f,
        ("giant", true) => .3f,
        ("giant", false) => .6f,
        (_, true) => .25f,
        _ => InHand?.type == WeaponData.Hands ? .7f : .45f,
    };

    /// <summary>There is life enough for all who would join the fight.</summary>
    static bool CanBeat(List<csBrain> enemies) => enemies.Where(who => Hunts(who) || Away(who) < 14).Sum(Cost) < Record.life / Record.lifemax - .1f;
}
