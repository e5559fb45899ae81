namespace Wick;

/// <summary>
/// What changes, changes at once: one change at a time is drawn and lit out of sight, and all of it is shown in one frame.
/// What happens meanwhile waits and becomes the next change.
/// </summary>
public sealed partial class WorldPicture
{
    // The light that the whole scenery is shown in, and the one that it is being lit in anew.
    Ambience shownHour;
    Ambience? nextHour;
    SunMaps.Map nextSun;

    // The lamps as they are shown, as they will be with the next change, and those for the tile at hand.
    Lamps shownLamps = new(), nextLamps = new(), tileLamps;

    // What has changed since the last change was taken up; and shadows that have to be drawn before the light is.
    readonly List<(StillThing Thing, bool Came)> changes = [];
    readonly List<Area> lampsChanged = [], shadowsChanged = [];

    /// <summary>All that has changed is shown.</summary>
    public bool UpToDate => !kept.Changing && changes.Count == 0 && shadowsChanged.Count == 0 && !scenery.Cuts;

    void UpdateKept()
    {
        var moved = focus + origin - lastFocus;
        lastFocus = focus + origin;
        painter.Begin();
        if (leap) Leap();
        else if (!kept.Changing && shadowsChanged.Count == 0) Advance();

        painter.Next = true;
        if (hour.Shadows) sunMaps.Update(kept.Ahead(left, bottom), moved, hour.SunWay, leap);
        heights.Update(focus, moved, leap ? int.MaxValue : 2);
        bool steady = heights.UpToDate && (sunMaps.UpToDate || !hour.Shadows);
        if (steady)
        {
            foreach (var area in shadowsChanged) kept.LightAgain(area);
            shadowsChanged.Clear();
        }

        painter.Next = false;
        if (kept.Scroll(left, bottom, moved))
        {
            PrepareTiles(kept, shownHour, sunMaps.Shown, shownLamps);
            kept.DrawNew(shineOnTile);
        }
        if (kept.Changing)
        {
            painter.Next = true;
            PrepareTiles(kept, shownHour, sunMaps.Shown, nextLamps);
            kept.TakeOver(steady, shineOnTile);
            painter.Next = false;
        }
        else if (kept.Drawn < 2) Renew();
    }

    /// <summary>Everything is drawn as it is now.</summary>
    void Leap()
    {
        Advance();
        Advance();
        changes.Clear();
        lampsChanged.Clear();
        shadowsChanged.Clear();
        kept.ForgetAll();
        shownHour = hour;
        nextHour = null;
    }

    /// <summary>The last change is shown: what has happened meanwhile is the next.</summary>
    void Advance()
    {
        scenery.Advance();
        kept.Advance();
        (shownLamps, nextLamps) = (nextLamps, shownLamps);
        nextLamps.Read(origin.Y);
        foreach (var (thing, came) in changes) Forget(thing, came);
        changes.Clear();
        foreach (var area in lampsChanged) kept.LightAgain(area);
        lampsChanged.Clear();
    }

    /// <summary>The hour goes on: all tiles are lit anew, one in a frame, and shown together.</summary>
    void Renew()
    {
        if (nextHour == null)
        {
            if (hour.Shadows && sunMaps.Preparing || !sunMaps.Ready && hour.Wet == 0 && LooksLike(hour, shownHour)) return;
            nextHour = hour;
            nextSun = sunMaps.Ready ? sunMaps.Next : sunMaps.Shown;
            kept.GrowOld();
        }
        PrepareTiles(kept, nextHour.Value, nextSun, shownLamps);
        if (!kept.Renew(shineOnTile)) return;
        shownHour = nextHour.Value;
        nextHour = null;
        if (nextSun != sunMaps.Shown) sunMaps.Advance();
    }

    /// <summary>Nobody sees the change from one light to the other.</summary>
    static bool LooksLike(in Ambience a, in Ambience b) =>
        a.Shadows == b.Shadows && MathF.Abs(a.Wet - b.Wet) + MathF.Abs(a.Evening - b.Evening) + MathF.Abs(a.Haze.W - b.Haze.W)
        + Vector3.Distance(a.Sun, b.Sun) + Vector3.Distance(a.Sky, b.Sky) + Vector3.Distance(a.Bounce, b.Bounce) + Vector3.Distance(a.Air, b.Air) < .01f;

    void PrepareTiles(KeptPicture picture, in Ambience hour, SunMaps.Map sun, Lamps lamps)
    {
        tileLamps = lamps;
        Prepare(lightTile, picture.Work.Color, picture.Work.Normal, picture.Work.Depth, hour, sun);
    }

    void Note(StillThing thing, bool came)
    {
        if (kept == null || thing.Floor != origin.Y) return;
        changes.Add((thing, came));
    }

    bool Vanishes(StillThing thing) => kept != null && thing.Floor == origin.Y && kept.Vanish(FromOrigin(thing.View));

    void Forget(StillThing thing, bool came)
    {
        if (thing.Floor != origin.Y) return;
        var view = FromOrigin(thing.View);
        if (thing.Gone > scenery.Seen) kept.Forget(view, came);
        wider?.Redraw(view);
        if (thing.HasOldShape) return;
        // Blood throws no shadow and hides nothing.
        if (thing.Half.Y < .05f) return;
        sunMaps.Forget(thing.Middle - origin, thing.Half, came);
        heights.Forget(thing.Middle - origin, thing.Half);
        shadowsChanged.Add(ShadowOf(thing));
    }

    /// <summary>What a thing and its shadow cover.</summary>
    Area ShadowOf(StillThing thing)
    {
        var middle = thing.Middle - origin;
        var area = kept.Plane.Cover(middle, thing.Half);
        if (!hour.Shadows) return area;
        float top = middle.Y + thing.Half.Y;
        var thrown = hour.SunWay * (MathF.Max(top, 0) / MathF.Max(hour.SunWay.Y, .2f));
        return area.With(kept.Plane.Cover(middle - thrown, thing.Half));
    }

    void LampSwitched(Light light)
    {
        if (kept == null || light.Fleeting || light.Kind != LightKind.Point) return;
        lampsChanged.Add(kept.Plane.Cover(light.Object.Position - origin, new(light.Range)));
    }
}
