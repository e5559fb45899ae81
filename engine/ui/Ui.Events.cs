namespace Wick;

public static partial class Ui
{
    static readonly Dictionary<int, TouchBox> held = [];
    static TouchBox? selected, under;

    /// <summary>The field that takes the letters, if one does.</summary>
    internal static InputField? Writing =>
        selected is { Removed: false, Object.Active: true } && selected.Object.Get<InputField>() is { Awake: true, IsSelected: true } input ? input : null;

    /// <summary>Tells the widgets what the fingers and the pointer did since the last frame.</summary>
    internal static void Events()
    {
        if (Canvas == null) return;
        foreach (var touch in Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began) Press(touch);
            if (touch.Phase == TouchPhase.Ended) Release(touch);
        }
        Hover(FindBox(Input.Cursor));
        for (int i = 0; i < Math.Abs(Input.Wheel); i++) TurnWheel(Math.Sign(Input.Wheel));
        Writing?.Write(Input.Letters);
    }

    static void Press(Touch touch)
    {
        var box = FindBox(touch.Position);
        Select(box);
        if (box == null) return;
        held[touch.Index] = box;
        box.Held = true;
        box.Object.Notify(nameof(Component.Pressed), true, static (c, down) => c.Pressed(down));
    }

    /// <summary>The release goes to whatever was pressed; it is a click when the finger is still on it.</summary>
    static void Release(Touch touch)
    {
        if (!held.Remove(touch.Index, out var box)) return;
        box.Held = false;
        bool click = FindBox(touch.Position) == box;
        box.Object.Notify(nameof(Component.Pressed), false, static (c, down) => c.Pressed(down));
        if (click) box.Object.Notify(nameof(Component.Clicked), box, static (c, _) => c.Clicked());
    }

    internal static void Select(TouchBox? box)
    {
        if (selected == box) return;
        var last = selected;
        selected = box;
        last?.Object.Notify(nameof(Component.Selected), false, static (c, on) => c.Selected(on));
        box?.Object.Notify(nameof(Component.Selected), true, static (c, on) => c.Selected(on));
    }

    static void Hover(TouchBox? box)
    {
        if (under == box) return;
        if (under != null)
        {
            under.Over = false;
            under.Object.Notify(nameof(Component.Hovered), false, static (c, on) => c.Hovered(on));
        }
        under = box;
        if (box == null) return;
        box.Over = true;
        box.Object.Notify(nameof(Component.Hovered), true, static (c, on) => c.Hovered(on));
    }

    /// <summary>Clicks the button for the wheel that stands in the same group as what is under the pointer, or in the next one around it.</summary>
    static void TurnWheel(int way)
    {
        float pointer = ScreenToWorld(Input.Cursor).X;
        for (var group = under?.Object.Parent; group != null && group != Canvas!.Object; group = group.Parent)
        {
            // Two lists may stand side by side.
            var button = group.GetAllBelow<TouchBox>(inactive: false).Where(box => box.Wheel == way).MinBy(box => MathF.Abs(box.Object.Position.X - pointer));
            if (button == null) continue;
            if (button.Enabled) button.Object.Notify(nameof(Component.Clicked), way, static (c, _) => c.Clicked());
            return;
        }
    }

    internal static void Reset()
    {
        held.Clear();
        selected = under = null;
    }
}
