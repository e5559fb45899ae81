using System.Runtime.InteropServices;

namespace Wick;

public static partial class Input
{
    static readonly List<Touch> touches = [];
    static readonly List<(int Index, Vector2 Position, bool Down)> strokes = [];

    /// <summary>The fingers on the screen, those lifted in this frame included, by index.</summary>
    public static ReadOnlySpan<Touch> Touches => CollectionsMarshal.AsSpan(touches);

    /// <summary>A finger touches the screen, or moves there.</summary>
    public static void Touch(int index, Vector2 pixel) => strokes.Add((index, pixel, true));

    public static void Lift(int index) => strokes.Add((index, default, false));

    static void AdvanceTouches()
    {
        touches.RemoveAll(static t => t.Phase == TouchPhase.Ended);
        foreach (ref var touch in CollectionsMarshal.AsSpan(touches)) touch = touch with { Phase = TouchPhase.Held };

        int kept = 0;
        for (int i = 0; i < strokes.Count; i++)
            if (Waits(strokes[i].Index, kept) || !Take(strokes[i])) strokes[kept++] = strokes[i];
        strokes.RemoveRange(kept, strokes.Count - kept);
    }

    /// <summary>An earlier stroke of the same finger was left for the next frame.</summary>
    static bool Waits(int index, int kept)
    {
        for (int i = 0; i < kept; i++)
            if (strokes[i].Index == index) return true;
        return false;
    }

    /// <summary>False leaves the stroke for the next frame: everybody must see a touch begin before it ends.</summary>
    static bool Take((int Index, Vector2 Position, bool Down) stroke)
    {
        int at = touches.FindIndex(t => t.Index == stroke.Index);
        if (at < 0)
        {
            if (!stroke.Down) return true;
            at = touches.FindIndex(t => t.Index > stroke.Index);
            touches.Insert(at < 0 ? touches.Count : at, new(stroke.Index, TouchPhase.Began, stroke.Position));
            return true;
        }

        var touch = touches[at];
        if (touch.Phase == TouchPhase.Ended) return false;
        if (!stroke.Down)
        {
            if (touch.Phase == TouchPhase.Began) return false;
            touches[at] = touch with { Phase = TouchPhase.Ended };
            return true;
        }
        if (stroke.Position == touch.Position) return true;
        touches[at] = touch with { Position = stroke.Position, Phase = touch.Phase == TouchPhase.Began ? TouchPhase.Began : TouchPhase.Moved };
        return true;
    }
}

public enum TouchPhase { Began, Moved, Held, Ended }

/// <summary>A finger on the screen, or the left mouse button, which is touch 0. Positions are pixels from the lower left.</summary>
public readonly record struct Touch(int Index, TouchPhase Phase, Vector2 Position);
