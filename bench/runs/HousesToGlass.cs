namespace Tallowmark.Bench;

/// <summary>
/// Ten runs through the streets. Wherever a house or a tree turns to glass or back, time stands still, and each frame until the
/// change is over is compared with the pictures before and after: does any show a part of both?
/// </summary>
static class HousesToGlass
{
    /// <summary>More than any change takes.</summary>
    const int Frames = 90;

    // Bytes of a pixel, and how far apart two are in all three colours that look alike, and that look different.
    const int Pixel = 4, Alike = 20, Different = 60;

    static readonly string[] starts =
    [
        "150024150026", "150031150027", "150033150032", "150036150025", "150030150038", "150026150043",
        "150041150037", "150040150042", "150040150025", "150046150032",
    ];

    /// <param name="folder">For the first frames of each change.</param>
    /// <param name="changes">How many are looked at in each run.</param>
    public static int Run(string folder, int changes)
    {
        // Whoever is kept away answers nobody.
        Log.Output = _ => { };
        if (!Game.Open(window: true)) return 1;
        Game.ToPlay();
        Directory.CreateDirectory(folder);
        List<(int Mixed, int Until)> all = [];
        foreach (var cell in starts)
        {
            all.AddRange(RunFrom(cell, changes, $"{folder}/{cell[4..6]}{cell[10..]}"));
            Console.WriteLine($"{cell}: until here {all.Count} changes, {all.Count(change => change.Mixed > 0)} of them shown half, in {all.Sum(change => change.Mixed)} frames; "
                + $"over after {all.Select(change => change.Until).DefaultIfEmpty().Average():F1} frames");
        }
        GameWindow.Close();
        return 0;
    }

    /// <summary>For a minute at most.</summary>
    static IEnumerable<(int Mixed, int Until)> RunFrom(string cell, int changes, string file)
    {
        Game.Travel(cell);
        Runner run = new(new Random(5));
        List<SceneObject> glass = [];
        for (int i = 0, seen = 0; i < 3600 && seen < changes; i++)
        {
            Runner.KeepAway();
            run.Steer(1 / 60f);
            Game.Frame();
            var now = csManager.obj_this.Get<csManager>()!.obj_trans.ToList();
            var changed = now.Except(glass).Select(house => (house, true)).Concat(glass.Except(now).Select(house => (house, false))).ToList();
            glass = now;
            // the first ones were glass before anybody looked
            if (changed.Count == 0 || i < 60 || Look(changed, $"{file}-{seen}") is not { } change) continue;
            seen++;
            yield return change;
        }
        run.LetGo();
    }

    /// <returns>In how many frames the change is shown half, and after how many wholly; null when it can't be seen.</returns>
    static (int Mixed, int Until)? Look(List<(SceneObject House, bool Glass)> changed, string file)
    {
        var (before, frames, after) = Film(changed);
        List<int> pixels = [];
        // Every seventh is enough.
        for (int at = 0; at < before.Length; at += 7 * Pixel)
            if (Apart(before, after, at) >= Different) pixels.Add(at);
        if (pixels.Count < 400) return null;
        int mixed = 0, until = 0;
        for (int i = 0; i < frames.Count; i++)
        {
            int old = pixels.Count(at => Apart(frames[i], before, at) < Alike), late = pixels.Count(at => Apart(frames[i], after, at) < Alike);
            // One sees it when two in a hundred are still old, and as many new.
            if (Math.Min(old, late) > pixels.Count * .02f) mixed++;
            if (old > late) until = i + 1;
        }
        for (int i = 0; i < 10; i++) GameWindow.Save($"{file}-{i}.png", frames[Math.Max(0, until - 5) + i]);
        return (mixed, until);
    }

    static (byte[] Before, List<byte[]> Frames, byte[] After) Film(List<(SceneObject House, bool Glass)> changed)
    {
        foreach (var (house, glass) in changed) Turn(house, !glass);
        GameWindow.DrawAnew();
        var before = GameWindow.Grab();
        foreach (var (house, glass) in changed) Turn(house, glass);
        List<byte[]> frames = [];
        for (int i = 0; i < Frames; i++)
        {
            GameWindow.Draw();
            frames.Add(GameWindow.Grab());
        }
        GameWindow.DrawAnew();
        return (before, frames, GameWindow.Grab());
    }

    static int Apart(byte[] a, byte[] b, int at) => Math.Abs(a[at] - b[at]) + Math.Abs(a[at + 1] - b[at + 1]) + Math.Abs(a[at + 2] - b[at + 2]);

    static void Turn(SceneObject house, bool glass)
    {
        foreach (var renderer in house.Need("BuildingObj").GetAllBelow<Renderer>())
        {
            var plain = renderer.Material.Name.Replace("_Tran", "");
            if (csBank.Mat_Bank.TryGetValue(glass ? plain + "_Tran" : plain, out var material) && material != null) renderer.Material = material;
        }
    }
}
