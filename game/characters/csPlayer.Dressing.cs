using System.Collections;

namespace Tallowmark;

/// <summary>The player changes clothes. Clothes are whole bodies, so the hand is a new one afterwards, too.</summary>
public partial class csPlayer
{
    /// <summary>The costume to put on.</summary>
    string num_dressnext = "";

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
}
