namespace Master;

public static partial class GameData
{
    /// <summary>
    /// The player's settings, and a few flags and counters of the whole run. Switches hold 0 or 1. Nothing reads <c>flash</c>,
    /// <c>search</c>, <c>mouse</c>, <c>hotkeyfirst</c>, <c>labo_sec</c> and what begins with <c>ad_</c>: they are only part of the file.
    /// </summary>
    public class BaseInfo
    {
        /// <summary>1 once the tutorial is done.</summary>
        public int tutorial;
        /// <summary>1 once the first story scene has been closed.</summary>
        public int firstgame;
        /// <summary>1 lets the player attack peaceful people, too.</summary>
        public int safeNPC;
        public int soundonoff = 1;
        public bool qualityfirst;
        /// <summary>Of the picture, 0 to 3; from 2 on lamps cast shadows.</summary>
        public int quality = 1;
        public int flash = 1;
        /// <summary>1 lets hits and shots shake the camera.</summary>
        public int camera = 1;
        /// <summary>1 shows the names of things on the ground.</summary>
        public int name = 1;
        public int language;
        /// <summary>The player has chosen a language; until then the system's is used.</summary>
        public bool languagefirst;
        /// <summary>1 shows over people how much life they have, and what a hit takes.</summary>
        public int lifeonoff = 1;
        /// <summary>Where the attack button looks for enemies: 0 straight ahead, 1 near ahead, 2 all round. With 3 it attacks as long as it is held.</summary>
        public int attackauto = 2;
        public int music = 1;
        public int search;
        /// <summary>0 brings the touch stick to the finger, 1 leaves it in its place.</summary>
        public int joystick;
        public int mouse = 1;
        /// <summary>What can be done with a thing stands on a fixed bar (0), or on one that pops up beside it (1).</summary>
        public int inventype;
        /// <summary>The menu bar shows five pages at a time (0), or all of them, small (1).</summary>
        public int menutype;
        /// <summary>Window size: 0 1280x720, 1 1600x900, 2 1920x1080.</summary>
        public int display;
        public int displayfull;
        /// <summary>0 normal, 1 gentle, 2 hard, 3 bitter, 4 glass.</summary>
        public int difficulty;
        public int hotkeyfirst;
        /// <summary>Whose letters the HUD shows: 0 the keyboard's, 1 the gamepad's, 2 none.</summary>
        public int hotkeyhelp;
        public string ad_itemnum = "";
        public int ad_change;
        /// <summary>Seconds played; items and places are stamped with it.</summary>
        public int totaltime;
        public int deadcount;
        /// <summary>1 for each help page that has been shown.</summary>
        public int[] helpsub = new int[40];
        /// <summary>How far the state has been brought to the present form.</summary>
        public int labo_first;
        public int labo_sec;
        /// <summary>Best time of the hacking game in seconds.</summary>
        public float hackingtime;
        /// <summary>Id of the storage that all shelters share.</summary>
        public string shelterbox = "";
        /// <summary>The pages that buttons 1 to 4 on the HUD open, 0 for none.</summary>
        public int[] quickmenu = new int[5];

        public void TutorialClear() => tutorial = 1;
        public void SetFirstGame() => firstgame = 1;
        public void SwitchSafe() => safeNPC = Other(safeNPC);
        public void SwitchSound() => soundonoff = Other(soundonoff);
        public void SetQualityFirst() => qualityfirst = true;
        public void SetQuality(int num_temp) => quality = num_temp;
        public void SwitchQuality() => quality = quality >= 3 ? 0 : quality + 1;
        public void SwitchFlash() => flash = Other(flash);
        public void SwitchCamera() => camera = Other(camera);
        public void SwitchName() => name = Other(name);
        public void SetLanguage(int num_temp) => language = num_temp;
        public void SetLanguageFirst() => languagefirst = true;
        public void SwitchLife() => lifeonoff = Other(lifeonoff);
        public void SwitchAttackAuto() => attackauto = After(attackauto, 0, 1, 2, 3);
        public void SwitchMusic() => music = Other(music);
        public void SwitchSearch() => search = Other(search);
        public void SwitchJoystick() => joystick = Other(joystick);
        public void SwitchMouse() => mouse = After(mouse, 0, 1, 2);
        public void SetInven(int num_temp) => inventype = num_temp;
        public void SwitchInven() => inventype = Other(inventype);
        public void SetMenu(int num_temp) => menutype = num_temp;
        public void SwitchMenu() => menutype = Other(menutype);
        public void SetDisplay(int num_temp) => display = num_temp;
        public void SwitchDisplay() => display = After(display, 0, 1, 2);
        public void SetDisplayFull() => displayfull = Other(displayfull);
        /// <summary>The levels in the order in which the options offer them: 1 is the easiest.</summary>
        public void SwitchLevel() => difficulty = After(difficulty, 0, 2, 3, 4, 1);
        public void SetHotkeyFirst() => hotkeyfirst = 1;
        public void SwitchHotkeyHelp() => hotkeyhelp = After(hotkeyhelp, 0, 1, 2);
        /// <summary>One more second played.</summary>
        public void GetTotalTime() => totaltime++;
        public void Dead() => deadcount++;
        public void HelpSubSet(int num_tem) => helpsub[num_tem] = 1;
        public void SetLabo(int num_temp) => labo_first = num_temp;
        public void SetHackingTime(float num_temp) => hackingtime = num_temp;
        public void SetShelterBox(string num_temp) => shelterbox = num_temp;
        public void SetQuickMenu(int[] num_temp) => quickmenu = num_temp[..5];

        static int Other(int state) => state == 0 ? 1 : 0;

        /// <summary>The next value of a cycle; a value that doesn't belong to it stays.</summary>
        static int After(int state, params ReadOnlySpan<int> cycle)
        {
            int place = cycle.IndexOf(state);
            return place < 0 ? state : cycle[(place + 1) % cycle.Length];
        }
    }
}
