namespace Tallowmark;

/// <summary>The three-digit lock of supply boxes.</summary>
public partial class csUI
{
    public bool ok_supply => obj_supply.ActiveSelf;
    SceneObject obj_supply;
    public int num_supply;
    public string num_supplybox = "";
    readonly Label[] lab_supplychoice = new Label[3];
    readonly SceneObject[] obj_supplyresult = new SceneObject[6];

    void BindSupply()
    {
        obj_supply = AddPage("Supply", Side.Right, closed: LeaveObject);
        for (int i = 0; i < 3; i++) lab_supplychoice[i] = obj_supply.Need<Label>("Count/Counter/Label_" + (i + 1));
        for (int i = 0; i < 6; i++) obj_supplyresult[i] = obj_supply.Need("SupplyChoice_" + i);
    }

    void SupplyOpen()
    {
        SupplyOpenCheck();
        PlayerSupplyReset();
    }
}
