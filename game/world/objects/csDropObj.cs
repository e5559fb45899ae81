namespace Tallowmark;

/// <summary>An item on the ground. Near the player it shows its name and a line round itself.</summary>
public partial class csDropObj : Component
{
    public string num_myitem = "";

    string name_bank = "";

    /// <summary>Where it was put: all distances are measured from there.</summary>
    Vector3 vec_this;

    bool ok_active, ok_text, ok_color;
    float timing_player;

    ClipPlayer? ani_this;
    Particles emit;
    TextMesh text_this;
    Renderer ren_this;
    OutlinedModel outline;

    protected override void Created()
    {
        ani_this = Object.Get<ClipPlayer>();
        emit = Object.Need<Particles>("Item_Eff");
        text_this = Object.Need<TextMesh>("NameText");
        ren_this = Object.Need<Renderer>("NameText");
        outline = new();
    }

    public void SetDropObjNum(string num)
    {
        num_myitem = num;
        name_bank = Use.ItemBankName(2, num, 1);
        vec_this = Object.Position;
        outline.Clear();
        outline.Add(ShowModel(Use.GID(num)!));
        Sleep();
        DeActiveText();
        SetColor(false);
    }

    /// <summary>Somebody takes it: they get its number, and it is gone from the ground.</summary>
    public void Active(SceneObject collector)
    {
        collector.Send(nameof(csPlayer.GetDropObj), num_myitem);
        ReturnBank();
    }

    public void ReturnBank()
    {
        outline.Set(false);
        csBank.Give(name_bank, Object);
    }

    /// <summary>An explosion destroys everything but papers of the story.</summary>
    public void DestoryItem()
    {
        if (Use.GID(num_myitem) is { itemtype: GameData.Journal }) return;
        ReturnBank();
        Use.GIDR(num_myitem);
    }

    protected override void Frame()
    {
        if (csManager.tr_player == null) return;
        timing_player += Time.Delta;
        if (timing_player <= (ok_text ? 0.2f : 0.5f)) return;
        timing_player = 0;
        Look(Vector3.Distance(csManager.tr_player.Position, vec_this));
    }

    void Look(float distance)
    {
        if (ok_active && distance >= 40) Sleep();
        else if (!ok_active && distance < 40) Wake();
        if (!ok_active) return;

        bool named = Use.GetBI().name == 1 && distance < 8 && csManager.tr_player.Get<csHero>() is not { InPlay: false };
        if (named && !ok_text) ActiveText();
        if (!named && ok_text) DeActiveText();
        bool green = named && distance < 3 && csManager.tr_player.Get<csPlayer>()?.HasRoomFor(num_myitem) != false;
        if (ok_color != green) SetColor(green);
    }

    void Wake()
    {
        ok_active = true;
        ani_this?.Play();
        emit.Play();
    }

    void Sleep()
    {
        ok_active = false;
        ani_this?.Stop();
        emit.Stop();
    }

    // ---- the name

    public void ActiveText()
    {
        ok_text = true;
        SetText();
        ren_this.Enabled = true;
        outline.Set(true);
    }

    public void DeActiveText()
    {
        ok_text = false;
        ren_this.Enabled = false;
        outline.Set(false);
    }

    public void SetText() => text_this.Text = Use.GID(num_myitem) switch
    {
        { weaponinfo: { } weapon } => Use.GetLocal(weapon.name),
        { useiteminfo: { } stack } => Use.GetLocal(stack.name),
        { costumeinfo: not null } => Use.GetLocal(Text.Clothes),
        { journalinfo: { } paper } when Use.GetJournal(paper.num) is { } row => Use.GetJournalLocal(row.titlesub),
        _ => text_this.Text,
    };

    /// <summary>Green within reach, for whoever has room for it.</summary>
    void SetColor(bool green)
    {
        ok_color = green;
        text_this.Color = green ? csUI.color_set[csUI.Green] : Color.White;
    }
}
