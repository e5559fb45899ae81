namespace Tallowmark;

/// <summary>What others hear of somebody: the message "SendNoise".</summary>
/// <param name="Reach">How far it is heard.</param>
/// <param name="Source">The tag of who makes it.</param>
public readonly record struct Noise(Vector3 Place, float Reach, string Source);
