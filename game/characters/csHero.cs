namespace Tallowmark;

/// <summary>
/// The character that the player steers: <see cref="csPlayer"/> in the city, <see cref="csPlayerDefence"/> behind the
/// barricade. The player's object carries one of them, and whoever sends it a command need not know which.
/// </summary>
public abstract partial class csHero : csHuman
{
    /// <summary>In play; commands are taken.</summary>
    protected bool ok_active, ok_move;

    /// <summary>False for who has fallen, and before the first step of a life.</summary>
    public bool InPlay => ok_active;

    /// <summary>The player goes to a place that was tapped, not by the stick.</summary>
    protected bool ok_goal;

    /// <summary>What the last tap or search has chosen, and the ground there.</summary>
    protected SceneObject? obj_hitsave;
    protected Vector3 vec_movepos;

    /// <summary>How far the weapon is ready for the next attack, 1 being ready; a rest while it is put away.</summary>
    public float Readiness => ok_weapon ? timing_rof / Weapon.rof : 0.75f;

    /// <summary>Goes on with a saved life.</summary>
    public override void SetCharNum(string num_char)
    {
        base.SetCharNum(num_char);
        capcol_this.Enabled = false;
        ri_this.Kinematic = true;
        ActivePointerIcon("PointerOff");
        SetTarget();
        WeaponGen();
        obj_lifesub.SetActive(false);
    }

    /// <summary>Begins a new life, lying on the ground until the game starts.</summary>
    public void SetCharNumNew(string num_char)
    {
        SetCharNum(num_char);
        ani_this.SetInt("Death_i", 5);
    }

    /// <summary>Fills the list of those whom searches and attacks take for enemies.</summary>
    public abstract void SetTarget();

    public virtual void GameStart()
    {
        ani_this.SetInt("Death_i", 0);
        ok_mental = false;
        ok_active = ok_move = true;
    }

    /// <summary>Up on the screen is away from the camera, which looks to the north-east.</summary>
    protected static Vector3 OnGround(Vector3 screen) =>
        screen == Vector3.Zero ? screen : Vector3.Normalize(new Vector3(screen.X + screen.Y, 0, screen.Y - screen.X));
}
