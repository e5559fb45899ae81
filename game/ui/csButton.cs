namespace Tallowmark;

/// <summary>Turns one event of its widget into a click sound and a message by name. Nearly every button on the screen is one.</summary>
public class csButton : Component
{
    public enum Trigger { OnClick, OnPress, OnRelease, OnMouseOver, OnMouseOut }

    public enum Send_Num { On, Off }

    public Trigger trigger;
    public SceneObject? target_obj;
    public string message_name = "";

    /// <summary>Whether the message carries <see cref="message_num"/>.</summary>
    public Send_Num send_num;
    public int message_num;
    public string button_sound = "";

    protected override void Clicked() => Answer(Trigger.OnClick);
    protected override void Pressed(bool on) => Answer(on ? Trigger.OnPress : Trigger.OnRelease);
    protected override void Selected(bool on) => Answer(on ? Trigger.OnMouseOver : Trigger.OnMouseOut);

    void Answer(Trigger happened)
    {
        if (happened == trigger) Message_Send();
    }

    void Message_Send()
    {
        // With several buttons on one object the first one switches them all.
        if (Object.Get<csButton>() is not { Enabled: true }) return;
        if (button_sound != "") new Cue(button_sound, csManager.tr_player).Play();
        if (send_num == Send_Num.On) target_obj?.Send(message_name, message_num);
        else target_obj?.Send(message_name);
    }
}
