namespace Tallowmark.Content;

/// <summary>What a blow has just taken: a pale piece of the life bar that stands for a moment, then runs after the rest.</summary>
sealed class LostLife : Component
{
    SceneObject? life;
    Renderer? picture;
    float shown, since;

    protected override void Activated() => shown = 0;

    protected override void Frame()
    {
        life ??= Object.Parent!.Need("LifeBar");
        picture ??= Object.Get<Renderer>()!;
        float left = life.LocalScale.X;
        since = shown > left + .001f ? since + Time.Delta : 0;
        if (shown < left) shown = left;
        else if (since > .35f) shown = MathF.Max(left, shown - Time.Delta * 1.2f);
        picture.Enabled = shown > left + .01f;
        if (picture.Enabled) Object.LocalScale = new(shown, .15f, 1);
    }
}
