/*
 * Turns edge lengths into the half extents from which Collider.Update builds its Solid.
 */
namespace Wick;

public sealed class BoxCollider : Collider
{
    Vector3 size = Vector3.One;

    /// <summary>Full edge lengths.</summary>
    public Vector3 Size
    {
        get => size;
        set
        {
            size = value;
            Changed();
        }
    }

    /// <summary>
    /// Edge 2 at scale 3 gives half extent 3, with no rounding.
    /// </summary>
    protected override (Vector3, float) Measure(Vector3 scale) => (size * scale / 2, 0);
}
