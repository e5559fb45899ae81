namespace Tallowmark.Tests;

/// <summary>An interface without a window, whose widgets write down what they were told.</summary>
static class Desk
{
    public static readonly List<string> Heard = [];

    public static SceneObject New()
    {
        Engine.Reset();
        Screen.Resize(1280, 720);
        Heard.Clear();
        var root = Kit.Node("Root").At(0, 100).Sized(1 / 360f).With<Canvas>();
        root.SetParent(Engine.Root, keepPose: false);
        return root;
    }

    /// <summary>A box in the middle of the screen that reports clicks and presses.</summary>
    public static SceneObject Button(SceneObject parent, string name)
    {
        var button = Kit.Node(name).With<TouchBox>(b => b.Size = new(100)).With<Witness>();
        button.SetParent(parent, keepPose: false);
        return button;
    }

    /// <summary>Presses and lets go at canvas positions, a frame for each.</summary>
    public static void Tap(Vector2 at, Vector2? letGoAt = null)
    {
        Input.Touch(0, Ui.UiToScreen(at));
        Engine.Step(1 / 60f);
        if (letGoAt is { } other) Input.Touch(0, Ui.UiToScreen(other));
        Engine.Step(1 / 60f);
        Input.Lift(0);
        Engine.Step(1 / 60f);
    }

    public sealed class Witness : Component
    {
        public Action? OnClick;

        protected override void Clicked()
        {
            Heard.Add($"{Object.Name} clicked");
            OnClick?.Invoke();
        }

        protected override void Pressed(bool down) => Heard.Add($"{Object.Name} {(down ? "down" : "up")}");
        protected override void Selected(bool on) => Heard.Add($"{Object.Name} {(on ? "selected" : "left")}");
    }
}
