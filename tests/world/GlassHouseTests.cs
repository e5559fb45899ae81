using static Wick.Kit;

namespace Tallowmark.Tests;

public class GlassHouseTests
{
    /// <summary>A house before the player turns to glass, by its material or by its layer, and no change of quality leaves it half glass.</summary>
    [Fact]
    public void A_house_before_the_player_is_glass_at_every_quality()
    {
        SmallCity.Play();
        var wall = Node("Wall").OnLayer(Layer.Wall).With<Renderer>(wall => wall.Material = csBank.Mat_Bank["Factory"]!);
        var house = Node("House", Node("BuildingObj", wall), Node("Collider", Node("Box").OnLayer(Layer.Building).With<BoxCollider>(box => box.Size = new(4, 4, 4))));
        house.Parent = Engine.Root;
        house.Position = csManager.tr_player.Position + new Vector3(-12, 18, -12);

        foreach (int quality in (int[])[1, 3, 2])
        {
            Use.GetBI().quality = quality;
            csManager.obj_this.Send(nameof(csManager.SetQuality));
            TestGame.Run(0.5f);
            Assert.Equal(quality == 3 ? ("Factory", Layer.Building) : ("Factory_Tran", Layer.Wall), (wall.Get<Renderer>()!.Material.Name, wall.Layer));
        }
        house.Position += new Vector3(50, 0, 0);
        TestGame.Run(0.5f);
        Assert.Equal(("Factory", Layer.Wall), (wall.Get<Renderer>()!.Material.Name, wall.Layer));
    }
}
