using static Master.GameData;

namespace Tallowmark.Bench;

/// <summary>
/// The player runs east through the city, with 20 people on the screen and 20 more around it. They do as they please,
/// mostly fight, and live on; who stays behind comes back in front.
/// </summary>
class Crowd
{
    const int Half = 20;

    /// <summary>Units in a frame, about as fast as one runs.</summary>
    const float Pace = 7 / 60f;

    /// <summary>Whoever is farther away than this falls asleep soon.</summary>
    const float Near = 38;

    static readonly int[] kinds = [Zombie, Zombie, Survivor, Zombie, Zombie, Outlaw, Zombie, Zombie, Soldier, Zombie];

    readonly SceneObject?[] members = new SceneObject?[2 * Half];

    /// <summary>Where the player should be: a wreck would stop somebody who only presses a key.</summary>
    Vector3 place = csManager.mapinfo[1, 1].map!.Position;

    /// <summary>The player goes up and right on the screen.</summary>
    public Crowd() : this(Key.W, Key.D) { }

    protected Crowd(params Key[] held) => Array.ForEach(held, Input.Press);

    static SceneObject Player => csManager.tr_player;

    /// <summary>How many can be seen, and how many are awake: the player and whoever lives here anyway count, too.</summary>
    public (int Seen, int Around) Count()
    {
        var (seen, around) = (0, 0);
        foreach (var person in Engine.Root.GetAllBelow<csHuman>())
        {
            if (Vector3.Distance(person.Object.Position, Player.Position) < 40) around++;
            if (IsSeen(person.Object.Position)) seen++;
        }
        return (seen, around);
    }

    /// <summary>Before each frame.</summary>
    public virtual void Move()
    {
        place.X += Pace;
        Player.Position = place with { Y = Player.Position.Y };
        Keep(Player);
        for (int i = 0; i < members.Length; i++)
        {
            bool seen = i < Half;
            if (members[i] is { Active: true } member && Keep(member))
            {
                bool stays = seen ? IsSeen(member.Position) : !IsSeen(member.Position) && Vector3.Distance(member.Position, Player.Position) < Near;
                if (!stays && FindSpot(seen) is { } spot) member.Position = spot;
            }
            else if (FindSpot(seen) is { } spot) members[i] = New(kinds[i % kinds.Length], spot);
        }
    }

    static SceneObject New(int kind, Vector3 spot)
    {
        var cell = csManager.mapinfo[1, 1].map!;
        cell.Send(nameof(csPlace.InstanceGen), new Arrival(csPlace.Character, kind, 0, 1, cell.ToLocal(spot)));
        return cell.Need("Char").Children[^1];
    }

    /// <summary>Heals somebody; false when a single blow was too much.</summary>
    static bool Keep(SceneObject person)
    {
        if (person.Get<csHuman>() is not { this_action: not csHuman.ActionState.Dead } somebody || Use.CCD(somebody.num_mychar) == null) return false;
        var record = Use.CCDH(somebody.num_mychar);
        (record.life, record.lifewound, record.stemina) = (record.lifemax, record.lifemax, record.steminamax);
        return true;
    }

    /// <summary>Free ground on the screen or beside it; null when a few tries found none.</summary>
    static Vector3? FindSpot(bool seen)
    {
        for (int i = 0; i < 20; i++)
        {
            var place = Player.Position + new Vector3(Rand.Range(-Near, Near), 0, Rand.Range(-Near, Near));
            if (IsSeen(place) == seen && csManager.FreeGround(place + new Vector3(0, 60, 0), 80, room: 1) is { } spot) return spot;
        }
        return null;
    }

    static bool IsSeen(Vector3 place) => Camera.Main!.Sees(place, 0);
}
