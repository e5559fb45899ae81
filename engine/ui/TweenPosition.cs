namespace Wick;

/// <summary>Moves its object, in its parent's units.</summary>
public sealed class TweenPosition : Tween
{
    public Vector3 From, To;

    protected override void Write(float share) => Object.LocalPosition = Vector3.Lerp(From, To, share);
}
