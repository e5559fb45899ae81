namespace Master;

public static partial class GameData
{
    public partial class HumanData
    {
        /// <summary>
        /// Makes the character what its table row says. The row's number stands in <c>usecostume</c> meanwhile.
        /// </summary>
        public void SetNPC(int input_gentype)
        {
            var row = BaseData.CharData[input_gentype][int.Parse(usecostume)];
            name = AnyName(row.gender);
            index = row.index;
            type = row.type;
            lowtype = row.lowtype;
            heatcostume = 0;

            lifemax += row.lifebonus;
            steminamax += row.steminabonus;
            mentalmax += row.mentalbonus;
            meleereg = Math.Min(meleereg + row.meleereg * 0.01f, 0.8f);
            gunreg = Math.Min(gunreg + row.gunreg * 0.01f, 0.8f);
            bioreg = Math.Min(bioreg + row.bioreg * 0.01f, 1);
            runspeed *= 1 + row.walkspeedbonus * 0.01f;
            // They hit harder than their maxima tell.
            if (IsBig) state_strength += 70;
        }

        /// <summary>The player's vitals at the start of a life.</summary>
        public void FirstChange()
        {
            var dice = RandomGenerator.New();
            lifewound = lifemax * (0.75f + 0.25f * dice.NextSingle());
            life = lifemax * 0.7f;
            steminahungry = stemina = steminamax * (0.75f + 0.25f * dice.NextSingle());
            mentalhope = mentalmax * (0.75f + 0.25f * dice.NextSingle());
            mental = mentalmax * 0.7f;
        }

        public void FirstChangeNPC()
        {
            var dice = RandomGenerator.New();
            lifewound = life = lifemax * (0.7f + 0.3f * dice.NextSingle());
            steminahungry = stemina = steminamax * (0.7f + 0.3f * dice.NextSingle());
            mentalhope = mental = mentalmax * (0.7f + 0.3f * dice.NextSingle());
        }
    }
}
