using System.Globalization;

namespace Wick;

/// <summary>
/// The motions of a clip file. A pose is a list of channel names and numbers; what isn't named stays as it was in the key
/// before. Without L or R a name means both sides.
/// <code>
/// pose NAME [@BASE] channel numbers ...
/// clip NAME seconds [loop] [add]         add: starts from nothing and is laid over whatever plays
///   gait speed part out lift [toe heel centre phase drag]    feet that stand still on the ground at that speed; gaitL, gaitR: one foot
///   wave channel.part size [cycles phase]                    hand, foot ...: both sides, half a cycle apart
///   TIME [stop|go|hit] [@POSE] channel numbers ...           a key; stop: arrives at full speed, go: leaves at full speed
/// mirror NAME OF                         the same with left and right exchanged
/// </code>
/// </summary>
public sealed class ClipBook
{
    readonly Dictionary<string, Clip> clips = [];
    readonly Dictionary<string, float[]> poses = [];
    ClipDraft? draft;

    public ClipBook(params ReadOnlySpan<string> texts)
    {
        foreach (string text in texts)
        {
            int number = 0;
            foreach (string line in text.Split('\n'))
            {
                number++;
                string[] words = line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
                if (words.Length == 0) continue;
                try { Read(words); }
                catch (Exception e) { throw new FormatException($"Clip file, line {number}: {line.Trim()}", e); }
            }
            Finish();
        }
    }

    public Clip this[string name] => clips[name];

    void Read(string[] words)
    {
        switch (words[0])
        {
            case "pose":
                var pose = new float[Channel.Count];
                Fill(pose, words.AsSpan(2));
                poses.Add(words[1], pose);
                break;
            case "clip":
                Finish();
                draft = new ClipDraft(words[1], Number(words[2]), words.Contains("loop"), words.Contains("add"));
                break;
            case "mirror":
                Finish();
                clips.Add(words[1], clips[words[2]].Mirrored(words[1]));
                break;
            case "wave": AddWave(words); break;
            case "gait" or "gaitL" or "gaitR": AddGait(words); break;
            default: AddKey(words); break;
        }
    }

    void Finish()
    {
        if (draft != null) clips.Add(draft.Name, draft.Bake());
        draft = null;
    }

    void AddKey(string[] words)
    {
        var pose = new float[Channel.Count];
        if (draft!.Keys.Count > 0) draft.Keys[^1].Pose.CopyTo(pose, 0);
        Fill(pose, words.AsSpan(1));
        float time = Number(words[0]);
        if (words.Contains("hit")) draft.Hit = time;
        draft.Keys.Add(new(time, pose, words.Contains("stop"), words.Contains("go")));
    }

    void Fill(float[] pose, ReadOnlySpan<string> words)
    {
        for (int i = 0; i < words.Length;)
        {
            string word = words[i++];
            if (word is "stop" or "go" or "hit") continue;
            if (word[0] == '@')
            {
                poses[word[1..]].CopyTo(pose, 0);
                continue;
            }
            int part = 0;
            for (; i < words.Length && float.TryParse(words[i], CultureInfo.InvariantCulture, out float value); i++, part++)
                foreach (string name in Sides(word)) pose[Place(name, part)] = value;
            if (part == 0) throw new FormatException($"{word} has no number");
        }
    }

    static string[] Sides(string name) =>
        Channel.ByName.ContainsKey(name) ? [name] : [name + "L", name + "R"];

    static int Place(string name, int part)
    {
        var (first, length) = Channel.ByName[name];
        return part < length ? first + part : throw new FormatException($"{name} has too many numbers");
    }

    void AddWave(string[] words)
    {
        string[] target = words[1].Split('.');
        int part = target.Length > 1 ? "xyz".IndexOf(target[1]) : 0;
        float size = Number(words[2]), cycles = Optional(words, 3, 1), phase = Optional(words, 4, 0);
        foreach (string name in Sides(target[0]))
        {
            draft!.Waves.Add(new(Place(name, part), size, cycles, phase));
            phase += .5f;                                                        // the right side follows half a cycle later
        }
    }

    void AddGait(string[] words)
    {
        float phase = Optional(words, 8, 0);
        if (words[0] != "gaitR") Add(Channel.FootL, phase);
        if (words[0] != "gaitL") Add(Channel.FootR, phase + .5f);

        void Add(int foot, float start) => draft!.Gaits.Add(new(foot,
            Speed: Number(words[1]), GroundPart: Number(words[2]), Out: Number(words[3]), Lift: Number(words[4]),
            Toe: Optional(words, 5, 36), Heel: Optional(words, 6, 16), Centre: Optional(words, 7, 0), start, Drag: Optional(words, 9, 0)));
    }

    static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
    static float Optional(string[] words, int place, float other) => words.Length > place ? Number(words[place]) : other;
}
