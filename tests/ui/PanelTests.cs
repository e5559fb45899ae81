using Tallowmark.Content;

namespace Tallowmark.Tests;

public class PanelTests
{
    readonly SceneObject root;

    public PanelTests()
    {
        RealTables.Load(1);
        Engine.Reset();
        Templates.AddAll(typeof(Panels).Assembly);
        Atlas.Add();
        root = Panels.Root(new SceneObject("UI"));
    }

    [Fact]
    public void Every_picture_is_drawn()
    {
        var missing = root.GetAllBelow<Sprite>().Select(sprite => sprite.Name).Concat(Rows().SelectMany(row => row.GetAllBelow<Sprite>()).Select(sprite => sprite.Name))
            .Concat(root.GetAllBelow<Label>().Select(label => label.Plate)).Where(name => name != "" && !Sprites.Has(name)).Distinct().Order();
        Assert.True(!missing.Any(), string.Join(" ", missing));
    }

    [Fact]
    public void Every_caption_is_written()
    {
        var missing = root.GetAllBelow<csLocal>().Concat(Rows().SelectMany(row => row.GetAllBelow<csLocal>()))
            .Where(caption => !BaseData.LocalData.ContainsKey(caption.num_local)).Select(caption => $"{caption.Object}: {caption.num_local}");
        Assert.True(!missing.Any(), string.Join(" ", missing));
    }

    /// <summary>The longest chapters in the longest language must end above the foot of their paper.</summary>
    [Fact]
    public void Every_document_fits_its_paper()
    {
        var ui = new SceneObject("UI").Holding(root);
        ui.Parent = Engine.Root;
        root.Need("JournalInfo").SetActive(true);
        var texts = root.Need("JournalInfo/TextSub");
        List<string> tooLong = [];
        foreach (var document in BaseData.JournalList.Values.Where(document => document.texttype is 1 or 3 or 4))
            for (int language = 0; language <= BaseData.language_count; language++)
            {
                var page = texts.Need($"Sub_{document.textstyle}");
                var parts = BaseData.JournalDataText[document.text].text[language].Split("^&^");
                page.SetActive(true);
                for (int i = 0; i < 3; i++) page.Need<Label>($"Label_Text_{i}").Text = parts.ElementAtOrDefault(i) ?? "";
                Engine.Step(0);
                var last = page.Need<Label>($"Label_Text_{Math.Min(parts.Length, 3) - 1}");
                float foot = last.Object.LocalPosition.Y - TextBlock.Of(last, 1).Height;
                if (foot < (document.texttype == 3 ? -262 : -312)) tooLong.Add($"{document.text} in language {language} ends at {foot:f0}");
                page.SetActive(false);
            }
        Assert.True(tooLong.Count == 0, string.Join("\n", tooLong));
    }

    static IEnumerable<SceneObject> Rows() =>
        new[] { "Button_Item", "VendingSub", "Button_ListDI_Mobile", "Button_ChoiceJ", "Button_ListJ", "Button_ChoiceA", "Button_ListA", "Button_ListM", "BuffObj", "Marker_Obj", "Sprite_Point" }
            .Select(name => Templates.Load("Prefab/Other/" + name)!);
}
