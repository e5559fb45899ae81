namespace Tallowmark.Tests;

/// <summary>Notes in which frame messages reach an object.</summary>
sealed class Spy : Component
{
    public readonly List<(string Message, long Frame)> Heard = [];

    public int Count(string message) => Heard.Count(heard => heard.Message == message);

    /// <summary>Takes the player's place as the receiver of messages.</summary>
    public static Spy AsPlayer()
    {
        csManager.obj_player = new SceneObject("Player") { Parent = Engine.Root };
        return csManager.obj_player.Add<Spy>();
    }

    void Init() => Note("Init");
    void LoadingEnd() => Note("LoadingEnd");
    void SetMove() => Note("SetMove");
    void SetTarget() => Note("SetTarget");
    void CloseActiveObj() => Note("CloseActiveObj");
    void CloseTrade() => Note("CloseTrade");
    void PlayerActiveAttackSearch() => Note("attack once");
    void PlayerActiveAttack(int state) => Note("attack " + state);

    void Note(string message) => Heard.Add((message, Time.Frame));
}
