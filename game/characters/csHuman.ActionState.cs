namespace Tallowmark;

public partial class csHuman
{
    /// <summary>What a character does. The numbers are compared: Walk and Run are also what the animator calls them.</summary>
    public enum ActionState
    {
        Idle,
        /// <summary>Follows the path, or the stick, at walking speed.</summary>
        Walk,
        Run,
        /// <summary>Sits, or crouches in fear.</summary>
        Sit,
        Eat,
        Dress,
        /// <summary>Closes in on the target and strikes.</summary>
        Melee,
        /// <summary>Aims at the target and shoots, without a step.</summary>
        Gun,
        Trade,
        /// <summary>Goes to a container or another usable thing and works it.</summary>
        ActiveObj,
        /// <summary>Goes to a thing on the ground and picks it up.</summary>
        DropObj,
        /// <summary>A timed reaction runs: a blow, a stagger, getting up, changing the weapon.</summary>
        Delay,
        /// <summary>Held: sits down, crouches down, or burns like a fuse.</summary>
        NoAction,
        Dead,
    }

    /// <summary>How far the present action has come.</summary>
    public enum ActionStateSub
    {
        NoWeapon,
        ReadyWeapon,
        AttackWeapon,
        ChangeWeapon,
        ActiveObjMove,
        ActiveObjActive,
        ActiveObjWait,
        DropObjMove,
        DropObjActive,
        DropObjWait,
        TradeMove,
        TradeActive,
        TradeWait,
    }
}
