using Tallowmark.Content;

namespace Tallowmark.Bench;

static class Tables
{
    /// <summary>The game's own, as they ship with it.</summary>
    public static void Load()
    {
        BaseData.Clear();
        var tables = TableBundle.Unpack(Files.Read(Path.Combine(App.PackageFolder, "assets", "InfoData")), EncryptionKeys.BundleKey);
        foreach (var load in BaseData.Loaders) load(tables);
    }
}
