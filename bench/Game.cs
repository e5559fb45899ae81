using Tallowmark.Content;

namespace Tallowmark.Bench;

/// <summary>The real game, started from an empty data folder, with a window or without.</summary>
static class Game
{
    const float Step = 1 / 60f;

    static bool hasWindow;

    public static csUI Ui => Engine.Root.GetBelow<csUI>()!;

    public static bool Open(bool window)
    {
        hasWindow = window;
        App.DataFolder = Directory.CreateTempSubdirectory("tallowmark").FullName;
        if (window && !GameWindow.Open("game")) return false;
        MainScene.Open();
        return true;
    }

    public static void Frame()
    {
        if (hasWindow) GameWindow.Frame(Step);
        else Engine.Step(Step);
    }

    /// <summary>As somebody who has been here before: no questions, no first pages.</summary>
    public static void ToPlay()
    {
        while (Ui.num_uistate != csUI.InField)
        {
            SkipFirstSteps();
            if (Ui.num_uistate == csUI.TitleWaits) Ui.GameStart();
            if (Ui.ok_cutscene) Ui.Object.Send("CutSceneClose");
            Frame();
        }
    }

    /// <summary>To the middle of another cell, by a journey.</summary>
    public static void Travel(string cell)
    {
        csManager.obj_this.Send("GoMapChange", (cell, true));
        Arrive();
    }

    /// <summary>Through the door of a shelter, which is set up beside the player for that.</summary>
    public static void ToShelter()
    {
        var street = csManager.mapinfo[1, 1].map!;
        street.Send(nameof(csPlace.InstanceGen), new Arrival(csPlace.Item, GameData.Door, 1, 111, new(10, 0, 12)));
        csManager.tr_player.Position = street.Need("Obj").Children[^1].Position;
        for (int i = 0; i < 6; i++) Frame();
        Ui.Object.Send("PlayerActiveSearchDoor");
        Arrive();
    }

    /// <summary>Waits for the end of a journey.</summary>
    public static void Arrive()
    {
        while (csManager.Travels) Frame();
        // Out of the dark.
        for (int i = 0; i < 60; i++) Frame();
    }

    public static void SkipFirstSteps()
    {
        if (Use.GetBI() is not { } settings) return;
        (settings.tutorial, settings.firstgame, settings.qualityfirst, settings.languagefirst) = (1, 1, true, true);
        Array.Fill(settings.helpsub, 1);
        GameData.MissionInit(501001);
        // The page that shows the first shelter's door would stop a run past it.
        GameData.JournalInit(Story.DoorWithLamp);
    }

    /// <summary>Takes a picture after so many frames.</summary>
    public static int Picture(int frames, string file)
    {
        if (!Open(window: true)) return 1;
        for (int i = 0; i < frames; i++) Frame();
        GameWindow.Draw();
        GameWindow.Save(file);
        GameWindow.Close();
        return 0;
    }
}
