using static Tallowmark.Content.Palette;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>What stands over the world: see-through buttons, slots with what is in hand, key caps and the touch stick.</summary>
static partial class Pieces
{
    /// <summary>A see-through button with an icon. These act at once and make their own sounds.</summary>
    public static SceneObject HudButton(string name, string message, (float X, float Y) at, float size, string icon, int? number = null, Color? color = null) =>
        Sprite(name, "hud", at, (size, size)).Touchable(size, size).Sends(message, number, sound: "").Holding(
            Sprite("Sprite_Front", icon, size: (size * 0.6f, size * 0.6f), color: color));

    /// <summary>A place for a weapon or a thing to use, with its count.</summary>
    /// <param name="empty">The picture that shows while nothing is in it.</param>
    public static SceneObject Slot(string name, (float X, float Y) at, float size, float model, string empty, float tag) =>
        Sprite(name, size > 100 ? "hud_attack" : "hud", at, (size, size)).Touchable(size, size).Holding(
            size > 100 ? Filling("hud_attack_fill", size) : null,
            Sprite("Sprite_Back_Slot", empty, size: (size * 0.5f, size * 0.5f), color: Mute.Fade(0.5f)),
            Holder("Obj", (0, 5), model),
            Sprite("Sprite_Back_2", "tag", (0, tag), (size * 0.62f, 20)).Off(),
            Label("Label_Text_1", "", (0, tag), 16, width: size - 10, on: Backdrop.World));

    /// <summary>Rises from the foot while an attack, a shot or a supply gets ready.</summary>
    public static SceneObject Filling(string picture, float size) =>
        Sprite("Sprite_Back_Front", picture, size: (size, size)).FillingUp();

    public static SceneObject FillingUp(this SceneObject sprite)
    {
        sprite.Get<Sprite>()!.FillUp = true;
        return sprite;
    }

    /// <summary>The hint which key does the same as the button below.</summary>
    public static SceneObject Key(int number, string key, float x, float y) =>
        Label($"Label_Text_{number}", key, (x, y), 13, on: Backdrop.Paper).On("key");

    /// <summary>The touch stick. It sets off where the finger comes down at the left; then the finger must stay on a wide field.</summary>
    /// <param name="plain">How far it covers what is behind it.</param>
    public static SceneObject Stick(float plain = 1) =>
        Node("JoystickSub",
            Sprite("JoystickBack", "stick_ring", color: Color.White.Fade(plain)),
            Node("JoystickArrow", Sprite("Sprite_Front", "stick_arrow", (0, 112), (64, 32)).Off()),
            Sprite("JoystickImage", "stick_knob", color: Color.White.Fade(plain)),
            Node("JoystickMove").With<TouchBox>(field => (field.Size, field.Depth, field.Enabled) = (new(700, 700), 100, false))
        ).At(-430, 195).With<TouchBox>(area => (area.Size, area.Offset) = (new(1100, 480), new(-320, 45)))
        .Sends("PlayerMoveActive", sound: "", trigger: csButton.Trigger.OnPress);
}
