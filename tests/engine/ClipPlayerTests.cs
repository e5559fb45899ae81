namespace Tallowmark.Tests;

public class ClipPlayerTests
{
    public ClipPlayerTests() => Engine.Reset();

    [Fact]
    public void A_clip_moves_what_it_uses_and_leaves_the_rest_to_the_game()
    {
        SceneObject sign = new("sign");
        var player = sign.Add<ClipPlayer>();
        player.Motions = [new("Turn", Spin: new(0, 90, 0)), new("Bob", Swing: new(0, 1, 0), Period: 4)];
        sign.SetParent(Engine.Root);

        sign.LocalPosition = new(5, 0, 0);
        for (int i = 0; i < 10; i++) Engine.Step(.1f);
        Assert.Equal(90, sign.LocalAngles.Y, .01f);
        Assert.Equal(new(5, 0, 0), sign.LocalPosition);

        player.Play("Bob");
        player.Speed = .5f;
        for (int i = 0; i < 20; i++) Engine.Step(.1f);
        Assert.Equal(1, sign.LocalPosition.Y, .01f);

        player.Stop();
        Engine.Step(.1f);
        Assert.Equal((new Vector3(5, 0, 0), 0f), (sign.LocalPosition, sign.LocalAngles.Y));
    }
}
