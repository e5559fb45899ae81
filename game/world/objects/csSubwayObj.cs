namespace Tallowmark;

/// <summary>The entrance of a station. A closed one is only scenery.</summary>
public class csSubwayObj : csEntrance
{
    SphereCollider boxcol_this;
    SceneObject obj_open, obj_close;

    bool IsOpen => boxcol_this.Enabled;

    /// <summary>Under this name the player remembers the station.</summary>
    string num_subwaythisreal = "";

    protected override void Created()
    {
        Find("Open/Ground_Ani");
        boxcol_this = Object.Get<SphereCollider>()!;
        (obj_open, obj_close) = (Object.Need("Open"), Object.Need("Close"));
    }

    public void SetSubwayNum(string num)
    {
        num_myitem = num;
        var station = Use.GIDS(num);
        var row = Use.GetSubway(station.index)!;
        num_subwaythisreal = (row.type * 1000 + row.lowtype).ToString();
        boxcol_this.Enabled = station.openclose == 1;
        obj_open.SetActive(IsOpen);
        obj_close.SetActive(!IsOpen);
        if (IsOpen) ani_groundmarker.Play();
        else light_point.Enabled = false;
    }

    protected override void Frame()
    {
        if (!IsOpen || num_myitem == "") return;
        WatchNight();
        ShowKnown(num_subwaythisreal);
    }

    public void ActiveSearchSubway() => csManager.obj_player.Send(nameof(csPlayer.SubwayActive), (num_myitem, Object));
}
