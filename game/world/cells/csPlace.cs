namespace Tallowmark;

/// <summary>What cells and interiors have in common: they own everything that stands in them.</summary>
public abstract partial class csPlace : Component
{
    public void NewGen(string id) { }
    public void OldGen(string id) { }
    public void InstanceGen(object[] order) { }
    public void JournalGen(object[] order) { }
    public void Collect() { }
    public void ReturnBank() { }
    public void LightActive() { }
    public void SetLife() { }
    public void UseProReset() { }
}
