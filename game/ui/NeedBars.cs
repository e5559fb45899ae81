namespace Tallowmark;

/// <summary>
/// Life, stamina and hope as bars. Life and stamina recover only up to ceilings of their own, which wounds and hunger lower.
/// </summary>
/// <param name="numbers">Whether the bars bear labels.</param>
sealed class NeedBars(SceneObject place, bool numbers = true)
{
    readonly Sprite life = place.Need<Sprite>("LifeSub/Life"), wound = place.Need<Sprite>("LifeSub/Wound");
    readonly Sprite stamina = place.Need<Sprite>("SteminaSub/Stemina"), hunger = place.Need<Sprite>("SteminaSub/Hungry");
    readonly Sprite hope = place.Need<Sprite>("MentalSub/Mental");
    readonly Label[] labels = numbers ? Array.ConvertAll((string[])["LifeSub", "SteminaSub", "MentalSub"], bar => place.Need<Label>(bar + "/Label")) : [];

    public void Show(GameData.HumanData who)
    {
        (life.Fill, wound.Fill) = (who.life / who.lifemax, who.lifewound / who.lifemax);
        (stamina.Fill, hunger.Fill) = (who.stemina / who.steminamax, who.steminahungry / who.steminamax);
        hope.Fill = who.mental / who.mentalmax;
        if (!numbers) return;
        labels[0].Text = $"{who.life:N0}/{who.lifewound:N0}({who.lifemax:N0})";
        labels[1].Text = $"{who.stemina:N0}/{who.steminahungry:N0}({who.steminamax:N0})";
        labels[2].Text = $"{who.mental:N0}/{who.mentalmax:N0}";
    }
}
