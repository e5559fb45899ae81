namespace Master;

public static partial class GameData
{
    /// <summary>A new life for the player, who keeps what was earned and carried, with bare hands at first.</summary>
    public static void NewPlayer(Vector3Save vec_pos)
    {
        var player = CharDic["1"];
        player.pos = Copy(vec_pos);

        var human = player.humaninfo;
        human.index = human.type = human.lowtype = 0;
        human.buff.Clear();
        human.StateChange(1, 0);
        var hands = Carried(human, WeaponData.Hands).LastOrDefault("");
        human.weaponslot = [hands, hands];
        human.quickslot = ["", ""];
        human.SetCostume(human.usecostume);
        human.FirstChange();
    }
}
