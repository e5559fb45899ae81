namespace Tallowmark;

/// <summary>The workbench's third tab: two of one thing and one of another make a third.</summary>
public partial class csUI
{
    /// <summary>By the number of the recipe.</summary>
    static readonly (int Two, int One, int Product, string Sound)[] recipes =
    [
        default,
        (Ware.WeaponKit, Ware.Battery, Ware.Lure, "RepairWeapon"),
        (Ware.Disinfectant, Ware.Gauze, Ware.FirstAidKit, "DiassambleCloth"),
        (Ware.Stimulant, Ware.Charcoal, Ware.MemorySerum, "RepairCloth"),
    ];

    void ShowRecipes()
    {
        for (int number = 1; number <= 3; number++)
        {
            var row = obj_benchproduction.Need("Production_" + number);
            var (two, one, _, _) = recipes[number];
            bool enough = Check(row.Need("Small_0"), two, 2) & Check(row.Need("Small_1"), one, 1);
            AllowOk(row, enough);
        }
    }

    /// <summary>Writes "2(5)", needed and carried, and says whether it is enough.</summary>
    static bool Check(SceneObject part, int row, int needed)
    {
        int carried = Player.UnitsOf(row);
        part.Need<Label>("Label_Text").Text = $"{needed}({carried})";
        Tick(part.Need<Sprite>("Sprite_Check"), carried >= needed, Grey);
        return carried >= needed;
    }

    static void Tick(Sprite mark, bool there, int missing) => (mark.Name, mark.Color) = there ? ("icon_check", color_set[Green]) : ("icon_close", color_set[missing]);

    void BenchProductOk(int number)
    {
        var (two, one, product, sound) = recipes[number];
        if (!Player.Pay((two, 2), (one, 1))) return;
        PlayHere(sound);
        Produce(product, 1);
    }

    /// <summary>Gives the player what they have made.</summary>
    static void Produce(int row, int units) => csManager.obj_player.Send(nameof(csPlayer.GetTradeItem), GameData.NewItem(GameData.UseItem, row, units));
}
