namespace Tallowmark;

/// <summary>
/// The one manager, on the root of the scene. It publishes the well-known objects through which components find
/// each other, starts the game, runs what follows the clock, and carries out the events of a run.
/// </summary>
public partial class csManager : Component
{
    // ---- well-known objects, published once at start-up

    public static SceneObject obj_this;
    public static SceneObject obj_bank;
    public static SceneObject obj_uiboss;

    /// <summary>Holds the world: in it the live cells, and the interior.</summary>
    public static SceneObject obj_gameboss, obj_fieldboss, obj_houseboss;
    public static SceneObject obj_pathsys;

    /// <summary>Both are the player.</summary>
    public static SceneObject obj_player, tr_player;
    public static SceneObject tr_camerasys;
    public static Camera camera_game;

    /// <summary>Under the player's feet: what a tap has chosen.</summary>
    public static SceneObject? tr_marker;
    public static Projector pro_marker;
    public static Dictionary<string, SceneObject> obj_marker_dic = [];

    /// <summary>Where a shot in the yard will go, and the arrow to the next place of the story.</summary>
    public static SceneObject obj_aim, obj_missioncom;

    // ---- set in the scene

    public BaseData.BUILDTYPE buildtype = BaseData.BUILDTYPE.Windows_StandAlone;

    /// <summary>Objects whose names fill the key table.</summary>
    public SceneObject[] obj_name = [];

    /// <summary>Two objects whose names are the numbers of the bundle's and the saves' key in that table.</summary>
    public SceneObject[] obj_nameb = [];

    // ---- state

    /// <summary>The game runs. Off at start-up, in journeys, and from a death to the next start.</summary>
    public bool ok_game;

    /// <summary>A stage that another component runs for the manager has ended.</summary>
    public bool ok_loading;

    /// <summary>False when the last run could not be read as it was left; the title says so.</summary>
    public bool ok_new = true;

    /// <summary>When the first load began, and from its end on how long it took, in seconds.</summary>
    public float time_loading;

    SceneObject obj_save;
    SceneObject tr_listener;

    protected override void Created()
    {
        Travels = false;
        BaseData.BuildType = buildtype;
        Resolution();
    }

    protected override void Started() => Start(nameof(FirstLoad_Co));

    public void LoadingEnd() => ok_loading = true;

    /// <summary>Asks another component to do a stage, and waits until it has answered "LoadingEnd".</summary>
    Wait Stage(SceneObject receiver, string message)
    {
        ok_loading = false;
        receiver.Send(message);
        return Wait.Until(() => ok_loading);
    }

    /// <summary>Everything that is live now: the cells, then the interior.</summary>
    static IEnumerable<SceneObject> LivePlaces()
    {
        foreach (var cell in mapinfo)
            if (cell.map != null) yield return cell.map;
        if (buildinginfo.building != null) yield return buildinginfo.building;
    }

    /// <summary>The story has gone on: some of the walls round the player may open.</summary>
    public void UseProReset()
    {
        foreach (var place in LivePlaces()) place.Send(nameof(csPlace.UseProReset));
    }

    void MapLightChange()
    {
        foreach (var place in LivePlaces()) place.Send(nameof(csPlace.LightActive));
    }

    public void SetLife()
    {
        foreach (var place in LivePlaces()) place.Send(nameof(csPlace.SetLife));
    }
}
