using System.Globalization;
using System.Text.RegularExpressions;
using Tallowmark.Content;

namespace Tallowmark.Bench;

/// <summary>
/// Pictures of all panels with something in them. What is shown stands in <c>samples.txt</c>: a line <c>= name: panels</c> begins
/// a picture, the lines below it fill it.
/// </summary>
static class PanelSheet
{
    static readonly string[] languages = ["en", "ko", "ru"];

    static SceneObject root;

    /// <param name="only">Takes the pictures that have this in their names.</param>
    public static int Run(string folder, string language, string only)
    {
        var all = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "samples.txt")).Split("\n= ")[1..];
        var wanted = all.Where(picture => NameOf(picture).Contains(only, StringComparison.OrdinalIgnoreCase)).ToArray();
        if (wanted.Length == 0)
        {
            Console.WriteLine($"No picture is called {only}. There are {string.Join(", ", all.Select(NameOf))}");
            return 1;
        }
        Tables.Load();
        BaseData.language = Math.Max(0, Array.IndexOf(languages, language));
        if (!GameWindow.Open("panels")) return 1;

        Templates.AddAll(typeof(Panels).Assembly);
        Atlas.Add();
        Look.Scene("noon", people: 5);
        Directory.CreateDirectory(folder);
        foreach (var picture in wanted)
        {
            var lines = picture.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            Open(lines[0].Split(':')[1].Split(' ', StringSplitOptions.RemoveEmptyEntries));
            foreach (var line in lines[1..]) Fill(line);
            // The pictures of things are drawn over a few frames.
            for (int i = 0; i < 6; i++) GameWindow.Frame(1 / 60f);
            GameWindow.Draw();
            GameWindow.Save(Path.Combine(folder, $"{NameOf(picture)}.png"));
            root.Parent!.Destroy();
        }
        GameWindow.Close();
        return 0;
    }

    static string NameOf(string picture) => picture.Split(':')[0];

    static void Open(string[] panels)
    {
        var ui = Kit.Node("UI").At(0, 100);
        root = Panels.Root(ui);
        ui.Holding(root);
        // The scene begins with it.
        root.Need("Splash").SetActive(false);
        foreach (var panel in panels)
        {
            root.Need(panel).SetActive(true);
            if (panel == "Map") root.Need(panel).LocalPosition = new(-230, 0, -300);
        }
        ui.Parent = Engine.Root;
    }

    /// <summary>One line: what to do, a path, and the rest. <c>text</c>, <c>fill</c>, <c>tint</c>, <c>show</c>, <c>hide</c>, <c>rows</c> or <c>model</c>.</summary>
    static void Fill(string line)
    {
        if (line.StartsWith('#')) return;
        var words = line.Split(' ', 3);
        var (path, rest) = (words[1], words.Length > 2 ? words[2] : "");
        switch (words[0])
        {
            case "text":
                foreach (var place in All(path)) Write(place.Get<Label>()!, rest);
                break;
            case "fill":
                root.Need<Sprite>(path).Fill = float.Parse(rest, CultureInfo.InvariantCulture);
                break;
            case "tint":
                foreach (var place in All(path)) place.Get<Widget>()!.Color = States[int.Parse(rest)];
                break;
            case "icon":
                root.Need<Sprite>(path).Name = rest;
                break;
            case "show":
                foreach (var place in All(path))
                {
                    place.SetActive(true);
                    if (place.Get<Widget>() is { } widget) widget.Enabled = true;
                }
                break;
            case "hide":
                foreach (var place in All(path)) place.SetActive(false);
                break;
            case "rows":
                MakeRows(root.Need(path), rest.Split(' '));
                break;
            case "model":
                foreach (var place in All(path)) place.Holding(Model(rest));
                break;
            default:
                throw new FormatException(line);
        }
    }

    static readonly Color[] States =
    [
        Color.Bytes(255, 50, 50), Color.Bytes(50, 255, 50), Color.Bytes(50, 50, 255), Color.Bytes(230, 230, 230),
        Color.Bytes(100, 100, 100), Color.Bytes(20, 20, 20), Color.Bytes(230, 230, 20), Color.White,
    ];

    /// <summary>A path may name several siblings: <c>ItemSub/Row_{1,2,5}/Small</c>.</summary>
    static IEnumerable<SceneObject> All(string path)
    {
        var several = Regex.Match(path, @"\{([^}]*)\}");
        if (!several.Success) return [root.Need(path)];
        return several.Groups[1].Value.Split(',').SelectMany(one => All(path[..several.Index] + one + path[(several.Index + several.Length)..]));
    }

    /// <summary><c>#12</c> stands for a text of the table, <c>J12</c> for one of the journals, <c>|</c> for a new line.</summary>
    static void Write(Label label, string text)
    {
        text = Regex.Replace(text, @"#(\d+)", match => Use.GetLocal(int.Parse(match.Groups[1].Value)));
        text = Regex.Replace(text, @"J(\d{6})", match => Use.GetJournalLocal(int.Parse(match.Groups[1].Value)));
        label.Text = text.Replace('|', '\n').Replace("^&^", "\n");
        label.Enabled = true;
    }

    /// <summary>Template, count, first place, then steps: <c>Button_ListM 5 0 186 0 -93</c>. A seventh number is the length of a line.</summary>
    static void MakeRows(SceneObject holder, string[] order)
    {
        var numbers = Array.ConvertAll(order[1..], float.Parse);
        var template = Templates.Load("Prefab/Other/" + order[0])!;
        int line = numbers.Length > 5 ? (int)numbers[5] : int.MaxValue;
        for (int i = 0; i < numbers[0]; i++)
        {
            var row = template.Copy();
            row.Name = $"Row_{i}";
            row.SetActive(true);
            holder.Holding(row.At(numbers[1] + numbers[3] * (i % line), numbers[2] + numbers[4] * (line == int.MaxValue ? i : i / line)));
        }
    }

    static SceneObject Model(string path)
    {
        if (Templates.Load("Prefab/" + path)?.Copy() is not { } model) return StandIn(path.Length);
        model.SetActive(true);
        return model;
    }

    /// <summary>A crate, while nobody has made the thing yet.</summary>
    static SceneObject StandIn(int kind) =>
        Kit.Node("StandIn", Kit.Node("Crate").Turned(kind * 20, 20).With<Renderer>(r => r.Mesh = new MeshKit().Ink(0x8A9A6A).Box(0, -0.25f, 0, 0.7f, 0.5f, 0.5f, 0.06f).ToMesh()));
}
