namespace Wick;

public static partial class Ui
{
    /// <summary>The object whose box would take a press at a point of the screen, or null.</summary>
    public static SceneObject? BoxAt(Vector2 pixel) => FindBox(pixel)?.Object;

    static TouchBox? FindBox(Vector2 pixel)
    {
        if (Canvas == null) return null;
        BoxSearch search = new(ScreenToUi(pixel));
        // The canvas stands where it likes in the world: its own units begin here.
        search.Look(Canvas.Object, Matrix3x2.Identity, z: 0, top: true);
        return search.Found;
    }

    /// <summary>Looks for the front-most box under a point: smaller z, then greater depth, then later in the tree.</summary>
    struct BoxSearch(Vector2 point)
    {
        float nearest = float.MaxValue;

        public TouchBox? Found { get; private set; }

        public void Look(SceneObject at, Matrix3x2 place, float z, bool top = false)
        {
            if (!at.Active) return;
            if (!top) place = PlaceOf(at) * place;

            var components = at.Components;
            for (int i = 0; i < components.Count; i++)
            {
                if (components[i] is Preview) return;
                if (components[i] is Panel { Enabled: true } panel && panel.Clip != default && !Holds(place, default, panel.Clip)) return;
                if (components[i] is TouchBox { Enabled: true } box && Before(box, z) && Holds(place, box.Offset, box.Size))
                {
                    Found = box;
                    nearest = z;
                }
            }
            foreach (var child in at.Children) Look(child, place, z + child.LocalPosition.Z);
        }

        readonly bool Before(TouchBox box, float z) => Found == null || z < nearest || z == nearest && box.Depth >= Found.Depth;

        readonly bool Holds(Matrix3x2 place, Vector2 middle, Vector2 size)
        {
            if (!Matrix3x2.Invert(place, out var back)) return false;
            var away = Vector2.Abs(Vector2.Transform(point, back) - middle);
            return away.X <= size.X / 2 && away.Y <= size.Y / 2;
        }
    }

    /// <summary>The flat part of an object's pose: the canvas turns only about its own axis.</summary>
    internal static Matrix3x2 PlaceOf(SceneObject node)
    {
        var (position, scale) = (node.LocalPosition, node.LocalScale);
        float turn = node.LocalAngles.Z;
        var place = Matrix3x2.CreateScale(scale.X, scale.Y);
        if (turn != 0) place *= Matrix3x2.CreateRotation(turn * MathF.PI / 180);
        place.Translation = new(position.X, position.Y);
        return place;
    }
}
