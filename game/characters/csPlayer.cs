namespace Tallowmark;

/// <summary>The player's character: turns what the player wants into actions that <see cref="csHuman"/> carries out.</summary>
public partial class csPlayer : csHuman
{
    /// <summary>In play; commands are taken; time counts for survival.</summary>
    bool ok_active, ok_move, ok_exp;

    /// <summary>The player goes to a place that was tapped, not by the stick.</summary>
    bool ok_goal;

    /// <summary>Seconds for which an enemy that saw the player keeps them from saving and travelling.</summary>
    public float timing_detection;

    /// <summary>How far the weapon is ready for the next attack, 1 being ready; a rest while it is put away.</summary>
    public float Readiness => ok_weapon ? timing_rof / Weapon.rof : 0.75f;

    /// <summary>What the last tap or search has chosen, and the ground there.</summary>
    protected SceneObject? obj_hitsave;
    protected Vector3 vec_movepos;

    protected override void Created()
    {
        base.Created();
        // The bar lies at the feet: over the head it would cover the face of whom the player fights.
        obj_lifesub.LocalPosition = new(0, -2.75f, -1.5f);
        GameData.num_contralstate = 2;
    }

    /// <summary>Goes on with a saved life.</summary>
    public override void SetCharNum(string num_char)
    {
        base.SetCharNum(num_char);
        WaitForStart();
    }

    /// <summary>Begins a new life, lying on the ground until the game starts.</summary>
    public void SetCharNumNew(string num_char)
    {
        base.SetCharNum(num_char);
        ani_this.SetInt("Death_i", 5);
        WaitForStart();
    }

    void WaitForStart()
    {
        capcol_this.Enabled = false;
        ri_this.Kinematic = true;
        ActivePointerIcon("PointerOff");
        csManager.pro_marker.Ignored = MarkerIgnores;
        SetTarget();
        timing_detection = 0;
        WeaponGen();
        obj_lifesub.SetActive(false);
    }

    /// <summary>Whom searches and attacks take for enemies: everybody, unless the player spares the peaceful ones.</summary>
    public void SetTarget()
    {
        list_hit.Clear();
        list_hit.AddRange(Use.GetBI().safeNPC == 0 ? ["ZOMBIE", "OUTLAW"] : ["NORMAL", "ZOMBIE", "SOLDIER", "OUTLAW", "TRADER"]);
    }
}
