namespace Tallowmark.Tests;

/// <summary>A bare street for physics: ground, boxes, people, and ears that write down what they are told.</summary>
static class Street
{
    public static readonly List<string> Told = [];

    public static void New()
    {
        Engine.Reset();
        Told.Clear();
        Box("ground", Layer.Ground, new(0, -1, 0), new(200, 2, 200));
    }

    public static SceneObject Box(string name, int layer, Vector3 at, Vector3 size, float yaw = 0)
    {
        var box = Kit.Node(name).At(at).Turned(yaw).OnLayer(layer).With<BoxCollider>(b => b.Size = size);
        box.Parent = Engine.Root;
        return box;
    }

    public static SceneObject Person(string name, Vector3 feet, float radius = 0.6f)
    {
        var person = Kit.Node(name).At(feet).OnLayer(Layer.Character).With<Body>().With<Ear>().With<CapsuleCollider>(c =>
        {
            c.Radius = radius;
            c.Height = 2.9f;
            c.Center = new(0, 1.45f, 0);
        });
        person.Parent = Engine.Root;
        return person;
    }

    public static SceneObject Volume(string name, int layer, Vector3 at, Vector3 size)
    {
        var volume = Box(name, layer, at, size);
        volume.Get<BoxCollider>()!.Trigger = true;
        volume.Add<Ear>();
        return volume;
    }

    public static void Walk(SceneObject who, Vector3 velocity, float seconds)
    {
        for (int i = 0; i < seconds * 60; i++)
        {
            who.Get<Body>()!.MoveBy(velocity / 60);
            Engine.Step(1 / 60f);
        }
    }

    public static void Wait(float seconds)
    {
        for (int i = 0; i < seconds * 60; i++) Engine.Step(1 / 60f);
    }

    public class Ear : Component
    {
        protected override void Entered(SceneObject other) => Told.Add($"{Object.Name} meets {other.Name}");

        protected override void Struck(SceneObject other) => Told.Add($"{Object.Name} hits {other.Name}");
    }
}
