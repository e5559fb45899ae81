namespace Wick;

public sealed partial class Body
{
    static readonly List<Hit> onTheWay = [];

    // What it touches in this step, and did in the one before: only a new touch is told.
    readonly List<Collider> touching = [], touched = [];
    Vector3 before;

    void Touch(Collider collider)
    {
        if (touching.Contains(collider)) return;
        touching.Add(collider);
        if (!touched.Contains(collider)) Contacts.Strike(Shape!, collider);
    }

    /// <summary>A flying trigger is told about solid things and characters between where it was and where it is.</summary>
    internal void FindContacts()
    {
        if (Object.Layer == Layer.Debris && Shape is { Trigger: true, Awake: true } shape) Pass(shape);
        if (still > Settle) return;
        touched.Clear();
        touched.AddRange(touching);
        touching.Clear();
    }

    void Pass(Collider shape)
    {
        var place = Object.Position;
        var way = place - before;
        // Standing still it still touches what comes to it.
        if (way.LengthSquared() < 1e-6f) way = new(0, -0.001f, 0);
        shape.Update();
        float radius = MathF.Max(shape.Solid.Round, shape.Solid.Half.X);
        Physics.SweepSphereAll(before, radius, way, way.Length(), Solids(Layer.Debris) | 1 << Layer.Usable, onTheWay, Object);
        foreach (var hit in onTheWay)
            if (!hit.Collider.Trigger || hit.Object.Layer == Layer.Character && hit.Object.Get<Body>() != null) Touch(hit.Collider);
        before = place;
    }
}
