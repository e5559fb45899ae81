namespace Tallowmark;

/// <summary>The interior that the player is in.</summary>
public partial class csBuilding : csPlace
{
}
