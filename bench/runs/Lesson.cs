namespace Tallowmark.Bench;

/// <summary>The first half hour in pictures: somebody plays the tutorial by keys, from an empty folder to the first scene in the city.</summary>
static class Lesson
{
    static readonly Dictionary<Key, Vector2> ways = new() { [Key.D] = new(1, -1), [Key.A] = new(-1, 1), [Key.W] = new(1, 1), [Key.S] = new(-1, -1) };

    static csUI Ui => Game.Ui;

    /// <param name="language">0 English, 1 Korean, 2 Russian.</param>
    /// <param name="size">Of the window: 0, 1 or 2.</param>
    public static int Run(string folder, int language, int size)
    {
        Directory.CreateDirectory(folder);
        if (!Game.Open(window: true)) return 1;
        string last = "";
        int still = 0;
        while (Use.GetBI() is not { firstgame: 1 } || Ui.ok_message)
        {
            Engine.Step(1 / 60f);
            if (Ui.ok_language) Ui.LanguageChoice(language);
            else if (Ui.ok_display) Ui.DisplayOptionActive(size);
            else if (Ui.ok_hoykey) Ui.HotkeyOptionEnd();
            else if (Time.Scale == 0 || Ui.ok_message || Ui.num_uistate == csUI.TitleWaits)
            {
                Hold(default);
                // The picture of what was read last goes first.
                if (++still < 100) continue;
                still = 0;
                Save();
                Tap(Key.Return);
                if (Ui.ok_inven) Tap(Key.Escape);
            }
            else if (Ui.num_uistate == csUI.InField) Walk();
        }
        for (int i = 0; i < 120; i++) Engine.Step(1 / 60f);
        Save();
        GameWindow.Close();
        return 0;

        void Save()
        {
            int step = csManager.obj_this.Get<csTutorial>()?.num_stat ?? 99;
            string what = Ui.ok_cutscene ? $"scene-{Ui.num_cutscene}-{Ui.num_cutscenepage}" : Ui.ok_help ? $"help-{Ui.num_helppage}"
                : Ui.ok_message ? $"message-{Ui.num_messagethis}" : Ui.ok_menuchoice ? "menu" : "page";
            string name = $"{step:00}-{what}";
            if (name == last) return;
            last = name;
            GameWindow.ForgetPicture();
            for (int i = 0; i < 3; i++) GameWindow.Frame(1 / 60f);
            GameWindow.Draw();
            GameWindow.Save(Path.Combine(folder, name + ".png"));
        }
    }

    static void Tap(Key key)
    {
        Input.Press(key);
        Input.Release(key);
        for (int i = 0; i < 3; i++) Engine.Step(1 / 60f);
    }

    static void Walk()
    {
        var place = csManager.tr_player.Position;
        int step = csManager.obj_this.Get<csTutorial>()?.num_stat ?? 99;
        if (step == 10 && place.X > -21.5f && place.Y > -100)
        {
            Hold(new Vector2(-19.25f, -92.2f) - new Vector2(place.X, place.Z));
            if (Time.Frame % 30 == 0) Tap(Key.F);
        }
        else if (place.Y < -400)
        {
            Hold(step < 13 ? new Vector2(0, -1) : new(0, 1));
            if (step == 13 && Time.Frame % 30 == 0) Tap(Key.F);
        }
        // Past the crate and the barriers.
        else Hold(new(1, Math.Clamp(-96 - place.Z, -1, 1)));
    }

    /// <summary>Goes in a direction of the world by the keys that lead there.</summary>
    static void Hold(Vector2 way)
    {
        foreach (var (key, direction) in ways)
        {
            bool on = Vector2.Dot(way, direction) > 0.5f * way.Length();
            if (on && !Input.Held(key)) Input.Press(key);
            if (!on && Input.Held(key)) Input.Release(key);
        }
    }
}
