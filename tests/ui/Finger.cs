namespace Tallowmark.Tests;

/// <summary>Touches buttons as a player does: only what is there and not covered can be pressed.</summary>
static class Finger
{
    public static void Tap(SceneObject button)
    {
        Assert.True(button.Active, $"{button} isn't there");
        var place = Ui.Canvas!.Object.ToLocal(button.Position);
        var pixel = Ui.UiToScreen(new(place.X, place.Y));
        Assert.Equal(button, Ui.BoxAt(pixel));
        Input.Touch(0, pixel);
        TestGame.Run(1 / 60f);
        Input.Lift(0);
        TestGame.Run(1 / 30f);
    }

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
