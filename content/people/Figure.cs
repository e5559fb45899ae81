namespace Tallowmark.Content;

/// <summary>
/// Makes a person of 16 rigid parts. Each part is built round its own joint and hangs down from it, so every pose fits.
/// People are seen from 70 units away, mostly from above: hair, hats, shoulders and packs tell them apart, faces don't.
/// </summary>
sealed partial class Figure(int seed)
{
    public const int Bare = -1;

    readonly MeshKit kit = new(seed) { Vary = .03f, Open = true };
    int skin, lost;
    float bulk;

    /// <summary>Nobody in the clothes: no skin, no hair, no boots, nothing on the back.</summary>
    public bool Empty { get; init; }

    public Mesh ToMesh() => kit.ToMesh();

    /// <summary>The body in its plain clothes. Without a colour of their own, sleeves are like the top; <see cref="Bare"/> shows skin.</summary>
    /// <param name="bulk">Girth: 0.9 slender, 1.3 a giant.</param>
    /// <param name="shorts">Bare shins.</param>
    /// <param name="lost">A forearm that is missing.</param>
    public Figure Body(int skin, int top, int legs, int boots = 0x4A382A,
        int? sleeves = null, int? cuffs = null, int? hands = null, float bulk = 1, bool woman = false, bool shorts = false, int lost = -1)
    {
        (this.skin, this.bulk, this.lost) = (skin, bulk, lost);
        int upper = sleeves ?? top, lower = cuffs ?? upper;
        foreach (int arm in Arms)
        {
            Limb(arm, .5f, .175f * bulk, .15f * bulk, Or(upper));
            if (arm + 1 == lost) continue;
            Limb(arm + 1, .42f, .145f * bulk, .115f, Or(lower));
            Hand(arm + 2, hands ?? skin);
        }
        foreach (int leg in Legs)
        {
            Limb(leg, .62f, .235f * bulk, .185f, legs);
            Limb(leg + 1, .5f, .18f, .15f, shorts ? skin : legs);
            Boot(leg + 2, boots);
        }
        Trunk(top, legs, woman);
        if (!Empty) Head();
        return this;

        int Or(int color) => color == Bare ? skin : color;
    }

    static ReadOnlySpan<int> Arms => [Bone.ArmL, Bone.ArmR];
    static ReadOnlySpan<int> Legs => [Bone.ThighL, Bone.ThighR];

    /// <summary>Chooses where and in which colour to go on. Round parts are shaded round their axis, which also saves corners.</summary>
    MeshKit On(int bone, int color, float soft = 0)
    {
        kit.Bone = bone;
        kit.Soft = soft;
        return kit.Ink(color, Surface.Smooth);
    }

    /// <summary>Rounded above, so that a bent joint stays closed.</summary>
    void Limb(int bone, float length, float top, float end, int color)
    {
        if (Empty && color == skin) return;
        On(bone, color, 1).Lathe(0, 0, 0, 6, (end, -length - end * .3f), (top, -.04f), (top * .6f, top * .6f), (0, top * .75f));
    }

    void Hand(int bone, int color)
    {
        if (Empty && color == skin) return;
        On(bone, color).Box(0, -.25f, .02f, .18f, .27f, .22f, 0, .9f, .9f, true);
    }

    void Boot(int bone, int color)
    {
        if (!Empty) On(bone, color).Box(0, -.13f, .1f, .29f, .27f, .56f, 0, .8f, .62f);
    }

    void Trunk(int top, int legs, bool woman)
    {
        float waist = woman ? .88f : 1, hips = woman ? 1.04f : 1;
        On(Bone.Pelvis, legs, 1).Lathe(0, 0, 0, 8, .72f, (.2f, -.24f), (.36f * bulk * hips, -.1f), (.33f * bulk, .14f));
        On(Bone.Chest, top, 1).Lathe(0, 0, 0, 8, .64f,
            (.35f * bulk * hips, -.1f), (.37f * bulk * waist, .12f), (.46f * bulk * waist, .5f), (.46f * bulk, .68f), (.31f * bulk, .83f), (.13f, .9f));
        if (Empty) On(Bone.Chest, 0x2A2826).Lathe(0, .85f, 0, 8, .64f, (.24f, 0), (0, .01f));
        else On(Bone.Chest, skin, 1).Lathe(0, .78f, .03f, 6, (.13f, 0), (.12f, .2f));
    }

    void Head()
    {
        On(Bone.Head, skin, 1).Lathe(0, 0, .02f, 8, 1.06f, (.13f, 0), (.215f, .07f), (.25f, .24f), (.24f, .37f), (.12f, .47f), (0, .5f));
        Nose();
        Eyes(0x2A2422);
    }

    void Nose()
    {
        On(Bone.Head, skin);
        Vector3 root = new(0, .29f, .27f), tip = new(0, .17f, .35f);
        foreach (int side in Sides) kit.Face(default, root, tip, new(side * .05f, .16f, .27f));
    }

    void Eyes(int color)
    {
        On(Bone.Head, color);
        foreach (int side in Sides) Spot(side * .095f, .255f, .285f, .07f, .06f);
    }

    static ReadOnlySpan<int> Sides => [-1, 1];

    /// <summary>How far the plain front of the chest is from its axis.</summary>
    float Front(float y) => .59f * bulk * y switch
    {
        < .12f => .36f,
        < .5f => .37f + (y - .12f) * .24f,
        < .68f => .46f,
        _ => .46f - (y - .68f),
    };

    /// <summary>A strip of cloth that lies on the chest.</summary>
    void Strip(int color, float x, float width, float from, float to, float lift = .015f)
    {
        On(Bone.Chest, color);
        float w = width / 2, low = from;
        foreach (float bend in (ReadOnlySpan<float>)[.12f, .5f, .68f, to])
        {
            float high = MathF.Min(bend, to);
            if (high <= low) continue;
            float zLow = Front(low) + lift, zHigh = Front(high) + lift;
            kit.Face(new(x, low, 0), new(x - w, low, zLow), new(x + w, low, zLow), new(x + w, high, zHigh), new(x - w, high, zHigh));
            low = high;
        }
    }

    /// <summary>A flat patch that faces ahead, or back where z is behind the axis.</summary>
    void Spot(float x, float y, float z, float width, float height, float topWidth = 1)
    {
        float w = width / 2, h = height / 2;
        kit.Face(new(x, y, 0), new(x - w, y - h, z), new(x + w, y - h, z), new(x + w * topWidth, y + h, z), new(x - w * topWidth, y + h, z));
    }
}
