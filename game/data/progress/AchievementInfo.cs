namespace Master;

public static partial class GameData
{
    /// <summary>How far the player has come with one achievement.</summary>
    public class AchievementInfo
    {
        public int level;
        /// <summary>Events counted so far; a new level doesn't start it anew.</summary>
        public int count;
        /// <summary>The reward of a level, as it was when the first event was counted.</summary>
        public int type;

        public void SetAchievementType(int num_efftype) => type = num_efftype;

        /// <summary>Counts one event. True when it completes a level; the reward is then the player's.</summary>
        public bool Add(int num_name)
        {
            count++;
            var row = BaseData.AchievementList[num_name];
            if (level >= row.maxlevel || count < row.count * (level + 1)) return false;
            level++;
            SetAchievement(type);
            return true;
        }
    }
}
