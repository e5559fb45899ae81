namespace Wick;

/// <summary>The user interface as a whole. Screen points are pixels from the lower left, as touches give them.</summary>
public static partial class Ui
{
    /// <summary>What is drawn and touched. Null while there is no interface.</summary>
    public static Canvas? Canvas { get; internal set; }

    /// <summary>Pixels of one canvas unit.</summary>
    public static float Scale => Math.Min(Screen.Width / Canvas.MinWidth, Screen.Height / Canvas.MinHeight);

    /// <summary>What the screen shows of the canvas, in its units.</summary>
    public static float Width => Screen.Width / Scale;

    public static float Height => Screen.Height / Scale;

    /// <summary>The canvas position under a point of the screen.</summary>
    public static Vector2 ScreenToUi(Vector2 pixel) => (pixel - Screen.Size / 2) / Scale;

    public static Vector2 UiToScreen(Vector2 position) => position * Scale + Screen.Size / 2;

    /// <summary>The place on the plane of the interface, in the world, under a point of the screen.</summary>
    public static Vector3 ScreenToWorld(Vector2 pixel) => Canvas == null ? default : Canvas.Object.ToWorld(new(ScreenToUi(pixel), 0));
}
