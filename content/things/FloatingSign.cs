namespace Tallowmark.Content;

/// <summary>Turns a sign to whoever looks at the picture, however the thing below it stands. The camera never turns.</summary>
sealed class FloatingSign : Component
{
    static readonly Quaternion facing = Quaternion.CreateFromYawPitchRoll(45 * MathF.PI / 180, 22 * MathF.PI / 180, 0);

    protected override void Activated() => Object.Rotation = facing;
}
