using Wick.Synthesis;

namespace Tallowmark.Content;

/// <summary>
/// Everything that is heard but the music: close, dry and physical. Cloth, wood, old steel, wet breath; the street answers
/// shots. Each file holds the recipes of one subject and what they are made of.
/// </summary>
public static partial class Sounds
{
    public const string Folder = "sounds/";

    public static readonly Recipe[] All = new[] { Shots, Reloads,
        Casings, Blows, Dead, Blasts, Steps, Doors, Houses, Containers, Handling, Meals, Repairs, Clicks, Stings, Weather }
        .SelectMany(subject => subject).SelectMany(recipe => recipe.Variants()).ToArray();

    static readonly Dictionary<string, AudioClip> clips = All.ToDictionary(recipe => recipe.Name, recipe => new AudioClip(Folder + recipe.Name, recipe.Seconds));

    /// <summary>For what sounds by itself: a fire, a lamp, somebody dead.</summary>
    public static AudioClip Clip(string name) => clips[name];

    /// <summary>Makes the clips known by name and length, whether their files are there or not.</summary>
    public static void Add()
    {
        foreach (var clip in clips.Values) AudioClip.Add(clip);
    }
}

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
