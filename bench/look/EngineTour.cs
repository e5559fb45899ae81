using System.Collections;
using Tallowmark.Content;
using static Wick.UiKit;

namespace Tallowmark.Bench;

/// <summary>The engine at work in four pictures: somebody walks round a wall, a panel opens, a crate is shot at, and night falls.</summary>
sealed class EngineTour(string folder)
{
    static readonly Vector3 goal = new(1, 0, 9.5f);

    readonly SceneObject world = Look.Scene("noon", people: 0);
    readonly SceneObject walker = Figure.Player().At(-5, 0, -1).Turned(40).OnLayer(Layer.Character)
        .With<CapsuleCollider>(body => (body.Radius, body.Height, body.Center) = (.6f, 2.9f, new(0, 1.45f, 0))).With<Body>().With<Walker>();

    public static int Run(string folder)
    {
        if (!GameWindow.Open("engine")) return 1;
        Atlas.Add();
        Directory.CreateDirectory(folder);
        EngineTour tour = new(folder);
        tour.SetUp();
        tour.WalkRoundTheWall();
        tour.OpenPanel();
        tour.ShootTheCrate();
        tour.LetNightFall();
        GameWindow.Close();
        return 0;
    }

    void SetUp()
    {
        world.Need("Marks").SetActive(false);
        world.Need("People").SetActive(false);
        world.Holding(Ground(), Wall(), Crate(), Kit.Node("Paths").With<PathSystem>(paths => paths.Graphs.Add(new GridGraph(60, 60, Vector3.Zero))));
        PathSystem.Current!.Scan();
        world.Holding(walker);
    }

    void WalkRoundTheWall()
    {
        Frames(110);
        Save("1-walk");
        for (int i = 0; i < 900 && Vector3.Distance(walker.Position, goal) > .5f; i++) Frames(1);
    }

    void OpenPanel()
    {
        var panel = Panel();
        panel.Parent = Engine.Root;
        Frames(50);
        Save("2-panel");
        panel.Destroy();
    }

    void ShootTheCrate()
    {
        var crate = world.Need("Crate");
        walker.LookAt(crate.Position with { Y = walker.Position.Y });
        walker.Get<Walker>()!.Shoot(crate);
        Frames(8);
        Save("3-shot");
    }

    void LetNightFall()
    {
        var sun = world.Need<Light>("Daylight/LightSys/Light_Sun");
        for (float hour = 13; hour < 22; hour += .15f)
        {
            Daylight.Set(sun, hour);
            Frames(2);
        }
        foreach (var lamp in world.Need("Street").Children.Where(thing => thing.Name == "Lamp")) lamp.Holding(Street.LampLight());
        GameWindow.ForgetPicture();
        Frames(60);
        Save("4-night");
    }

    void Save(string name)
    {
        GameWindow.Draw();
        GameWindow.Save(Path.Combine(folder, name + ".png"));
    }

    static void Frames(int count)
    {
        for (int i = 0; i < count; i++) GameWindow.Frame(1 / 60f);
    }

    static SceneObject Ground() => Kit.Node("Floor").At(0, -.5f).OnLayer(Layer.Ground).With<BoxCollider>(box => box.Size = new(120, 1, 120));

    static SceneObject Wall() =>
        Street.Shown("Wall", kit =>
        {
            for (int row = 0; row < 6; row++)
                for (int i = -4; i < 4; i++) kit.Ink(0x97604A).Box(i + .5f + row % 2 * .4f, row * .5f, 0, .96f, .46f, .8f, .04f);
        }).At(-2, 0, 4).OnLayer(Layer.Wall).With<BoxCollider>(box => (box.Size, box.Center) = (new(8.5f, 3, 1), new(0, 1.5f, 0)));

    static SceneObject Crate() =>
        Street.Shown("Crate", kit => kit.Ink(0x8C6A48, Surface.Worn).Box(0, 0, 0, 1.4f, 1.3f, 1.4f, .05f)).At(7.5f, 0, 6.6f).OnLayer(Layer.Usable)
            .With<BoxCollider>(box => (box.Size, box.Center) = (new(1.4f, 1.3f, 1.4f), new(0, .65f, 0)));

    static SceneObject Panel() =>
        Kit.Node("UI").At(0, 100).Holding(Kit.Node("Root",
            Sprite("Sprite_Back", "panel", size: (420, 360)),
            Label("Label_Name", "A car that will never start", at: (0, 140), size: 22),
            Holder("Holder", at: (0, -20), size: 200).Holding(Street.Shown("Car", Street.Car).Sized(.13f)).With<Turning>()
        ).Sized(1 / 360f).With<Canvas>());

    class Turning : Component
    {
        protected override void Frame() => Object.LocalAngles += new Vector3(0, 60 * Time.Delta, 0);
    }

    class Walker : Agent
    {
        protected override void Frame()
        {
            Target = goal;
            Speed = 3;
            var way = VelocityToward(Object.Position);
            Object.Get<Body>()!.MoveBy(way * Time.Delta);
            TurnToward(way);
            Object.Get<Animator>()!.SetInt("MovingState", way == Vector3.Zero ? 0 : 1);
        }

        public void Shoot(SceneObject target)
        {
            var muzzle = Object.Position + new Vector3(0, 2, 0) + Object.Forward;
            if (Physics.Ray(muzzle, Vector3.Normalize(target.Position + new Vector3(0, .7f, 0) - muzzle), 30, Layer.Mask(Layer.Usable), out var hit)) Start(Shot(muzzle, hit));
        }

        static IEnumerator Shot(Vector3 muzzle, Hit hit)
        {
            var splinters = Kit.Node("Splinters").At(hit.Point).With<Particles>(chips =>
            {
                (chips.Look, chips.Burst, chips.Rate, chips.Spread, chips.Gravity) = (ParticleLook.Chip, 24, 0, 80, 9);
                (chips.Speed, chips.Life, chips.Size, chips.Color) = ((2, 6), (.5f, 1), (.08f, .2f), Color.Hex("C99A66"));
            }).With<LineStrip>(streak => (streak.Width, streak.Color) = (.08f, Color.Hex("FFE0A0")));
            splinters.Get<LineStrip>()!.Set(muzzle, hit.Point);
            splinters.Parent = Engine.Root;
            splinters.LookAt(muzzle);
            yield return Wait.Game(1);
            splinters.Destroy();
        }
    }
}
