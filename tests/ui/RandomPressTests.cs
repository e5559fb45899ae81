using static Master.GameData.ActiveData;

namespace Tallowmark.Tests;

/// <summary>Somebody who presses whatever they see: at every bench, in every box, in bed, and with traders.</summary>
public class RandomPressTests
{
    static readonly int[] objects = [Container, Machine, Chest, Bed, OfferBox, Workbench, AmmunitionBench, BombBench, SupplyBox];
    static readonly Key[] keys = [Key.Escape, Key.Return, Key.I, Key.One, Key.Two, Key.Q, Key.R, Key.G];

    readonly Random dice = new(1);
    readonly List<string> done = [];
    readonly csUI ui;
    readonly GameData.HumanData player;

    public RandomPressTests()
    {
        SmallCity.Play();
        ui = TestGame.Ui;
        Use.GetBI().helpsub.AsSpan().Fill(1);
        player = Use.CCDH("1");
        foreach (int paper in (int[])[Story.SheetOne, Story.SheetTwo, Story.SheetThree]) GameData.JournalList[paper.ToString()] = 1;
    }

    [Fact]
    public void Everything_stays_in_one_place()
    {
        List<string> furniture = [.. objects.Select(type => World.Item(4, BaseData.ActiveData.First(row => row.Value.type == type).Key))];
        Use.GetSI().Add(new() { num_box = furniture[^1], num_state = 1, num_result = [1, 2, 3] });
        var start = csManager.tr_player.Position - new Vector3(36, 0, 0);
        try
        {
            for (int visit = 0; visit < 40; visit++)
            {
                Find();
                if (dice.Next(5) == 0) MeetTrader();
                else Visit(furniture[dice.Next(furniture.Count)]);
                for (int press = 0; press < 60 && ui.ok_menuchoice; press++) Press();
                for (int i = 0; i < 9 && (ui.ok_menuchoice || ui.ok_message || ui.num_uistate != csUI.InField); i++) Typist.Hit(Key.Escape);
                // Nobody opens anything asleep or on a journey, or stays where a bomb may lie.
                TestGame.Run(2.5f);
                TestGame.RunUntil(() => !csManager.Travels, 30);
                // Time stands until the words that greet them somewhere else are read.
                if (ui.ok_message) Typist.Hit(Key.Escape);
                csManager.tr_player.Position = start + new Vector3(24 * (visit % 4), 0, 0);
                Assert.Equal((csUI.InField, 1f), (ui.num_uistate, Time.Scale));
                Assert.All([player.usecostume, .. player.weaponslot, .. player.quickslot], thing => Assert.True(thing == "" || player.carryitem.Contains(thing)));
            }
        }
        catch (Exception fault)
        {
            throw new Exception("after " + string.Join(", ", done.TakeLast(60)), fault);
        }
        Order.Check(furniture);
    }

    /// <summary>Rested and fed, with something new in the bag.</summary>
    void Find()
    {
        (player.life, player.lifewound, player.mental, player.steminahungry, player.stemina) = (player.lifemax, player.lifemax, player.mentalmax, player.steminamax, player.steminamax);
        Gain(1, dice.Next(1, 28));
        Gain(3, dice.Next(1, BaseData.CostumeData.Count + 1));
        for (int i = 0; i < 5; i++) Gain(2, dice.Next(1, BaseData.UseItemData.Count + 1));

        void Gain(int kind, int row)
        {
            // One row stands for nothing.
            if (World.Item(kind, row, dice.Next(1, 40)) is not "" and var thing) csManager.obj_player.Send(nameof(csPlayer.GetBoxObj), thing);
        }
    }

    /// <summary>Their home is far away.</summary>
    void MeetTrader()
    {
        done.Add("trade");
        var trader = GameData.NewCharacter(GameData.Trader, World.Nowhere, 0);
        GameData.MapDic.TryAdd("far", new());
        GameData.MapDic["far"].charlist.Add(trader);
        ui.TradeOpen((csManager.obj_player, trader));
        TestGame.Run(1 / 60f);
    }

    void Visit(string thing)
    {
        done.Add(Use.GIDA(thing).type.ToString());
        ui.ActiveOpen(thing);
        TestGame.Run(1 / 60f);
    }

    void Press()
    {
        var key = keys[dice.Next(keys.Length)];
        var buttons = Finger.Buttons();
        if (dice.Next(12) == 0 || buttons.Count == 0)
        {
            done.Add(key.ToString());
            Typist.Hit(key);
            return;
        }
        var button = buttons[dice.Next(buttons.Count)];
        done.Add(button.ToString());
        Finger.Tap(button);
    }
}
