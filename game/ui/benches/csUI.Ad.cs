namespace Tallowmark;

/// <summary>The free item that is offered now and then.</summary>
public partial class csUI
{
    public bool ok_ad => obj_ad.ActiveSelf;
    SceneObject obj_ad;

    /// <summary>Parts of the card: weapon, use item, costume.</summary>
    readonly SceneObject[] obj_adsub = new SceneObject[3];

    /// <summary>An offered item has been taken since the game was started.</summary>
    public bool ok_adactive;

    void BindAd()
    {
        obj_ad = AddPage("Ad", Side.Right, draw: AdViewUpdate, ok: AdActive, closed: LeaveObject);
        FindKinds(obj_ad.Need("InfoSub"), obj_adsub);
    }
}
