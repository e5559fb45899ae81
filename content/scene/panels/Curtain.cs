namespace Tallowmark.Content;

/// <summary>Takes the playing screen away while the menu is open: its buttons would shine through the shade.</summary>
class Curtain : Component
{
    /// <summary>The groups of the playing screen.</summary>
    public Panel[] Behind = [];

    protected override void Activated() => Draw(closed: true);
    protected override void Deactivated() => Draw(closed: false);

    void Draw(bool closed)
    {
        // Clipped to a speck: fading would leave the pictures of things.
        foreach (var panel in Behind) panel.Clip = closed ? new(0.01f, 0.01f) : default;
    }
}
