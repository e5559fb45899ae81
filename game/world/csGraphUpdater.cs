namespace Tallowmark;

/// <summary>Keeps the grid of ways under the player.</summary>
public partial class csGraphUpdater : Component
{
    public void SetTarget() { }
    public void SetField() { }
    public void StartScan() { }
    public void StopScan() { }
    public void ActiveBuildingScan() { }
    public void StartScanActive(bool on) { }
}
