namespace Tallowmark;

/// <summary>Logs in every frame whether the key Up is held: does the keyboard reach the game?</summary>
public class csTest : Component
{
    protected override void Frame() => Log.Info(Input.Held(Key.Up).ToString());
}
