namespace Tallowmark;

/// <summary>The three-digit lock of supply boxes and the eight letters of a barrier.</summary>
public partial class csUI
{
    public bool ok_supply => obj_supply.ActiveSelf;
    SceneObject obj_supply;
    public int num_supply;
    public string num_supplybox = "";
    readonly Label[] lab_supplychoice = new Label[3];
    readonly SceneObject[] obj_supplyresult = new SceneObject[6];

    public bool ok_secretkey => obj_secretkey.ActiveSelf;
    SceneObject obj_secretkey;
    readonly Label[] lab_secrettext = new Label[9];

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

    void BindSecretKey()
    {
        obj_secretkey = AddPage("SecretKey", Side.Right, draw: SecretUpdate, ok: SecretOk);
        for (int i = 1; i <= 8; i++) lab_secrettext[i] = obj_secretkey.Need<Label>($"KeySub/Key_{i}/Label");
    }
}
