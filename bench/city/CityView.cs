using SkiaSharp;
using Tallowmark.Content;

namespace Tallowmark.Bench;

/// <summary>
/// Pictures of the city: <c>dotnet run --project bench -- city 106 noon out.png</c>. The cell stands among the neighbours
/// that it has on the map. Several numbers or hours, joined by commas, make a sheet.
/// </summary>
static class CityView
{
    public static int Run(string numbers, string hours, string file, Vector2 at, float high)
    {
        if (!GameWindow.Open("city")) return 1;
        Tables.Load();
        Templates.AddAll(typeof(PersonAnimator).Assembly);
        var rows = numbers.Split(',').Select(int.Parse).ToArray();
        var columns = hours.Split(',');
        List<string> pictures = [];
        foreach (int number in rows)
            foreach (var hour in columns)
            {
                pictures.Add(rows.Length * columns.Length == 1 ? file : Path.GetTempFileName() + ".png");
                Take(number, hour, at, high, pictures[^1]);
            }
        GameWindow.Close();
        if (pictures.Count > 1) Join(pictures, columns.Length, file);
        return 0;
    }

    static void Take(int number, string hour, Vector2 at, float high, string file)
    {
        Engine.Reset();
        var camera = Kit.Node("Camera").With<Camera>(c => c.Size = c.RestSize = high / 2);
        camera.Position = new(at.X - 35, 51, at.Y - 35);
        var player = Figure.Player().At(at.X, 0, at.Y).Turned(200);
        if (hour == "night") player.Holding(Kit.Node("Torch").At(0, 2, 1).Turned(0, 8).With<Light>(light => (light.Kind, light.Range, light.Angle, light.Intensity) = (LightKind.Spot, 8, 95, 3)));
        var world = Kit.Node("World", camera, Daylight.Of(hour), player, Surroundings(number));
        world.SetParent(Engine.Root);
        if (hour != "noon")
            foreach (var cell in world.Need("Cells").Children)
                foreach (var lamp in cell.Need("Light").Children) Burn(lamp);
        GameWindow.ForgetPicture();
        for (int frame = 0; frame < 60; frame++) GameWindow.Frame(1 / 60f);
        GameWindow.Draw();
        GameWindow.Save(file);
    }

    /// <summary>As if the game had drawn every lot in favour.</summary>
    static void Burn(SceneObject lamp)
    {
        if (lamp.Get<Light>() is { } light) light.Enabled = true;
        foreach (var particles in lamp.GetAllBelow<Particles>()) particles.Play();
    }

    /// <summary>The cell and the eight round it, as the first place on the map that uses this number has them.</summary>
    static SceneObject Surroundings(int number)
    {
        var cells = Kit.Node("Cells");
        var id = BaseData.MapList.First(cell => cell.Value.mapnum == number).Key;
        int x = int.Parse(id[..6]), z = int.Parse(id[6..]);
        for (int i = -1; i <= 1; i++)
            for (int j = -1; j <= 1; j++)
                if (BaseData.MapList.TryGetValue($"{x + i:000000}{z + j:000000}", out var cell) && Templates.Load("Prefab/Map/Map_" + cell.mapnum) is { } template)
                    cells.Holding(template.Copy().At(i * 100, 0, j * 100));
        return cells;
    }

    /// <summary>Puts pictures side by side in one file and deletes them.</summary>
    public static void Join(List<string> pictures, int columns, string file)
    {
        const int width = 960, height = 540;
        using var sheet = SKSurface.Create(new SKImageInfo(width * columns, height * (pictures.Count / columns)));
        for (int i = 0; i < pictures.Count; i++)
        {
            using var picture = SKImage.FromEncodedData(pictures[i]);
            sheet.Canvas.DrawImage(picture, SKRect.Create(i % columns * width, i / columns * height, width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            File.Delete(pictures[i]);
        }
        using var image = sheet.Snapshot();
        using var data = image.Encode();
        File.WriteAllBytes(file, data.ToArray());
    }
}
