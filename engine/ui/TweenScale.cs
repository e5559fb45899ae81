namespace Wick;

/// <summary>Lets its object grow or shrink.</summary>
public sealed class TweenScale : Tween
{
    public Vector3 From = Vector3.One, To = Vector3.One;

    protected override void Write(float share) => Object.LocalScale = Vector3.Lerp(From, To, share);
}
