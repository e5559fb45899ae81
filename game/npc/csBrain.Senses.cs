namespace Tallowmark;

/// <summary>What a brain sees of its enemies, and how it turns on one of them.</summary>
public abstract partial class csBrain
{
    static readonly Vector3 eye = new(0, 2, 0);
    static readonly List<SceneObject> inView = [];

    /// <summary>
    /// The nearest enemy in a ball that begins at the eye and lies wholly ahead of it: nobody sees what is behind them,
    /// however close, nor through a house.
    /// </summary>
    protected SceneObject? FindEnemy(float range)
    {
        LookAhead(range, Layer.Mask(Layer.Character), inView);
        SceneObject? nearest = null;
        float least = float.MaxValue;
        foreach (var somebody in inView)
        {
            float distance = Vector3.Distance(somebody.Position, Object.Position);
            if (distance > least || somebody == Object || !list_hit.Contains(somebody.Tag) || !Sees(somebody, float.MaxValue)) continue;
            (nearest, least) = (somebody, distance);
        }
        return nearest;
    }

    protected void LookAhead(float range, int layers, List<SceneObject> found) =>
        Physics.Overlap(Object.Position + eye + Object.Forward * range, range, layers, found);

    /// <summary>Whether no house stands between it and somebody, who must be within a distance where none stands behind them either.</summary>
    protected bool Sees(SceneObject somebody, float farthest)
    {
        var way = somebody.Position - Object.Position;
        bool wall = Physics.Ray(Object.Position + eye, way, 25, Layer.Mask(Layer.Building), out var hit);
        return way.Length() < (wall ? hit.Distance : farthest);
    }

    /// <summary>Takes somebody for the target and gets the weapon in hand ready against them.</summary>
    protected void WeaponReady(SceneObject obj_temp)
    {
        this_actionbefore = this_action switch
        {
            ActionState.Idle or ActionState.Walk => ActionState.Walk,
            ActionState.Run => ActionState.Run,
            // Whoever sat or had their hands full has no pace yet.
            _ when this_actionbefore == ActionState.Idle => ActionState.Walk,
            _ => this_actionbefore,
        };
        Do(WayToFight);
        GetWeaponReady();
        ani_this.SetInt("Animation_int", 0);
        ani_this.SetInt("MovingState", 0);
        obj_target = obj_temp;
        Target = obj_temp.Position;
        SearchPath();
    }

    protected virtual ActionState WayToFight => Weapon.type == GameData.WeaponData.Gun ? ActionState.Gun : ActionState.Melee;

    protected virtual void GetWeaponReady()
    {
        var weapon = Weapon;
        if (this_actionsub != ActionStateSub.ReadyWeapon || !ok_weapon)
        {
            num_shoot = 0;
            this_actionsub = ActionStateSub.ReadyWeapon;
            timing_output = 0;
            timing_rof = weapon.rof;
        }
        if (!ok_weapon) WeaponOutput();
        ShowArmed(weapon.type, weapon.lowtype);
    }

    protected void ShowArmed(int type, int lowtype)
    {
        ani_this.SetInt("WeaponType_i", type);
        ani_this.SetInt("WeaponLowType_i", lowtype);
    }
}
