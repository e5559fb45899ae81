namespace Master;

public static partial class GameData
{
    /// <summary>A piece of furniture that can be used: a container, a vending machine, a workbench.</summary>
    public class ActiveData
    {
        /// <summary>The kinds of them. Old corpses lie about from the start, the others are of those who died in the run.</summary>
        public const int Container = 150, Machine = 151, Corpse = 153, Chest = 154, Bed = 155, OldCorpse = 156, OfferBox = 157, Workbench = 158,
            AmmunitionBench = 159, BombBench = 160, Radio = 161, SupplyBox = 162, Terminal = 163;

        public int index;
        public int name;
        public int type;
        public int lowtype;
        public int size;
        public List<ActiveInfo> subinfo = [];
        /// <summary>Ids of the items inside.</summary>
        public List<string> carryitem = [];
        /// <summary>Second of play up to which losses and restocking are settled.</summary>
        public int time;
    }

    /// <summary>What a container tends to hold (<c>itemtype</c> and <c>type</c>), what a machine sells or what the player's body wears (<c>index</c>).</summary>
    public class ActiveInfo
    {
        public int itemtype;
        public int type;
        public int index;
    }
}
