namespace Master;

public static partial class GameData
{
    /// <summary>The free thing that a shelter offers from time to time.</summary>
    public class AdInfo
    {
        /// <summary>1 while something is on offer.</summary>
        public int ok_ad;
        /// <summary>Seconds until the next offer.</summary>
        public int time;
        /// <summary>How often the player has asked for something else.</summary>
        public int ok_change;
        /// <summary>Id of the thing on offer.</summary>
        public string num_item = "";

        public void AdOnoff(int num_temp) => ok_ad = num_temp;

        public void AdOk(string num_temp)
        {
            ok_ad = 1;
            ok_change = 0;
            num_item = num_temp;
        }

        public void AdTime() => time--;
        public void AdTimeNext() => time = RandomGenerator.New().Next(120, 240);

        /// <summary>Offers something else; the thing offered before is gone for good.</summary>
        public void AdChange(string num_temp)
        {
            ItemDic.Remove(num_item);
            ok_change++;
            num_item = num_temp;
        }

        /// <summary>The player has taken the thing: wait for the next one.</summary>
        public void AdView()
        {
            ok_ad = 0;
            AdTimeNext();
            ok_change = 0;
            num_item = "";
        }
    }
}
