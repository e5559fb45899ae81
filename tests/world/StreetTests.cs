namespace Tallowmark.Tests;

public class StreetTests
{
    [Fact]
    public void Walk()
    {
        TestGame.New();
        TestGame.ToPlay();
        Assert.Equal(1, Use.GetPI().inout);
    }
}
