namespace Wick;

public static partial class Physics
{
    internal static readonly List<Body> Bodies = [];

    /// <summary>Moves the bodies through so many game seconds, then tells who met whom.</summary>
    internal static void Step(float seconds)
    {
        if (seconds <= 0) return;
        int parts = Math.Max(1, (int)MathF.Ceiling(seconds * 60 - 0.01f));
        for (int part = 0; part < parts; part++)
            foreach (var body in Bodies) body.Step(seconds / parts);
        foreach (var body in Bodies) body.EndSteps();
        Contacts.Find();
        Contacts.Tell();
    }
}
