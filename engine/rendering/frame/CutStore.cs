namespace Wick;

/// <summary>
/// The cut meshes that are in use. Large ones are cut on another thread, one by one, as soon as their object appears;
/// one that nobody has needed for a while gives its memory back, one in each frame.
/// </summary>
sealed class CutStore
{
    /// <summary>Below this a mesh is drawn whole, and one copy serves every direction.</summary>
    const int Large = 1500;

    const double KeptFor = 3;

    public sealed class Entry(Lazy<MeshCut> cut)
    {
        internal int Users;
        internal double NeededAt;

        /// <summary>Cuts it here when it isn't ready.</summary>
        public MeshCut Cut => cut.Value;

        internal bool Ready => cut.IsValueCreated;
    }

    // All at once, the cells of a border would take every core from a picture that is painted without a graphics card.
    static readonly TaskFactory aside = new(new ConcurrentExclusiveSchedulerPair().ExclusiveScheduler);

    readonly Dictionary<(Mesh, Matrix4x4?), Entry> entries = [];
    readonly List<Entry> arriving = [];

    /// <summary>For something that stands still, until it is returned.</summary>
    public Entry Take(Mesh mesh, in Matrix4x4 world)
    {
        var entry = Find(mesh, mesh.Triangles < Large && !mesh.IsLater ? null : Rounded(world));
        entry.Users++;
        return entry;
    }

    public void Return(Entry entry)
    {
        entry.Users--;
        entry.NeededAt = Time.Real;
    }

    /// <summary>For this frame only: what moves asks anew each time, and is never cut.</summary>
    public MeshCut Borrow(Mesh mesh)
    {
        var entry = Find(mesh, null);
        entry.NeededAt = Time.Real;
        return entry.Cut;
    }

    Entry Find(Mesh mesh, Matrix4x4? standing) => entries.TryGetValue((mesh, standing), out var entry) ? entry : Make(mesh, standing);

    Entry Make(Mesh mesh, Matrix4x4? standing)
    {
        Lazy<MeshCut> cut = standing == null ? new(new MeshCut(mesh, null)) : new(() => new MeshCut(mesh, standing));
        if (!cut.IsValueCreated) aside.StartNew(() => cut.Value);
        Entry entry = new(cut);
        entries.Add((mesh, standing), entry);
        arriving.Add(entry);
        return entry;
    }

    /// <summary>
    /// After a jump, behind the dark screen: all of it is needed at once, and all cores are free. What the card has needn't be
    /// kept here.
    /// </summary>
    public void CutAll()
    {
        Parallel.ForEach(arriving, entry => _ = entry.Cut);
        foreach (var entry in arriving)
            while (!entry.Cut.Complete) entry.Cut.UploadNext();
        arriving.Clear();
    }

    /// <summary>One buffer to the card, and one mesh off it: never more in a frame.</summary>
    public void Tidy()
    {
        for (int i = 0; i < arriving.Count; i++)
        {
            if (!arriving[i].Ready) continue;
            var cut = arriving[i].Cut;
            if (!cut.Complete) cut.UploadNext();
            if (cut.Complete) arriving.RemoveAt(i);
            break;
        }
        foreach (var (key, entry) in entries)
        {
            if (entry.Users > 0 || !entry.Ready || Time.Real - entry.NeededAt < KeptFor) continue;
            arriving.Remove(entry);
            entries.Remove(key);
            entry.Cut.Free();
            break;
        }
    }

    // Without the place, and without what a rounding error makes of a quarter turn.
    static Matrix4x4 Rounded(in Matrix4x4 m) => new(
        Round(m.M11), Round(m.M12), Round(m.M13), 0, Round(m.M21), Round(m.M22), Round(m.M23), 0,
        Round(m.M31), Round(m.M32), Round(m.M33), 0, 0, 0, 0, 1);

    static float Round(float a) => MathF.Round(a, 4) + 0f;
}
