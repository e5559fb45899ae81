using System.Runtime.InteropServices;

namespace Wick;

/// <summary>A component of which all awake ones are on one list, for those who go through them in every frame.</summary>
public abstract class Listed<T> : Component where T : Listed<T>
{
    static readonly List<T> all = [];

    int index;

    protected internal static ReadOnlySpan<T> All => CollectionsMarshal.AsSpan(all);

    protected override void Activated()
    {
        index = all.Count;
        all.Add((T)this);
    }

    protected override void Deactivated()
    {
        all[^1].index = index;
        all[index] = all[^1];
        all.RemoveAt(all.Count - 1);
    }
}
