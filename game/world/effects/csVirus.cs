namespace Tallowmark;

/// <summary>Infected air.</summary>
public partial class csVirus : Component
{
}
