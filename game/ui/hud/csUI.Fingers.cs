namespace Tallowmark;

/// <summary>Stick and buttons are for fingers. Until one comes, or the mouse, the street shows through them.</summary>
public partial class csUI
{
    const float Faint = 0.5f;

    Panel panel_fingers;
    TouchBox[] box_fingers;

    /// <summary>Seconds since the last touch.</summary>
    float time_untouched;

    void BindFingers()
    {
        panel_fingers = obj_base.Need<Panel>("BottomUI");
        box_fingers = [.. panel_fingers.Object.GetAllBelow<TouchBox>()];
    }

    void FingersUpdate()
    {
        time_untouched += Time.RealDelta;
        // The stick's own box is a good part of the screen: only a press counts there.
        foreach (var box in box_fingers)
            if (box.Held || box.Over && box.Object != tr_joysub) time_untouched = 0;
        // Who is being taught sees what is spoken of.
        float step = (time_untouched < 3 || InTutorial ? 4 : -1) * Time.RealDelta;
        panel_fingers.Alpha = Math.Clamp(panel_fingers.Alpha + step, Faint, 1);
    }
}
