using Tallowmark.Content;

namespace Tallowmark.Bench;

/// <summary>Motions as strips of moments: <c>dotnet run --project bench -- motions out.png</c>.</summary>
static class MotionSheet
{
    const string Player = "Costume/InGame/Player_11", Survivor = "Character/Normal/Normal_2", Soldier = "Character/Soldier/Soldier_1";
    const string Dead = "Character/Zombie/Zombie_1", Giant = "Character/Zombie/Zombie_31", Bomber = "Character/Zombie/Zombie_25", Spitter = "Character/Zombie/Zombie_36";

    /// <summary>Who, and which clips in how many pictures.</summary>
    static readonly (string Who, string Clips)[] rows =
    [
        (Player, "stand 2 walk 8 run 8 rise 6"),
        (Survivor, "hit_fist 6 hit_short 7 hit_medium 7 drop 4"),
        (Soldier, "walk_soldier 6 run_soldier 6 rifle 1 pistol 1 smg 1 minigun 1 reload_rifle 5 rest1 1 rest2 1"),
        (Player, "death1 6 death2 6 death3 6 death4 5"),
        (Survivor, "sit 1 fear 1 work_low 3 work_high 3 dress 5 eat 3 drink 3 heal 3 hopeless 1"),
        (Dead, "dead1 3 dead_rest 2 shamble1 7 limp1 7 hunt1 5"),
        (Dead, "claws 8 slam 8 hunt2 5"),
        (Giant, "big 1 big_walk 4 big_swing 6 big_crush 6"),
        (Bomber, "bloat_walk 6 swell 4"),
        (Spitter, "spit_ready 2 spit 8"),
    ];

    public static void Fill(Sheet sheet)
    {
        for (int row = 0; row < rows.Length; row++)
        {
            var moments = Moments(rows[row].Clips).ToArray();
            for (int i = 0; i < moments.Length; i++)
            {
                var (clip, time, label) = moments[i];
                sheet.Put(Posed(rows[row].Who, clip, time), (i + .5f) / moments.Length, 1 - (row + .72f) / rows.Length, yaw: 160, label);
            }
        }
    }

    /// <summary>Each clip from its beginning to its end; the first picture bears its name.</summary>
    static IEnumerable<(Clip Clip, float Time, string Label)> Moments(string clips)
    {
        foreach (var words in clips.Split(' ').Chunk(2))
        {
            var (clip, pictures) = (PersonAnimator.Clips[words[0]], int.Parse(words[1]));
            // The end of a loop is its beginning.
            float steps = clip.Loop ? pictures : MathF.Max(1, pictures - 1);
            for (int i = 0; i < pictures; i++) yield return (clip, clip.Length * i / steps, i == 0 ? words[0] : "");
        }
    }

    static SceneObject Posed(string who, Clip clip, float time)
    {
        var person = Templates.Load("Prefab/" + who)!.Copy();
        person.Remove(person.Get<Body>());
        var model = person.GetBelow<Animator>()!.Object;
        Sheet.LeaveOnlyLooks(person);
        model.Add(new Moment { Clip = clip, At = time });
        return person;
    }

    /// <summary>Holds one moment of one clip.</summary>
    sealed class Moment : Animator
    {
        public Clip Clip;
        public float At;

        public override IReadOnlyList<AnimatorParameter> Parameters => [];
        protected override void Begin() { }
        protected override void Perform(float seconds, Span<float> pose) => Clip.Sample(At, pose);
    }
}
