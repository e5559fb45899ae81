namespace Tallowmark.Tests;

/// <summary>Touches buttons as a player does: only what is there and not covered can be pressed.</summary>
static class Finger
{
    public static void Tap(SceneObject button)
    {
        Assert.True(button.Active, $"{button} isn't there");
        Assert.Equal(button, Ui.BoxAt(PixelOf(button)));
        Input.Touch(0, PixelOf(button));
        TestGame.Run(1 / 60f);
        Input.Lift(0);
        TestGame.Run(1 / 30f);
    }

    /// <summary>Moves the pointer there.</summary>
    public static void Point(SceneObject button) => Input.MoveCursor(PixelOf(button));

    /// <summary>All buttons that can be pressed now.</summary>
    public static List<SceneObject> Buttons() =>
        [.. TestGame.Ui.Object.Need("Root").GetAllBelow<csButton>(inactive: false).Select(button => button.Object).Where(button => IsOnScreen(PixelOf(button)) && Ui.BoxAt(PixelOf(button)) == button)];

    public static Vector2 PixelOf(SceneObject button)
    {
        var place = Ui.Canvas!.Object.ToLocal(button.Position);
        return Ui.UiToScreen(new(place.X, place.Y));
    }

    static bool IsOnScreen(Vector2 pixel) => pixel.X >= 0 && pixel.Y >= 0 && pixel.X < Screen.Width && pixel.Y < Screen.Height;

    /// <summary>A button below the interface's root.</summary>
    public static void Tap(string path) => Tap(TestGame.Ui.Object.Need("Root/" + path));

    /// <summary>The cell of the inventory or of a container that shows an item.</summary>
    public static void TapItem(string panel, string item)
    {
        var (cells, name) = panel == "Box" ? (TestGame.Ui.num_boxitemnum, "Button_ItemBox_") : (TestGame.Ui.num_invenitemnum, "Button_Item_");
        int cell = Array.IndexOf(cells, item);
        Assert.True(cell > 0, $"{panel} doesn't show it");
        Tap($"{panel}/ItemSub/{name}{cell}/{(Use.GetInvenSlot(item) == 2 ? "Large" : "Small")}");
    }
}
