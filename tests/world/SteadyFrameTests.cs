namespace Tallowmark.Tests;

public class SteadyFrameTests
{
    /// <summary>Whatever is thrown away in every frame is collected one day in the middle of a fight.</summary>
    [Fact]
    public void A_quiet_frame_leaves_nothing_to_collect()
    {
        TestGame.New();
        TestGame.ToPlay();
        TestGame.Run(20);
        int clean = 0;
        for (int i = 0; i < 300; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            Engine.Step(1 / 60f);
            if (GC.GetAllocatedBytesForCurrentThread() == before) clean++;
        }
        Assert.InRange(clean, 240, 300);
    }
}
