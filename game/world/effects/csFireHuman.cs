namespace Tallowmark;

/// <summary>The fire on a burning corpse.</summary>
public partial class csFireHuman : Component
{
}
