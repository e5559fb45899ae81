namespace Tallowmark;

/// <summary>A fire place: warms who stands near, and goes out in the rain.</summary>
public partial class csFire : Component
{
}
