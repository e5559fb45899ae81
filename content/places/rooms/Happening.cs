namespace Tallowmark.Content;

/// <summary>What happened in a house: one story each, told by what lies about.</summary>
enum Happening
{
    /// <summary>Packed in a hurry: an open suitcase, clothes.</summary>
    Flight,
    /// <summary>A table turned over, sandbags, blood, boards before the windows.</summary>
    LastStand,
    /// <summary>Somebody slept here on the way.</summary>
    Camp,
    /// <summary>Grass and ivy have come in.</summary>
    Nature,
    /// <summary>Others were here first.</summary>
    Looted,
    /// <summary>People live here.</summary>
    Kept,
}
