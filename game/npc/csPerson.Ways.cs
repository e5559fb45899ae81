namespace Tallowmark;

/// <summary>Where people go: when nothing is about, when they have seen something, when it was nothing, and through doors.</summary>
public abstract partial class csPerson
{
    /// <summary>Looks about in this place.</summary>
    /// <param name="turn">Seconds until it turns for the first time.</param>
    protected void StayAbout((float, float) seconds, (float, float) turn)
    {
        AI_state = AIState.Search;
        time_ai = Rand.Range(seconds);
        time_searchrot = Rand.Range(turn);
        this_action = ActionState.Walk;
    }

    /// <summary>Goes to another place nearby.</summary>
    protected void MoveOn((float, float) seconds)
    {
        AI_state = AIState.SearchMove;
        GotoMove(Stroll);
        this_action = Hurry(15);
        time_ai = Rand.Range(seconds);
    }

    protected override bool GoesHome()
    {
        if (Vector3.Distance(Object.Position, vec_first) < Rand.Range(Temper.Astray)) return false;
        GotoMove(Home);
        this_action = Hurry(9);
        return true;
    }

    protected override void GoAndSee()
    {
        this_action = Hurry(Temper.NoticeWalk);
        if (!ok_weapon && Happens(Temper.Draws)) WeaponOutput();
    }

    protected override void CalmDown()
    {
        bool home = Happens(Temper.GoesHome);
        GotoMove(home ? Home : Back);
        this_action = Hurry(home ? Temper.HomeWalk : Temper.BackWalk);
        RestWeapon();
    }

    protected override void GiveUp()
    {
        GotoMove(Home);
        Lose(ActionState.Run);
    }

    /// <summary>It stands at a door. Who means to goes out, or into an ordinary house, and will be met there.</summary>
    void NPCInDoor(string id)
    {
        if (AI_state != AIState.ObjActive) return;
        var behind = Use.GIDD(id).building_conect;
        if (behind == "") csManager.mapinfo[1, 1].map?.Send(nameof(csMap.DoorOut), Object);
        else if (Use.GetBuildingInfo(behind)?.TakesIn(num_mychar) == true) ReturnBank();
    }
}
