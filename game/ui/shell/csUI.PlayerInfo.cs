namespace Tallowmark;

/// <summary>The player's own page, and beside it one of three panels: points to spend, more values, the name.</summary>
public partial class csUI
{
    public bool ok_playrinfo;
    SceneObject obj_info, obj_infoup;
    Label lab_infoname, lab_infolevel, lab_infoexp, lab_infolife, lab_infostemina, lab_infomental;
    Sprite spr_infoexp, spr_infolife, spr_infowound, spr_infostemina, spr_infohungry, spr_infomental;
    Label lab_infostrength, lab_infofitness, lab_infodexterity, lab_infowillpower;

    ItemModel infoClothes;

    public bool ok_playerinfosub;
    SceneObject obj_infosub;
    readonly Label[] lab_infosub = new Label[16];

    public bool ok_nameinput;
    SceneObject obj_nameinput;
    Label lab_nameinput;
    InputField input_nameinput;

    void BindPlayerInfo()
    {
        obj_infoup = obj_info.Need("Button_Up");
        infoClothes = new(obj_info.Need("InfoMain/Obj"));
        var main = obj_info.Need("InfoMain");
        (lab_infoname, lab_infolevel) = (main.Need<Label>("Label_Name"), main.Need<Label>("Label_Level"));
        (spr_infoexp, lab_infoexp) = (main.Need<Sprite>("ExpSub/Exp"), main.Need<Label>("ExpSub/Label"));
        (spr_infolife, spr_infowound, lab_infolife) = (main.Need<Sprite>("LifeSub/Life"), main.Need<Sprite>("LifeSub/Wound"), main.Need<Label>("LifeSub/Label"));
        (spr_infostemina, spr_infohungry, lab_infostemina) = (main.Need<Sprite>("SteminaSub/Stemina"), main.Need<Sprite>("SteminaSub/Hungry"), main.Need<Label>("SteminaSub/Label"));
        (spr_infomental, lab_infomental) = (main.Need<Sprite>("MentalSub/Mental"), main.Need<Label>("MentalSub/Label"));
        var stats = obj_info.Need("InfoSub");
        (lab_infostrength, lab_infofitness) = (stats.Need<Label>("StrengthSub/Label"), stats.Need<Label>("FitnessSub/Label"));
        (lab_infodexterity, lab_infowillpower) = (stats.Need<Label>("DexteritySub/Label"), stats.Need<Label>("WillpowerSub/Label"));
    }

    void BindPlayerInfoSub()
    {
        int next = 0, group = 0;
        foreach (int lines in (int[])[4, 4, 4, 3, 1])
        {
            for (int line = 0; line < lines; line++) lab_infosub[next++] = obj_infosub.Need<Label>($"InfoSub_{group}/Label_{line}");
            group++;
        }
    }

    void BindNames()
    {
        (lab_name, input_name) = (obj_title.Need<Label>("NameSub/Label_In"), obj_title.Need<InputField>("NameSub/Label_In"));
        (lab_nameinput, input_nameinput) = (obj_nameinput.Need<Label>("Label_In"), obj_nameinput.Need<InputField>("Label_In"));
    }

    // ---- the page

    void PlayerInfoOpen()
    {
        ok_playrinfo = true;
        obj_info.SetActive(true);
        obj_info.Need("Button_Name").SetActive(!InTutorial);
        Start(nameof(HelpSubOpen_Co), 4);
        if (!InTutorial) csManager.obj_this.Send("MapLoadingCount", 1);
    }

    void InfoUpdate()
    {
        var player = Player;
        var name = Use.GetPI().name;
        lab_infoname.Text = InTutorial || string.IsNullOrEmpty(name) ? Use.GetLocal(407) : name;
        if (infoClothes.Item != player.usecostume) infoClothes.Show(player.usecostume);
        lab_infolevel.Text = $"({player.survivallevel})";
        lab_infoexp.Text = $"{player.survivalexp}/{player.survivalexpnext}";
        spr_infoexp.Fill = (float)player.survivalexp / player.survivalexpnext;
        obj_infoup.SetActive(player.state_add > 0);

        ShowNeed(spr_infolife, spr_infowound, lab_infolife, player.life, player.lifewound, player.lifemax);
        ShowNeed(spr_infostemina, spr_infohungry, lab_infostemina, player.stemina, player.steminahungry, player.steminamax);
        spr_infomental.Fill = player.mental / player.mentalmax;
        lab_infomental.Text = $"{player.mental:N0}/{player.mentalmax:N0}";

        lab_infostrength.Text = (player.state_strength + player.AHD.achi_strength).ToString();
        lab_infofitness.Text = (player.state_fitness + player.AHD.achi_fitness).ToString();
        lab_infodexterity.Text = (player.state_dexterity + player.AHD.achi_dexterity).ToString();
        lab_infowillpower.Text = (player.state_willpower + player.AHD.achi_willpower).ToString();
    }

    /// <summary>A value that recovers only up to a ceiling of its own.</summary>
    static void ShowNeed(Sprite bar, Sprite ceiling, Label label, float now, float limit, float most)
    {
        (bar.Fill, ceiling.Fill) = (now / most, limit / most);
        label.Text = $"{now:N0}/{limit:N0}({most:N0})";
    }

    // ---- more values

    void PlayerInfoSubOpen()
    {
        Close(ref ok_upstate, obj_upstate);
        Close(ref ok_nameinput, obj_nameinput);
        ok_playerinfosub = true;
        obj_infosub.SetActive(true);
        PlayerInfoSubUpdate();
    }

    void PlayerInfoSubUpdate()
    {
        var (player, bonus) = (Player, Player.AHD);
        float strength = player.state_strength + bonus.achi_strength, fitness = player.state_fitness + bonus.achi_fitness;
        float dexterity = player.state_dexterity + bonus.achi_dexterity, willpower = player.state_willpower + bonus.achi_willpower;
        string second = $"({Use.GetLocal(153)})", weight = $"({Use.GetLocal(154)})", speed = $"({Use.GetLocal(1320)})";

        int next = 0;
        Line(1311, player.lifeinc * 10, second);
        Line(1312, player.steminainc * 10, second);
        Line(196, player.walkspeed, speed);
        Line(195, player.weightmax, weight);

        Line(193, (fitness * 0.0015f + bonus.achi_meleereg) * 100);
        Line(194, (fitness * 0.00075f + bonus.achi_gunreg) * 100);
        Line(1314, (willpower * 0.003f + bonus.achi_bioreg) * 100);
        Line(1315, willpower * 0.5f);

        Line(192, strength * 0.75f + 20);
        Line(222, dexterity * 0.2f);
        Line(197, dexterity * 0.2f);
        Line(1316, willpower * 0.3f);

        Line(1317, dexterity * 0.2f);
        Line(198, dexterity * 0.15f);
        Line(1318, willpower * 0.3f);

        // A critical hit does at least a quarter more, and at most this.
        Line(1343, dexterity + 175, from: "125%~");

        void Line(int text, float value, string unit = "%", string from = "") => lab_infosub[next++].Text = $"{Use.GetLocal(text)}:{from}{value:N2}{unit}";
    }

    // ---- the name

    void PlayerNameChange()
    {
        input_nameinput.Value = Use.GetPI().name ?? "";
        ok_nameinput = true;
        obj_nameinput.SetActive(true);
        Close(ref ok_upstate, obj_upstate);
        Close(ref ok_playerinfosub, obj_infosub);
    }

    void NameInputActive()
    {
        ok_nametypeing = true;
        if (lab_nameinput.Text == Use.GetLocal(203)) input_nameinput.Value = "";
    }

    void PlayerNameInput()
    {
        ok_nametypeing = false;
        if (!IsName(lab_nameinput.Text)) return;
        Use.GetPI().Setname(lab_nameinput.Text);
        InfoUpdate();
    }
}
