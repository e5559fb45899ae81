namespace Master;

public static partial class GameData
{
    /// <summary>A piece of furniture that can be used: a container, a vending machine, a workbench.</summary>
    public class ActiveData
    {
        public int index;
        public int name;
        /// <summary>150 and 156 containers with random contents, 151 vending machine, 162 crate of ten things.</summary>
        public int type;
        public int lowtype;
        public int size;
        public List<ActiveInfo> subinfo = [];
        /// <summary>Ids of the items inside.</summary>
        public List<string> carryitem = [];
        /// <summary>Second of play up to which losses and restocking are settled.</summary>
        public int time;
    }

    /// <summary>What a container tends to hold (<c>itemtype</c> and <c>type</c>) or what a machine sells (<c>index</c>).</summary>
    public class ActiveInfo
    {
        public int itemtype;
        public int type;
        public int index;
    }
}
