using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>A model as panels show it: turned to its best side and scaled into a box of one unit round the origin.</summary>
static class MenuModel
{
    /// <param name="model">Its parts that are off stay out of the measure: a silencer may reach over the edge.</param>
    /// <param name="wide">Two units long, for what takes two cells.</param>
    public static SceneObject Of(SceneObject model, bool wide = false)
    {
        // As it is seen, from a little above: a tin's lid counts, too.
        var (min, max) = Measure(model, Preview.Tilt);
        var size = max - min;
        // What is chosen turns, and may then reach a little over the edge.
        float length = MathF.Max(size.X, 0.85f * new Vector2(size.X, size.Z).Length());
        float scale = MathF.Min(1 / MathF.Max(size.Y, wide ? 0 : length), (wide ? 2 : 1) / length);
        model.LocalScale *= scale;
        model.LocalPosition = (model.LocalPosition - Vector3.TransformNormal((min + max) / 2, Matrix4x4.Transpose(Preview.Tilt))) * scale;
        return Node("", model).AllOnLayer(Layer.Ui);
    }

    /// <summary>The box round everything that is seen of a model, where its parent stands.</summary>
    public static (Vector3 Min, Vector3 Max) Measure(SceneObject model, Matrix4x4? view = null)
    {
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        Add(model, view ?? Matrix4x4.Identity);
        return (min, max);

        void Add(SceneObject part, Matrix4x4 parent)
        {
            if (!part.ActiveSelf) return;
            var place = Matrix4x4.CreateScale(part.LocalScale) * Matrix4x4.CreateFromQuaternion(part.LocalRotation)
                * Matrix4x4.CreateTranslation(part.LocalPosition) * parent;
            if (part.Get<Renderer>() is { } renderer && renderer.Mesh.Vertices.Length > 0)
            {
                var (low, high) = renderer.Mesh.Bounds(place);
                min = Vector3.Min(min, low);
                max = Vector3.Max(max, high);
            }
            foreach (var child in part.Children) Add(child, place);
        }
    }
}
