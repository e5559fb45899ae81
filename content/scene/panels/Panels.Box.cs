using static Tallowmark.Content.Palette;
using static Tallowmark.Content.Pieces;
using static Wick.Kit;
using static Wick.UiKit;

namespace Tallowmark.Content;

/// <summary>Containers, corpses and the shelter's shelves, beside the inventory, and the question how many pieces.</summary>
public static partial class Panels
{
    static SceneObject Box() =>
        RightPage("Box", 0,
            Title(),
            ItemCard("InfoSub", 206),
            Node("Hint", Sprite("Icon", "icon_storage", (-142, 206), (90, 90), Mute), Sentence("Label", (-40, 282), 236, 120, color: Dim)),
            Node("ActionSub_0").Holding(BoxActions(new ActionBar(6, 76)))
                .Holding(new ActionBar(6, 76).Button(5, "Button_GetAllAll", "BoxGetAllAll", 1643, "icon_take")).At(0, 76),
            Node("ItemSub").At(0, -138),
            Node("ActionSub_1",
                Button("Button_GetAllAll", "BoxGetAllAll", (0, 92), 456, 1643, icon: "icon_take", height: 40),
                PopUpBar("ActionSub", "BoxActionClose").Holding(BoxActions(new ActionBar(3, 64))).At(0, 0, -200)).Hidden());

    static SceneObject[] BoxActions(ActionBar bar) =>
    [
        bar.Button(0, "Button_Get", "BoxGet", 1641, "icon_take"),
        bar.Button(1, "Button_GetAll", "BoxGetAll", 1642, "icon_take"),
        bar.Button(2, "Button_Eat", "BoxUse", 1639, "Icon_34"),
        bar.Button(2, "Button_Use", "BoxUse", 1638, "icon_hand"),
        bar.Button(2, "Button_Unload", "BoxUnload", 1635, "icon_unload"),
        bar.Button(3, "Button_Trash", "BoxTrash", 1636, "icon_trash"),
        bar.Button(4, "Button_TrashAll", "BoxTrashAll", 1637, "icon_trash"),
        bar.Button(4, "Button_Disassamble", "BoxDisassamble", 1446, "icon_tools", front: "Sprite_Front"),
    ];

    /// <summary>The shelter's own shelves, and what was won in the yard.</summary>
    static SceneObject DefenceItem() =>
        RightPage("DefenceItem", 0,
            Title(),
            Label("Label_Count", "", (196, 331), 16, Align.Right, 120, Dim),
            Node("ListSub").Holding(Paging("DefenceItemList")),
            Sprite("Button_Change", "button", (0, -318), (488, 40)).Touchable(488, 40).Sends("StorageResultCange").Holding(
                Sprite("Sprite_Defence", "icon_barricade", (-216, 0), (28, 28)), Sprite("Sprite_Storage", "icon_storage", (-216, 0), (28, 28)).Off(),
                Label("Label", "", size: 16, width: 380)));

    static SceneObject Count()
    {
        var counter = Node("Counter").At(0, 14);
        var count = Node("Count",
            Node("Block").Touchable(),
            Sheet(420, 340),
            Caption(1565, (-190, 148), 22, 330, Align.Left),
            CloseButton("PlayerCountClose", (182, 148)),
            counter,
            Button("Button_Max", "PlayerCountMaxInput", (-94, -130), 176, 1425),
            Button("Button_Ok", "PlayerCountOk", (94, -130), 176, 1421, look: MainLook)).Hidden();
        Digits(counter, 3, 100, n => $"Label_{4 - n}", "PlayerCountUp", "PlayerCountDown", n => 4 - n);
        return count;
    }

    /// <summary>Wheels with one digit each, and a button above and below.</summary>
    /// <param name="name">Of the label on the wheel that stands n-th from the left.</param>
    static void Digits(SceneObject holder, int count, float pitch, Func<int, string> name, string up, string down, Func<int, int> number)
    {
        for (int n = 1; n <= count; n++)
        {
            float x = (n - (count + 1) / 2f) * pitch, width = Math.Min(pitch - 12, 80);
            holder.Holding(
                Sprite("Wheel", "inset", (x, 0), (width, 76)),
                Label(name(n), "", (x, 0), 28, width: width),
                IconButton("Up", up, (x, 66), "icon_up", number(n), width, 44, 20),
                IconButton("Down", down, (x, -66), "icon_down", number(n), width, 44, 20));
        }
    }
}
