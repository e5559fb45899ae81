using static Tallowmark.Content.Palette;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>How things are shown: the card of one thing with its values, and the places that hold many.</summary>
static partial class Pieces
{
    /// <summary>One thing with its picture, its name, its fittings and the values of its kind.</summary>
    /// <param name="y">Of the picture's middle.</param>
    /// <param name="used">Whether things to use are shown, too, beside weapons and clothes.</param>
    public static SceneObject ItemCard(string name, float y, bool used = true) =>
        Node(name,
            Inset(176, 180, (-142, 0)),
            Holder("Obj", (-142, 4), 140),
            Label("Label_Text_1", "", (-64, -74), 16, Align.Right, 150, on: Backdrop.World),
            Sprite("Sprite_Dura", "icon_warn", (-74, 70), (24, 24)).Off(),
            Label("Label_Name", "", (-40, 76), 22, Align.Left, 270),
            Label("Label_Custom", "", (-40, 48), 16, Align.Left, 270, Flame),
            Values("Weapon", "icon_damage", "icon_aim", "icon_ammo", "icon_rate", "Icon_43", "icon_weight"),
            used ? UseItem() : null,
            Values("Costume", "icon_shield", "Icon_48", "Icon_44", "icon_vest", "icon_pack", "icon_weight")).At(0, y);

    /// <summary>Six values, two in a row, each with the icon that says what it is.</summary>
    static SceneObject Values(string kind, params string[] icons)
    {
        var values = Node(kind).Hidden();
        for (int i = 0; i < icons.Length; i++)
        {
            float x = -40 + i % 2 * 150, y = 10 - i / 2 * 38;
            values.Holding(Sprite($"Sprite_{i}", icons[i], (x + 11, y), (24, 24), Dim), Label($"Label_{i}", "", (x + 32, y), 16, Align.Left, 108));
        }
        return values;
    }

    static SceneObject UseItem() =>
        Node("UseItem",
            Sentence("Label_0", (-40, 26), 270, 78, size: 16, color: Dim),
            Sprite("Sprite_5", "icon_weight", (-29, -66), (24, 24), Dim),
            Label("Label_5", "", (-8, -66), 16, Align.Left, 200)).Hidden();
}

/// <summary>Models that always stand on a panel, and aren't taken from the pool.</summary>
static class PanelModels
{
    /// <summary>A thing to use, by its row in the table.</summary>
    public static SceneObject Thing(int row, (float X, float Y) at, float size) => Menu($"Prefab/UseItem/Menu/Menu_UseItem_{row}", at, size);

    /// <param name="size">On the canvas, of a model that fits a box of 1 × 1 × 1.</param>
    public static SceneObject Menu(string path, (float X, float Y) at, float size)
    {
        var model = Templates.Load(path)?.Copy() ?? new SceneObject(path[(path.LastIndexOf('/') + 1)..]);
        model.SetActive(true);
        return model.At(at.X, at.Y).Sized(size).With<Preview>();
    }
}
