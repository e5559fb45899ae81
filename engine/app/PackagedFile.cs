namespace Wick;

/// <summary>A request for a file that came with the program. Poll <see cref="Done"/>, then read <see cref="Error"/> and <see cref="Bytes"/>.</summary>
public sealed class PackagedFile
{
    const string Marker = "!/assets/";

    readonly Worker worker;
    byte[] bytes = [];

    /// <param name="address">"jar:file://" + data path + "!/assets/" + name.</param>
    public PackagedFile(string address)
    {
        var name = address[(address.IndexOf(Marker, StringComparison.Ordinal) is >= 0 and var at ? at + Marker.Length : 0)..];
        var path = Path.Combine(App.PackageFolder, "assets", Path.GetFileName(name));
        worker = Worker.Start(() => bytes = Files.Read(path));
    }

    public bool Done => worker.Stopped;

    /// <summary>What went wrong; empty when nothing did.</summary>
    public string Error => worker.Failure?.Message ?? "";

    public byte[] Bytes => bytes;
}
