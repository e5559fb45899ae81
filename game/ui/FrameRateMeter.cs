namespace Tallowmark;

/// <summary>Frames per second: the mean of all frames of a second, anew every second.</summary>
class FrameRateMeter
{
    float rates, seconds;
    int frames;

    public int Last { get; private set; }

    /// <summary>Counts a frame; says whether a second has ended with it.</summary>
    public bool Count(float frame)
    {
        if (frame <= 0) return false;
        rates += 1 / frame;
        seconds += frame;
        frames++;
        if (seconds <= 1) return false;
        Last = (int)(rates / frames);
        (rates, frames) = (0, 0);
        seconds--;
        return true;
    }
}
