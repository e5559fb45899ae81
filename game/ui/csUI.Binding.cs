using System.Collections;

namespace Tallowmark;

/// <summary>Finds every panel and widget and makes the rows of all lists, a few in each frame while the splash is shown.</summary>
public partial class csUI
{
    public void Init()
    {
        Object.Broadcast(nameof(csLocal.LocalActive));
        Start(nameof(Init_Co));
    }

    IEnumerator Init_Co()
    {
        // What lies in front comes first, see pages.
        Action[] steps =
        [
            BindCount, BindUpState, BindNameInput, BindPlayerInfoSub, BindPlayerInfo, BindInventory, BindMap, BindSave, BindTravel,
            BindMissions, BindJournal, BindAchievements, BindSystem, BindQuickMenu, BindGoDefense,
            BindBox, BindVending, BindTrade, BindAd, BindDefenceItems, BindBench, BindAmmoBench, BindBombBench,
            BindSleep, BindSubway, BindHacking, BindSupply, BindSecretKey, BindJournalReader,
            BindHud, BindStick, BindFingers, BindQuickSlots, BindBuffs, BindMapMarkers, BindMessages, BindChoices, BindHelp, BindHint, BindCutScene, BindEffects, BindMenu,
            DefenceIn, UIReset,
        ];
        for (int frame = 1, done = 0; frame <= 20; frame++)
        {
            while (done < steps.Length * frame / 20) steps[done++]();
            yield return null;
        }
        csManager.obj_this.Send(nameof(csManager.LoadingEnd));
        Start(nameof(InventoryObjRot_Co));
        Start(nameof(BoxObjRot_Co));
        Start(nameof(SystemTextAuto_Co));
    }

    /// <summary>What isn't a page of the menu: each of these has its own state of the screen, and keys ask for some before all is bound.</summary>
    void BindScreens()
    {
        var root = Object.Need("Root");
        (obj_loading, obj_title) = (root.Need("Loading"), root.Need("TitleUI"));
        (lab_name, input_name) = (obj_title.Need<Label>("NameSub/Label_In"), obj_title.Need<InputField>("NameSub/Label_In"));
        obj_pause = root.Need("Pause");
        obj_quit = root.Need("Quit");
        App.AsksBeforeEnd = AskToQuit;
        (col_pade, ta_pade, tex_pade) = (root.Need<TouchBox>("PadeUI/Sprite_Back"), root.Need<TweenAlpha>("PadeUI/Sprite_Back"), root.Need<Picture>("PadeUI/Sprite_Back"));
        (obj_language, obj_graphic, obj_display, obj_hoykey) = (root.Need("Language"), root.Need("Graphic"), root.Need("Display"), root.Need("HotkeyChoice"));
        (obj_base, obj_menuchoice) = (root.Need("BaseUI"), root.Need("MenuChoice"));
        (obj_message, obj_messagepop) = (root.Need("Message"), root.Need("MessagePop"));
        (obj_help, obj_helpsub) = (root.Need("Help"), root.Need("HelpSub"));
        obj_dead = root.Need("Dead");
        (obj_cutscene, obj_tutorial) = (root.Need("CutScene"), root.Need("Tutorial"));
        Time.Keeper = () => TimeStands ? 0 : pace;
    }

    /// <summary>Adds a row, cell or mark of a list. They are all made at start-up and reused.</summary>
    static SceneObject AddRow(string template, SceneObject list, string name, float x, float y)
    {
        var row = Templates.Load("Prefab/Other/" + template) is { } pattern ? Templates.New(pattern, list) : new SceneObject { Parent = list };
        row.LocalScale = Vector3.One;
        row.LocalPosition = new(x, y, 0);
        row.LocalAngles = Vector3.Zero;
        row.Name = name;
        return row;
    }

    /// <summary>Lets a button of a row send this controller a message with the row's number.</summary>
    void Sends(SceneObject widget, string message, int number = 0)
    {
        var button = widget.Need<csButton>("");
        (button.trigger, button.target_obj, button.message_name) = (csButton.Trigger.OnClick, Object, message);
        (button.send_num, button.message_num) = (csButton.Send_Num.On, number);
    }
}
