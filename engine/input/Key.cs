using Raylib_cs;

namespace Wick;

/// <summary>Keys, mouse buttons and the buttons of the gamepad.</summary>
public enum Key
{
    A = KeyboardKey.A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Zero = KeyboardKey.Zero, One, Two, Three, Four, Five, Six, Seven, Eight, Nine,
    Space = KeyboardKey.Space,
    Escape = KeyboardKey.Escape,
    Return = KeyboardKey.Enter,
    Tab = KeyboardKey.Tab,
    Backspace = KeyboardKey.Backspace,
    Home = KeyboardKey.Home,
    LeftShift = KeyboardKey.LeftShift,
    Left = KeyboardKey.Left,
    Right = KeyboardKey.Right,
    Up = KeyboardKey.Up,
    Down = KeyboardKey.Down,

    MouseLeft = 400, MouseRight,

    /// <summary>Lower, right, left and upper face button; the bumpers; the small middle ones; both sticks pressed.</summary>
    Pad0 = 410, Pad1, Pad2, Pad3, Pad4, Pad5, Pad6, Pad7, Pad8, Pad9,
}
