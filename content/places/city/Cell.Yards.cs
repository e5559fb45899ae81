namespace Tallowmark.Content;

/// <summary>What lies behind the houses: small houses, courts, stories, trees, grass, in this order, each where there is room.</summary>
sealed partial class Cell
{
    void Behind(View view)
    {
        BackHouses(view);
        if (District.Court == Court.CarPark) ParkedCars();
        else if (District.Court != Court.Gravel)
            for (int i = 0; i < 2; i++) Somewhere(26, 26, 42, 42, 8, Terrace);
        for (int i = 0; i < 2; i++) Somewhere(16, 16, 44, 44, 9, CommonGround, 16);
        if (Random.Chance(.4f)) Somewhere(13, 13, 46, 46, 5.6f, FirePlace);
        if (Random.Chance(.2f)) Somewhere(16, 16, 46, 46, 5, () => BadAir(BadAirSometimes));
        for (int i = 0; i < 7; i++) Somewhere(12, 12, 48, 48, 5.6f, Trace, 8);
        Grow(11.6f, 11.6f, District.Court == Court.CarPark ? 2 : 6);
        Fences();
    }

    /// <summary>Where the neighbours met.</summary>
    void CommonGround()
    {
        if (!LeavesWays(9, 9)) return;
        Reserve(8.6f, 8.6f);
        switch (District.Court)
        {
            case Court.Gardens: Stand(Layer.Prop, kit => kit.Field()); break;
            case Court.Gravel: Stand(Layer.Prop, kit => kit.PipeStack()); break;
            case Court.Paved when Random.Chance(.5f): Stand(Layer.Prop, kit => kit.Playground()); break;
            default: Stand(Layer.Prop, kit => kit.BallCourt()); break;
        }
    }

    void BackHouses(View view)
    {
        for (int i = 0; i < 9; i++)
        {
            float width = Random.Range(6, 11), depth = Random.Range(5.5f, 10), x = Random.Range(22.5f, 48 - width), z = Random.Range(24, 48 - depth);
            if (view == View.WestFront) (x, z, width, depth) = (z, x, depth, width);
            using (At(x + width / 2, z + depth / 2))
                if (!IsFree(width + 2.8f, depth + 2.8f) || !LeavesWays(width, depth)) continue;
            PlaceHouse(x, z, width, depth, Random.Next(1, Math.Min(3, District.High + 1)), Fronts.None, shop: false);
        }
    }

    void ParkedCars()
    {
        for (int i = 0; i < 10; i++)
            Somewhere(13, 13, 46, 46, 7.8f, () =>
            {
                Draw(kit =>
                {
                    kit.Flat = true;
                    foreach (int side in new[] { -1, 1 }) kit.Ink(0xD9D3C2, Surface.Paint).Box(side * 1.85f, 0, 0, .15f, .03f, 7.2f);
                });
                if (Random.Chance(.75f))
                    using (At(0, 0, Random.Pick(0, 180) + Random.Range(-5, 5))) Car();
            }, 5);
    }

    /// <summary>A paved place, and what was left on it.</summary>
    void Terrace()
    {
        Pave(-3.6f, -3.6f, 3.6f, 3.6f, [District.Yard + 0x080808], 1.8f);
        Trace();
    }

    /// <summary>Chairs round a drum. Now and then somebody has been here, and it still burns.</summary>
    public void FirePlace()
    {
        if (!TryStand(Layer.Usable, Traces.RoundTheFire)) return;
        using (At(0, 0, 0, 1.1f)) lights.Add(Posed("Camp")
            .With<Light>(light => (light.Range, light.Color, light.Enabled) = (10, Color.Hex("C8703A"), false))
            .With<csFire>().Holding(Flames.Fire(.6f)));
    }

    /// <summary>Drums that leak: on dry days one had better walk round them.</summary>
    public void BadAir(string often)
    {
        if (!TryStand(Layer.Usable, kit => kit.LeakingDrums())) return;
        lights.Add(Posed(often).Holding(Flames.Virus()).With<csVirus>());
    }

    /// <summary>Somebody was here, and may have left something.</summary>
    public void Trace()
    {
        using var turned = At(0, 0, Random.Pick(0, 90, 180, 270) + Random.Range(-12, 12));
        var trace = Random.Pick(Traces.All);
        if (!TryStand(Layer.Usable, trace.Shape)) return;
        if (trace.Candle > 0) Light(Sometimes, csLight.Obj.Candle, trace.Candle, 6.5f, 1, "FFB868");
        using (At(-2.6f, -2.6f, Random.Range(0, 360)))
        {
            if (Random.Chance(.5f)) Container();
            else if (IsFree(2, 2)) LyingThing();
        }
    }

    void LyingThing()
    {
        Keep(0, 0, .8f);
        Find(Random.Pick(csGenGizmo.ItemType.Drop, csGenGizmo.ItemType.Drop,
            csGenGizmo.ItemType.Drop, csGenGizmo.ItemType.Weapone, csGenGizmo.ItemType.Costume));
    }

    public void Litter(int count, float fromX, float fromZ, float toX, float toZ) => Draw(kit => kit.Scatter(count, fromX, fromZ, toX, toZ, (x, z) =>
    {
        using (kit.At(x, .02f, z)) kit.Litter();
    }));

    /// <summary>In pieces of a few lengths, with gaps that one walks through.</summary>
    void Fences()
    {
        Run(48.1f, 49);
        if (District.Court != Court.CarPark) Run(24.2f, 47);

        void Run(float z, float end)
        {
            int left = Random.Next(1, 5);
            for (float x = 13.3f; x < end; x += 3)
                using (At(x, z))
                    if (left-- > 0) TryStand(Layer.Wall, kit => kit.Fence());
                    else left = Random.Next(2, 6);
        }
    }
}
