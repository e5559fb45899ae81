namespace Tallowmark;

/// <summary>How many pieces of a stack?</summary>
public partial class csUI
{
    public bool ok_count;
    SceneObject obj_count;

    /// <summary>What the pieces are counted for.</summary>
    public int state_count;
    public int num_count;

    /// <summary>The caption of the Ok button, then units, tens and hundreds.</summary>
    readonly Label[] lab_count = new Label[4];

    void BindCount()
    {
        lab_count[0] = obj_count.Need<Label>("Button_Ok/Label");
        for (int i = 1; i <= 3; i++) lab_count[i] = obj_count.Need<Label>("Counter/Label_" + i);
    }
}
