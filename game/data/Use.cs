namespace Master;
/// <summary>The accessors through which every component reads the state of the game.</summary>
public static partial class Use;
