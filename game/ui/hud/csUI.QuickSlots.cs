namespace Tallowmark;

/// <summary>The weapons and things at hand: each button shows a model of what it holds, with rounds or count.</summary>
public partial class csUI
{
    readonly SceneObject[] obj_weaponquick = new SceneObject[2], obj_useitemquick = new SceneObject[2];

    /// <summary>Item in each slot, and the pool's name of the model that stands there.</summary>
    public readonly string[] num_weaponquick = ["", ""], name_weaponquick = ["", ""], num_useitemquick = ["", ""], name_useitemquick = ["", ""];

    /// <summary>Hints for both use slots: keyboard, then gamepad.</summary>
    readonly SceneObject[,] obj_quickkey = new SceneObject[2, 2];

    void BindQuickSlots()
    {
        for (int i = 0; i < 2; i++)
        {
            obj_weaponquick[i] = obj_base.Need("BottomUI/Button_WeaponQuick_" + i);
            obj_useitemquick[i] = obj_base.Need("BottomUI/Button_Quick_" + i);
            obj_quickkey[0, i] = obj_base.Need($"BottomUI/Button_HotKeyPC/Label_Text_{5 - i}");
            obj_quickkey[1, i] = obj_base.Need($"BottomUI/Button_HotKeyPad/Label_Text_{5 - i}");
        }
    }

    void QuickSlotUpdate()
    {
        for (int i = 0; i < 2; i++)
        {
            ShowWeapon(i);
            ShowUseItem(i);
        }
        PlaceUseSlots();
    }

    void ShowWeapon(int slot)
    {
        var button = obj_weaponquick[slot];
        var id = Player.weaponslot[slot];
        // Bare hands show as an empty slot.
        if (Use.GID(id)?.weaponinfo is not { type: 1 or 2 } weapon) id = "";
        else ShowRounds(button, weapon);

        if (!ChangeModel(button, ref num_weaponquick[slot], ref name_weaponquick[slot], id)) return;
        if (id == "") button.Need<Sprite>("Sprite_Dura").Enabled = false;
        else if (button.Need("Obj").Child(0) is { ChildCount: > 0 } model) csDropObj.ShowAttachments(model.Child(0), Use.GIDW(id));
    }

    static void ShowRounds(SceneObject button, GameData.WeaponData weapon)
    {
        bool gun = weapon.type == 2;
        button.Need<Label>("Label_Text_1").Text = gun ? $"{weapon.maginammo}/{weapon.mag}" : "";
        button.Need<Sprite>("Sprite_Back_2").Enabled = gun;
        float left = weapon.durathis / weapon.dura;
        var worn = button.Need<Sprite>("Sprite_Dura");
        worn.Enabled = left <= 0.15f;
        worn.Color = left <= 0.0001f ? color_set[0] : Color.White;
    }

    void ShowUseItem(int slot)
    {
        var button = obj_useitemquick[slot];
        var id = Player.quickslot[slot];
        if (Use.GID(id)?.useiteminfo is not { } stack) id = "";
        else
        {
            button.Need<Label>("Label_Text_1").Text = stack.amount.ToString();
            button.Need<Sprite>("Sprite_Back_2").Enabled = true;
        }
        ChangeModel(button, ref num_useitemquick[slot], ref name_useitemquick[slot], id);
    }

    /// <summary>Puts the model of another item on a button; an empty id leaves it empty. Says whether anything changed.</summary>
    static bool ChangeModel(SceneObject button, ref string shown, ref string model, string id)
    {
        if (shown == id) return false;
        if (shown != "") TakeModel(button.Need("Obj"), model);
        (shown, model) = (id, id == "" ? "" : Use.ItemBankName(2, id, 2));
        button.Need<Sprite>("Sprite_Back_Slot").Enabled = id == "";
        if (id != "")
        {
            PutModel(button.Need("Obj"), model);
            return true;
        }
        button.Need<Label>("Label_Text_1").Text = "";
        button.Need<Sprite>("Sprite_Back_2").Enabled = false;
        return true;
    }

    /// <summary>Shows a model of the pool in a preview.</summary>
    static void PutModel(SceneObject holder, string name)
    {
        var model = csBank.BankInOut(name, 2, null)!;
        model.SetParent(holder, keepPose: false);
        (model.LocalPosition, model.LocalAngles, model.LocalScale) = (Vector3.Zero, Vector3.Zero, Vector3.One);
        model.SetActive(true);
    }

    /// <summary>Gives the model of a preview back to the pool.</summary>
    static void TakeModel(SceneObject holder, string name)
    {
        if (holder.ChildCount > 0) csBank.BankInOut(name, 1, holder.Child(0));
    }

    /// <summary>The use slots take the room that the reload button leaves.</summary>
    void PlaceUseSlots()
    {
        int x = obj_reload.ActiveSelf ? 200 : 310;
        int chart = Use.GetBI().hotkeyhelp;
        for (int i = 0; i < 2; i++)
        {
            obj_useitemquick[i].LocalPosition = new(x + 110 * i, 57, 0);
            if (chart is 0 or 1) obj_quickkey[chart, i].LocalPosition = new(x + 30 + 110 * i, 92, 0);
        }
    }

    /// <summary>After work on a weapon: its model is taken anew, with the parts that it has by now.</summary>
    public void QuickSlotUpdateReset()
    {
        for (int i = 0; i < 2; i++) ChangeModel(obj_weaponquick[i], ref num_weaponquick[i], ref name_weaponquick[i], "");
    }
}
