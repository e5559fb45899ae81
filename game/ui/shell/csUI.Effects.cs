namespace Tallowmark;

/// <summary>What lies over the whole picture: lightning, hits, a breaking mind.</summary>
public partial class csUI
{
    SceneObject tr_lightning;
    Sprite spr_lightning, spr_lightningflash, spr_hit;

    public bool ok_mental;
    Sprite spr_mentalbreak;
    Picture tex_mentalbreak;
    SceneObject obj_mentalbreaknocol;

    void BindEffects()
    {
        var effects = Object.Need("Root/Effect");
        spr_lightningflash = effects.Need<Sprite>("Lightning/Sprite");
        spr_lightning = effects.Need<Sprite>("Lightning/Sprite_Thunder");
        tr_lightning = spr_lightning.Object;
        spr_hit = effects.Need<Sprite>("Hit/Sprite");
        spr_mentalbreak = effects.Need<Sprite>("Mental/Sprite");
        tex_mentalbreak = effects.Need<Picture>("Mental/Texture_MentalBreak");
        obj_mentalbreaknocol = effects.Need("Mental/NoClick");
        obj_mentalbreaknocol.SetActive(false);
    }
}
