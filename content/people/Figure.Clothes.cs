namespace Tallowmark.Content;

/// <summary>What is worn over the plain clothes, and carried. The trunk is 0.92 wide, 0.58 deep; shoulders are at 0.72.</summary>
sealed partial class Figure
{
    /// <summary>Skirts of a coat down to the knees, or of a jacket over the hips.</summary>
    public Figure Coat(int color, float length = .72f)
    {
        On(Bone.Pelvis, color, 1).Lathe(0, 0, 0, 9, .9f, (.4f * bulk + length * .25f, -length), (.43f * bulk, -.1f), (.37f * bulk, .15f));
        return this;
    }

    public Figure Collar(int color)
    {
        On(Bone.Chest, color, 1).Lathe(0, .74f, 0, 8, .75f, (.27f, 0), (.28f, .11f), (.17f, .16f), (.1f, .1f));
        return this;
    }

    /// <summary>Thick, its ends down the front.</summary>
    public Figure Scarf(int color)
    {
        On(Bone.Chest, color, 1).Lathe(0, .74f, .01f, 8, .85f, (.22f, 0), (.29f, .07f), (.27f, .18f), (.15f, .21f));
        Strip(color, .1f, .15f, .34f, .8f, lift: .085f);
        Strip(color, -.1f, .13f, .44f, .8f, lift: .08f);
        return this;
    }

    /// <summary>A strip of shirt between the open halves of a jacket.</summary>
    public Figure Shirt(int color, int? tie = null)
    {
        Strip(color, 0, .2f, -.06f, .8f);
        if (tie != null) Strip(tie.Value, 0, .075f, .2f, .8f, lift: .025f);
        return this;
    }

    public Figure Belt(int color) => Ring(Bone.Pelvis, color, .385f * bulk, .02f, .13f, .75f);

    /// <summary>Padded plates over chest and back, with a row of pouches.</summary>
    public Figure Vest(int color, int pouches)
    {
        On(Bone.Chest, color, 1).Lathe(0, .04f, 0, 8, .7f, (.41f * bulk, 0), (.5f * bulk, .2f), (.5f * bulk, .56f), (.36f * bulk, .72f));
        On(Bone.Chest, pouches);
        foreach (float x in (ReadOnlySpan<float>)[-.24f, 0, .24f]) kit.Box(x, .1f, .36f * bulk, .2f, .24f, .12f);
        return this;
    }

    /// <summary>Light stripes round chest and arms, as firefighters and road workers wear them.</summary>
    public Figure Stripes(int color)
    {
        Ring(Bone.Chest, color, .475f * bulk, .4f, .49f, .66f);
        foreach (int arm in Arms) Ring(arm, color, .178f * bulk, -.32f, -.24f, 1);
        return this;
    }

    public Figure Apron(int color)
    {
        On(Bone.Chest, color).Box(0, 0, .28f * bulk, .5f, .6f, .06f, topX: .7f);
        On(Bone.Pelvis, color).Box(0, -.56f, .36f * bulk, .64f, .68f, .1f, topX: .9f);
        return this;
    }

    /// <summary>The front and the braces of overalls.</summary>
    public Figure Bib(int color)
    {
        On(Bone.Chest, color).Box(0, -.04f, .27f * bulk, .46f, .5f, .07f, topX: .85f);
        foreach (int side in Sides) kit.Bar(new(side * .19f, .4f, .31f * bulk), new(side * .21f, .84f, 0), .09f, .05f);
        foreach (int side in Sides) kit.Bar(new(side * .21f, .84f, 0), new(side * .12f, .1f, -.3f * bulk), .09f, .05f);
        return this;
    }

    /// <summary>Hard caps on shoulders, and if wanted on elbows.</summary>
    public Figure ShoulderPads(int color, bool elbows = false)
    {
        foreach (int arm in Arms)
        {
            On(arm, color, 1).Lathe(0, 0, 0, 6, (.235f * bulk, -.22f), (.25f * bulk, -.02f), (.17f * bulk, .14f), (0, .17f));
            if (elbows) On(arm + 1, color).Box(0, -.16f, -.08f, .24f, .24f, .18f);
        }
        return this;
    }

    public Figure KneePads(int color)
    {
        foreach (int leg in Legs) On(leg + 1, color).Box(0, -.16f, .14f, .26f, .28f, .12f, topX: .9f);
        return this;
    }

    /// <summary>Long guards before the shins.</summary>
    public Figure Greaves(int color)
    {
        foreach (int leg in Legs) On(leg + 1, color).Box(0, -.5f, .13f, .32f, .64f, .16f, topX: 1.1f);
        return this;
    }

    public Figure Skirt(int color, float length = .56f)
    {
        On(Bone.Pelvis, color, 1).Lathe(0, 0, 0, 8, .95f, (.42f * bulk + length * .25f, -length), (.4f * bulk, 0), (.33f * bulk, .15f));
        return this;
    }

    // ---- carried

    public Figure Pack(int color, int pocket, int roll)
    {
        if (Empty) return this;
        On(Bone.Chest, color).Box(0, .02f, -.48f, .66f, .78f, .38f, topX: .78f, topZ: .7f, bottom: true);
        On(Bone.Chest, pocket).Box(0, .08f, -.7f, .46f, .32f, .14f);
        Roll(roll, -.12f, -.5f, .72f, .14f);
        Straps(0x6B4A30);
        return this;
    }

    public Figure SmallPack(int color)
    {
        On(Bone.Chest, color).Box(0, .14f, -.42f, .54f, .56f, .28f, topX: .8f, topZ: .7f, bottom: true);
        Straps(color);
        return this;
    }

    /// <summary>A trader's house on his back: case, roll on top, pan and lamp at the sides.</summary>
    public Figure TallPack(int color, int roll)
    {
        On(Bone.Chest, color).Box(0, -.2f, -.62f, .95f, 1.2f, .6f, topX: .85f, topZ: .8f, bottom: true);
        Roll(roll, 1.1f, -.6f, 1.1f, .2f);
        On(Bone.Chest, 0x6F7F86, 1).Lathe(.62f, .2f, -.6f, 6, (0, 0), (.16f, 0), (.18f, .28f), (0, .3f));
        On(Bone.Chest, 0x3B3A38, 1).Lathe(-.62f, .3f, -.5f, 6, (.12f, 0), (.05f, .1f), (0, .1f));
        kit.Ink(0xFFD27A, Surface.Glow).Lathe(-.62f, .1f, -.5f, 6, (0, 0), (.09f, 0), (.1f, .2f));
        Straps(0x5A3E2A);
        return this;
    }

    /// <summary>A bag at the left hip, its strap across the chest.</summary>
    public Figure Satchel(int color)
    {
        On(Bone.Pelvis, color).Box(-.46f * bulk, -.38f, .02f, .2f, .36f, .42f, topZ: .9f, bottom: true);
        On(Bone.Chest, color).Bar(new(-.4f * bulk, .02f, .26f * bulk), new(.28f, .82f, .08f), .08f, .05f);
        kit.Bar(new(-.4f * bulk, .02f, -.26f * bulk), new(.28f, .82f, -.08f), .08f, .05f);
        return this;
    }

    /// <summary>Something long across the back.</summary>
    public Figure Slung(int color, int head)
    {
        On(Bone.Chest, color).Bar(new(-.34f, -.1f, -.36f), new(.36f, .98f, -.34f), .1f, .1f);
        On(Bone.Chest, head).Bar(new(.26f, .82f, -.36f), new(.46f, 1.14f, -.34f), .2f, .16f);
        return this;
    }

    /// <summary>Rags and leaves that break the outline.</summary>
    public Figure Tufts(params ReadOnlySpan<int> colors)
    {
        foreach (int bone in (ReadOnlySpan<int>)[Bone.Chest, Bone.Chest, Bone.Chest, Bone.ArmL, Bone.ArmR, Bone.Head, Bone.Head])
        {
            var at = bone == Bone.Chest ? new Vector3(kit.Range(-.4f, .4f), kit.Range(.3f, .8f), kit.Range(-.3f, .2f))
                : bone == Bone.Head ? new Vector3(kit.Range(-.2f, .2f), .5f, kit.Range(-.2f, .1f)) : new Vector3(0, -.1f, 0);
            On(bone, kit.Pick(colors), 1).Blob(at, new(.22f, .13f, .2f), .4f, 0);
        }
        return this;
    }

    void Roll(int color, float height, float z, float length, float radius)
    {
        On(Bone.Chest, color);
        kit.Bar(new(-length / 2, height, z), new(length / 2, height, z), radius * 2, radius * 2, 7);
    }

    void Straps(int color)
    {
        foreach (int side in Sides) Strip(color, side * .15f, .075f, 0, .82f, lift: .03f);
    }
}
