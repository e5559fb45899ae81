namespace Wick;

/// <remarks><c>Ends</c> makes a table of lines like "weight: 3": the name stands at the left, what follows the colon at the right.</remarks>
public enum Align { Left, Centre, Right, Ends }

/// <summary>What a text stands on: it decides about the halo and about the shade of markup colours.</summary>
public enum Backdrop { Panel, Paper, World }

/// <summary>
/// A text in any of three scripts. <c>[rrggbb]</c> … <c>[-]</c> colours a run, also inside another one.
/// With a width it wraps or takes a smaller type size until it fits; without one it is as large as it is.
/// </summary>
public sealed partial class Label : Widget
{
    public string Text = "";

    /// <summary>Height of the type in canvas units. The type scale has 13, 16, 19, 22 and 28.</summary>
    public float FontSize = 16;

    /// <summary>From one line to the next in canvas units; 0 takes 1.36 of the font size.</summary>
    public float LineSpacing;

    /// <summary>Breaks lines at spaces to keep the width of <see cref="Widget.Size"/>.</summary>
    public bool Wrap;

    public Align Align = Align.Centre;
    public Backdrop On = Backdrop.Panel;

    /// <summary>The lighter face, for sentences.</summary>
    public bool Light;

    /// <summary>A small panel picture that lies under the text, as wide as the text is.</summary>
    public string Plate = "";

    /// <summary>An icon before the text, in its colour. It takes 1.5 times the font size, beyond the label's width.</summary>
    public string Sign = "";

    /// <summary>Extra space between letters, for one-line captions in capitals.</summary>
    public float Tracking;
}
