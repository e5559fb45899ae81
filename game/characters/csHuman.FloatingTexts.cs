using System.Collections;

namespace Tallowmark;

/// <summary>Numbers and words that rise from somebody's head and fade.</summary>
public partial class csHuman
{
    const int Slots = 10;

    readonly TextMesh[] textmesh_text = new TextMesh[Slots];
    readonly Renderer[] ren_text = new Renderer[Slots];
    readonly Routine?[] obj_text_co = new Routine?[Slots];
    int num_text;

    void FindTexts()
    {
        for (int slot = 0; slot < Slots; slot++)
        {
            textmesh_text[slot] = obj_stateui.Need<TextMesh>("TextObj/Text_" + slot);
            ren_text[slot] = obj_stateui.Need<Renderer>("TextObj/Text_" + slot);
        }
    }

    /// <summary>Shows a short text: red and bold for 1, else yellow. The eleventh at a time takes the oldest one's place.</summary>
    public void ActiveText(string text, int num_color)
    {
        if (Use.GetBI().lifeonoff != 1) return;
        Stop(obj_text_co[num_text]);
        obj_text_co[num_text] = Start(ActiveText_Co(text, num_color, num_text));
        num_text = (num_text + 1) % Slots;
    }

    IEnumerator ActiveText_Co(string text, int num_color, int num_this)
    {
        var mesh = textmesh_text[num_this];
        var place = mesh.Object.LocalPosition = new Vector3(Rand.Range(-0.4f, 0.4f), Rand.Range(-0.4f, 0.9f), 0);
        var color = num_color == 1 ? new Color(1, 0, 0) : new Color(1, 0.922f, 0.016f);
        (mesh.Text, mesh.Bold, mesh.Color) = (text, num_color == 1, color);
        ren_text[num_this].Enabled = true;
        yield return null;

        for (float timing = 0; timing < 1;)
        {
            timing += 2 * Time.Delta;
            mesh.Object.LocalPosition = place with { Y = place.Y + 1 - (timing - 1) * (timing - 1) };
            yield return null;
        }
        for (float timing = 0; timing < 0.5f;)
        {
            timing += Time.Delta;
            mesh.Color = color.Fade(Math.Max(1 - 2 * timing, 0));
            yield return null;
        }
        ren_text[num_this].Enabled = false;
    }
}
