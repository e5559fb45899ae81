namespace Tallowmark;

/// <summary>The ammunition bench: rounds from powder, and powder from rounds. Index 0 is the powder, 1 to 5 the kinds of rounds.</summary>
public partial class csUI
{
    const int Pack = 10;

    /// <summary>Rounds that ten measures of powder make, and powder in ten rounds.</summary>
    static readonly int[] roundsMade = [0, 10, 7, 6, 5, 7], powderFound = [0, 10, 14, 16, 18, 14];

    SceneObject obj_ammo, ammoProduction, ammoDecomposition;

    public readonly int[] num_ammoproduction = new int[6], num_ammodecomposition = new int[6];
    readonly Label[] lab_ammoproduction = new Label[6], lab_ammodecomposition = new Label[6];

    /// <summary>1 once taking apart has been pressed; the second press does it.</summary>
    public int num_ammodecomcount;

    void BindAmmoBench()
    {
        obj_ammo = AddPage("AmmoBench", Side.Right, draw: AmmoInfoText, closed: LeaveObject);
        (ammoProduction, ammoDecomposition) = (obj_ammo.Need("ProductionSub"), obj_ammo.Need("DecompositionSub"));
        BindAmmo(ammoProduction, lab_ammoproduction);
        BindAmmo(ammoDecomposition, lab_ammodecomposition);

        static void BindAmmo(SceneObject page, Label[] labels)
        {
            labels[0] = page.Need<Label>("Label_Count");
            for (int kind = 1; kind <= 5; kind++) labels[kind] = page.Need<Label>($"InfoSub/Ammo_{kind}/Label_Text_1");
        }
    }

    void AmmoBenchInfo()
    {
        AmmoProductionInfo();
        AmmoDecompositionInfo();
    }

    void AmmoInfoText()
    {
        AmmoProductionInfoText();
        AmmoDecompositionInfoText();
    }

    static void Write(Label[] labels, int[] counts)
    {
        for (int i = 0; i < labels.Length; i++) labels[i].Text = counts[i].ToString();
    }

    // ---- rounds from powder

    void AmmoProductionInfo()
    {
        num_ammoproduction.AsSpan().Clear();
        AmmoProductionInfoText();
    }

    void AmmoProductionClear() => AmmoProductionInfo();

    void AmmoProduction(int kind)
    {
        num_ammoproduction[kind] += roundsMade[kind];
        num_ammoproduction[0] += Pack;
    }

    void AmmoProductionInfoText()
    {
        int cost = num_ammoproduction[0], powder = Player.UnitsOf(Ware.Powder);
        Write(lab_ammoproduction, num_ammoproduction);
        lab_ammoproduction[0].Text = $"{(cost > powder ? InRed(cost) : cost)}({powder})";
        for (int kind = 1; kind <= 5; kind++) lab_ammoproduction[kind].Color = color_set[powder - cost >= Pack ? Light : Grey];
        AllowOk(ammoProduction, cost > 0 && cost <= powder);
    }

    void AmmoProductionOk()
    {
        if (num_ammoproduction[0] == 0 || !Player.Pay((Ware.Powder, num_ammoproduction[0]))) return;
        for (int kind = 1; kind <= 5; kind++)
            if (num_ammoproduction[kind] > 0) Produce(kind, num_ammoproduction[kind]);
        AmmoProductionInfo();
        PlayHere("RepairWeapon");
    }

    // ---- powder from rounds

    void AmmoDecompositionInfo()
    {
        num_ammodecomposition.AsSpan().Clear();
        num_ammodecomcount = 0;
        AmmoDecompositionInfoText();
    }

    void AmmoDecompositionClear() => AmmoDecompositionInfo();

    void AmmoDecomposition(int kind)
    {
        num_ammodecomcount = 0;
        if (HasPack(kind)) Choose(kind, 1);
    }

    bool HasPack(int kind) => Player.UnitsOf(kind) - num_ammodecomposition[kind] >= Pack;

    void Choose(int kind, int packs)
    {
        num_ammodecomposition[kind] += Pack * packs;
        num_ammodecomposition[0] += powderFound[kind] * packs;
    }

    void AmmoDecompositionInfoText()
    {
        // Some may have been dropped since.
        for (int kind = 1; kind <= 5; kind++)
            while (num_ammodecomposition[kind] > Player.UnitsOf(kind)) Choose(kind, -1);
        Write(lab_ammodecomposition, num_ammodecomposition);
        for (int kind = 1; kind <= 5; kind++) lab_ammodecomposition[kind].Color = color_set[HasPack(kind) ? Light : Grey];
        bool any = num_ammodecomposition[0] > 0;
        AllowOk(ammoDecomposition, any);
        if (any && num_ammodecomcount == 0) ammoDecomposition.Need<Label>("Button_Ok/Label").Color = color_set[Light];
    }

    void AmmoDecompositionOk()
    {
        if (num_ammodecomposition[0] == 0) return;
        if (num_ammodecomcount == 0)
        {
            num_ammodecomcount = 1;
            ActiveSystemText(Use.GetLocal(Text.PressAgain));
            PlayHere("Button_1");
            return;
        }
        var rounds = num_ammodecomposition;
        if (!Player.Pay((1, rounds[1]), (2, rounds[2]), (3, rounds[3]), (4, rounds[4]), (5, rounds[5]))) return;
        PlayHere("DisassambleWeapon");
        Produce(Ware.Powder, rounds[0]);
        AmmoDecompositionInfo();
    }
}
