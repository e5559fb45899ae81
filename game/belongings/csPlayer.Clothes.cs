using System.Collections;

namespace Tallowmark;

/// <summary>What the player wears: changing it, and how it wears out. Clothes are whole bodies, so the hand is a new one after a change, too.</summary>
public partial class csPlayer
{
    /// <summary>The costume to put on.</summary>
    string num_dressnext = "";

    public void InputDressUp(string id)
    {
        if (IsHeld) return;
        // Who chooses others meanwhile begins anew, and hasn't left off.
        Stop(nameof(DressUp_Co));
        LeaveWork();
        ActivePointerIcon("PointerOff");
        num_dressnext = id;
        StartCoroutineD(nameof(DressUp_Co));
    }

    internal IEnumerator DressUp_Co()
    {
        PlaySound("CostumeChange", report: true);
        WeaponInput();
        this_action = ActionState.Dress;
        this_actionnext = this_actionbefore = ActionState.Idle;
        ShowProgress(0);
        yield return null;

        ani_this.SetInt("MovingState", 8);
        for (float spent = 0; spent < 3; spent += Time.Delta)
        {
            ShowProgress(spent / 3);
            yield return null;
        }
        FinishWork();
        // It may have been taken apart meanwhile: then the old clothes stay on.
        if (!Human.carryitem.Contains(num_dressnext) || Use.GID(num_dressnext) is not { itemtype: GameData.Costume }) yield break;

        PutOn(num_dressnext);
        Count(Deed.CostumeChange);
        SettleBag();
    }

    void PutOn(string costume)
    {
        // First the weapon: the old body must not take it along.
        ReturnWeapon();
        csBank.Give(Use.ItemBankName(1, num_mychar, 0), Object.Need("CharacterObj"));
        Human.usecostume = costume;
        csManager.RefreshPlayer();
        csManager.GiveBody();
        Reset();
        WeaponGen();
    }

    // ---- wear

    /// <summary>They get worse in every second.</summary>
    void WearClothes() => WearClothes(0.4f);

    void WearClothes(float loss)
    {
        var clothes = Use.GIDC(Human.usecostume);
        if (clothes.hm == GameData.CostumeData.Everlasting || clothes.durathis <= 0.0001f) return;
        clothes.durathis -= loss;
        if (clothes.durathis > 0.0001f) return;
        clothes.durathis = 0;
        csManager.RefreshPlayer();
        Tell(Use.GetLocal(Text.ClothesWornOut));
    }
}
