namespace Tallowmark.Tests;

public class StreetLifeTests
{
    /// <summary>Sixty people of all kinds fight, flee, search and go into houses: nothing fails, and nobody and nothing is lost.</summary>
    [Fact]
    public void A_crowded_street_keeps_its_order()
    {
        TestGame.New();
        TestGame.ToPlay();
        var cell = csManager.mapinfo[1, 1].map!;
        for (int i = 0; i < 60; i++) cell.Send(nameof(csPlace.NPCGenRandom), 2 + i % 5);
        for (int second = 0; second < 60; second++)
        {
            var player = Use.CCDH("1");
            (player.life, player.lifewound, player.mental) = (player.lifemax, player.lifemax, player.mentalmax);
            TestGame.Run(1);
        }
        Order.Check();
    }
}
