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
        Writing?.Write(Input.Letters);
    }

    static void Press(Touch touch)
    {
        var box = FindBox(touch.Position);
        Select(box);
        if (box == null) return;
        held[touch.Index] = box;
        box.Held = true;
        Tell(box, nameof(Component.Pressed), static c => c.Pressed(true));
    }

    /// <summary>The release goes to whatever was pressed; it is a click when the finger is still on it.</summary>
    static void Release(Touch touch)
    {
        if (!held.Remove(touch.Index, out var box)) return;
        box.Held = false;
        bool click = FindBox(touch.Position) == box;
        Tell(box, nameof(Component.Pressed), static c => c.Pressed(false));
        if (click) Tell(box, nameof(Component.Clicked), static c => c.Clicked());
    }

    static void Select(TouchBox? box)
    {
        if (selected == box) return;
        var last = selected;
        selected = box;
        if (last != null) Tell(last, nameof(Component.Selected), static c => c.Selected(false));
        if (box != null) Tell(box, nameof(Component.Selected), static c => c.Selected(true));
    }

    static void Hover(TouchBox? box)
    {
        if (under == box) return;
        if (under != null)
        {
            under.Over = false;
            Tell(under, nameof(Component.Hovered), static c => c.Hovered(false));
        }
        under = box;
        if (box == null) return;
        box.Over = true;
        Tell(box, nameof(Component.Hovered), static c => c.Hovered(true));
    }

    /// <summary>A component may remove others, or close its own panel: who is off by then isn't told.</summary>
    static void Tell(TouchBox box, string what, Action<Component> tell)
    {
        var everybody = box.Object.Components;
        for (int i = 0; i < everybody.Count; i++)
            if (!everybody[i].Removed && everybody[i].Object.Active) Engine.Guard(everybody[i], what, tell);
    }

    internal static void Reset()
    {
        held.Clear();
        selected = under = null;
    }
}
