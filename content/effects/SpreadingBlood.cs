using System.Collections;

namespace Tallowmark.Content;

/// <summary>Runs out over the ground whenever its object comes into the scene, and is dry a minute later.</summary>
sealed class SpreadingBlood : Component
{
    public float Seconds = .3f;
    public Mesh? Wet, Dry;

    protected override void Activated()
    {
        Stop(nameof(Spread_Co));
        Start(nameof(Spread_Co));
    }

    IEnumerator Spread_Co()
    {
        var picture = Object.Get<Renderer>()!;
        if (Wet != null) picture.Mesh = Wet;
        for (float age = 0; age < Seconds; age += Time.Delta)
        {
            // fast at first, then ever slower
            float left = 1 - age / Seconds, size = 1 - .8f * left * left;
            Object.LocalScale = new(size, 1, size);
            yield return null;
        }
        Object.LocalScale = Vector3.One;
        yield return Wait.Game(Rand.Looks.Next(50, 80));
        if (Dry != null) picture.Mesh = Dry;
    }
}
