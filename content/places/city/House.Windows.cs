namespace Tallowmark.Content;

/// <summary>Windows: each district has its own. Their frames stick out, their panes sit back.</summary>
sealed partial class House
{
    const int Glass = 0x3F5661, Candle = 0xF2B65A, Dark = 0x20262B;

    void Windows(float length, float y)
    {
        if (style.Panes == Panes.Bands) Band(length, y - .1f, 2.7f);
        else if (style.Panes == Panes.Strips) Strips(length, y - .5f, 3.4f);
        else
        {
            int count = Math.Max(1, (int)(length / (style.Panes == Panes.Bays ? 4.4f : 3.3f)));
            for (int i = 0; i < count; i++) Window((i + .5f) * length / count, y, 1.65f, 2.35f, length / count);
        }
    }

    /// <param name="pitch">Room from one window to the next.</param>
    void Window(float x, float y, float wide, float high, float pitch)
    {
        using var here = kit.At(x, y, 0);
        kit.Flat = true;
        switch (style.Panes)
        {
            case Panes.Works: WorksWindow(wide, high); break;
            case Panes.Shutters:
                Sash(wide, high);
                if (pitch > 3) Shutters(wide, high);
                break;
            case Panes.Arches: ArchedWindow(wide, high, balcony: y > GroundFloor && pitch > 3); break;
            case Panes.Cottage: CottageWindow(wide, high); break;
            case Panes.Bays when pitch > 4 && y > 2: BayWindow(wide, high); break;
            default: Sash(wide, high); break;
        }
    }

    /// <summary>One pane: whole, with somebody's lamp behind it, or broken.</summary>
    void Glazing(float x, float y, float wide, float high, float z, float lit = .12f, float broken = .12f)
    {
        float luck = kit.Random.NextSingle();
        if (luck < lit) kit.Ink(Candle, Surface.Lamplit);
        else if (luck < lit + broken) kit.Ink(Dark);
        else kit.Ink(kit.Pick(Glass, 0x46616B, Glass), Surface.Glass);
        kit.Face(new(x, y, 9), Pane(x, y, wide, high, z));
    }

    void Sash(float wide, float high)
    {
        const float frame = .16f;
        int color = kit.Pick(0xD9CFBB, 0xCFC4AE);
        kit.Ink(color).Box(0, -frame, -.06f, wide + frame * 3, frame, .42f, .03f).Box(0, high, -.05f, wide + frame * 2, frame * 1.3f, .3f, .03f, bottom: true);
        foreach (int side in sides) kit.Box(side * (wide + frame) / 2, 0, -.04f, frame, high, .22f);
        if (kit.Chance(.14f))
        {
            Boarded(wide, high);
            return;
        }
        Glazing(0, 0, wide, high, -.01f);
        kit.Ink(color).Box(0, 0, -.03f, .09f, high, .1f).Box(0, high * .55f, -.03f, wide, .09f, .1f);
        if (kit.Chance(.3f)) kit.Ink(0xB9A58C, Surface.Smooth).Face(new(0, 0, 9), Pane(-wide * .3f, .02f, wide * .34f, high - .04f, -.02f));
    }

    void Boarded(float wide, float high)
    {
        kit.Ink(0x23292D).Face(new(0, 0, 9), Pane(0, 0, wide, high, -.01f));
        kit.Vary = .12f;
        for (int i = 0; i < 4; i++)
        {
            float tilt = kit.Range(-.18f, .18f), y = high * (.12f + .25f * i);
            kit.Ink(Props.Wood, Surface.Worn).Bar(new(-wide * .62f, y - tilt, -.14f), new(wide * .62f, y + tilt, -.14f), .08f, .36f);
        }
        kit.Vary = .05f;
    }

    void Shutters(float wide, float high)
    {
        int color = kit.Pick(style.ShopFronts);
        foreach (int side in sides)
        {
            if (kit.Chance(.14f)) continue;
            // now and then one hangs by its upper hinge
            using (kit.At(side * (wide / 2 + .48f), 0, -.1f, roll: kit.Chance(.1f) ? side * 9 : 0))
            {
                kit.Ink(color, Surface.Smooth).Box(0, -.05f, 0, .72f, high + .1f, .12f);
                for (int i = 0; i < 5; i++) kit.Ink(color, Surface.Smooth).Face(new(0, 0, 9), Pane(0, .15f + i * high / 5.2f, .54f, .24f, -.09f));
            }
        }
        if (kit.Chance(.33f))
            using (kit.At(0, -.1f, -.25f)) kit.FlowerBox(wide);
    }

    void WorksWindow(float wide, float high)
    {
        kit.Ink(0x4A4E4E).Box(0, 0, -.03f, wide * 1.25f, high, .2f);
        float lit = kit.Chance(.12f) ? .9f : 0;
        for (int i = 0; i < 9; i++) Glazing((i % 3 - 1) * wide * .4f, .08f + i / 3 * high / 3, wide * .36f, high / 3 - .12f, -.14f, lit, .2f);
        kit.Ink(style.Brick, Surface.Worn).Box(0, high, -.05f, wide * 1.4f, .3f, .3f);
        kit.Ink(0xA39A88).Box(0, -.2f, -.08f, wide * 1.4f, .2f, .4f);
    }

    /// <summary>A round top under a stone arch, and an iron balcony here and there.</summary>
    void ArchedWindow(float wide, float high, bool balcony)
    {
        float spring = high * .72f;
        kit.Ink(trim).Box(0, -.16f, -.06f, wide + .5f, .16f, .42f, .03f);
        foreach (int side in sides) kit.Box(side * (wide / 2 + .11f), 0, -.05f, .22f, spring, .26f);
        if (kit.Chance(.12f)) kit.Ink(Dark);
        else if (kit.Chance(.14f)) kit.Ink(Candle, Surface.Lamplit);
        else kit.Ink(Glass, Surface.Glass);
        Span<Vector3> pane = stackalloc Vector3[9];
        (pane[0], pane[1]) = (new(-wide / 2, 0, -.02f), new(wide / 2, 0, -.02f));
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 6);
            pane[2 + i] = new(cos * wide / 2, spring + sin * wide * .42f, -.02f);
        }
        kit.Face(new(0, 1, 9), pane);
        kit.Ink(trim);
        for (int i = 2; i < 8; i++) kit.Bar((pane[i] * 1.06f) with { Z = -.1f }, (pane[i + 1] * 1.06f) with { Z = -.1f }, .24f, .24f);
        kit.Ink(0xD9CFBB).Box(0, 0, -.05f, .09f, spring + wide * .4f, .08f).Box(0, spring * .9f, -.05f, wide, .09f, .08f);
        if (!balcony || !kit.Chance(.35f)) return;
        kit.Flat = false;
        kit.Ink(trim).Box(0, -.4f, -.5f, wide + 1, .22f, 1, .04f, bottom: true);
        kit.Ink(0x3E4446, Surface.Smooth).Bar(new(-wide / 2 - .45f, .75f, -.95f), new(wide / 2 + .45f, .75f, -.95f), .09f);
        for (int i = 0; i < 8; i++) kit.Box((i - 3.5f) * (wide + .8f) / 7.5f, -.18f, -.95f, .07f, .95f, .07f);
        if (kit.Chance(.5f)) using (kit.At(0, -.15f, -.35f)) kit.FlowerBox(wide * .8f);
    }

    /// <summary>Broad white frames and small panes.</summary>
    void CottageWindow(float wide, float high)
    {
        high *= .82f;
        kit.Ink(0xE2DCCC, Surface.Worn).Box(0, -.12f, -.06f, wide + .5f, high + .3f, .2f, .03f);
        bool boarded = kit.Chance(.12f);
        if (boarded)
        {
            Boarded(wide, high);
            return;
        }
        Glazing(0, .05f, wide - .1f, high - .1f, -.18f);
        kit.Ink(0xE2DCCC, Surface.Worn).Box(0, 0, -.17f, .1f, high, .08f)
            .Box(0, high * .33f, -.17f, wide, .08f, .08f).Box(0, high * .66f, -.17f, wide, .08f, .08f);
        if (kit.Chance(.25f)) using (kit.At(0, -.2f, -.15f)) kit.FlowerBox(wide);
    }

    /// <summary>A glazed box before the wall.</summary>
    void BayWindow(float wide, float high)
    {
        float front = wide * .72f, back = wide * 1.15f, edge = .95f;
        kit.Flat = false;
        kit.Ink(trim).Prism(-.75f, .75f, new(-back, 0), new(-front, -edge), new(front, -edge), new(back, 0));
        kit.Ink(0xD9CFBB).Prism(0, high, new(-back + .12f, 0), new(-front + .05f, -edge + .1f), new(front - .05f, -edge + .1f), new(back - .12f, 0));
        kit.Ink(kit.Pick(style.Roofs))
            .Prism(high, .25f, new(-back - .1f, 0), new(-front - .05f, -edge - .12f), new(front + .05f, -edge - .12f), new(back + .1f, 0));
        kit.Flat = true;
        float lit = kit.Chance(.2f) ? 1 : 0;
        foreach (int side in sides) Glazing(side * front * .48f, .15f, front * .82f, high - .3f, -edge + .06f, lit, .1f);
        var corner = new Vector3(-front + .02f, .15f, -edge + .1f);
        var wallEnd = new Vector3(-back + .2f, .15f, -.08f);
        kit.Ink(lit > 0 ? Candle : Glass, lit > 0 ? Surface.Lamplit : Surface.Glass);
        foreach (int side in sides)
        {
            Vector3 a = Vector3.Lerp(corner, wallEnd, .12f), b = Vector3.Lerp(corner, wallEnd, .88f), outwards = new Vector3(-.05f, 0, -.04f);
            Vector3 flip = new(-side, 1, 1), up = new(0, high - .3f, 0);
            kit.Face(new(0, 1, .5f), (a + outwards) * flip, (b + outwards) * flip, (b + up + outwards) * flip, (a + up + outwards) * flip);
        }
    }

    /// <summary>An office floor: one long band of glass between slabs, with blinds and missing panes.</summary>
    void Band(float length, float y, float high)
    {
        using var here = kit.At(0, y, 0);
        kit.Flat = true;
        int count = Math.Max(2, (int)(length / 1.75f));
        float pitch = (length - .8f) / count;
        kit.Ink(0x39444A).Face(new(0, 0, 9), Pane(length / 2, 0, length - .8f, high, -.02f));
        for (int i = 0; i < count; i++)
        {
            float x = .4f + (i + .5f) * pitch;
            Glazing(x, .06f, pitch - .12f, high - .12f, -.05f, .045f, .11f);
            if (kit.Chance(.4f)) kit.Ink(0xC6BEAA, Surface.Smooth).Face(new(x, 0, 9), Pane(x, high * kit.Range(.3f, .75f), pitch - .16f, high * .2f, -.07f));
        }
        kit.Ink(0xBDB6A6).Box(length / 2, -.25f, -.2f, length, .25f, .5f).Box(length / 2, high, -.12f, length, .2f, .35f);
        kit.Ink(0x8E9490, Surface.Smooth);
        for (int i = 0; i <= count; i += 3) kit.Box(.4f + i * pitch, 0, -.12f, .16f, high, .26f);
    }

    /// <summary>Tall panes between white fins.</summary>
    void Strips(float length, float y, float high)
    {
        using var here = kit.At(0, y, 0);
        int count = Math.Max(2, (int)(length / 2.1f));
        float pitch = length / count;
        for (int i = 0; i < count; i++)
        {
            kit.Flat = true;
            Glazing((i + .5f) * pitch, .1f, pitch * .5f, high - .2f, -.03f, .08f, .08f);
            kit.Ink(0x7FA8A4, Surface.Smooth).Face(new(0, 0, 9), Pane((i + .5f) * pitch, .1f, pitch * .5f, .5f, -.05f));
            kit.Flat = false;
            kit.Ink(trim).Box(i * pitch + .12f, 0, -.25f, .24f, high, .6f, bottom: true);
        }
    }

    static readonly int[] sides = [-1, 1];
}
