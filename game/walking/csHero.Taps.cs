namespace Tallowmark;

/// <summary>What a tap on the screen means: somebody or something under the finger, or close to it.</summary>
public abstract partial class csHero
{
    /// <summary>What a tap near something may mean, in this order.</summary>
    static readonly int[] choices = [Layer.Character, Layer.Item, Layer.Usable];
    readonly List<Hit> swept = [];

    /// <summary>What a place on the screen means; z says how far behind it to begin with what is only close.</summary>
    protected SceneObject? Meant(Vector3 screen)
    {
        var (from, way) = csManager.camera_game.ScreenRay(new(screen.X, screen.Y));
        return Pointed(from, way) ?? Beside(csManager.camera_game.WorldPoint(screen), way);
    }

    /// <summary>What lies right under the finger. Friends and placed bombs hide what is behind them.</summary>
    SceneObject? Pointed(Vector3 from, Vector3 way)
    {
        if (Physics.Ray(from, way, 100, Layer.Mask(Layer.Character), out var somebody))
            return IsEnemy(somebody.Object) ? somebody.Object : null;
        if (Physics.Ray(from, way, 100, Layer.Mask(Layer.Item), out var thing)) return thing.Object.Tag == "BOMB" ? null : thing.Object;
        return Physics.Ray(from, way, 100, Layer.Mask(Layer.Usable), out var box) ? box.Object : null;
    }

    /// <summary>What lies close to it: enemies and traders before things.</summary>
    SceneObject? Beside(Vector3 from, Vector3 way)
    {
        Physics.SweepSphereAll(from, 1, way, 100, Layer.Mask(choices), swept);
        foreach (int layer in choices)
            foreach (var hit in swept)
            {
                bool meant = layer == Layer.Character ? IsEnemy(hit.Object) || hit.Object.Tag == "TRADER" : hit.Object.Tag != "BOMB";
                if (hit.Object.Layer == layer && meant && hit.Object != Object) return hit.Object;
            }
        return null;
    }
}
