namespace Tallowmark.Tests;

public class StartTests
{
    [Fact]
    public void GameLoads()
    {
        File.Delete("/tmp/team/shell.log");
        Log.Line += (t, e) => File.AppendAllText("/tmp/team/shell.log", t + "\n");
        TestGame.New();
        TestGame.ToPlay();
        File.AppendAllText("/tmp/team/shell.log", Time.Game + BaseData.load_state + "\n");
    }
}
