namespace Tallowmark.Content;

/// <summary>
/// The pictures of the interface, drawn in code on a grid of canvas units. <c>Icon_…</c> and <c>Thunder_…</c> are asked for
/// by the game under these names; the others are free.
/// </summary>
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
        AddKeepsakes();
        AddWordmark();
    }
}
