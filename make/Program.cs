using System.Collections.Concurrent;
using Tallowmark.Content;
using Wick.Synthesis;

// Runs during the build and makes the files that stand beside the game as "assets".
switch (args)
{
    case ["tables", var tables, var assets]:
        PackTables(tables, assets);
        return 0;
    case ["sounds", var assets]:
        MakeSounds(assets);
        return 0;
    default:
        Console.Error.WriteLine("make tables <folder of the tables> <assets>\nmake sounds <assets>");
        return 1;
}

static void PackTables(string tables, string assets)
{
    var texts = Directory.GetFiles(tables, "*.csv").ToDictionary(file => Path.GetFileNameWithoutExtension(file), File.ReadAllText);
    Files.MakeFolder(assets);
    var bundle = Path.Combine(assets, "InfoData");
    // written aside first, so that a broken build leaves no half file that looks new
    Files.Write(bundle + ".new", TableBundle.Pack(texts, EncryptionKeys.BundleKey));
    Files.Replace(bundle + ".new", bundle);
}

static void MakeSounds(string assets)
{
    Files.MakeFolder(Path.Combine(assets, Sounds.Folder));
    Files.MakeFolder(Path.Combine(assets, Music.Folder));
    // A long piece takes 200 MB while it is made; the longest goes first, so that nobody waits for it at the end.
    var pieces = Partitioner.Create(Music.All.OrderByDescending(piece => piece.Seconds), EnumerablePartitionerOptions.NoBuffering);
    Parallel.ForEach(pieces, new() { MaxDegreeOfParallelism = 4 }, piece =>
    {
        var (left, right) = piece.Make();
        Write(Music.Folder + piece.Name, left, right);
    });
    Parallel.ForEach(Sounds.All, recipe => Write(Sounds.Folder + recipe.Name, recipe.Make().Samples));

    void Write(string name, params float[][] channels) => File.WriteAllBytes(Path.Combine(assets, name + ".qoa"), Qoa.Pack(channels));
}
