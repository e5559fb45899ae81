namespace Tallowmark.Bench;

/// <summary>Takes pictures of a street corner: <c>dotnet run --project bench -- look noon out.png</c>.</summary>
static class Look
{
    public static int Run(string[] args)
    {
        string hour = args.Length > 0 ? args[0] : "noon", file = args.Length > 1 ? args[1] : $"{hour}.png";
        if (!GameWindow.Open("look")) return 1;

        Scene(hour, people: 9);
        var clock = System.Diagnostics.Stopwatch.StartNew();
        for (int i = 0; i < 150; i++)
        {
            clock.Restart();
            GameWindow.Frame(1 / 60f);
            if (i < 5 || i % 30 == 0) Console.WriteLine($"frame {i}: {clock.Elapsed.TotalMilliseconds:F1} ms, {GameWindow.TilesDrawn} tiles");
        }
        Engine.Root.Find("World/Marks/Crate")!.Get<Renderer>()!.Outline = .06f;
        Engine.Root.Find("World/Street/House")!.Get<Renderer>()!.Material = new Material("House_Tran") { Glass = true };
        for (int i = 0; i < 40; i++) GameWindow.Frame(1 / 60f);
        GameWindow.Draw();
        GameWindow.Save(file);
        GameWindow.Close();
        return 0;
    }

    public static SceneObject Scene(string hour, int people)
    {
        var rig = Kit.Node("Rig", Kit.Node("Camera").At(Camera.Standpoint).With<Camera>());
        var player = Figure.Player(torch: hour == "night").At(0, -.2f, -1.5f).Turned(200);
        var crowd = Kit.Node("People", player);
        for (int i = 0; i < people; i++)
        {
            float angle = i * 2.4f, away = 4.2f + 13.5f * MathF.Sqrt((i + .5f) / people);
            float z = MathF.Sin(angle) * away;
            crowd.Holding(Figure.Zombie(i).At(MathF.Cos(angle) * away, MathF.Abs(z) < 5 ? -.2f : .03f, z).Turned(i * 70));
        }
        var world = Kit.Node("World", rig, Daylight.Of(hour), crowd, Street.Corner(hour is not "noon"), Marks());
        if (hour == "room")
        {
            world.Holding(Room.Make());
            crowd.LocalPosition = rig.LocalPosition = new(0, -500, 0);
        }
        world.SetParent(Engine.Root);
        return world;
    }

    /// <summary>One of each thing that the picture is not made of: outline, ring, glass, line, smoke, sparks.</summary>
    static SceneObject Marks() => Kit.Node("Marks",
        Street.Shown("Crate", kit => kit.Ink(0x8C6A48, Surface.Worn).Box(0, 0, 0, 1, .9f, 1.2f, .05f)).At(4, -.2f, 1.5f),
        Kit.Node("Ring").At(-4, 5, -1).With<Projector>(ring => ring.Size = 1.3f),
        Kit.Node("Line").With<LineStrip>(line => { line.Set(new(0, 1.8f, -2), new(-3, 1.8f, -9)); line.Color = new(1, .2f, .1f, .8f); }),
        Kit.Node("Smoke").At(7, 1, -4).Turned(0, -90).With<Particles>(smoke =>
        {
            (smoke.Look, smoke.Rate, smoke.Color, smoke.Growth) = (ParticleLook.Cloud, 14, new(.3f, .3f, .32f, .5f), 3);
            (smoke.Speed, smoke.Life, smoke.Size, smoke.Gravity) = ((1, 1.6f), (2, 3), (.8f, 1.2f), -.3f);
        }),
        Kit.Node("Sparks").At(-9, 1, 4).Turned(0, -90).With<Particles>(sparks =>
        {
            (sparks.Look, sparks.Rate, sparks.Color, sparks.Gravity, sparks.Spread) = (ParticleLook.Streak, 40, Color.Hex("FFC860"), 9, 60);
            (sparks.Speed, sparks.Life, sparks.Size) = ((3, 5), (.3f, .6f), (.05f, .08f));
        }));
}
