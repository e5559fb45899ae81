namespace Tallowmark.Content;

/// <summary>
/// Ordinary houses stand turned, each time otherwise, while far and near walls belong to the picture: so their rooms are laid
/// out when the house comes on, for the way it stands then. Turned back, it has the same rooms again.
/// </summary>
sealed class TurnedRooms : Component
{
    public int Row;

    int laidOut = -1;

    protected override void Activated()
    {
        int turns = (int)MathF.Round(Object.Angles.Y / 90) % 4;
        if (turns == laidOut) return;
        laidOut = turns;
        foreach (var group in Interior.Make(Premises.Of(Row)!, turns).ToObject().Children)
        {
            var own = Object.Need(group.Name);
            foreach (var old in own.Children) old.Destroy();
            foreach (var thing in group.Children) thing.SetParent(own, keepPose: false);
        }
    }
}
