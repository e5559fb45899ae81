namespace Tallowmark.Tests;

public class InputTests
{
    readonly SceneObject root = Desk.New();

    static string Frame()
    {
        Engine.Step(1 / 60f);
        return string.Join(" ", Input.Touches.ToArray().Select(t => $"{t.Index}{t.Phase}"));
    }

    [Fact]
    public void A_touch_goes_through_all_its_phases_even_when_it_was_shorter_than_a_frame()
    {
        Input.Touch(0, new(10, 10));
        Input.Lift(0);
        Input.Touch(0, new(50, 10));
        Assert.Equal("0Began", Frame());
        Assert.Equal("0Ended", Frame());
        Assert.Equal("0Began", Frame());
        Input.Touch(0, new(60, 10));
        Input.Touch(1, new(5, 5));
        Assert.Equal("0Moved 1Began", Frame());
        Input.Lift(0);
        Assert.Equal("0Ended 1Held", Frame());
        Assert.Equal("1Held", Frame());
    }

    [Fact]
    public void A_key_pressed_and_released_between_two_frames_is_seen_in_both_states()
    {
        Input.Press(Key.V);
        Input.Release(Key.V);
        Engine.Step(1 / 60f);
        Assert.True(Input.Down(Key.V) && Input.Held(Key.V) && !Input.Up(Key.V));
        Engine.Step(1 / 60f);
        Assert.True(!Input.Down(Key.V) && !Input.Held(Key.V) && Input.Up(Key.V));
    }

    [Fact]
    public void Arrows_and_letters_are_an_axis_and_the_stick_is_another()
    {
        Input.SetAxis("Horizontal", 0.4f);
        Assert.Equal(0.4f, Input.Axis("Horizontal"));
        Input.Press(Key.A);
        Input.Press(Key.W);
        Engine.Step(1 / 60f);
        Assert.Equal((-1, 1), (Input.Axis("Horizontal"), Input.Axis("Vertical")));
        Assert.Equal(0, Input.Axis("Mouse X"));
    }

    [Fact]
    public void A_simulated_click_presses_what_is_under_the_pointer()
    {
        Desk.Button(root, "button");
        Input.MoveCursor(Screen.Size / 2);
        Input.Click(Key.MouseLeft);
        for (int i = 0; i < 3; i++) Engine.Step(1 / 60f);
        Assert.Contains("button clicked", Desk.Heard);
    }
}
