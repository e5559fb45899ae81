namespace Tallowmark;

/// <summary>A fixed caption: the label on the same object shows one text, in the language that is chosen.</summary>
public class csLocal : Component
{
    public int num_local;

    protected override void Activated() => LocalActive();

    /// <summary>Also sent after a change of the language.</summary>
    public void LocalActive()
    {
        // What is on before the texts are loaded gets its own when the interface is bound.
        if (BaseData.LocalData.Count > 0 && Object.Get<Label>() is { } label) label.Text = Use.GetLocal(num_local);
    }
}
