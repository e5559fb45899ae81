using System.Collections;

namespace Tallowmark;

/// <summary>Shows one document: a paper, a picture, a thing, a phone.</summary>
public partial class csUI
{
    public bool ok_journalinfo => obj_journalinfo.ActiveSelf;
    SceneObject obj_journalinfo;

    /// <summary>The layouts, counted from 1: texts, pictures, things.</summary>
    readonly SceneObject[] obj_journalinfotext = new SceneObject[15], obj_journalinfoimage = new SceneObject[33], obj_journalinfoobj = new SceneObject[18];
    SceneObject obj_journalhand, obj_journalaudio;
    readonly SceneObject[] obj_journalhanddis = new SceneObject[3], tr_journalaudio = new SceneObject[7];
    Picture tex_journalinfopaper;

    /// <summary>Where each paper, 1 to 28, lies on the picture of all papers.</summary>
    public readonly Rect[] vec4_backpos = new Rect[30];

    void BindJournalReader()
    {
        obj_journalinfo = AddPage("JournalInfo", Side.Right, closed: LeaveReader);
        obj_journalhand = obj_journalinfo.Need("HandPhoneSub");
        for (int i = 1; i <= 2; i++) obj_journalhanddis[i] = obj_journalhand.Need("Display_" + i);
        obj_journalaudio = obj_journalhand.Need("AudioSub");
        for (int i = 0; i < 7; i++) tr_journalaudio[i] = obj_journalaudio.Need("Bar_" + i);
        for (int i = 1; i <= 14; i++) obj_journalinfotext[i] = obj_journalinfo.Need("TextSub/Sub_" + i);
        for (int i = 1; i <= 32; i++) obj_journalinfoimage[i] = obj_journalinfo.Need("ImageSub/Sub_" + i);
        for (int i = 1; i <= 17; i++) obj_journalinfoobj[i] = obj_journalinfo.Need("ObjectSub/Obj_" + i);
        tex_journalinfopaper = obj_journalinfo.Need<Picture>("Texture_Back");
        JournalInfoTexPos();
    }

    void CloseReader() => pages.Find(page => page.Root == obj_journalinfo)!.Close();

    /// <summary>Opens a document that the player has just come by.</summary>
    public void Read(int paper)
    {
        GameData.JournalInit(paper);
        JournalList(paper);
    }

    /// <summary>Opens the reader on a paper. One that is chosen on the page is no longer new.</summary>
    public void JournalList(int key)
    {
        if (key == num_journallist) return;
        if (ok_journal)
        {
            GameData.JournalOld(key);
            JournalUpdate();
        }
        num_journallist = key;
        obj_journalinfo.SetActive(true);
        JournalListReset();
        PlayerJournalInfo();
    }

    void LeaveReader()
    {
        num_journallist = 0;
        Stop(nameof(JournalAudioBar_Co));
    }

    // ---- one document

    const int TextPage = 1, PicturePage = 2, Phone = 3, ThingPage = 4;

    /// <summary>The phone plays a recording instead of showing a display.</summary>
    const int Recording = 99;

    void PlayerJournalInfo()
    {
        var paper = Use.GetJournal(num_journallist)!;
        foreach (var part in (SceneObject?[])[.. obj_journalinfotext, .. obj_journalinfoimage, .. obj_journalinfoobj, .. obj_journalhanddis, obj_journalhand, obj_journalaudio])
            part?.SetActive(false);
        obj_journalinfo.Need<Label>("Label_Title").Text = Use.GetJournalLocal(paper.titlesub);
        obj_journalinfo.Need<Label>("Label_Number").Text = $"{paper.type - 300:000}-{paper.lowtype:000}";
        tex_journalinfopaper.Enabled = paper.texttype is TextPage or PicturePage;
        tex_journalinfopaper.Part = vec4_backpos[tex_journalinfopaper.Enabled ? paper.texturestyle : 0];
        switch (paper.texttype)
        {
            case TextPage:
                Write(obj_journalinfotext[paper.textstyle], paper);
                break;
            case PicturePage:
                Write(obj_journalinfoimage[paper.textstyle], paper);
                break;
            case Phone:
                Write(obj_journalinfotext[paper.textstyle], paper);
                obj_journalhand.SetActive(true);
                if (paper.texturestyle == Recording) PlayRecording();
                else obj_journalhanddis[paper.texturestyle].SetActive(true);
                break;
            case ThingPage:
                Write(obj_journalinfotext[paper.textstyle], paper);
                obj_journalinfoobj[paper.texturestyle].SetActive(true);
                break;
        }
        HearItAgain();
    }

    /// <summary>Up to three parts of a text, each with a label of its own.</summary>
    static void Write(SceneObject page, BaseData.JournalInfo paper)
    {
        page.SetActive(true);
        var parts = Use.GetJournalLocal(paper.text).Split("^&^");
        for (int i = 0; i < 3; i++) page.Need<Label>("Label_Text_" + i).Text = i < parts.Length ? Laid(parts[i], i, paper) : "";
    }

    /// <summary>Papers and letters keep their lines. Elsewhere the page breaks them anew.</summary>
    static string Laid(string text, int part, BaseData.JournalInfo paper) => (paper.texttype, paper.type) switch
    {
        (Phone or ThingPage, _) => text.Replace('\n', ' '),
        (TextPage, 301 or 303 or 308) => Pale(text.Replace('\n', ' ')),
        (TextPage, 302 or 305) => Pale(text),
        (PicturePage, 304) => Pale(text.Replace("\n", "")),
        (PicturePage, 306) => Pale(part == 0 || paper.lowtype is 2 or 6 or 11 or 14 or 19 or 24 ? text.Replace("\n", "") : text),
        _ => "",
    };

    static string Pale(string text) => $"[eaeaea]{text}[-]";

    /// <summary>The cab recorder of the last train says more to who has heard the end of the line: one scene is told over the open page.</summary>
    void HearItAgain()
    {
        if (!ok_journal || num_journallist != Story.CabRecorder || Tale.Latest != Mission.OnceMore) return;
        obj_journal.SetActive(false);
        CutSceneActive(Story.ThreeNotes);
        csManager.obj_this.Send(nameof(csManager.ActiveMusic), new Tune("MusicOff", 0));
        Play("Event_0");
        JournalList(Story.CabRecorder);
    }

    // ---- a recording

    /// <summary>How high each bar swings, at first and later.</summary>
    static readonly (Vector2 First, Vector2 Later)[] swings =
    [
        (new(0.1f, 0.3f), new(0.1f, 0.43f)), (new(0.2f, 0.6f), new(0.2f, 0.6f)), (new(0.4f, 0.8f), new(0.4f, 0.8f)), (new(0.5f, 0.8f), new(0.5f, 0.8f)),
        (new(0.4f, 0.8f), new(0.4f, 0.8f)), (new(0.2f, 0.6f), new(0.2f, 0.6f)), (new(0.1f, 0.3f), new(0.1f, 0.3f)),
    ];

    void PlayRecording()
    {
        obj_journalaudio.SetActive(true);
        Stop(nameof(JournalAudioBar_Co));
        Start(nameof(JournalAudioBar_Co));
    }

    /// <summary>Bars that rise fast and fall slowly, for as long as the reader is open.</summary>
    IEnumerator JournalAudioBar_Co()
    {
        float[] height = new float[7], next = [.. swings.Select(swing => Rand.Range(swing.First.X, swing.First.Y))];
        while (true)
        {
            for (int i = 0; i < 7; i++) tr_journalaudio[i].LocalScale = new(0.8f, height[i], 1);
            yield return null;
            for (int i = 0; i < 7; i++)
            {
                float pace = height[i] < next[i] ? 8 : 3;
                height[i] += (next[i] - height[i]) * MathF.Min(1, Time.Delta * pace);
                if (MathF.Abs(height[i] - next[i]) < 0.05f) next[i] = Rand.Range(swings[i].Later.X, swings[i].Later.Y);
            }
        }
    }

    // ---- the papers

    /// <summary>Four rows of seven papers; the first twenty fill the left five columns.</summary>
    void JournalInfoTexPos()
    {
        vec4_backpos[1] = new(0.002f, 0.75f, 0.135f, 0.25f);
        vec4_backpos[2] = new(0.135f, 0.75f, 0.138f, 0.25f);
        vec4_backpos[3] = new(0.269f, 0.75f, 0.138f, 0.25f);
        vec4_backpos[4] = new(0.406f, 0.75f, 0.14f, 0.25f);
        vec4_backpos[5] = new(0.544f, 0.75f, 0.138f, 0.25f);
        vec4_backpos[6] = new(0.004f, 0.506f, 0.143f, 0.25f);
        vec4_backpos[7] = new(0.144f, 0.506f, 0.14f, 0.25f);
        vec4_backpos[8] = new(0.28f, 0.506f, 0.14f, 0.25f);
        vec4_backpos[9] = new(0.417f, 0.506f, 0.14f, 0.25f);
        vec4_backpos[10] = new(0.553f, 0.506f, 0.14f, 0.25f);
        vec4_backpos[11] = new(0.005f, 0.26f, 0.15f, 0.25f);
        vec4_backpos[12] = new(0.15f, 0.26f, 0.142f, 0.25f);
        vec4_backpos[13] = new(0.289f, 0.26f, 0.142f, 0.25f);
        vec4_backpos[14] = new(0.428f, 0.26f, 0.14f, 0.25f);
        vec4_backpos[15] = new(0.565f, 0.26f, 0.15f, 0.25f);
        vec4_backpos[16] = new(0.005f, 0.021f, 0.14f, 0.245f);
        vec4_backpos[17] = new(0.145f, 0.015f, 0.14f, 0.25f);
        vec4_backpos[18] = new(0.285f, 0.015f, 0.14f, 0.25f);
        vec4_backpos[19] = new(0.426f, 0.015f, 0.14f, 0.25f);
        vec4_backpos[20] = new(0.568f, 0.015f, 0.14f, 0.25f);
        vec4_backpos[21] = new(0.679f, 0.75f, 0.138f, 0.25f);
        vec4_backpos[22] = new(0.819f, 0.75f, 0.137f, 0.25f);
        vec4_backpos[23] = new(0.69f, 0.506f, 0.138f, 0.25f);
        vec4_backpos[24] = new(0.827f, 0.506f, 0.136f, 0.25f);
        vec4_backpos[25] = new(0.713f, 0.26f, 0.136f, 0.25f);
        vec4_backpos[26] = new(0.847f, 0.26f, 0.14f, 0.25f);
        vec4_backpos[27] = new(0.708f, 0.015f, 0.14f, 0.25f);
        vec4_backpos[28] = new(0.847f, 0.015f, 0.14f, 0.25f);
    }
}
