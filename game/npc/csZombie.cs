namespace Tallowmark;

/// <summary>
/// One of the dead. It rests, looks about and wanders until it sees or hears somebody; then it comes to see, attacks, loses
/// them, searches the place and goes back. Some burst, some are big and slow, some spit.
/// </summary>
public partial class csZombie : csBrain
{
    /// <summary>It bursts; it is big and slow; it spits.</summary>
    protected bool ok_bomber, ok_big, ok_range;

    Particles? eff_zombierange;

    protected override float Poll => 0.51f;

    protected override Temper Temper { get; } = new();

    protected override float TurningOf(ActionState gait) => gait == ActionState.Run ? 12 : 7;

    public override void SetCharNum(string num_char)
    {
        base.SetCharNum(num_char);
        ok_bomber = Human.IsZombie(GameData.HumanData.Bomber);
        ok_big = Human.IsBig;
        ok_range = Human.IsZombie(GameData.HumanData.Spitter);
        if (ok_bomber) this_ren.Tint = new(1, 0.25f, 0.25f);
        if (ok_big) dis_attackclose = 0;
        if (ok_range)
        {
            this_ren.Tint = new(0.25f, 1, 0.25f);
            eff_zombierange = Model.Need<Particles>("Hips_jnt/Spine_jnt/Spine_jnt 1/Chest_jnt/Neck_jnt/Head_jnt/ZombieRange_Eff");
        }
        list_hit.AddRange(["PLAYER", "NORMAL", "SOLDIER", "OUTLAW", "TRADER"]);
        // A few turn on their own kind.
        if (Rand.Range(0, 100) > 80) list_hit.Add("ZOMBIE");
        Human.ArrayItem();
    }
}
