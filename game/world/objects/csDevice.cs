namespace Tallowmark;

/// <summary>Something that was set down and calls: it blinks, beeps, and lets everybody round it know. It is never saved.</summary>
public abstract class csDevice : Component
{
    protected Light this_light;

    /// <summary>Its name in the pool, and the message by which others learn of it.</summary>
    protected abstract (string Bank, string Notice) Names { get; }

    /// <summary>How far it is noticed.</summary>
    protected abstract float Reach { get; }

    protected override void Created()
    {
        this_light = Object.Need<Light>("Light");
        this_light.Enabled = false;
    }

    public virtual void ReturnBank() => csBank.Give(Names.Bank, Object);

    protected void Sound(string clip) => new Cue(clip, Object).Play();

    protected void Notify()
    {
        foreach (var hearer in Near(Reach, Layer.Mask(Layer.Character))) hearer.TrySend(Names.Notice, Object);
    }

    /// <summary>Whoever knows how to silence it does so when they stand beside it.</summary>
    protected void SilencedBy(string tag)
    {
        if (Near(1, Layer.Mask(Layer.Character)).Exists(person => person.Tag == tag)) ReturnBank();
    }

    /// <summary>A list of its own: whoever is told may look round in turn.</summary>
    protected List<SceneObject> Near(float reach, int layers)
    {
        List<SceneObject> near = [];
        Physics.Overlap(Object.Position, reach, layers, near);
        return near;
    }
}
