using static Wick.Kit;

namespace Tallowmark.Tests;

public class EffectTests
{
    /// <summary>Lamps in the street come on some time after the fall of night, those in rooms at once.</summary>
    [Theory]
    [InlineData(csLight.Obj.StreetLamp, true, 0, 30, 30)]
    [InlineData(csLight.Obj.Candle, true, 0, 18, 28)]
    [InlineData(csLight.Obj.StreetLamp, true, 1, 0, 0)]
    [InlineData(csLight.Obj.Event_2_1, true, 0, 0, 0)]
    [InlineData(csLight.Obj.Candle, false, 1, 30, 30)]
    public void Lamps(csLight.Obj kind, bool outdoors, int day, int least, int most)
    {
        Begin();
        Use.GetEI().num_daynight = day;
        var lamps = Enumerable.Range(0, 30).Select(_ => Put(Node("Lamp").With<Light>().With<csLight>(lamp => lamp.obj = kind))).ToList();
        foreach (var lamp in lamps) lamp.Send("Active", outdoors);
        int Lit() => lamps.Count(lamp => lamp.Get<Light>()!.Enabled);
        Assert.Equal(outdoors ? 0 : 30, Lit());
        Wait(20.5f);
        Assert.InRange(Lit(), least, most);
        foreach (var lamp in lamps) lamp.Send("Reset");
        Wait(3);
        Assert.Equal(0, Lit());
    }

    /// <summary>A lamp that is switched off in the middle of a flicker stays off.</summary>
    [Fact]
    public void A_flicker_ends_with_its_lamp()
    {
        Begin();
        var lamp = Put(Node("Lamp").With<Light>().With<csLight>(light => light.obj = csLight.Obj.SignalLamp));
        for (int i = 0; i < 5; i++)
        {
            lamp.Send("Active", false);
            Wait(6.1f);
            lamp.Send("Reset");
            Wait(2);
            Assert.False(lamp.Get<Light>()!.Enabled);
        }
    }

    [Fact]
    public void Rain_puts_a_fire_out_and_it_warms_until_then()
    {
        Begin();
        var fire = Put(Node("Fire", Node("FireEff").With<Particles>()).With<Light>().With<csFire>());
        var player = Put(Node("Player").At(3, 0, 0).Tagged("PLAYER").OnLayer(Layer.Character).With<SphereCollider>().With<Skin>());
        fire.Send("Active", true);
        Wait(14);
        Assert.InRange(player.Get<Skin>()!.Felt.Count(what => what == "warmth"), 2, 3);
        Assert.InRange(fire.Get<Light>()!.Intensity, 2, 4);

        Use.GetEI().rainstate = Use.GetEI().rainstatebefore = 5;
        Wait(9);
        Assert.False(fire.Get<Light>()!.Enabled);
        Use.GetEI().rainstate = Use.GetEI().rainstatebefore = 1;
        Wait(9);
        Assert.False(fire.Get<Light>()!.Enabled);
    }

    [Fact]
    public void A_burning_corpse_burns_who_stands_on_it_until_it_goes_out()
    {
        Begin();
        var fire = Put(Node("FireHuman", Node("FireEff").With<Particles>()).With<Light>().With<csFireHuman>());
        var burns = Put(Node("Somebody").At(1, 0, 0).Tagged("ZOMBIE").OnLayer(Layer.Character).With<SphereCollider>().With<Skin>());
        var looksOn = Put(Node("Somebody").At(3, 0, 0).Tagged("NORMAL").OnLayer(Layer.Character).With<SphereCollider>().With<Skin>());
        fire.Send("Active");
        Wait(18);
        Assert.InRange(burns.Get<Skin>()!.Felt.Count(what => what == "burns"), 7, 14);
        Assert.Empty(looksOn.Get<Skin>()!.Felt);
        Assert.False(fire.Active);
    }

    /// <summary>Bad air infects the living within reach once a second, in the street on dry days only.</summary>
    [Theory]
    [InlineData(true, 1, 1, "NORMAL", 4)]
    [InlineData(true, 0, 1, "NORMAL", 0)]
    [InlineData(true, 1, 5, "NORMAL", 0)]
    [InlineData(false, 0, 5, "NORMAL", 4)]
    [InlineData(false, 0, 1, "ZOMBIE", 0)]
    public void Bad_air(bool outdoors, int day, int rain, string tag, int infections)
    {
        Begin();
        (Use.GetEI().num_daynight, Use.GetEI().rainstate, Use.GetEI().rainstatebefore) = (day, rain, rain);
        var cloud = Put(Node("Virus_F", Node("VirusEff").With<Particles>()).With<csVirus>());
        var somebody = Put(Node("Somebody").At(1, 0, 0).Tagged(tag).OnLayer(Layer.Character).With<SphereCollider>().With<Skin>());
        cloud.Send("Active", outdoors);
        Wait(4.5f);
        Assert.Equal(infections, somebody.Get<Skin>()!.Felt.Count);
    }

    /// <summary>A sound goes back to the pool when it is over; one that is cut short does so once.</summary>
    [Fact]
    public void A_sound_goes_back_to_the_pool()
    {
        Begin();
        AudioClip.Add(new("Knock", 0.5f));
        Templates.Add("Prefab/Test/Knock", () => Node("Knock").With<AudioSource>(source => source.Clip = AudioClip.Find("Knock")).With<csAudio>());
        csBank.BankObjGet("Test", "Knock", 1);
        var queue = csBank.Obj_Bank["Knock"];
        for (int i = 0; i < 2; i++)
        {
            var emitter = csBank.BankInOut("Knock", 2, null)!;
            emitter.SetActive(true);
            emitter.Send("SetAudioName", new Cue("Knock", Put(Node("Door").At(4, 0, 0))));
            Assert.Equal((new Vector3(4, 0, 0), 1f), (emitter.Position, emitter.Get<AudioSource>()!.Spatial));
            if (i == 1) emitter.Send("ReturnBank");
            else Wait(0.4f);
            Assert.Equal(i == 1, queue.Count == 1);
            Wait(0.3f);
            Assert.Single(queue);
        }
    }

    [Fact]
    public void A_casing_rings_once_and_only_on_hard_ground()
    {
        Begin();
        var ground = Put(Node("Lawn").At(20, 1, 0).OnLayer(Layer.Ground).Tagged("CLAY").With<BoxCollider>(box => box.Size = new(10, 1, 10)));
        Templates.Add("Prefab/Test/Bullet_0", () => Node("Bullet_0").With<BoxCollider>(box => box.Size = new(0.2f)).With<Body>().With<csBullet>());
        csBank.BankObjGet("Test", "Bullet_0", 2);
        foreach (float x in (float[])[0, 20])
        {
            var casing = csBank.BankInOut("Bullet_0", 2, null)!;
            casing.Position = new(x, 3, 0);
            casing.SetActive(true);
            casing.Send("Active", (0, Vector3.Zero, "Clink"));
        }
        Wait(3);
        Assert.Equal(1, Crowd.Told.Count(what => what == "sound Clink"));
        Wait(18);
        Assert.Equal(2, csBank.Obj_Bank["Bullet_0"].Count);
    }

    [Fact]
    public void Rain_splashes_where_it_falls()
    {
        Begin();
        var splashes = Put(Node("Splashes").With<Particles>(particles => (particles.Rate, particles.Maximum) = (0, 500)));
        Put(Node("Rain").At(0, 10, 0).Turned(0, pitch: 90).With<Particles>(rain =>
        {
            (rain.Rate, rain.Spread, rain.Radius, rain.Collides) = (60, 0, 5, true);
            (rain.Speed, rain.Life) = ((20, 20), (2, 2));
        }).With<csRainCollision>(collision =>
        {
            collision.RainExplosion = splashes.Get<Particles>();
            collision.RainParticleSystem = collision.Object.Get<Particles>();
        }));
        Wait(1);
        Assert.InRange(splashes.Get<Particles>()!.Count, 40, 130);
    }

    static void Begin()
    {
        SmallCity.Bare();
        csManager.tr_player.Position = Vector3.Zero;
        (Use.GetEI().num_daynight, Use.GetEI().rainstate, Use.GetEI().rainstatebefore) = (1, 1, 1);
    }

    static SceneObject Put(SceneObject thing)
    {
        thing.Parent = Engine.Root;
        return thing;
    }

    static void Wait(float seconds)
    {
        for (float left = seconds; left > 0; left -= 1 / 60f) Engine.Step(1 / 60f);
    }

    class Skin : Component
    {
        public readonly List<string> Felt = [];

        void FireBuff() => Felt.Add("warmth");
        void FireDeBuff() => Felt.Add("burns");
        void VirusBuff() => Felt.Add("virus");
    }
}
