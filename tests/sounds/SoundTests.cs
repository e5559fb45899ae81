using Raylib_cs;
using Tallowmark.Content;
using Wick.Synthesis;
using Music = Tallowmark.Content.Music;
using Sound = Wick.Synthesis.Sound;

namespace Tallowmark.Tests;

public class SoundTests
{
    /// <summary>Whatever the game asks for by name has a clip: sounds and music of the tables, all sources of the scene and the pool, clicks of buttons.</summary>
    [Fact]
    public void Everything_that_is_asked_for_can_be_heard()
    {
        TestGame.New();
        TestGame.RunUntil(() => csBank.Mat_Bank.ContainsKey("Road_Barrier_Tran"), 120);
        var sounds = BaseData.SoundList.Select(row => row.name).ToHashSet();
        var everywhere = Engine.Root.Children.Concat(csBank.Obj_Bank_Pre.Values.OfType<SceneObject>()).ToArray();

        var silent = everywhere.SelectMany(top => top.GetAllBelow<AudioSource>()).Where(source => source.Clip is not { Length: > 0 }).Select(source => source.Object.Name);
        var clicks = everywhere.SelectMany(top => top.GetAllBelow<csButton>()).Select(button => button.button_sound).Where(name => name != "" && !sounds.Contains(name));
        var unheard = sounds.Where(name => !csBank.Has(name)).Concat(BaseData.MusicList.Select(row => row.name).Except(Music.All.Select(piece => piece.Name)));
        Assert.Empty(silent.Concat(clicks).Concat(unheard).Distinct());
    }

    /// <summary>Every sound as loud as its recipe says, below the ceiling, with an end and without a hole.</summary>
    [Fact]
    public void Sounds_are_as_loud_as_they_should_be()
    {
        var wrong = Sounds.All.AsParallel().Select(recipe => (recipe, sound: recipe.Make())).Where(made =>
            made.sound.Samples.Any(sample => !float.IsFinite(sample))
            || made.sound.Peak() > .95f
            || Math.Abs(Loudness.Moment(made.sound.Samples) - made.recipe.Loudness) > .5f
            || !made.recipe.Loop && Math.Abs(made.sound.Samples[^1]) > .001f);
        Assert.Empty(wrong.Select(made => made.recipe.Name));
    }

    /// <summary>A crack at once, a body that is soon over, and a street that answers for longer than the shot.</summary>
    [Fact]
    public void A_shot_cracks_at_once_and_the_street_answers()
    {
        var shots = Sounds.All.Where(recipe => recipe.Name.StartsWith("Assault_") || recipe.Name.StartsWith("Pistol_") && !recipe.Name.Contains("Bullet"));
        Assert.All(shots, recipe =>
        {
            var shot = recipe.Make().Samples;
            float first = Power(shot, 0, .03f), body = Power(shot, .03f, .1f), tail = Power(shot, .2f, .4f);
            Assert.True(first > body * 2 && body > tail * 4 && tail > first / 10000, $"{recipe.Name}: {first} {body} {tail}");
        });

        static float Power(float[] samples, float from, float to) =>
            samples[(int)(from * Sound.Rate)..(int)(to * Sound.Rate)].Average(sample => sample * sample);
    }

    /// <summary>Where a loop begins again, it steps no farther than anywhere else.</summary>
    [Fact]
    public void Loops_have_no_seam()
    {
        var loops = Sounds.All.Where(recipe => recipe.Loop).Select(recipe => (recipe.Name, recipe.Make().Samples))
            .Append(("Battle_1", Music.All.First(piece => piece.Name == "Battle_1").Make().Left));
        Assert.All(loops, loop =>
        {
            var (name, samples) = loop;
            var steps = samples.Zip(samples.Skip(1), (a, b) => Math.Abs(a - b)).Order().ToArray();
            Assert.True(Math.Abs(samples[0] - samples[^1]) <= steps[steps.Length * 99 / 100], name);
        });
    }

    /// <summary>What the device's library unpacks is what was packed, but for a little noise far below it.</summary>
    [Fact]
    public unsafe void Packed_sounds_can_be_read()
    {
        var (left, right) = (Sounds.All.First(r => r.Name == "Save").Make().Samples, Sounds.All.First(r => r.Name == "Eat_1").Make().Samples[..67200]);
        var wave = Raylib.LoadWaveFromMemory(".qoa", Qoa.Pack(left, right));
        Assert.Equal((67200u, 48000u, 2u), (wave.SampleCount, wave.SampleRate, wave.Channels));
        var samples = new ReadOnlySpan<short>(wave.Data, left.Length * 2).ToArray();
        Raylib.UnloadWave(wave);
        float sound = 0, noise = 0;
        for (int i = 0; i < left.Length; i++)
        {
            sound += left[i] * left[i] + right[i] * right[i];
            noise += MathF.Pow(left[i] - samples[i * 2] / 32768f, 2) + MathF.Pow(right[i] - samples[i * 2 + 1] / 32768f, 2);
        }
        Assert.True(noise < sound / 100, $"{noise / sound}");
    }

    /// <summary>On any number of cores: files are made once for a version of the recipes.</summary>
    [Fact]
    public void The_same_recipe_gives_the_same_sound()
    {
        var recipe = Sounds.All.First(r => r.Name == "DoorOpen");
        var twice = ParallelEnumerable.Range(0, 8).Select(_ => recipe.Make().Samples).ToArray();
        Assert.All(twice, samples => Assert.Equal(twice[0], samples));
        Assert.NotEqual(Sounds.All.First(r => r.Name == "StepWood_0").Make().Samples, Sounds.All.First(r => r.Name == "StepWood_1").Make().Samples);
    }

    /// <summary>Between two pieces of music one hears the wind, and at any time a fire that burns.</summary>
    [Fact]
    public void Wind_gives_way_to_music()
    {
        SmallCity.Play();
        var fire = csBank.BankMapInOut("FireHuman", 2, null)!;
        fire.SetActive(true);
        fire.Send("Active");
        var crackle = fire.Need<AudioSource>("FireEff");
        var wind = csManager.obj_this.Need<AudioSource>("Game/EnvirSoundSys/StreetWind");
        foreach (var (request, blows) in ((string, bool)[])[("MusicOff", true), ("Main", false)])
        {
            csManager.obj_this.Send(nameof(csManager.ActiveMusic), new Tune(request));
            TestGame.RunUntil(() => wind.Playing == blows, 7);
            Assert.True(crackle.Playing);
        }
        TestGame.RunUntil(() => !crackle.Playing, 16);
    }

    /// <summary>Whoever is up can be heard now and then, and a corpse never.</summary>
    [Fact]
    public void The_dead_moan_until_they_are_dead()
    {
        Crowd.New();
        var body = Crowd.Person(default, kind: 5).Object.Need("CharacterObj/Model");
        Assert.InRange(Moans(), 3, 12);
        body.Get<PersonAnimator>()!.SetBool("Death_b", true);
        Engine.Step(.1f);
        Assert.Equal(0, Moans());

        int Moans()
        {
            int moans = 0;
            bool before = false;
            for (int i = 0; i < 1000; i++, before = body.Get<AudioSource>()!.Playing)
            {
                Engine.Step(.1f);
                if (body.Get<AudioSource>()!.Playing && !before) moans++;
            }
            return moans;
        }
    }
}
