using static Master.GameData.UseItemData;
using static Master.GameData.WeaponData;

namespace Tallowmark;

/// <summary>The military radio: asks for a drop, which comes every twenty minutes at most.</summary>
public partial class csUI
{
    const int DropPause = 1200;

    /// <summary>Where drops come down, in the interior.</summary>
    static readonly Vector3 dropPlace = new(-7.65f, 0, -2.6f);
    const float dropYaw = -117;

    void AskForDrop(GameData.ActiveData radio)
    {
        if (Tale.Has(Mission.Orders)) OrderDrop(radio);
        else if (Use.isMBOpen("CityHallOpen") && !Use.Knows(Story.CityHallKey)) DropPaper();
        else CutSceneActive(Tale.Has(Mission.Radio) ? Story.TakenFrequency : Story.CountingVoice);
    }

    void OrderDrop(GameData.ActiveData radio)
    {
        int now = Use.GetBI().totaltime;
        if (now - radio.time < DropPause)
        {
            CutSceneActive(Story.NotYet + Rand.Range(0, 10));
            return;
        }
        radio.time = now;
        DropSupplies(DrawDrop());
    }

    public void DropSupplies((int Kind, int Row, int Amount) thing)
    {
        csManager.buildinginfo.building?.Send(nameof(csPlace.InstanceGen), new Arrival(csPlace.Item, thing.Kind, thing.Row, thing.Amount, dropPlace, dropYaw));
        Play("DropItem_0");
    }

    /// <summary>One drop in five is a weapon.</summary>
    static (int Kind, int Row, int Amount) DrawDrop()
    {
        if (Rand.Range(0, 100) < 20) return (GameData.Weapon, GameData.ItemGenNum(GameData.Weapon, Rand.Range(0, 100) < 75 ? Melee : Gun), 0);
        // Never a bomb: those are built, not found.
        int type = Rand.Range(Rounds, Lures);
        if (type == Bombs) type = Lures;
        int amount = type switch
        {
            Rounds => Rand.Range(5, 15),
            Medicine or Lures => Rand.Range(1, 3),
            Food or Coins => Rand.Range(2, 5),
            Materials => Rand.Range(5, 10),
            _ => 1,
        };
        return (GameData.UseItem, GameData.ItemGenNum(GameData.UseItem, type), amount);
    }

    void DropPaper()
    {
        CutSceneActive(Story.TwoKeys);
        csManager.buildinginfo.building?.Send(nameof(csPlace.JournalGen), Arrival.OfPaper(Story.CityHallKey, dropPlace, dropYaw));
        Play("DropItem_0");
    }
}
