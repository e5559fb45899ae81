namespace Tallowmark;

/// <summary>The bomb bench with its sliding tiles, 1 to 9.</summary>
public partial class csUI
{
    public bool ok_bomb => obj_bomb.ActiveSelf;
    SceneObject obj_bomb;
    readonly Sprite[] spr_bombcheck = new Sprite[3];
    readonly SceneObject[] tr_bombmove = new SceneObject[10];
    readonly Picture[] tex_bombbutton = new Picture[10];
    readonly Label[] lab_bombcount = new Label[4];
    TouchBox col_bombnoclick;

    void BindBombBench()
    {
        obj_bomb = AddPage("BombBench", Side.Right, draw: BombBenchInfoText, closed: LeaveObject);
        for (int i = 0; i < 3; i++) spr_bombcheck[i] = obj_bomb.Need<Sprite>("CheckSub/Sprite_Check_" + i);
        for (int i = 1; i <= 9; i++)
        {
            tr_bombmove[i] = obj_bomb.Need("BombSub/BombMoveSub/Bomb_" + i);
            tex_bombbutton[i] = tr_bombmove[i].Need<Picture>("Sprite_Square");
        }
        for (int i = 1; i <= 3; i++) lab_bombcount[i] = obj_bomb.Need<Label>($"SecondSub/Item_{i}/Label_Count");
        col_bombnoclick = obj_bomb.Need<TouchBox>("BombSub/No_Click");
    }
}
