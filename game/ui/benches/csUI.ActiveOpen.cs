using static Master.GameData.ActiveData;

namespace Tallowmark;

/// <summary>The player has opened something that stands in the world: the panel that belongs to it shows.</summary>
public partial class csUI
{
    public void ActiveOpen(string num_item)
    {
        PlayerMoveDeActive();
        OpenPanelOf(num_item);
        PrepareCell();
    }

    void OpenPanelOf(string item)
    {
        switch (Use.GIDA(item).type)
        {
            case Container or Corpse:
                BoxOpen(item);
                ShowBeside(help: 3, button: 2);
                break;
            case Machine:
                Open(ref ok_vending, obj_vending);
                num_vendingitem = item;
                VendingCarry();
                ShowBeside(help: 9, button: 2);
                break;
            case Chest:
                PlayerDefenceItemOpen();
                break;
            case Bed:
                Open(ref ok_sleep, obj_sleep);
                SleepChoice();
                ShowBeside(help: 5, button: 1);
                break;
            case OldCorpse:
                BoxOpen(item);
                TotalMenuButtonNum(2);
                break;
            case OfferBox:
                AdOpen();
                break;
            case Workbench:
                OpenWorkbench();
                break;
            case AmmunitionBench:
                Open(ref ok_ammo, obj_ammo);
                AmmoProductionInfo();
                AmmoDecompositionInfo();
                ShowBeside(help: 20, button: 2);
                break;
            case BombBench:
                Open(ref ok_bomb, obj_bomb);
                BombBenchInfo();
                ShowBeside(help: 21, button: 2);
                break;
            case Radio:
                AskForDrop(Use.GIDA(item));
                break;
            case SupplyBox:
                OpenSupplyBox(item);
                break;
            case Terminal:
                Open(ref ok_hacking, obj_hacking);
                HackingOpen(1);
                ShowBeside(help: 29, button: 22);
                break;
        }
    }

    /// <summary>Shows the menu bar beside a panel, with the page that belongs there, and explains the panel the first time.</summary>
    void ShowBeside(int help, int button)
    {
        Start(nameof(HelpSubOpen_Co), help);
        TotalMenuButtonNum(button);
    }

    void OpenWorkbench()
    {
        Open(ref ok_bench, obj_bench);
        BenchInfoEmpty();
        num_benchthisitem = Player.usecostume;
        BenchChange(1);
        BenchInfo();
        ShowBeside(help: 16, button: 2);
    }

    /// <summary>Its lock is forgotten once it is open: then it is a box like any other.</summary>
    void OpenSupplyBox(string item)
    {
        num_supplybox = item;
        int drop = Use.GetSI().FindIndex(drop => drop.num_box == item);
        if (drop < 0)
        {
            BoxOpen(item);
            ShowBeside(help: 3, button: 2);
            return;
        }
        num_supply = drop;
        switch (Use.GetSI()[drop].num_state)
        {
            case 1 or 2:
                Open(ref ok_supply, obj_supply);
                SupplyOpenCheck();
                PlayerSupplyReset();
                ShowBeside(help: 27, button: 24);
                break;
            case 3:
                MessageOpen(17);
                break;
        }
    }
}
