namespace Tallowmark;

/// <summary>
/// Shows the log on the screen, the newest line at the bottom. It works on any object of the interface that stands in the
/// middle of the screen.
/// </summary>
public class csConsole : Component
{
    const int Width = 100, LineHeight = 20, Margin = 50;

    readonly List<string> log = [];
    int log_num;
    bool changed;
    Label lines;

    static int MaxLines => Math.Max(0, (int)Ui.Height - 2 * Margin) / LineHeight;

    protected override void Created()
    {
        lines = Object.Add<Label>();
        (lines.FontSize, lines.LineSpacing, lines.Align, lines.Color) = (15, LineHeight, Align.Left, Color.Hex("FF0000"));
        lines.Pivot = Vector2.Zero;
    }

    protected override void Activated() => Log.Line += HandleLog;

    protected override void Deactivated() => Log.Line -= HandleLog;

    /// <summary>Adds a message in numbered pieces; what the screen can't hold is forgotten. Workers log, too.</summary>
    void HandleLog(string text, bool error)
    {
        lock (log)
        {
            for (int at = 0; at <= text.Length; at += Width)
                log.Add($"{++log_num:00000}:{text.Substring(at, Math.Min(Width, text.Length - at))}");
            if (log.Count > MaxLines) log.RemoveRange(0, log.Count - MaxLines);
            changed = true;
        }
    }

    protected override void Frame()
    {
        if (!changed) return;
        lock (log) lines.Text = string.Join('\n', log);
        changed = false;
        Object.LocalPosition = new(Margin - Ui.Width / 2, Margin - Ui.Height / 2, Object.LocalPosition.Z);
    }
}
