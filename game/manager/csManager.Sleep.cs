namespace Tallowmark;

/// <summary>The player sleeps, and the city goes on.</summary>
public partial class csManager
{
    /// <summary>Each hour brings its own weather, as if the player had lived it.</summary>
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
}
