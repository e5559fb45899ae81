namespace Tallowmark;

/// <summary>Whoever comes in dies: deep water, a pit.</summary>
public partial class csDeadZone : Component
{
}
