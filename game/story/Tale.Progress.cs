using static Master.GameData;

namespace Tallowmark;

/// <summary>How the story goes on: what has been read and opened, and what follows from a paper or a scene.</summary>
public static partial class Tale
{
    public static bool Has(Mission mission) => Use.GMI().ContainsKey(((int)mission).ToString());

    /// <summary>The newest task that the player has, 0 before the first.</summary>
    public static Mission Latest
    {
        get
        {
            var (latest, place) = (0, 0);
            foreach (var key in Use.GMI().Keys)
                if (int.Parse(key) is var number && Use.GetMission(number) is { } row && row.index > place) (latest, place) = (number, row.index);
            return (Mission)latest;
        }
    }

    /// <summary>What the player must know before a scene plays or a paper lies there, 0 for nothing.</summary>
    public static int WaitsFor(int read) => StepOf(read)?.After ?? 0;

    /// <summary>Papers and scenes of which a task says how many are found.</summary>
    public static int[] CountedBy(Mission mission) => steps.First(step => step.Gives == mission).Counts;

    /// <summary>A paper or a deed with which the first half of a task is done, "" for a task that has but one.</summary>
    public static string FirstHalfOf(Mission mission) => steps.First(step => step.Gives == mission).FirstHalf;

    /// <summary>The task that opens a wall, 0 for one that stays shut.</summary>
    public static Mission OpenerOf(int wall) => steps.FirstOrDefault(step => step.Walls.Contains(wall))?.Gives ?? 0;

    /// <summary>Whether a task begins with it, or counts it.</summary>
    public static bool MovesOn(int read) => steps.Any(step => step.Gives != 0 && step.Read.Contains(read) || step.Counts.Contains(read));

    /// <summary>The story needs it: a task, a door or something to be found comes with it, or it is counted.</summary>
    public static bool CarriesOn(int read) =>
        MovesOn(read)
        || steps.Any(step => step.FirstHalf == read.ToString() || step.Read.Contains(read) && (step.Plays != 0 || step.Brings.Length + step.Doors.Length > 0));

    /// <summary>The pop-up that says why a building is still closed, 0 when it is open.</summary>
    public static int Refusal(int building)
    {
        foreach (var step in steps)
            foreach (var door in step.Doors)
                if (door.Building == building && !IsDone(step)) return door.Message;
        return 0;
    }

    /// <summary>Doors that scenes have brought into a cell.</summary>
    public static IEnumerable<Arrival> DoorsIn(string cell) =>
        from step in steps
        where step.Brings.Length > 0 && IsDone(step)
        from thing in step.Brings
        where thing.Kind == Door && CellOf(thing) == cell
        select thing;

    /// <summary>A scene is about to be read: what belongs to it appears.</summary>
    public static void SetStage(int scene)
    {
        if (StepOf(scene) is not { } step) return;
        foreach (var thing in step.Brings) PlaceOf(thing)?.Send(nameof(csPlace.InstanceGen), thing);
        step.First?.Invoke();
    }

    /// <summary>Where a thing of a scene belongs: to the interior round the player, or to a cell that must be live.</summary>
    static SceneObject? PlaceOf(Arrival thing) => CellOf(thing) is { } cell ? csManager.LiveCell(cell) : csManager.buildinginfo.building;

    static string? CellOf(Arrival thing) =>
        thing.Kind == Door ? BaseData.BuildingList[thing.Amount].genname :
        Use.GetJournal(thing.Row * 1000 + thing.Amount) is { gentype: 1 } row ? row.genname : null;

    /// <summary>A paper or a scene has been read.</summary>
    public static void GoOn(int read)
    {
        if (StepOf(read) is { } step && IsDone(step, read)) GoOn(step, step.Milestone);
    }

    /// <summary>Whoever died in the very moment in which a scene began has never got its task. Now they do.</summary>
    public static void CatchUp()
    {
        // A scene that follows from one of them still has to be read: it isn't looked for any more.
        foreach (var step in steps.Where(step => step.Gives != 0 && !Has(step.Gives) && IsDone(step)).ToArray()) GoOn(step, step.Milestone);
    }

    static void GoOn(Step step, string milestone)
    {
        if (step.Plays != 0) csManager.obj_this.Send(nameof(csManager.CutSceneActive), step.Plays);
        if (step.Gives != 0)
        {
            MissionInit((int)step.Gives);
            // What the task asks for may have been found before.
            if (steps.FirstOrDefault(next => next.During == step.Gives && IsDone(next)) is { } next)
            {
                GoOn(next, next.Early);
                return;
            }
            // One that the story has overtaken is no news.
            if (step.Gives == Latest) csManager.obj_uiboss.Send(nameof(csUI.MissionTitle), ((int)step.Gives, true));
        }
        if (milestone != "") csManager.obj_this.Send(nameof(csManager.SendCustomAnalystics), milestone);
        step.Then?.Invoke();
    }

    static Step? StepOf(int read) => steps.FirstOrDefault(step => step.Read.Contains(read));

    /// <param name="now">What is being read: answers in a talk are never noted.</param>
    static bool IsDone(Step step, int now = 0) => step.Read.All(read => read == now || Use.Knows(read)) && (step.During == 0 || Has(step.During));
}
