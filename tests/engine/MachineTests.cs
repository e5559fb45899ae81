namespace Tallowmark.Tests;

/// <summary>Files, settings, threads and chance: what the game asks of the machine.</summary>
public sealed class MachineTests : IDisposable
{
    readonly string folder = App.DataFolder = Directory.CreateTempSubdirectory("wick").FullName;
    readonly string packages = App.PackageFolder;

    public MachineTests() => Preferences.Forget();

    public void Dispose()
    {
        App.PackageFolder = packages;
        Preferences.Forget();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_move_onto_a_file_that_exists_fails_and_changes_neither()
    {
        string from = Path.Combine(folder, "new"), to = Path.Combine(folder, "old");
        Files.Write(from, [1]);
        Files.Write(to, [2, 2]);
        Assert.Throws<IOException>(() => Files.Move(from, to));
        Assert.Equal([1], Files.Read(from));
        Assert.Equal([2, 2], Files.Read(to));
    }

    [Theory]
    [InlineData(null, 7)]
    [InlineData("{\"Login\":", 0)]
    [InlineData("{\"Login\":\"yes\"}", 0)]
    [InlineData("null", 0)]
    public void Settings_are_kept_and_damaged_ones_count_as_none(string? damage, int expected)
    {
        Preferences.Set("Login", 7);
        Preferences.Save();
        foreach (var file in Directory.GetFiles(folder))
            if (damage != null) File.WriteAllText(file, damage);
        Preferences.Forget();
        Assert.Equal(expected, Preferences.Get("Login"));
        Assert.Equal(0, Preferences.Get("NeverSet"));
    }

    [Fact]
    public void A_packaged_file_arrives_or_says_why_not()
    {
        App.PackageFolder = folder;
        Files.MakeFolder(Path.Combine(folder, "assets"));
        Files.Write(Path.Combine(folder, "assets", "InfoData"), [3, 4]);
        PackagedFile there = new($"jar:file://{folder}!/assets/InfoData"), missing = new($"jar:file://{folder}!/assets/Nothing");
        SpinWait.SpinUntil(() => there.Done && missing.Done, 60_000);
        Assert.Equal(("", 2), (there.Error, there.Bytes.Length));
        Assert.NotEqual("", missing.Error);
        Assert.Empty(missing.Bytes);
    }

    /// <summary>As when its disk is full: whoever speaks must not suffer, and others still hear it.</summary>
    [Fact]
    public void A_log_that_cannot_be_written_ends_nothing()
    {
        List<string> heard = [];
        var output = Log.Output;
        void Hear(string text, bool error) => heard.Add(text);
        Log.Line += Hear;
        Log.Output = _ => throw new IOException("No space left on device");
        try { Log.Error("news"); }
        finally
        {
            Log.Output = output;
            Log.Line -= Hear;
        }
        Assert.Equal(["news"], heard);
    }

    [Fact]
    public void A_worker_that_throws_has_stopped_and_failed()
    {
        var worker = Worker.Start(() => throw new InvalidOperationException("no"));
        Assert.True(worker.Stopped);
        Assert.Equal("no", worker.Failure?.Message);
    }

    [Fact]
    public void Ranges_keep_their_ends_and_a_seed_repeats_its_draws()
    {
        Rand.Seed(-5);
        var draws = Enumerable.Range(0, 2000).Select(_ => (Rand.Range(1, 4), Rand.Range(1f, 4f))).ToArray();
        Assert.Equal([1, 2, 3], draws.Select(draw => draw.Item1).Distinct().Order());
        Assert.All(draws, draw => Assert.InRange(draw.Item2, 1, 4));
        Assert.Equal((0, 5, 5, 5f), (Rand.Range(0, 1), Rand.Range(5, 5), Rand.Range(5, 2), Rand.Range(5f, 2)));
        Rand.Seed(-5);
        Assert.Equal(draws, Enumerable.Range(0, 2000).Select(_ => (Rand.Range(1, 4), Rand.Range(1f, 4f))));
    }
}
