namespace Tallowmark.Bench;

/// <summary>A picture with many things side by side under the game's own light and camera, each with its name below it.</summary>
sealed class Sheet
{
    /// <summary>How long it all goes on before the picture is taken.</summary>
    public const float Seconds = 1.5f;

    readonly SceneObject world = Kit.Node("Sheet");
    readonly Camera camera;

    /// <summary>Opens a window, lets the caller fill the sheet and saves what is seen.</summary>
    public static int Save(string file, float high, Action<Sheet> fill)
    {
        if (!GameWindow.Open("sheet", 1920, 1080)) return 1;
        Templates.AddAll(typeof(Tallowmark.Content.PersonAnimator).Assembly);
        Tallowmark.Content.Atlas.Add();
        Tables.Load();
        fill(new Sheet(high));
        for (int frame = 0; frame < Seconds * 60; frame++) GameWindow.Frame(1 / 60f);
        GameWindow.Draw();
        GameWindow.Save(file);
        GameWindow.Close();
        return 0;
    }

    /// <param name="high">Units from the lower to the upper edge; the game shows 22.</param>
    Sheet(float high)
    {
        world.Holding(Daylight.Of("noon"), Floor(), Kit.Node("Camera").At(Camera.Standpoint).With<Camera>(c => c.Size = c.RestSize = high / 2));
        camera = world.GetBelow<Camera>()!;
        world.SetParent(Engine.Root);
        // names are written with the interface
        Kit.Node("UI", Kit.Node("Root").Sized(2 / Canvas.MinHeight).With<Canvas>()).At(0, 100).SetParent(Engine.Root);
    }

    /// <summary>Puts something on the ground at a part of the picture's width and height, from the lower left.</summary>
    public void Put(SceneObject thing, float x, float y, float yaw, string label = "")
    {
        thing.Position = Ground(x, y);
        thing.LocalAngles = new(0, yaw, 0);
        thing.SetParent(world);
        if (label != "") Label(label, Ground(x, y) - Camera.ViewUp * .75f);
    }

    void Label(string label, Vector3 at)
    {
        var text = Kit.Node("Label").With<TextMesh>(t => (t.Text, t.Size, t.Color) = (label, camera.Size * .026f, Color.Hex("F4EAD2")));
        text.Position = at + Camera.Eye;
        text.SetParent(world);
    }

    /// <summary>The same, made as large as fits into a part of the picture.</summary>
    public void PutFitted(SceneObject thing, float x, float y, Vector2 part, float yaw, string label)
    {
        LeaveOnlyLooks(thing);
        Put(thing, x, y, yaw);
        var (min, max) = Seen(thing);
        var room = part * new Vector2(Screen.Width, Screen.Height) / Screen.Height * camera.Size * 2;
        float scale = MathF.Min(room.X / (max.X - min.X), room.Y / (max.Y - min.Y));
        thing.LocalScale *= scale;
        // its middle over the middle of the field; the game holds items a little above the ground
        var middle = (min + max) / 2 * scale;
        if (thing.Layer == Layer.Item) thing.Position += new Vector3(0, .1f * scale, 0);
        thing.Position -= Camera.ViewRight * middle.X;
        thing.Position -= Vector3.Normalize(Camera.ViewUp with { Y = 0 }) * (middle.Y / Camera.Eye.Y);
        Label(label, Ground(x, y) - Camera.ViewUp * (room.Y * .5f + .3f));
    }

    /// <summary>Takes off what the game does with a thing: there is nothing here for rules to work on.</summary>
    public static void LeaveOnlyLooks(SceneObject thing)
    {
        foreach (var rules in thing.GetAllBelow<Component>().Where(c => c.GetType().Assembly != typeof(Component).Assembly)) rules.Object.Remove(rules);
    }

    /// <summary>The rectangle that a thing takes on the screen, in world units round its own place.</summary>
    static (Vector2 Min, Vector2 Max) Seen(SceneObject thing)
    {
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var part in thing.GetAllBelow<Renderer>(inactive: false))
        {
            if (!part.Enabled) continue;
            foreach (ref readonly var vertex in part.Mesh.Vertices.AsSpan())
            {
                var at = part.Object.ToWorld(vertex.Position) - thing.Position;
                Vector2 seen = new(Vector3.Dot(at, Camera.ViewRight), Vector3.Dot(at, Camera.ViewUp));
                (min, max) = (Vector2.Min(min, seen), Vector2.Max(max, seen));
            }
        }
        return (min, max);
    }

    Vector3 Ground(float x, float y)
    {
        var (from, direction) = camera.ScreenRay(new(x * Screen.Width, y * Screen.Height));
        return from - direction * (from.Y / direction.Y);
    }

    static SceneObject Floor() => Kit.Node("Floor").With<Renderer>(renderer => renderer.Mesh = Mesh.Make(kit =>
    {
        kit.Flat = true;
        for (int x = -24; x < 24; x++)
            for (int z = -24; z < 24; z++)
                kit.Ink(0xA9A294, Surface.Worn).Box(x * 2.5f, -.2f, z * 2.5f, 2.43f, .2f, 2.43f);
        kit.Ink(0x77705F).Box(0, -.4f, 0, 130, .35f, 130);
    }));
}
