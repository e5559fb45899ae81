using System.Globalization;

namespace Wick;

/// <summary>The frame: everything but the drawing. Needs no window, no graphics and no sound device.</summary>
public static class Engine
{
    static readonly StepList starts = new(Phase.Started, static c => c.CallStarted());
    static readonly StepList frames = new(Phase.Frame, static c => c.Frame());
    static readonly StepList animations = new(Phase.Animate, static c => c.Animate());
    static readonly StepList lateFrames = new(Phase.LateFrame, static c => c.LateFrame());

    static Engine()
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
    }

    /// <summary>Everything in the scene hangs below this object.</summary>
    public static SceneObject Root { get; private set; } = SceneObject.MakeRoot();

    /// <summary>One frame of that many real seconds.</summary>
    public static void Step(float seconds)
    {
        Time.Advance(seconds);
        Input.Advance();
        Ui.Events();
        Physics.Step(Time.Delta);
        starts.Run();
        frames.Run();
        Routine.RunAll();
        animations.Run();
        lateFrames.Run();
    }

    /// <summary>An empty scene, as after the start of the program; for tests.</summary>
    public static void Reset()
    {
        Root.SetActive(false);
        Root = SceneObject.MakeRoot();
        Time.Reset();
        Input.Reset();
        Ui.Reset();
        Log.Forget();
    }

    public static void TellFocus(bool focused)
    {
        foreach (var component in Root.GetAllBelow<Component>(inactive: false))
            if (component.Awake) Guard(component, nameof(Component.FocusChanged), focused ? static c => c.FocusChanged(true) : static c => c.FocusChanged(false));
    }

    /// <summary>Calls game code. What it throws is logged and ends only that call.</summary>
    internal static void Guard(Component component, string method, Action<Component> call)
    {
        try { call(component); }
        catch (Exception error) { Fault(component, method, error); }
    }

    internal static void Fault(Component component, string method, Exception error) =>
        Log.Error($"{component.Object}: {component.GetType().Name}.{method} failed: {error}");

    /// <summary>Has a component called in every frame for as long as it is awake.</summary>
    internal static void Enlist(Component component, bool started)
    {
        var phases = StepList.PhasesOf(component.GetType());
        if (!started && (phases & Phase.Started) != 0) starts.Add(component);
        if ((phases & Phase.Frame) != 0) frames.Add(component);
        if ((phases & Phase.Animate) != 0) animations.Add(component);
        if ((phases & Phase.LateFrame) != 0) lateFrames.Add(component);
    }
}
