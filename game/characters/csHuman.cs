namespace Tallowmark;

/// <summary>
/// Everybody who walks the city, the dead too. Commands and brains only say what to do: an action, its phase, a target, a
/// goal. <see cref="Frame"/> then does it, frame after frame. Life, stats and belongings are in the character's record,
/// which is looked up by <see cref="num_mychar"/> each time.
/// </summary>
public abstract partial class csHuman : Agent
{
    /// <summary>Id of the record: "1" the player, "2" the player in the yard, else nine digits.</summary>
    public string num_mychar = "";

    // ---- what it does

    ActionState action;

    /// <summary>Dead is left only by a new life: no command, reaction or routine turns it into anything else.</summary>
    public ActionState this_action
    {
        get => action;
        protected set
        {
            if (action != ActionState.Dead) action = value;
        }
    }

    public ActionStateSub this_actionsub;

    /// <summary>How it goes to a target: Walk or Run.</summary>
    protected ActionState this_actionbefore;

    /// <summary>What follows when the present reaction is over.</summary>
    protected ActionState this_actionnext;

    /// <summary>Whom or what the action is about.</summary>
    public SceneObject? obj_target;

    // ---- going

    /// <summary>There is breath left for running.</summary>
    protected bool ok_run = true;

    /// <summary>Factors of the speed: from effects, and from a fresh hit.</summary>
    protected float speed_walkadd = 1, speed_walkslow = 1;

    /// <summary>Where the player's stick pushes, as far as walls allow, and where it points.</summary>
    protected Vector3 vec_movedir, vec_moverot;

    /// <summary>The player holds fire: the stick only turns.</summary>
    protected bool ok_movedir;

    /// <summary>The player has lost their nerve: control is off.</summary>
    public bool ok_mental;

    /// <summary>How far it came in the last sixtieth of a second; 0 when something is in the way.</summary>
    protected float speed_this = 10;

    /// <summary>To the target, or to the goal of the way.</summary>
    float dis_target = 10;

    // ---- fighting

    /// <summary>Tags of those it attacks, and of everybody.</summary>
    protected readonly List<string> list_hit = [], list_hitall = [];

    /// <summary>The weapon is in the hand.</summary>
    protected bool ok_weapon;

    /// <summary>Seconds since the last blow or shot; it stands still while a reload or a change of weapons holds it.</summary>
    protected float timing_rof;
    protected bool ok_weaponrof = true;

    /// <summary>Seconds since the weapon was readied for this attack, and for how long it is out unused.</summary>
    protected float timing_output, timing_input;

    protected bool ok_reload;

    /// <summary>A wound or sitting down broke a reload off; it goes on afterwards.</summary>
    bool ok_reloading;

    /// <summary>Shots of the present burst, and how long it still counts as one.</summary>
    protected int num_shoot;
    float timing_shoot;

    /// <summary>Which shot of a quick pair this is, 0 for a single one.</summary>
    protected int num_fastshot;

    /// <summary>It begins a blow when the target is this much nearer than its weapon reaches.</summary>
    protected float dis_attackclose = 0.3f;

    /// <summary>Out of the fight, and seconds until then.</summary>
    bool ok_restore;
    protected float timing_restore;

    /// <summary>It storms the yard.</summary>
    public virtual bool ok_defence => false;

    // ---- seconds since the last command, the last order to move, and the last look where the target is

    protected float timing_doubleclick, timing_nowmoving, timing_targetcheck;

    // ---- where it belongs

    /// <summary>The queue of the pool that it goes back to.</summary>
    public string name_bank = "";

    /// <summary>The cell or interior that it is in, and whether that is an interior.</summary>
    public SceneObject? obj_map;
    protected bool ok_inout = true;

    // ---- its parts

    protected CapsuleCollider capcol_this;
    protected Body ri_this;
    protected Animator ani_this;

    protected Renderer this_ren;

    /// <summary>What floats over the head: a bar for work under way and one for life.</summary>
    protected SceneObject obj_stateui, obj_activesub, obj_activestate, obj_lifesub, obj_lifestate;

    protected SceneObject Model => Object.Need("CharacterObj").Child(0);

    protected bool IsPlayer => num_mychar == "1";

    protected GameData.HumanData Human => Use.CCDH(num_mychar);

    protected GameData.WeaponData Weapon => Use.GIDW(Human.weaponslot[0]);

    /// <summary>Enemies are all of some kinds, and whoever has turned on its own.</summary>
    public bool IsEnemy(SceneObject somebody) => list_hit.Contains(somebody.Tag) || somebody.Get<csHuman>()?.list_hit.Contains(Object.Tag) == true;

    protected override void Created()
    {
        capcol_this = Object.Get<CapsuleCollider>()!;
        ri_this = Object.Get<Body>()!;
        FindModel();
        obj_stateui = Object.Need("StateUIBoss/StateUISub");
        obj_activesub = obj_stateui.Need("ActiveObj");
        obj_activestate = obj_stateui.Need("ActiveObj/ActiveBar");
        obj_lifesub = obj_stateui.Need("LifeObj");
        obj_lifestate = obj_stateui.Need("LifeObj/LifeBar");
        FindTexts();
        ri_this.Kinematic = true;
        list_hitall.AddRange(["PLAYER", "OUTLAW", "NORMAL", "ZOMBIE", "SOLDIER", "TRADER"]);
    }

    protected override void Started()
    {
        Target = Object.Position;
        SearchPath();
    }

    /// <summary>The player's clothes are whole bodies: the model may be another one than before.</summary>
    void FindModel()
    {
        ani_this = Model.Get<Animator>()!;
        this_ren = Model.Child(0).Get<Renderer>() ?? Model.Child(1).Get<Renderer>()!;
    }

    /// <summary>Tells the player something in one line.</summary>
    protected static void Tell(string text) => csManager.obj_uiboss.Send(nameof(csUI.ActiveSystemText), text);

    /// <summary>Counts a deed of the player. A reward that it brings shows in their stats at once.</summary>
    public static void Count(Deed deed) => Count((int)deed / 1000, (int)deed % 1000);

    /// <summary>Attacks (403) and things used up (404) are counted by the kind of weapon or thing, the target.</summary>
    public static void Count(int type, int lowtype, int target = 0)
    {
        if (Use.SetAchievement(type, lowtype, target)) csManager.RefreshPlayer();
    }
}
