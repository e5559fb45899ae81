namespace Wick;

/// <summary>What a ray or a sweep met. The normal points away from what was hit; distance 0 means "began in it".</summary>
public readonly record struct Hit(SceneObject Object, Collider Collider, Vector3 Point, Vector3 Normal, float Distance);
