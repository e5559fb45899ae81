namespace Master;

public static partial class GameData
{
    /// <summary>Where the player is, which shelter is theirs, and what the flashlight has left.</summary>
    public class PlayerInfo
    {
        /// <summary>Values of <see cref="inout"/>. The way out of inner rooms leads into other rooms; nowhere is between two places.</summary>
        public const int Outdoors = 1, Rooms = 2, InnerRooms = 3, DefenceRoom = 8, DefenceBattle = 9, Nowhere = -100;

        /// <summary>1 once the run has been saved at a shelter; until then it starts on a cell near the last one.</summary>
        public int newgame;
        public int inout;
        public int mapx;
        public int mapz;
        /// <summary>Id of the building the player is in, empty outdoors.</summary>
        public string building = "";
        /// <summary>Item id of the door last used.</summary>
        public string lastdoor = "";
        public int batterystate;
        /// <summary>Charge of the flashlight. Only in the yard it must be above 0, and light takes nothing from it.</summary>
        public int battery;

        /// <summary>The shelter chosen at the save point.</summary>
        public string shelter_building = "";
        public int shelter_mapx;
        public int shelter_mapz;

        public string defence_building = "";
        /// <summary>The shelter that the way out of the watch room leads to.</summary>
        public string shelter_building_d = "";
        public int shelter_mapx_d;
        public int shelter_mapz_d;

        public string name = "";
        public int goshelter;
        /// <summary>Position code of the last death.</summary>
        public string deadpos = "";

        public bool IsOutdoors => inout == Outdoors;
        public bool IsInside => inout is Rooms or InnerRooms;

        public PlayerInfo() => Reset();

        public void Reset()
        {
            newgame = 0;
            inout = Nowhere;
            mapx = mapz = 0;
            building = lastdoor = "";
            batterystate = 2;
            battery = SomeCharge();
            shelter_building = "";
            shelter_mapx = shelter_mapz = 0;
            defence_building = "";
            shelter_building_d = "";
            shelter_mapx_d = shelter_mapz_d = 0;
            name = "";
            goshelter = 0;
            deadpos = "";
        }

        /// <summary>After a death: name, shelter and cell stay.</summary>
        public void DeadReset()
        {
            newgame = 0;
            inout = Nowhere;
            batterystate = 2;
            battery = SomeCharge();
            building = "";
        }

        public void SetNewGame() => newgame = 0;
        public void SetFirstSave() => newgame = 1;

        public void SetMap(int mapx_temp, int mapz_temp)
        {
            mapx = mapx_temp;
            mapz = mapz_temp;
        }

        public void SetBuilding(string building_temp) => building = building_temp;

        public void SetShelter(string shelter_temp, int mapx, int mapz)
        {
            shelter_building = shelter_temp;
            shelter_mapx = mapx;
            shelter_mapz = mapz;
        }

        public void SetShelterDefense(string shelter_temp, int mapx, int mapz)
        {
            shelter_building_d = shelter_temp;
            shelter_mapx_d = mapx;
            shelter_mapz_d = mapz;
        }

        public void SetDefenceBuilding(string num_temp) => defence_building = num_temp;
        public void SetInOut(int num_temp) => inout = num_temp;
        public void Setname(string temp) => name = temp;
        public void SetDeadPos(string temp) => deadpos = temp;
        public void SetLastDoor(string temp) => lastdoor = temp;

        // ---- the flashlight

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
