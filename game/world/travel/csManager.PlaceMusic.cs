using static Master.BuildingType;
using static Master.GameData.PlayerInfo;

namespace Tallowmark;

/// <summary>Which music belongs to which place. A fight's always goes on.</summary>
public partial class csManager
{
    /// <summary>It belongs to the moment, not to the place.</summary>
    bool PlaysStory => nomal_musicname is "Main" or "Main_Sub" || nomal_musicname.StartsWith("Event_", StringComparison.Ordinal);

    bool PlaysStreet => nomal_musicname.StartsWith("Base_", StringComparison.Ordinal) || nomal_musicname.StartsWith("Field_", StringComparison.Ordinal);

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
        bool silent = next is { type: Shelter or WatchRoom } or { type: StoryPlace, index: 131 or 132 or 134 or (>= 136 and <= 139) or 147 } or { type: StoryHouse, index: 265 };
        if (silent || music_state == Normal && PlaysStreet) ActiveMusic(new("MusicOff"));
        if (silent) obj_player.Send(nameof(csPlayer.DetectionClear));
    }

    void RoomMusic(GameData.BuildingInfo room)
    {
        switch (room.index)
        {
            case 132: StoryMusic(1, Mission.FourDoors); break;
            case 139: StoryMusic(3, Mission.Fire); break;
            case 147: StoryMusic(4, Mission.NobodyHome); break;
            case 265: StoryMusic(3, Mission.WorksTunnel); break;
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
