using Wick.Synthesis;

namespace Tallowmark.Content;

/// <summary>How one sound is made, how long it is, and how loud its loudest tenth of a second, in dB.</summary>
public sealed record Recipe(string Name, float Seconds, float Loudness, Action<Sound> Fill, bool Loop = false)
{
    /// <summary>"Step_0-3" is four sounds that differ by chance alone.</summary>
    public IEnumerable<Recipe> Variants()
    {
        int dash = Name.IndexOf('-');
        if (dash < 0) return [this];
        int digits = Name.LastIndexOf('_') + 1, first = int.Parse(Name[digits..dash]), last = int.Parse(Name[(dash + 1)..]);
        return Enumerable.Range(first, last - first + 1).Select(i => this with { Name = Name[..digits] + i });
    }

    public Sound Make()
    {
        Dice.Seed(Name);
        var sound = new Sound(Seconds, Loop);
        Fill(sound);
        return sound.Finish(Loudness);
    }
}
