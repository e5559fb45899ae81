namespace Wick;

/// <summary>Sounds that have a place are heard from where this component's object is.</summary>
public sealed class Listener : Component
{
    static Listener? here;

    internal static Vector3 Place => here?.Object.Position ?? Vector3.Zero;

    protected override void Activated() => here = this;

    protected override void Deactivated()
    {
        if (here == this) here = null;
    }
}
