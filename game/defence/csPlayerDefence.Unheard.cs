namespace Tallowmark;

/// <summary>Commands and news that reach the player's object wherever it is, and mean nothing behind a barricade.</summary>
public partial class csPlayerDefence
{
    public override void SetLifeStateOption() { }
    void SetCamera() { }
    void WalkRunSwitch() { }
    void SetDead() { }

    // Things are carried, worn and taken apart elsewhere.
    void InputQuickWeaponIn() { }
    void InputWeaponQuickOut() { }
    void InputQuickUseIn() { }
    void InputQuickUseOut() { }
    void InputDressUp() { }
    void InputItemTrash() { }
    void InputItemDisassemble() { }
    void InputUnLoad() { }
    void DropItem() { }
    void BenchWork() { }
    void ItemMax() { }

    // Nothing is found, opened or traded.
    void GetDropObj() { }
    void GetAdObj() { }
    void GetBoxObj() { }
    void GetTradeItem() { }
    void GetActiveObj() { }
    void CloseActiveObj() { }
    void CloseActiveObjBox() { }
    void ActiveTrade() { }
    void DeActiveTrade() { }
    void CloseTrade() { }
    void DoorActive() { }
    void SubwayActive() { }

    // The dead are counted by the battle, and the barricade feels nothing.
    void NpcKill() { }
    void Detection() { }
    void DetectionClear() { }
    void ActiveTarget() { }
    void DeActiveTarget() { }
    void FindSignal() { }
    void FindBomb() { }
    void SendNoise() { }
    void FireBuff() { }
    void FireDeBuff() { }
    void VirusBuff() { }
    void ZombieRangeDeBuff() { }
}
