using Raylib_cs;
using static Wick.Kit;

namespace Tallowmark.Bench;

/// <summary>The loudest that a player will meet, through the game's own sources: rain, music, three guns, the dead, a bomb.</summary>
static class FightScene
{
    const float Seconds = 12;

    public static int Run()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // only the game itself has sounds beside it
        App.PackageFolder = "app/bin/Release/net10.0";
        Content.Sounds.Add();
        Content.Music.Add();
        Speakers.Open();
        Node("Ear").With<Listener>().Parent = Engine.Root;
        Put("sounds/RainHeavy", 0, loop: true).Play();
        var music = Put("music/Battle_2", 0, loop: true);
        music.Volume = .7f;
        music.Play();

        // name, seconds between two, distance: to the left of the picture, to the right, or at the ear
        (AudioSource Source, float Every, float Next)[] players =
        [
            (Put("sounds/StepConc_0", 0), .3f, 1),
            (Put("sounds/SMG_0_0", 0), .12f, 1.5f),
            (Put("sounds/Shotgun_0_0", -18, near: 10, far: 90), 1.15f, 2),
            (Put("sounds/Assault_1_0", 25, near: 10, far: 90), .2f, 4),
            (Put("sounds/Melee_8", -8), .8f, 1),
            (Put("sounds/Bomb_1", 20, near: 15, far: 120), 9, 7),
        ];
        for (float time = 0; time < Seconds; time += 1 / 60f)
        {
            for (int i = 0; i < players.Length; i++)
            {
                if (time < players[i].Next) continue;
                players[i].Next = time + players[i].Every;
                players[i].Source.Stop();
                players[i].Source.Play();
            }
            Engine.Step(1 / 60f);
            Thread.Sleep(16);
        }
        Speakers.Close();
        return 0;
    }

    static AudioSource Put(string name, float side, bool loop = false, float near = 5, float far = 40)
    {
        var node = Node(name).With<AudioSource>(source =>
            (source.Clip, source.Loop, source.Spatial, source.Near, source.Far) = (AudioClip.Find(name), loop, side == 0 ? 0 : 1, near, far));
        node.Parent = Engine.Root;
        node.Position = Camera.ViewRight * side;
        return node.Get<AudioSource>()!;
    }
}
