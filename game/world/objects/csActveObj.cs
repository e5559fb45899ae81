using static Master.GameData.ActiveData;

namespace Tallowmark;

/// <summary>
/// Something that stands there to be used: a box, a bed, a bench, a corpse. The model shows whether there is anything in
/// it. It sleeps while the player is far away.
/// </summary>
public partial class csActveObj : Component
{
    public string num_myitem = "";

    string name_bank = "";
    int type, lowtype;

    /// <summary>Where it was put: all distances are measured from there.</summary>
    Vector3 vec_this;

    bool ok_active, ok_color;
    float timing_player, timing;

    BoxCollider this_boxcol;
    Particles emit;
    SceneObject? empty, full, offer, obj_icon;
    ClipPlayer? ani_icon;
    Light? light_point;

    OutlinedModel? outline;

    /// <summary>How near the player must be for the line round it: as far as one can stand at its front.</summary>
    float reach;

    List<Renderer> ren_list_char;

    GameData.ActiveData Record => Use.GIDA(num_myitem);

    bool IsFull => Record.carryitem.Count > 0;

    /// <summary>Closed for good once there is nothing in it.</summary>
    bool ClosesEmpty => type == Corpse || type == Container && lowtype is 20 or 22;

    protected override void Created()
    {
        this_boxcol = Object.Get<BoxCollider>()!;
        emit = Object.Need<Particles>("Item_Eff");
        empty = Object.Find("Empty");
        full = Object.Find("NonEmpty");
        offer = Object.Find("Obj");
        obj_icon = Object.Find("Icon_Ani");
        ani_icon = obj_icon?.Get<ClipPlayer>();
        light_point = Object.Find("Point")?.Get<Light>();

        ren_list_char = Object.Find("Normal_24")?.GetAllBelow<Renderer>() ?? [];
    }

    public void SetActiveObjNum(string num)
    {
        num_myitem = num;
        name_bank = Use.ItemBankName(2, num, 4);
        (type, lowtype) = (Record.type, Record.lowtype);
        vec_this = Object.Position;
        reach = MathF.Max(3.2f, Vector3.Distance(vec_this, Object.Need("Front").Position) + 1);
        outline ??= AllParts();
        ok_color = false;
        if (type is Container or OldCorpse) SettleContents();
        Sleep();
        Wake();
    }

    /// <summary>Somebody uses it; the answer says what it is.</summary>
    public void Active(SceneObject user) => user.Send(nameof(csPlayer.GetActiveObj), num_myitem);

    public void ReturnBank()
    {
        SetOutline(false);
        csBank.Give(name_bank, Object);
    }

    protected override void Frame()
    {
        if (csManager.tr_player == null || !Use.ItemCheckSimple(num_myitem)) return;
        timing_player += Time.Delta;
        if (timing_player > 0.5f)
        {
            timing_player = 0;
            Look(Vector3.Distance(csManager.tr_player.Position, vec_this));
        }
        if (!ok_active) return;
        timing += Time.Delta;
        if (timing < 0.1f) return;
        timing = 0;
        ShowState();
    }

    void Look(float distance)
    {
        if (ok_active && distance >= 40) Sleep();
        else if (!ok_active && distance < 40) Wake();
        if (!ok_active || Use.GetBI().name != 1) return;
        bool near = distance < reach && csManager.obj_player.Get<csPlayer>()?.Sees(Object) != false;
        if (near == ok_color) return;
        ok_color = near;
        SetOutline(near);
    }
}
