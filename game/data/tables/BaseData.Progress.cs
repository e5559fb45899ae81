namespace Master;

/// <summary>Documents, achievements and missions. Their keys are lowtype + type * 1000.</summary>
public static partial class BaseData
{
    public static Dictionary<int, JournalInfo> JournalList;
    /// <summary>How many documents there are of each type.</summary>
    public static Dictionary<int, int> JournalListCount;
    public static Dictionary<int, AchievementInfo> AchievementList;
    public static Dictionary<int, int> AchievementListCount;
    public static Dictionary<int, MissionInfo> MissionList;

    public class JournalInfo
    {
        public int index;
        public int type;
        public int lowtype;
        public int title;
        public int titlesub;
        public int text;
        /// <summary>How the reader shows it: kind of page, layout, picture.</summary>
        public int texttype;
        public int textstyle;
        public int texturestyle;
        /// <summary>1 lies in the place <see cref="genname"/> names.</summary>
        public int gentype;
        /// <summary>Id of a city cell, or the row of a building.</summary>
        public string genname;
        /// <summary>The hint that the list shows until it is found.</summary>
        public int pro;
    }

    public class AchievementInfo
    {
        public int index;
        public int type;
        public int lowtype;
        public int title;
        public int name;
        public int task;
        public int targettype;
        public int targetlowtype;
        public int maxlevel;
        /// <summary>Events that each level takes.</summary>
        public int count;
        public int counttype;
        /// <summary>The reward of each level.</summary>
        public int effecttype;
    }

    public class MissionInfo
    {
        /// <summary>Its place in the story, which its number needn't follow.</summary>
        public int index;
        public int type;
        public int lowtype;
        public int title;
        public int text;
        /// <summary>The clip "Event_" of this number is heard when it begins; -1 for none.</summary>
        public int sound;
        /// <summary>
        /// How the places of <see cref="code"/> are read: 0 leads nowhere, 1 and 2 have one place; 3 has one for each thing that the task
        /// counts, in this order, 7 likewise, but the nearest comes first; 8 has one for each half.
        /// </summary>
        public int codetype;
        /// <summary>Where it leads, as the map shows it; the middle of a cell stands for all of it.</summary>
        public string code;
        /// <summary>Places where something must be had first, by whoever lacks it.</summary>
        public string detour;
    }

    public static void Journalnit(Dictionary<string, string> info_ori)
    {
        foreach (var row in TableRow.Of(info_ori, "JournalData"))
        {
            if (row.Text("genname") == "Null") continue;
            var journal = row.Fill(new JournalInfo { genname = row.Marked("genname") });
            row.Add(JournalList, journal.lowtype + journal.type * 1000, journal);
            JournalListCount[journal.type] = JournalListCount.GetValueOrDefault(journal.type) + 1;
        }
    }

    public static void AchievementInit(Dictionary<string, string> info_ori)
    {
        foreach (var row in TableRow.Of(info_ori, "AchievementData"))
        {
            var achievement = row.Fill(new AchievementInfo());
            row.Add(AchievementList, achievement.lowtype + achievement.type * 1000, achievement);
            AchievementListCount[achievement.type] = AchievementListCount.GetValueOrDefault(achievement.type) + 1;
        }
    }

    public static void MissionInit(Dictionary<string, string> info_ori)
    {
        foreach (var row in TableRow.Of(info_ori, "MissionData"))
        {
            if (row.Text("type") == "null") continue;
            var mission = row.Fill(new MissionInfo { code = row.Text("code"), detour = row.Text("detour") });
            row.Add(MissionList, mission.lowtype + mission.type * 1000, mission);
        }
    }
}
