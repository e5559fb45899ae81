namespace Tallowmark;

/// <summary>What doors and stations have in common: a mark on the ground that tells whether one has been there, and a lamp at night.</summary>
public abstract class csEntrance : Component
{
    static readonly Color known = Color.Bytes(100, 100, 20);

    /// <summary>The item that it stands for; empty in the pool.</summary>
    public string num_myitem = "";

    protected Light light_point;
    protected ClipPlayer ani_groundmarker;
    Renderer ren_ground;
    float light_timing;

    protected void Find(string groundMarker)
    {
        ani_groundmarker = Object.Need<ClipPlayer>(groundMarker);
        ren_ground = Object.Need<Renderer>(groundMarker + "/Ground");
        light_point = Object.Need<Light>("Point");
        light_point.Enabled = false;
    }

    protected void ShowKnown(string place) => ren_ground.Tint = Use.isMBOpen(place) ? known : Color.White;

    /// <summary>Sees to the lamp now and then: it burns from six in the evening to four in the morning.</summary>
    protected void WatchNight()
    {
        light_timing += Time.Delta;
        if (light_timing <= 5) return;
        light_timing = 0;
        light_point.Enabled = Use.GetEI().time_hour is < GameData.EnvironmentInfo.Dawn or >= GameData.EnvironmentInfo.Dusk - 2;
    }

    public void ReturnBank() => csBank.Give(Object.Name, Object);
}
