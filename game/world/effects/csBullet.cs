namespace Tallowmark;

/// <summary>An ejected casing.</summary>
public partial class csBullet : Component
{
}
