namespace Master;

public static partial class GameData
{
    // The charge of the flashlight.
    public partial class PlayerInfo
    {
        public void FlashTime()
        {
            if (battery > 0) battery--;
        }

        public void FlashReset()
        {
            batterystate = 0;
            battery = 0;
        }

        /// <summary>A fresh battery, better by 72 for each bonus that the player has earned.</summary>
        public void FlashTimeCharge()
        {
            batterystate = 2;
            battery = RandomGenerator.New().Next(3600) + 72 * CharDic["1"].humaninfo.AHD.achi_battery;
        }

        public void FlashState(int num_state) => batterystate = num_state;

        static int SomeCharge() => RandomGenerator.New().Next(500, 1500);
    }
}
