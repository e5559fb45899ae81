namespace Tallowmark;

/// <summary>The workbench: repair, take apart, remodel, improve, produce.</summary>
public partial class csUI
{
    public bool ok_bench => obj_bench.ActiveSelf;
    SceneObject obj_bench, tr_benchinfo;

    /// <summary>The item on the bench.</summary>
    public string num_benchthisitem = "";

    /// <summary>Parts of the card: weapon, nothing, costume.</summary>
    readonly SceneObject[] obj_benchinfosub = new SceneObject[3];
    Label lab_benchitemname, lab_benchitemcustom, lab_benchitemdura, lab_benchrepairchance;
    SceneObject obj_benchrepair, obj_benchdisassemble, obj_benchremodel, obj_benchimprove;

    void BindBench()
    {
        obj_bench = AddPage("Bench", Side.Right, draw: BenchInfoTextUpdate, closed: LeaveObject);
        (obj_benchrepair, obj_benchdisassemble) = (obj_bench.Need("RepairSub"), obj_bench.Need("DisassembleSub"));
        (obj_benchremodel, obj_benchimprove) = (obj_bench.Need("RemodelSub"), obj_bench.Need("ImproveSub"));
        lab_benchrepairchance = obj_benchrepair.Need<Label>("Label_Chance");
        tr_benchinfo = obj_bench.Need("InfoSub");
        (lab_benchitemname, lab_benchitemcustom, lab_benchitemdura) =
            (tr_benchinfo.Need<Label>("Label_Name"), tr_benchinfo.Need<Label>("Label_Custom"), tr_benchinfo.Need<Label>("Label_Dura"));
        (obj_benchinfosub[0], obj_benchinfosub[2]) = (tr_benchinfo.Need("Weapon"), tr_benchinfo.Need("Costume"));
    }

    void BenchOpen()
    {
        BenchInfoEmpty();
        num_benchthisitem = Player.usecostume;
        BenchChange(1);
        BenchInfo();
    }
}
