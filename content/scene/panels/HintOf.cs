namespace Tallowmark.Content;

/// <summary>Shows a key hint only while the button is there that it belongs to.</summary>
class HintOf : Component
{
    public SceneObject Button;

    protected override void LateFrame() => Object.Get<Label>()!.Enabled = Button.Active;
}
