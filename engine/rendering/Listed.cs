using System.Runtime.InteropServices;

namespace Wick;

/// <summary>A component of which all awake ones are on one list, for those who go through them in every frame.</summary>
public abstract class Listed<T> : Component where T : Listed<T>
{
    static readonly List<T> all = [];

    int index = -1;

    internal static ReadOnlySpan<T> All => CollectionsMarshal.AsSpan(all);

    protected override void Copied() => index = -1;

    protected override void Activated()
    {
        if (index >= 0) return;
        index = all.Count;
        all.Add((T)this);
    }

    protected override void Deactivated()
    {
        if (index < 0) return;
        all[^1].index = index;
        all[index] = all[^1];
        all.RemoveAt(all.Count - 1);
        index = -1;
    }
}
