using System.Collections;

namespace Tallowmark.Content;

/// <summary>Runs out over the ground for a moment, whenever its object comes into the scene.</summary>
sealed class Spreading : Component
{
    public float Seconds = .3f;

    protected override void Activated()
    {
        Stop(nameof(Spread_Co));
        Start(nameof(Spread_Co));
    }

    IEnumerator Spread_Co()
    {
        for (float age = 0; age < Seconds; age += Time.Delta)
        {
            // fast at first, then ever slower
            float left = 1 - age / Seconds, size = 1 - .8f * left * left;
            Object.LocalScale = new(size, 1, size);
            yield return null;
        }
        Object.LocalScale = Vector3.One;
    }
}
