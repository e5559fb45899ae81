namespace Tallowmark;

/// <summary>The weapons and items at hand on the HUD, and what the position code and the minimap last showed.</summary>
public partial class csUI
{
    readonly SceneObject[] obj_weaponquick = new SceneObject[2], obj_useitemquick = new SceneObject[2];

    /// <summary>Item in each slot, and the pool's name of the model that stands there.</summary>
    public readonly string[] num_weaponquick = ["", ""], name_weaponquick = ["", ""], num_useitemquick = ["", ""], name_useitemquick = ["", ""];

    public int com_pos_x, com_pos_z;
    public string this_code = "";

    void BindQuickSlots()
    {
        for (int i = 0; i < 2; i++)
        {
            obj_weaponquick[i] = obj_base.Need("BottomUI/Button_WeaponQuick_" + i);
            obj_useitemquick[i] = obj_base.Need("BottomUI/Button_Quick_" + i);
        }
    }
}
