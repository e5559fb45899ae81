namespace Master;

public static partial class GameData
{
    public const int FirstCostume = 11;

    /// <summary>The player as they begin: four stats, the clothes on the body, bare hands.</summary>
    static void MakePlayer(HumanData human, Random dice)
    {
        human.AHD = new PlayerHumanData();
        human.survivallevel = 1;
        human.survivalexpnext = human.CalExp(1);
        // Forty points, no stat below 5 or above 14.
        do
        {
            human.state_strength = dice.Next(5, 15);
            human.state_fitness = dice.Next(5, 15);
            human.state_dexterity = dice.Next(5, 15);
            human.state_willpower = 40 - human.state_strength - human.state_fitness - human.state_dexterity;
        }
        while (human.state_willpower is < 5 or > 14);

        human.usecostume = NewItem(Costume, FirstCostume, 1);
        human.GetItem(human.usecostume);
        human.StateChange(Player, 0);
        GiveBareHands(human, BareHands);
        human.SetCostume(human.usecostume);
        human.FirstChange();
    }

    /// <summary>A new life for the player, who keeps what was earned and carried, with bare hands at first.</summary>
    public static void NewPlayer(Vector3Save vec_pos)
    {
        var player = CharDic["1"];
        player.pos = Copy(vec_pos);

        var human = player.humaninfo;
        human.index = human.type = human.lowtype = 0;
        human.buff.Clear();
        human.StateChange(Player, 0);
        var hands = Carried(human, WeaponData.Hands).LastOrDefault("");
        human.weaponslot = [hands, hands];
        human.quickslot = ["", ""];
        human.SetCostume(human.usecostume);
        human.FirstChange();
    }
}
