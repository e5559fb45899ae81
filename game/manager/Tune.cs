namespace Tallowmark;

/// <summary>What the message "ActiveMusic" asks for: a kind of music, of events and fights also which piece.</summary>
public readonly record struct Tune(string Request, int Number = 0);
