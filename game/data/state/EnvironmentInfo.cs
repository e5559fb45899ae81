namespace Master;

public static partial class GameData
{
    /// <summary>Time of day and weather, with the weather of the coming hours.</summary>
    public partial class EnvironmentInfo
    {
        public const float Hour = 3600;
        const float Day = 86400;

        /// <summary>The hours at which day and night begin.</summary>
        public const int Dawn = 4, Dusk = 20;

        /// <summary>Seconds since midnight.</summary>
        public float time_day;
        /// <summary>The clock when the light was last adjusted.</summary>
        public float time_daysave;
        /// <summary>How much faster than play the clock runs: an hour takes two minutes.</summary>
        public float time_speed;
        public int time_hour;
        /// <summary>1 by day, else 0.</summary>
        public int num_daynight;

        // Brightness 1 (dark) to 6 (clear), rain 1 (dry) to 8, mist 1 (none) to 6: the coming hours, this one, the last one.
        public List<int> brightnext = [];
        public int brightstate;
        public int brightstatebefore;
        public List<int> rainnext = [];
        public int rainstate;
        public int rainstatebefore;
        public List<int> mistnext = [];
        public int miststate;
        public int miststatebefore;

        /// <summary>How far this hour has taken over from the last: all of it after 55 minutes.</summary>
        public float HourPart => (time_day - time_hour * Hour) * 0.0003f;

        public EnvironmentInfo() => Reset();

        public void Reset()
        {
            time_day = time_daysave = 0;
            time_speed = 30;
            time_hour = num_daynight = 0;
            brightnext.Clear();
            rainnext.Clear();
            mistnext.Clear();
            brightstate = brightstatebefore = 0;
            rainstate = rainstatebefore = 0;
            miststate = miststatebefore = 0;
        }

        /// <summary>Ten past nine on the first morning, after a shower.</summary>
        public void NewTime()
        {
            Reset();
            time_day = time_daysave = 33000;
            time_hour = 9;
            num_daynight = 1;
            rainnext.AddRange(6, 0);
            mistnext.AddRange(0, 0);
            brightnext.AddRange(1, 5);
            Forecast();
            // The last hour and this one.
            NextState();
            NextState();
        }

        public void TimeTic(float time_delta)
        {
            time_day += time_speed * time_delta;
            if (time_day <= Day) return;
            time_day -= Day;
            time_daysave = 0;
        }

        /// <summary>True ten times per second of play: time to adjust light and weather.</summary>
        public bool TimeTicActive()
        {
            bool newDay = time_daysave == 0;
            if (!newDay && time_day - time_daysave < time_speed * 0.1f) return false;
            time_daysave = time_day;
            return true;
        }

        /// <summary>True when a new hour has begun. However many hours have passed, the weather takes one step.</summary>
        public bool TimeHourActive()
        {
            int hour = (int)(time_day / Hour);
            if (hour == time_hour) return false;
            time_hour = hour;
            num_daynight = hour is >= Dawn and < Dusk ? 1 : 0;
            NextState();
            if (brightnext.Count <= 4) Forecast();
            return true;
        }

        /// <summary>Lets an hour pass; the day is wrapped by the next <see cref="TimeTic"/>.</summary>
        public void TimeHourNext() => time_day += Hour;

        /// <summary>The hours between a death and the next start.</summary>
        public void NextTime()
        {
            time_day += (float)(RandomGenerator.New().NextDouble() * 2 + 0.5) * 3 * Hour;
            time_daysave = time_day;
        }

        /// <summary>Rain in two hours' time, which is when lightning announces it.</summary>
        public int RainStateNext() => rainnext.Count < 2 ? 1 : rainnext[1];

        // How strong a state is: factors for the sun, and the strength of rain and mist from 0 to 1.
        public float BrightInten(int num_state) => 0.05f * num_state + 0.75f;
        public float RainInten(int num_state) => 0.14286f * num_state - 0.14286f;
        public float RainBrightInten(int num_state) => -0.11f * num_state + 1.11f;
        public float MistInten(int num_state) => 0.2f * num_state - 0.2f;
        public float MistBrightInten(int num_state) => -0.05f * num_state + 1.05f;

        void NextState()
        {
            (brightstatebefore, brightstate) = (brightstate, TakeFirst(brightnext));
            (rainstatebefore, rainstate) = (rainstate, TakeFirst(rainnext));
            (miststatebefore, miststate) = (miststate, TakeFirst(mistnext));
        }

        void Forecast()
        {
            SetRain();
            SetMist();
            SetBright();
        }

        static int TakeFirst(List<int> states)
        {
            int first = states[0];
            states.RemoveAt(0);
            return first;
        }
    }
}
