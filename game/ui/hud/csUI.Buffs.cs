namespace Tallowmark;

/// <summary>The icons of what works on the player, for better or worse, with strength and time left.</summary>
public partial class csUI
{
    /// <summary>Kind × 10 + good (1) or bad (2), and strength, as each icon shows them.</summary>
    public readonly int[] buff_num = new int[10], buff_level = new int[10];
    readonly SceneObject[] obj_buff = new SceneObject[10];
    readonly Label[] lab_bufflevel = new Label[10], lab_bufftime = new Label[10];
    readonly Sprite[] spr_buff = new Sprite[10];

    void BindBuffs()
    {
        var list = obj_base.Need("TopLeftUI/BuffSub");
        for (int i = 0; i < 10; i++)
        {
            var icon = AddRow("BuffObj", list, "BuffObj_" + i, 425 + 75 * i, -50);
            Sends(icon, nameof(BuffInfo), i + 1);
            obj_buff[i] = icon;
            (lab_bufflevel[i], lab_bufftime[i]) = (icon.Need<Label>("Label_Text_1"), icon.Need<Label>("Label_Text_2"));
            spr_buff[i] = icon.Need<Sprite>("Sprite_Front");
            icon.SetActive(false);
        }
    }

    void BuffUpdate()
    {
        var effects = Player.buff;
        MakeRoom(effects.Count > 8);
        for (int i = 0; i < Math.Min(effects.Count, 10); i++)
        {
            obj_buff[i].SetActive(true);
            int kind = effects[i].lowtype * 10 + effects[i].goodbad;
            if (buff_num[i] != kind || buff_level[i] != effects[i].level)
            {
                // The others follow in the next frames.
                ShowBuff(i, kind, effects[i]);
                break;
            }
            lab_bufftime[i].Text = ((int)MathF.Ceiling(effects[i].effecttime * 0.1f)).ToString();
        }
        for (int i = effects.Count; i < 10; i++)
        {
            obj_buff[i].SetActive(false);
            buff_num[i] = 0;
        }
    }

    /// <summary>More than eight icons would reach under the task: all of them are drawn smaller.</summary>
    void MakeRoom(bool many)
    {
        var list = obj_buff[0].Parent!;
        list.LocalScale = new(many ? 0.87f : 1);
        list.LocalPosition = many ? new(49, -6, 0) : Vector3.Zero;
    }

    void ShowBuff(int place, int kind, GameData.HumanBuff effect)
    {
        (buff_num[place], buff_level[place]) = (kind, effect.level);
        lab_bufflevel[place].Text = effect.level.ToString();
        spr_buff[place].Name = effect.Kind.Icon;
        spr_buff[place].Color = color_set[effect.goodbad == 2 ? Red : Green];
    }

    /// <summary>Says what the icon stands for.</summary>
    void BuffInfo(int num_temp)
    {
        // It may have ended just before the tap.
        if (num_temp > Player.buff.Count) return;
        var effect = Player.buff[num_temp - 1];
        int text = effect.goodbad == 2 ? effect.Kind.Bad : effect.Kind.Good;
        if (text > 0) ActiveSystemText(Use.GetLocal(Text.Condition) + ":" + Use.GetLocal(text));
    }
}
