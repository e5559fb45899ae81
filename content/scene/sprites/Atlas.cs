namespace Tallowmark.Content;

/// <summary>The pictures of the interface, drawn in code on a grid of canvas units. Some of them the game asks for by name.</summary>
public static partial class Atlas
{
    /// <summary>Registers everything; the interface bakes it at the window's scale.</summary>
    public static void Add()
    {
        Palette.Grade();
        AddSurfaces();
        AddButtons();
        AddBars();
        AddStick();
        AddDevices();
        AddLight();
        AddIcons();
        AddSigns();
        AddWorkIcons();
        AddMarks();
        AddCandles();
        AddKeepsakes();
        AddWordmark();
    }
}
