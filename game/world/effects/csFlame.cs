namespace Tallowmark;

/// <summary>What burns: a light that flickers, and flames on the child "FireEff".</summary>
public abstract class csFlame : Component
{
    protected Light light_this;
    protected Flicker flicker;

    /// <summary>Flames are there; without them it only glows a little longer.</summary>
    protected bool ok_fire;

    Particles emit_fire;
    float fire_timing, glow;

    static readonly List<SceneObject> near = [];

    protected override void Created()
    {
        light_this = Object.Get<Light>()!;
        emit_fire = Object.Need<Particles>("FireEff");
        Quench();
    }

    protected void Ignite()
    {
        light_this.Enabled = true;
        light_this.Intensity = 0;
        emit_fire.Clear();
        emit_fire.Play();
        ok_fire = true;
        fire_timing = 0;
    }

    protected void GoOut()
    {
        emit_fire.Stop();
        ok_fire = false;
        fire_timing = 0;
        glow = light_this.Intensity;
    }

    protected void Quench()
    {
        emit_fire.Stop();
        ok_fire = false;
        light_this.Intensity = 0;
        light_this.Enabled = false;
    }

    /// <summary>How far it has come in catching or in fading: 1 is the end, after some 3 seconds.</summary>
    protected float Progress() => fire_timing += 0.3f * Time.Delta;

    /// <summary>Fades; true when it is dark.</summary>
    protected bool Faded()
    {
        float progress = Progress();
        light_this.Intensity = Blend.Lerp(glow, 0, progress);
        return progress >= 1;
    }

    protected List<SceneObject> PeopleWithin(float radius)
    {
        Physics.Overlap(Object.Position, radius, Layer.Mask(Layer.Character), near);
        return near;
    }
}
