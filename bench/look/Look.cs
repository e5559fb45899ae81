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
        GameWindow.Draw();
        GameWindow.Save(file);
        GameWindow.Close();
        return 0;
    }

    public static SceneObject Scene(string hour, int people)
    {
        bool night = hour == "night", rain = hour == "rain";
        var camera = Kit.Node("Camera").At(-35, 51, -35).With<Camera>();
        var rig = Kit.Node("Rig", camera);
        var sun = Kit.Node("Light_Sun").With<Light>(light => (light.Kind, light.Shadows) = (LightKind.Sun, true));
        sun.LocalAngles = new(hour == "dusk" ? 158 : 105, -30, 0);
        if (hour == "dusk") sun.Get<Light>()!.Color = new(1, .8f, .65f);
        if (rain) sun.Get<Light>()!.Intensity = .35f;
        if (night) sun.SetActive(false);
        if (night) Display.Sky = new(.4f, .4f, .52f);
        var lights = Kit.Node("LightSys", sun).Turned(-170, 10, -35);

        var player = Figure.Player().At(0, -.2f, -1.5f).Turned(200);
        if (night) player.Holding(Kit.Node("Spot").At(0, 2, 1).Turned(0, 8).With<Light>(light => (light.Kind, light.Range, light.Angle, light.Intensity) = (LightKind.Spot, 8, 95, 3)));
        var crowd = Kit.Node("People", player);
        for (int i = 0; i < people; i++)
        {
            float angle = i * 2.4f, away = 4.2f + 13.5f * MathF.Sqrt((i + .5f) / people);
            float z = MathF.Sin(angle) * away;
            crowd.Holding(Figure.Zombie(i).At(MathF.Cos(angle) * away, MathF.Abs(z) < 5 ? -.2f : .03f, z).Turned(i * 70));
        }
        var world = Kit.Node("World", rig, lights, crowd, Street.Corner(hour is not "noon"));
        if (rain) world.Holding(Rain());
        world.SetParent(Engine.Root);
        return world;
    }

    static SceneObject Rain() => Kit.Node("Rain").At(0, 22).Turned(0, 90).With<Particles>(rain =>
    {
        (rain.Look, rain.Wets, rain.Rate, rain.Maximum) = (ParticleLook.Streak, true, 600, 600);
        (rain.Radius, rain.Spread, rain.Speed, rain.Life, rain.Size) = (24, 2, (24, 28), (.9f, 1), (.06f, .07f));
        rain.Color = new(.5f, .56f, .6f);
    });
}
