using System.Runtime.InteropServices;

namespace Wick;

/// <summary>What the system is told about memory.</summary>
public static partial class App
{
    /// <summary>Gives back what nobody holds any more, large pictures and tables above all. It takes a tenth of a second: call it when nobody looks.</summary>
    public static void FreeMemory()
    {
        if (!Display.HasWindow) return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (OperatingSystem.IsLinux()) malloc_trim(0);
    }

    /// <summary>
    /// How Linux deals with memory outside the heap. Large things get pieces of their own, which go back as soon as they are
    /// free. What a frame takes and returns, up to two megabytes at once, stays: to ask for it anew would double its cost.
    /// </summary>
    internal static void SetUpMemory()
    {
        const int trimFrom = -1, ownPieceFrom = -3;
        if (!OperatingSystem.IsLinux()) return;
        mallopt(ownPieceFrom, 2 << 20);
        mallopt(trimFrom, 4 << 20);
    }

    [LibraryImport("libc")]
    private static partial int mallopt(int setting, int value);

    [LibraryImport("libc")]
    private static partial int malloc_trim(nuint keep);
}
