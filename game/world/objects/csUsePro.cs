using System.Collections;

namespace Tallowmark;

/// <summary>
/// A wall or gate that closes a part of the city until the story opens it. One template holds all of them, and the number says
/// which one stands here. Whoever comes to a closed one is told why.
/// </summary>
public class csUsePro : csStoryVolume
{
    const string OpenGate = "Wall_Open";

    static readonly Vector3 leafRest = new(0.2737849f, 2.274069f, 0);

    int num_pro;

    /// <summary>It stands there closed.</summary>
    bool ok_change;

    /// <summary>The word of the laboratory's lock has been found.</summary>
    bool ok_laboopen;

    BoxCollider col_this;
    SceneObject parts, leaf, bar;

    public static bool StandsIn(string place, int number) => StoryWall.All.TryGetValue(number, out var wall) && wall.Place == place;

    protected override void Created()
    {
        col_this = Object.Get<BoxCollider>()!;
        parts = Object.Need("Obj");
        (leaf, bar) = (parts.Need(StoryWall.Gate + "/Fence_4_10/BuildingObj/Door"), parts.Need(StoryWall.Gate + "/Fence_4_10/Collider/Door"));
    }

    public void SetWall(int number)
    {
        num_pro = number;
        ok_laboopen = Use.isMBOpen("LabolatoryOpen");
        Reset();
        OnOffCheck();
    }

    void Reset()
    {
        ok_change = false;
        Stop(nameof(DoorOpen_Co));
        col_this.Enabled = false;
        foreach (var part in parts.Children) part.SetActive(false);
        bar.Get<BoxCollider>()!.Enabled = true;
        leaf.LocalPosition = leafRest;
    }

    /// <summary>The story may have gone on.</summary>
    public void OnOffCheck()
    {
        if (!StoryWall.All.TryGetValue(num_pro, out var wall)) return;
        // It never opens: its hall changes behind it.
        if (num_pro == StoryWall.Warehouse)
        {
            Show(!Tale.Has(Mission.OldMan) ? wall.Look : Tale.Has(Mission.CityHall) ? "Warehouse_2" : "Warehouse_1");
            csManager.obj_pathsys.Send(nameof(csGraphUpdater.ActiveBuildingScan));
        }
        else if (IsOpen(wall)) Open(wall);
        else if (!ok_change) Close(wall);
        if (num_pro != StoryWall.Laboratory || ok_laboopen || !Use.isMBOpen("LabolatoryOpen")) return;
        ok_laboopen = true;
        Start(nameof(DoorOpen_Co));
    }

    bool IsOpen(StoryWall wall) => num_pro == StoryWall.Laboratory ? ok_laboopen : wall.IsOpen;

    void Show(string part)
    {
        Reset();
        parts.Need(part).SetActive(true);
    }

    void Open(StoryWall wall)
    {
        bool stood = ok_change;
        Reset();
        if (wall.Look == StoryWall.Gate) parts.Need(OpenGate).SetActive(true);
        if (stood) MeasureWays();
    }

    void Close(StoryWall wall)
    {
        Show(wall.Look);
        ok_change = true;
        col_this.Size = new(wall.Length, 10, 6);
        col_this.Enabled = wall.Length > 0;
    }

    static void MeasureWays() => csManager.obj_pathsys.Send(nameof(csGraphUpdater.StartScanActive), true);

    /// <summary>The laboratory's gate slides open for who has found the word.</summary>
    IEnumerator DoorOpen_Co()
    {
        bar.Get<BoxCollider>()!.Enabled = false;
        MeasureWays();
        new Cue("FenceOpen", leaf, Follow: true).Play();
        for (float time = 0; time < 2; time += Time.Delta)
        {
            leaf.LocalPosition = leafRest with { Z = -3.25f * time };
            yield return null;
        }
        leaf.LocalPosition = leafRest with { Z = -6.5f };
    }

    // ---- who comes to it

    protected override void PlayerCame()
    {
        if (num_pro == StoryWall.Laboratory) AskForWord();
        else if (StoryWall.All.TryGetValue(num_pro, out var wall) && !IsOpen(wall))
        {
            Tell(Text.WayBlocked);
            if (wall.Why != 0) Tell(wall.Why);
        }
    }

    static void Tell(int text) => csManager.obj_uiboss.Send(nameof(csUI.ActiveSystemText), Use.GetLocal(text));

    /// <summary>The lock of the laboratory needs power, then a word.</summary>
    void AskForWord()
    {
        if (!Tale.Has(Mission.WickHouse)) return;
        if (!Use.Knows(Story.EightWheels))
        {
            csManager.obj_this.Send(nameof(csManager.SendCustomAnalystics), "FirstLabolatory");
            Scene(Story.EightWheels);
        }
        else if (!Use.Knows(Story.LongSwitch)) Tell(Text.NeedsPower);
        else if (!Use.Knows(Story.WheelsLightUp)) Scene(Story.WheelsLightUp);
        else if (!Tale.Has(Mission.EightLetters)) Tell(Text.WantsWord);
        else if (!ok_laboopen) csManager.obj_uiboss.Send(nameof(csUI.SecretKeyOpen), Object);
    }
}
