namespace Tallowmark.Content;

/// <summary>What death has done to a body.</summary>
sealed partial class Figure
{
    const int Blood = 0x5E1D1A, Bones = 0xD8CFB4;

    /// <summary>Blood at the mouth and on one hand, a torn chest, a bite in the back; pale eyes.</summary>
    public Figure Rotten()
    {
        Eyes(0xD9C26A);
        On(Bone.Head, Blood);
        Spot(0, .07f, .28f, .2f, .13f, .7f);
        On(Bone.Chest, Blood);
        Spot(kit.Range(-.14f, .14f), kit.Range(.2f, .5f), .325f * bulk, .34f, .32f, .5f);
        Spot(kit.Range(-.2f, .2f), kit.Range(.3f, .6f), -.325f * bulk, .3f, .26f, .4f);
        int arm = lost < 0 ? kit.Pick(Bone.ForearmL, Bone.ForearmR) : lost - 1;
        On(arm, Blood, 1).Lathe(0, 0, 0, 6, (0, -.58f), (.14f, -.5f), (.165f, -.2f));
        return this;
    }

    /// <summary>Ribs show through the side of the chest.</summary>
    public Figure Ribs()
    {
        On(Bone.Chest, Blood);
        Spot(.15f, .3f, .33f * bulk, .34f, .44f, .8f);
        On(Bone.Chest, Bones);
        for (int rib = 0; rib < 4; rib++) Spot(.15f, .14f + rib * .11f, .345f * bulk, .3f - rib * .02f, .045f);
        return this;
    }

    /// <summary>A swollen belly, its skin stretched until it cracks, and boils that glow from inside.</summary>
    public Figure Bloated(int flesh, int glow)
    {
        On(Bone.Chest, flesh, 1).Blob(new(0, .16f, .2f), new(.58f, .52f, .5f), .03f);
        On(Bone.Chest, flesh, 1).Blob(new(0, .46f, -.22f), new(.42f, .36f, .3f), .06f, 0);
        foreach (int arm in Arms) On(arm, flesh, 1).Blob(new(0, -.06f, 0), new(.27f, .25f, .27f), .08f, 0);

        Boil(Bone.Chest, .2f, .34f, .6f, .17f);
        Boil(Bone.Chest, -.26f, .1f, .58f, .2f);
        Boil(Bone.Chest, .1f, -.1f, .6f, .13f);
        Boil(Bone.Chest, -.12f, .44f, .52f, .11f);
        Boil(Bone.Chest, .22f, .66f, -.38f, .19f);
        Boil(Bone.Chest, -.18f, .4f, -.5f, .17f);
        Boil(Bone.Head, .13f, .44f, -.1f, .16f);
        Boil(Bone.ArmL, -.1f, .08f, 0, .17f);
        Boil(Bone.ArmR, .1f, -.2f, .1f, .14f);
        return this;

        void Boil(int bone, float x, float y, float z, float radius)
        {
            kit.Bone = bone;
            kit.Soft = 1;
            radius *= kit.Range(.65f, .95f);
            kit.Ink(glow, Surface.Glow).Blob(new(x, y, z), new(radius), .08f, 0);
        }
    }

    /// <summary>A sac below the chin, full of what it spits, and a mouth that no longer closes.</summary>
    public Figure Spitting(int flesh, int glow)
    {
        On(Bone.Head, 0x2C1A18);
        Spot(0, .06f, .29f, .24f, .2f, .8f);
        On(Bone.Head, flesh).Box(0, -.2f, .2f, .3f, .12f, .24f, bottom: true);
        kit.Soft = 1;
        kit.Ink(glow, Surface.Glow).Blob(new(0, -.12f, .14f), new(.25f, .22f, .24f), .05f);
        kit.Bone = Bone.Chest;
        foreach (int side in Sides) kit.Blob(new(side * .2f, .76f, .2f), new(.13f, .13f, .12f), .1f, 0);
        On(Bone.Chest, flesh).Bar(new(0, .1f, -.3f), new(0, .9f, -.22f), .14f, .16f);
        return this;
    }

    /// <summary>Shoulders and arms of a giant: one arm has outgrown the other.</summary>
    public Figure Giant(int flesh)
    {
        On(Bone.Chest, flesh, 1).Blob(new(0, .74f, -.16f), new(.62f, .32f, .36f), .06f);
        On(Bone.ArmR, flesh, 1).Blob(new(.04f, -.16f, 0), new(.34f, .42f, .34f), .06f, 0);
        On(Bone.ForearmR, flesh, 1).Blob(new(0, -.24f, 0), new(.28f, .36f, .28f), .06f, 0);
        On(Bone.HandR, flesh).Box(0, -.34f, .02f, .36f, .42f, .36f, topX: .8f, topZ: .8f, bottom: true);
        On(Bone.ArmL, flesh, 1).Blob(new(-.02f, -.08f, 0), new(.28f, .3f, .28f), .06f, 0);
        return this;
    }

    /// <summary>Still has in him what should have stopped him.</summary>
    public Figure Pierced(int color)
    {
        On(Bone.Chest, color).Bar(new(-.16f, .1f, .7f), new(.2f, .72f, -.66f), .09f, .09f);
        return this;
    }
}
