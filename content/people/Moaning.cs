namespace Tallowmark.Content;

/// <summary>The dead moan now and then while they are up: one hears them before one meets them. Chance is its own: that of the game decides about lives.</summary>
sealed class Moaning : Component
{
    AudioSource mouth;
    PersonAnimator body;
    float wait;

    protected override void Created() => (mouth, body) = (Object.Get<AudioSource>()!, Object.Get<PersonAnimator>()!);

    protected override void Activated() => wait = Between(1, 24);

    protected override void Frame()
    {
        wait -= Time.Delta;
        if (mouth.Playing && !body.Up) mouth.Stop();
        if (wait > 0) return;
        wait = Between(9, 24);
        if (!body.Up || mouth.Heard == 0 || Use.GetBI().soundonoff == 0) return;
        mouth.Pitch = Between(.9f, 1.1f);
        mouth.Play();
    }

    static float Between(float least, float most) => least + (most - least) * Random.Shared.NextSingle();
}
