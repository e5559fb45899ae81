using static Master.BuildingType;
using static Master.GameData.PlayerInfo;

namespace Tallowmark;

/// <summary>Which music belongs to which place. A fight's always goes on.</summary>
public partial class csManager
{
    /// <summary>Moves of the block until music may start by itself.</summary>
    int num_mapchange;

    /// <summary>It belongs to the moment, not to the place.</summary>
    bool PlaysStory => nomal_musicname is "Main" or "Main_Sub" || nomal_musicname.StartsWith("Event_", StringComparison.Ordinal);

    bool PlaysStreet => nomal_musicname.StartsWith("Base_", StringComparison.Ordinal) || nomal_musicname.StartsWith("Field_", StringComparison.Ordinal);

    /// <summary>The player has walked on.</summary>
    void WalkingMusic()
    {
        num_mapchange--;
        if (num_mapchange < 0 && music_state == Idle && nomal_musicname == "") AmbientMusic(85, 70);
    }

    /// <summary>Quiet music of the day or the night, on a roll of at least so much out of 100.</summary>
    void AmbientMusic(int dayRoll, int nightRoll)
    {
        bool day = Use.GetEI().num_daynight == 1;
        if (Rand.Range(0, 100) < (day ? dayRoll : nightRoll)) return;
        ActiveMusic(new(day ? "Base" : "Field"));
        num_mapchange = day ? Rand.Range(3, 7) : Rand.Range(4, 9);
    }

    void StreetMusic()
    {
        if (music_state == Battle) return;
        // What was silenced at the door of a shelter would keep the streets silent until the next fight.
        if (PlaysStory && music_state != Normal) nomal_musicname = "";
        if (PlaysStory) return;
        if (PlaysStreet) Resume(ref nomal_musicname, ref nomal_timing, Normal);
        else AmbientMusic(90, 80);
    }

    /// <summary>Shelters and places of the story receive the player in silence, and there nobody is after them any more.</summary>
    void EndStreetMusic(GameData.BuildingInfo next)
    {
        bool silent = next.type is Shelter or WatchRoom || next.index is Site.LampLine or Site.Home or Site.AlbersFlat
            or Site.Hospital or Site.School or Site.Hermitage or Site.Bunker or Site.MilitaryBase or Site.WorksTunnel;
        if (silent || music_state == Normal && PlaysStreet) ActiveMusic(new("MusicOff"));
        if (silent) obj_player.Send(nameof(csPlayer.DetectionClear));
    }

    void RoomMusic(GameData.BuildingInfo room)
    {
        switch (room.index)
        {
            case Site.Home: StoryMusic(1, Mission.FourDoors); break;
            case Site.Bunker: StoryMusic(3, Mission.Fire); break;
            case Site.MilitaryBase: StoryMusic(4, Mission.NobodyHome); break;
            case Site.WorksTunnel: StoryMusic(3, Mission.WorksTunnel); break;
            default:
                if (room.type != StoryHouse) HouseMusic();
                break;
        }
    }

    void HouseMusic()
    {
        if (music_state == Battle || Use.GetPI().inout != Rooms) return;
        if (building_musingname != "") Resume(ref building_musingname, ref building_timing, Building);
        else if (Rand.Range(0, 100) > 75) ActiveMusic(new("Building"));
    }

    void StoryMusic(int track, Mission mission)
    {
        if (Tale.Latest == mission) ActiveMusic(new("Event", track));
    }

    void ResumeRoomMusic()
    {
        if (music_state != Battle && !PlaysStory && building_musingname != "") Resume(ref building_musingname, ref building_timing, Building);
    }

    void EndRoomMusic()
    {
        if (music_state != Battle && building_musingname != "") ActiveMusic(new("MusicOff"));
    }
}
