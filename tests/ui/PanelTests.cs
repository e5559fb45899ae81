using Tallowmark.Content;

namespace Tallowmark.Tests;

public class PanelTests
{
    readonly SceneObject root;

    public PanelTests()
    {
        RealTables.Load(1);
        Engine.Reset();
        Atlas.Add();
        root = Panels.Root(new SceneObject("UI"));
    }

    [Fact]
    public void EveryPictureIsDrawn()
    {
        var missing = root.GetAllBelow<Sprite>().Select(sprite => sprite.Name).Concat(Rows().SelectMany(row => row.GetAllBelow<Sprite>()).Select(sprite => sprite.Name))
            .Concat(root.GetAllBelow<Label>().Select(label => label.Plate)).Where(name => name != "" && !Sprites.Has(name)).Distinct().Order();
        Assert.True(!missing.Any(), string.Join(" ", missing));
    }

    [Fact]
    public void EveryCaptionIsWritten()
    {
        var missing = root.GetAllBelow<csLocal>().Concat(Rows().SelectMany(row => row.GetAllBelow<csLocal>()))
            .Where(caption => !BaseData.LocalData.ContainsKey(caption.num_local)).Select(caption => $"{caption.Object}: {caption.num_local}");
        Assert.True(!missing.Any(), string.Join(" ", missing));
    }

    static IEnumerable<SceneObject> Rows()
    {
        Templates.AddAll(typeof(Panels).Assembly);
        return new[] { "Button_Item", "VendingSub", "Button_ListDI_Mobile", "Button_ChoiceJ", "Button_ListJ", "Button_ChoiceA", "Button_ListA", "Button_ListM", "BuffObj", "Marker_Obj", "Sprite_Point" }
            .Select(name => Templates.Load("Prefab/Other/" + name)!);
    }
}
