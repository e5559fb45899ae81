using static Master.GameData.UseItemData;

namespace Tallowmark;

/// <summary>How many pieces of a stack?</summary>
public partial class csUI
{
    /// <summary>What the pieces are counted for.</summary>
    public enum CountState { None, InvenTrash, BoxGet, BoxPutIn, BoxTrash, StorageBoxPutIn }

    public bool ok_count => obj_count.ActiveSelf;
    SceneObject obj_count;
    public CountState state_count;
    public int num_count;

    /// <summary>The caption of the Ok button, then units, tens and hundreds.</summary>
    readonly Label[] lab_count = new Label[4];

    void BindCount()
    {
        obj_count = AddPage("Count", ok: PlayerCountOk);
        lab_count[0] = obj_count.Need<Label>("Button_Ok/Label");
        for (int i = 1; i <= 3; i++) lab_count[i] = obj_count.Need<Label>("Counter/Label_" + i);
    }

    void AskHowMany(CountState purpose)
    {
        state_count = purpose;
        obj_count.SetActive(true);
        SetCount(0);
        InventoryActionClose();
        BoxActionClose();
    }

    void PlayerCountClose()
    {
        if (!ok_count) return;
        obj_count.SetActive(false);
        // It has closed the bar for rounds, and nobody presses a row again that is still chosen.
        if (Use.GetBI().inventype == 1 && num_invenboxstate == 1 && Use.GID(num_invenchoice)?.useiteminfo is { type: Rounds }) obj_invenactionsub[1].SetActive(true);
    }

    int MostPieces => state_count switch
    {
        CountState.InvenTrash or CountState.BoxPutIn or CountState.StorageBoxPutIn => UnitsOf(num_invenchoice),
        CountState.BoxGet or CountState.BoxTrash => BoxUnits,
        _ => 0,
    };

    void PlayerCountMaxInput() => SetCount(MostPieces);

    void PlayerCountUp(int num_temp) => SetCount(num_count + num_temp switch { 1 => 1, 2 => 10, 3 => 50, _ => 0 });

    void PlayerCountDown(int num_temp) => SetCount(num_count - num_temp switch { 1 => 1, 2 => 10, 3 => 100, _ => 0 });

    void SetCount(int count)
    {
        num_count = Math.Clamp(count, 0, Math.Min(MostPieces, 999));
        lab_count[1].Text = (num_count % 10).ToString();
        lab_count[2].Text = (num_count / 10 % 10).ToString();
        lab_count[3].Text = (num_count / 100).ToString();
        lab_count[0].Color = color_set[num_count > 0 ? Green : Grey];
        obj_count.Need<TouchBox>("Button_Ok").Enabled = num_count > 0;
    }

    void PlayerCountOk()
    {
        if (num_count < 1) return;
        PlayerCountClose();
        switch (state_count)
        {
            case CountState.InvenTrash: ThrowAway(num_count); break;
            case CountState.BoxGet: GetFromBox(num_count); break;
            case CountState.BoxTrash: DropFromBox(num_count); break;
            case CountState.BoxPutIn or CountState.StorageBoxPutIn: PutIn(num_count); break;
        }
    }
}
