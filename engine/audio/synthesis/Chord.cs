namespace Wick.Synthesis;

/// <summary>"Dm", "Bb/D", "Fmaj7", "Asus4": a root, the lowest note, and the steps above the root in half tones.</summary>
public sealed record Chord(int Root, int Low, int[] Steps)
{
    public static Chord[] Read(string names) => Array.ConvertAll(Score.Words(names), One);

    static Chord One(string name)
    {
        var parts = name.Split('/');
        int letters = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1, root = Tone(parts[0][..letters]);
        int[] steps = parts[0][letters..] switch
        {
            "" => [0, 4, 7],
            "m" => [0, 3, 7],
            "7" => [0, 4, 7, 10],
            "m7" => [0, 3, 7, 10],
            "maj7" => [0, 4, 7, 11],
            "sus4" => [0, 5, 7],
            "dim" => [0, 3, 6],
            _ => throw new FormatException($"no chord {name}"),
        };
        return new(root, parts.Length > 1 ? Tone(parts[1]) : root, steps);
    }

    static int Tone(string name) => Score.Key(name + "0") % 12;

    /// <summary>The lowest note, in the octave above a key.</summary>
    public int Bass(int above = 33) => above + (Low - above % 12 + 12) % 12;

    /// <summary>One key for each voice: near its last one, round the centre, and no tone twice if that can be helped.</summary>
    public int[] Near(int[]? last, int centre, int voices)
    {
        var keys = new int[voices];
        for (int voice = 0; voice < voices; voice++)
        {
            int wish = last?[voice] ?? centre + (int)((voice - (voices - 1) / 2f) * 5);
            var taken = keys[..voice];
            keys[voice] = Enumerable.Range(centre - 14, 29)
                .Where(key => Has(key) && !taken.Contains(key))
                .MinBy(key => Math.Abs(key - wish) + (taken.Any(other => (other - key) % 12 == 0) ? 4 : 0) + Math.Abs(key - centre) * .15f);
        }
        Array.Sort(keys);
        return keys;
    }

    /// <summary>The chord as a ladder: 0 is its lowest step from a key upwards.</summary>
    public int Step(int step, int above) => Enumerable.Range(above, 40).Where(Has).ElementAt(step);

    bool Has(int key) => Steps.Contains((key - Root + 120) % 12);
}
