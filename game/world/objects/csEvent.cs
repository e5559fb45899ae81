namespace Tallowmark;

/// <summary>A place of the story: a volume that begins a scene when the player comes in.</summary>
public class csEvent : Component
{
    /// <summary>Number of the document whose table row says where the scene plays.</summary>
    public int num_myevent;
}
