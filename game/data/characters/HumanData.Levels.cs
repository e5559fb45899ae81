namespace Master;

public static partial class GameData
{
    // Only the player gathers experience and spends stat points.
    public partial class HumanData
    {
        /// <summary>The experience that leaving a level costs.</summary>
        public int CalExp(int level) => level * (3 * level + 57);

        public void GetExp(int num_temp) => survivalexp += num_temp;

        public void SetExp(int num_temp) => survivalexp = num_temp;

        public void DeadExp() => survivalexp = 0;

        /// <summary>Climbs as many levels as the experience pays for.</summary>
        public void LevelUp()
        {
            while (survivalexp >= CalExp(survivallevel))
            {
                LevelUpState(survivallevel);
                survivalexp -= CalExp(survivallevel);
                survivallevel++;
                survivalexpnext = CalExp(survivallevel);
            }
        }

        /// <summary>Grants the stat points for leaving a level.</summary>
        public void LevelUpState(int num_level) => state_add += num_level switch
        {
            < 1 => 0,
            <= 5 => 1,
            <= 35 => 2,
            <= 70 => 3,
            _ => 4,
        };

        /// <summary>Forgets everything learnt: all points come back, and one level's more than were granted.</summary>
        public void StateResetAll()
        {
            state_add = 0;
            for (int level = 1; level <= survivallevel; level++) LevelUpState(level);
            state_strength = state_fitness = state_dexterity = state_willpower = 10;
        }

        /// <summary>Plans (1) or takes back (2) a point on strength, fitness, dexterity or willpower (1 to 4).</summary>
        public void StateControl(int num_choice, int num_state)
        {
            int change = num_state switch { 1 => 1, 2 => -1, _ => 0 };
            switch (num_choice)
            {
                case 1: AHD.state_strengthadd += change; break;
                case 2: AHD.state_fitnessadd += change; break;
                case 3: AHD.state_dexterityadd += change; break;
                case 4: AHD.state_willpoweradd += change; break;
            }
        }

        public void StateReset() =>
            AHD.state_strengthadd = AHD.state_fitnessadd = AHD.state_dexterityadd = AHD.state_willpoweradd = 0;

        /// <summary>Spends the planned points.</summary>
        public void StateUp()
        {
            state_strength += AHD.state_strengthadd;
            state_fitness += AHD.state_fitnessadd;
            state_dexterity += AHD.state_dexterityadd;
            state_willpower += AHD.state_willpoweradd;
            state_add -= AHD.state_strengthadd + AHD.state_fitnessadd + AHD.state_dexterityadd + AHD.state_willpoweradd;
            StateReset();
            StateChange(Player, 0);
            SetCostume(usecostume);
        }
    }
}
