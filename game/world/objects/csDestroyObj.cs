using System.Collections;
using static Master.BuildingType;

namespace Tallowmark;

/// <summary>
/// A heap in front of a place of the story. A bomb throws its pieces about, and behind it there is a way in. The one at the
/// city hall bursts from within, and no bomb moves it.
/// </summary>
public class csDestroyObj : Component
{
    const int CityHall = 2, Pieces = 14;

    /// <summary>The cell that it stands in, what is remembered once it is gone, what comes out of it, and where and how fast its pieces fly.</summary>
    sealed record Heap(string Cell, string Flag, Arrival[] Behind, Vector2 X, Vector2 Z, float Speed);

    static readonly Heap[] heaps =
    [
        null!,
        new("150037150038", "BunkerOpen", [Door(StoryPlace, Site.Bunker, new(-29.8f, 0, 29.8f), 135)], new(-0.9f, -0.1f), new(-0.9f, -0.1f), 30),
        new("150040150040", "CityHallOpen",
            [
                new(csPlace.Character, GameData.Zombie, GameData.HumanData.Guardian, 1, new(-25.15f, 0.5f, -25.32f)),
                Door(StoryPlace, Site.CityHall, new(-25.15f, 1.5f, -27.22f), 0),
            ],
            new(-0.7f, 0.7f), new(-0.8f, -0.4f), 25),
        new("150045150035", "Tunnel", [Door(StoryHouse, Site.WorksTunnel, new(1.6f, -0.2f, 33.77f), 0)], new(-0.8f, 0.8f), new(-0.8f, -0.2f), 30),
    ];

    static Arrival Door(int type, int building, Vector3 place, float yaw) => new(csPlace.Item, GameData.Door, type, building, place, yaw);

    int num_destory;
    SphereCollider col_this;
    readonly SceneObject[] pieces = new SceneObject[Pieces];
    readonly Vector3[] rest = new Vector3[Pieces], turns = new Vector3[Pieces];

    /// <summary>Whether a heap of this kind belongs into the cell, and nobody has blown it up.</summary>
    public static bool StandsIn(string cell, int kind) => heaps.ElementAtOrDefault(kind) is { } heap && heap.Cell == cell && !Use.isMBOpen(heap.Flag);

    protected override void Created()
    {
        col_this = Object.Get<SphereCollider>()!;
        for (int i = 0; i < Pieces; i++)
        {
            pieces[i] = Object.Need("Obj_1/Box_" + i);
            (rest[i], turns[i]) = (pieces[i].LocalPosition, pieces[i].LocalAngles);
        }
    }

    public void SetActive(int kind)
    {
        num_destory = kind;
        // Bombs find it by this.
        col_this.Enabled = kind != CityHall;
        for (int i = 0; i < Pieces; i++)
        {
            (pieces[i].LocalPosition, pieces[i].LocalAngles, pieces[i].Layer) = (rest[i], turns[i], Layer.Wall);
            pieces[i].Get<Body>()!.Kinematic = true;
            Show(pieces[i], true);
        }
    }

    static void Show(SceneObject piece, bool on) => piece.Get<Renderer>()!.Enabled = piece.Get<BoxCollider>()!.Enabled = on;

    public void DestoryObj()
    {
        if (!Running(nameof(DestoryObj_Co))) Start(nameof(DestoryObj_Co));
    }

    IEnumerator DestoryObj_Co()
    {
        var heap = heaps[num_destory];
        col_this.Enabled = false;
        if (num_destory == CityHall)
        {
            csBank.ShowEffect("Bomb_1", Object.Position);
            csBank.ShowEffect("Bomb_3", Object.Position);
            new Cue("House_4", Object).Play();
        }
        foreach (var piece in pieces) Throw(piece, heap);
        Open(heap);

        if (num_destory == CityHall) yield return Wait.Game(7);
        else
        {
            yield return Wait.Game(1);
            new Cue("Bomb_3", Object).Play();
            yield return Wait.Game(6);
        }
        foreach (var piece in pieces)
        {
            Show(piece, false);
            yield return Wait.Game(0.3f);
        }
        csBank.Give("DestoryObj", Object);
    }

    static void Throw(SceneObject piece, Heap heap)
    {
        piece.Layer = Layer.Piece;
        var body = piece.Get<Body>()!;
        body.Kinematic = false;
        Vector3 way = new(Rand.Range(heap.X.X, heap.X.Y), Rand.Range(0.7f, 0.85f), Rand.Range(heap.Z.X, heap.Z.Y));
        body.Velocity = way * heap.Speed * Rand.Range(0.75f, 1.15f);
        // A short push at the side of a heavy thing.
        body.Spin = new Vector3(Rand.Range(-1f, 1), Rand.Range(-1f, 1), Rand.Range(-1f, 1)) * Rand.Range(20f, 40) * 0.1f;
    }

    /// <summary>Only when the way in stands there is the heap gone for good.</summary>
    static void Open(Heap heap)
    {
        if (csManager.LiveCell(heap.Cell) is not { } cell) return;
        foreach (var order in heap.Behind) cell.Send(nameof(csPlace.InstanceGen), order);
        Use.MBOpen(heap.Flag);
        csManager.obj_pathsys.Send(nameof(csGraphUpdater.StartScanActive), false);
    }
}
