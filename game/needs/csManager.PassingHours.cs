namespace Tallowmark;

/// <summary>Hours that pass at once, for a sleeper and on the underground.</summary>
public partial class csManager
{
    /// <summary>Of sleep: each hour brings its own weather, as if the player had lived it.</summary>
    public void SleepHours(int hours)
    {
        var now = Use.GetEI();
        for (int i = 0; i < hours; i++)
        {
            now.TimeHourNext();
            now.TimeTic(0);
            now.TimeHourActive();
            csHuman.Count(Deed.HourSlept);
        }
        SetEnviron();
        EnvironTic();
        MapLightChange();
        // Nobody wakes at night with the noon still in the windows.
        GameWindow.ForgetPicture();
    }

    /// <summary>On a train, for the city and for the player's body. The weather is that of the new hour at once.</summary>
    void PassHours(int hours)
    {
        var now = Use.GetEI();
        for (int i = 0; i < hours; i++)
        {
            now.TimeHourNext();
            now.TimeTic(0);
        }
        now.TimeHourActive();
        SetEnviron();
        Use.CCDH("1").SetSubway(hours);
    }
}
