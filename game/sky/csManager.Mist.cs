using static Master.GameData.PlayerInfo;

namespace Tallowmark;

/// <summary>How thick the mist is.</summary>
public partial class csManager
{
    void MistTic()
    {
        var now = Sky;
        par_mist.Emission = mist_inten > 0;
        if (mist_inten > 0)
        {
            if (!par_mist.Playing) par_mist.Play();
            par_mist.Rate = par_mist.Maximum * mist_inten;
            par_mist.Radius = 12 - 5 * mist_inten;
        }
        else par_mist.Stop();
        if (Use.GetPI().inout == DefenceBattle) return;
        if (now.miststate != now.miststatebefore || now.miststate == 1)
        {
            mist_brightintenthis = Blend.Lerp(now.MistBrightInten(now.miststatebefore), now.MistBrightInten(now.miststate), now.HourPart);
            mist_inten = Blend.Lerp(now.MistInten(now.miststatebefore), now.MistInten(now.miststate), now.HourPart);
        }
        if (mist_inten < 0.01f) mist_inten = 0;
    }
}
