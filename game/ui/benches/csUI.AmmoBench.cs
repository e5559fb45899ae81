namespace Tallowmark;

/// <summary>The ammunition bench. Index 0 is the powder, 1 to 5 the kinds of rounds.</summary>
public partial class csUI
{
    public bool ok_ammo => obj_ammo.ActiveSelf;
    SceneObject obj_ammo;
    readonly Label[] lab_ammoproduction = new Label[6], lab_ammodecomposition = new Label[6];

    void BindAmmoBench()
    {
        obj_ammo = AddPage("AmmoBench", Side.Right, draw: AmmoInfoText, closed: LeaveObject);
        lab_ammoproduction[0] = obj_ammo.Need<Label>("ProductionSub/Label_Count");
        lab_ammodecomposition[0] = obj_ammo.Need<Label>("DecompositionSub/Label_Count");
        for (int i = 1; i <= 5; i++)
        {
            lab_ammoproduction[i] = obj_ammo.Need<Label>($"ProductionSub/InfoSub/Ammo_{i}/Label_Text_1");
            lab_ammodecomposition[i] = obj_ammo.Need<Label>($"DecompositionSub/InfoSub/Ammo_{i}/Label_Text_1");
        }
    }

    void AmmoOpen()
    {
        AmmoProductionInfo();
        AmmoDecompositionInfo();
    }

    void AmmoInfoText()
    {
        AmmoProductionInfoText();
        AmmoDecompositionInfoText();
    }
}
