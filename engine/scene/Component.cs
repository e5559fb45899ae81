namespace Wick;

/// <summary>
/// Behaviour of a scene object. Override what you want to be called for; only those calls cost anything.
/// Messages by name go to the method of that name (see <see cref="SceneObject.Send(string)"/>).
/// </summary>
public abstract partial class Component
{
    // "Awake" says how it should be, "on" what the component has been told.
    bool created, started, on, enabled = true;

    /// <summary>The lists of the frame that it is on.</summary>
    internal Phase Listed;

    public SceneObject Object { get; internal set; }

    /// <summary>False stops the component's own steps, drawing, light or collider; messages still arrive.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            Turn();
        }
    }

    /// <summary>Taken off its object: it may finish the method it is in, and nothing reaches it any more.</summary>
    public bool Removed { get; private set; }

    /// <summary>In the scene, on, and enabled.</summary>
    public bool Awake => enabled && !Removed && Object.Active;

    // ---- life

    /// <summary>Once, when the component first comes to life, before any message.</summary>
    protected virtual void Created() { }

    /// <summary>Once, before the first frame step.</summary>
    protected internal virtual void Started() { }

    /// <summary>Whenever the component comes on: its object became active, or it was enabled.</summary>
    protected virtual void Activated() { }

    /// <summary>Whenever it goes off again.</summary>
    protected virtual void Deactivated() { }

    // ---- every frame, in this order

    protected internal virtual void Frame() { }

    /// <summary>Animation, particles, tweens and sound, after routines.</summary>
    protected internal virtual void Animate() { }

    protected internal virtual void LateFrame() { }

    // ---- what happens to it

    /// <summary>Another object came into this volume, or this body into another's. Told once until they were apart.</summary>
    protected internal virtual void Entered(SceneObject other) { }

    /// <summary>A solid body hit this one.</summary>
    protected internal virtual void Struck(SceneObject other) { }

    /// <summary>Particles of another object hit this one's collider, or this one's particles hit another.</summary>
    protected internal virtual void ParticleHit(SceneObject other) { }

    /// <summary>The window got or lost the focus.</summary>
    protected internal virtual void FocusChanged(bool focused) { }

    /// <summary>The pointer or a key was pressed and released on this widget.</summary>
    protected internal virtual void Clicked() { }

    /// <summary>Pressed; the release goes to the same widget, wherever the pointer is by then.</summary>
    protected internal virtual void Pressed(bool down) { }

    protected internal virtual void Selected(bool on) { }

    protected internal virtual void Hovered(bool on) { }

    // ---- for the engine's own components

    /// <summary>The pose of the object changed since it was last read.</summary>
    protected internal virtual void Moved() { }

    protected internal virtual void LayerChanged() { }

    internal void CallStarted()
    {
        started = true;
        Started();
    }

    /// <summary>Its object went on or off, or it has just been added.</summary>
    internal void Follow()
    {
        if (Removed) return;
        if (!Object.Active) End();
        else if (!created)
        {
            created = true;
            Engine.Guard(this, nameof(Created), static c => c.Created());
        }
        Turn();
    }

    internal void Leave()
    {
        if (Removed) return;
        Removed = true;
        End();
        Turn();
    }

    /// <summary>Tells the component when it has come on or gone off.</summary>
    void Turn()
    {
        if (!created || on == Awake) return;
        on = !on;
        if (on)
        {
            Engine.Enlist(this, started);
            Engine.Guard(this, nameof(Activated), static c => c.Activated());
        }
        else Engine.Guard(this, nameof(Deactivated), static c => c.Deactivated());
    }

    /// <summary>A copy with the same fields, for another object. What has lived can't be copied: it is on lists, and others know it.</summary>
    internal Component CopyFor(SceneObject owner)
    {
        if (created) throw new InvalidOperationException($"{this} on {Object} has lived: only templates can be copied");
        var copy = (Component)MemberwiseClone();
        copy.Object = owner;
        return copy;
    }
}
