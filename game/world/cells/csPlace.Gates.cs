namespace Tallowmark;

/// <summary>Walls and barricades that close the way on until the story opens it.</summary>
public abstract partial class csPlace
{
    /// <summary>Barrier walls come with the story that opens them.</summary>
    protected void ProWallGen(SceneObject tr_prowall) { }

    void ReturnGates() { }

    public void UseProReset() { }
}
