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

    void LeaveReader()
    {
        num_journallist = 0;
        Stop("JournalAudioBar_Co");
    }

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
