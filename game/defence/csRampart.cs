namespace Tallowmark;

/// <summary>
/// The barricade as one sees it in the yard: of its pieces, in their order, so many stand as were built and still hold. It
/// begins with two thirds of them, and every two levels that were bought add one.
/// </summary>
public class csRampart : Component
{
    int standing;

    protected override void Frame()
    {
        if (Use.GetPI().inout != GameData.PlayerInfo.DefenceBattle) return;
        var (barricade, levels) = (Use.GIDW(GameData.Barricade), Use.GetDI().upgrade);
        int pieces = Object.Children.Length, built = Math.Min(pieces * 2 / 3 + (levels[1, 1] + levels[1, 2]) / 2, pieces);
        int left = (int)MathF.Ceiling(built * Math.Max(barricade.durathis / barricade.dura, 0));
        if (left == standing) return;
        standing = left;
        for (int i = 0; i < pieces; i++) Object.Children[i].SetActive(i < left);
    }
}
