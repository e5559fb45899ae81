namespace Wick;

/// <summary>
/// The words in which content describes a panel, beside those of <see cref="Kit"/>. Places are centres and sizes canvas units:
/// <c>Sprite("Sprite_Back", "panel", at: (0, 20), size: (396, 330))</c>.
/// </summary>
public static class UiKit
{
    /// <param name="picture">Its name in <see cref="Sprites"/>.</param>
    /// <param name="size">Nothing takes the picture's own.</param>
    public static SceneObject Sprite(string name, string picture, (float X, float Y) at = default, (float Width, float Height) size = default, Color? color = null) =>
        Kit.Node(name).At(at.X, at.Y).With<Sprite>(s =>
        {
            s.Name = picture;
            s.Size = new(size.Width, size.Height);
            s.Color = color ?? Color.White;
        });

    /// <param name="size">Height of the type: 13, 16, 19, 22 or 28.</param>
    /// <param name="width">The text takes smaller type where it would be wider, or wraps if the label says so.</param>
    public static SceneObject Label(string name, string text, (float X, float Y) at = default,
        float size = 16, Align align = Align.Centre, float width = 0, Color? color = null, Backdrop on = Backdrop.Panel) =>
        Kit.Node(name).At(at.X, at.Y).With<Label>(l =>
        {
            l.Text = text;
            l.FontSize = size;
            l.Align = align;
            l.Size = new(width, 0);
            l.Pivot = new(align switch { Align.Left or Align.Ends => 0, Align.Right => 1, _ => 0.5f }, 0.5f);
            l.Color = color ?? Color.White;
            l.On = on;
        });

    public static SceneObject Picture(string name, Texture? texture, (float X, float Y) at, (float Width, float Height) size) =>
        Kit.Node(name).At(at.X, at.Y).With<Picture>(p =>
        {
            p.Texture = texture;
            p.Size = new(size.Width, size.Height);
        });

    /// <summary>The holder of a 3D preview.</summary>
    /// <param name="size">On the canvas, of a model that fits a box of 1 × 1 × 1.</param>
    public static SceneObject Holder(string name, (float X, float Y) at, float size, bool wide = false) =>
        Kit.Node(name).At(at.X, at.Y).Sized(size).With<Preview>(p => p.Size = new(wide ? 2 : 1, 1));

    /// <summary>Gives an object an area that takes the pointer.</summary>
    public static SceneObject Touchable(this SceneObject node, float width, float height) => node.With<TouchBox>(b => b.Size = new(width, height));

    /// <summary>The mouse wheel presses this button, too: turned up (1) or down (-1).</summary>
    public static SceneObject ByWheel(this SceneObject button, int way)
    {
        button.Need<TouchBox>("").Wheel = way;
        return button;
    }
}
