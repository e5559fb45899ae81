using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>The torch that everybody can have.</summary>
static class Flashlight
{
    /// <summary>Carried at the shoulder. The player's values come from the game; other people keep these.</summary>
    [Template("Prefab/Other/LightFlash")]
    static SceneObject LightFlash() => Node("LightFlash",
        Node("Spot").At(0, 1.1f, 0).Turned(yaw: 0, pitch: 12).With<Light>(l =>
            (l.Kind, l.Range, l.Angle, l.Intensity, l.Color, l.Shadows) = (LightKind.Spot, 8, 80, 2, Color.Hex("FFF6E0"), true)),
        Node("Point").At(0, 1, 0).With<Light>(l =>
            (l.Kind, l.Range, l.Intensity, l.Color, l.Halo, l.Fleeting) = (LightKind.Point, 4.5f, 2, Color.Hex("FFF2D8"), false, true)).Hidden());
}
