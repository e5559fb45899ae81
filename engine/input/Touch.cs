namespace Wick;

public enum TouchPhase { Began, Moved, Held, Ended }

/// <summary>A finger on the screen, or the left mouse button, which is touch 0. Positions are pixels from the lower left.</summary>
public readonly record struct Touch(int Index, TouchPhase Phase, Vector2 Position);
