namespace Tallowmark.Tests;

public class UiEventTests
{
    readonly SceneObject root = Desk.New();

    [Theory]
    [InlineData(-10, 0, true)]  // nearer
    [InlineData(10, 5, false)]  // farther, whatever its depth
    [InlineData(0, 1, true)]    // as near, but deeper in the pile
    [InlineData(0, -1, false)]
    [InlineData(0, 0, true)]    // later in the tree
    public void The_front_most_box_takes_the_click(float z, int depth, bool blocks)
    {
        Desk.Button(root, "button");
        var blocker = Kit.Node("blocker").At(0, 0, z).With<TouchBox>(b => (b.Size, b.Depth) = (new(2600, 1100), depth));
        blocker.SetParent(root, keepPose: false);
        Desk.Tap(Vector2.Zero);
        Assert.Equal(!blocks, Desk.Heard.Contains("button clicked"));

        blocker.Get<TouchBox>()!.Enabled = false;
        Desk.Heard.Clear();
        Desk.Tap(Vector2.Zero);
        Assert.Contains("button clicked", Desk.Heard);
    }

    [Fact]
    public void A_release_goes_to_what_was_pressed_and_is_a_click_only_there()
    {
        Desk.Button(root, "button");
        Desk.Tap(Vector2.Zero, letGoAt: new(300, 0));
        Assert.Equal(["button selected", "button down", "button up"], Desk.Heard);
    }

    [Fact]
    public void All_components_of_a_widget_are_told_until_one_closes_the_panel()
    {
        var panel = Kit.Node("panel");
        panel.SetParent(root, keepPose: false);
        var button = Desk.Button(panel, "button");
        button.Get<Desk.Witness>()!.OnClick = () => panel.SetActive(false);
        button.With<Desk.Witness>();
        Desk.Tap(Vector2.Zero);
        Assert.Equal(2, Desk.Heard.Count(h => h == "button down"));
        Assert.Single(Desk.Heard, "button clicked");
        Desk.Tap(Vector2.Zero);
        Assert.Single(Desk.Heard, "button clicked");
    }

    [Fact]
    public void Boxes_follow_their_parents_scale_turn_and_clip()
    {
        var group = Kit.Node("group").At(200, 0).Sized(0.5f).Turned(0, 0, 90).With<Panel>(p => p.Clip = new(400, 40));
        group.SetParent(root, keepPose: false);
        Desk.Button(group, "button").Get<TouchBox>()!.Size = new(400, 100);
        // Turned upright and halved: 50 wide and 200 high, but clipped to a width of 20.
        Assert.Equal("button", Ui.BoxAt(Ui.UiToScreen(new(205, 95)))?.Name);
        Assert.Null(Ui.BoxAt(Ui.UiToScreen(new(215, 0))));
        Assert.Null(Ui.BoxAt(Ui.UiToScreen(new(200, 105))));
    }

    [Fact]
    public void A_field_takes_the_letters_and_silences_the_keys_until_something_else_is_pressed()
    {
        var name = Desk.Button(root, "name").With<Label>().With<InputField>(f => f.MaxLength = 4);
        Desk.Tap(Vector2.Zero);
        Input.Press(Key.E);
        Input.Press(Key.Escape);
        Input.Type("Евa\n");
        Engine.Step(1 / 60f);
        Assert.False(Input.Down(Key.E));
        Assert.True(Input.Down(Key.Escape));
        Input.Type("나나\b");
        Engine.Step(1 / 60f);
        Assert.Equal("Евa", name.Get<Label>()!.Text);

        Desk.Tap(new(400, 0));
        Input.Type("x");
        Engine.Step(1 / 60f);
        Assert.Equal("Евa", name.Get<InputField>()!.Value);
        Assert.True(Input.Held(Key.E));
    }

    [Theory]
    [InlineData(1280, 960, 1280, 960)]
    [InlineData(2560, 1080, 1706.67f, 720)]
    [InlineData(640, 360, 1280, 720)]
    public void Narrow_screens_show_more_height_and_wide_ones_more_width(int width, int height, float unitsWide, float unitsHigh)
    {
        SceneObject bar = Kit.Node("bar").At(0, -360).With<Anchor>(), mark = Kit.Node("mark").At(0, 300).With<Anchor>();
        Kit.Node("closed panel", bar, mark).Hidden().SetParent(root, keepPose: false);
        Screen.Resize(width, height);
        Assert.Equal(unitsWide, Ui.Width, 0.1f);
        Assert.Equal(unitsHigh, Ui.Height, 0.1f);
        Assert.Equal(-unitsHigh / 2, bar.LocalPosition.Y, 0.1f);
        Assert.Equal(unitsHigh / 2 - 60, mark.LocalPosition.Y, 0.1f);

        Vector2 corner = Ui.ScreenToUi(Vector2.Zero);
        Assert.Equal(-unitsWide / 2, corner.X, 0.1f);
        Assert.Equal(new Vector3(corner / 360, 0) + new Vector3(0, 100, 0), Ui.ScreenToWorld(Vector2.Zero));
    }
}
