namespace Tallowmark.Bench;

/// <summary>A small street corner for looking at the renderer: pavement, road, a house, a car, lamps, trees.</summary>
static class Street
{
    const int Leaf = 0x6E8A3C, LightLeaf = 0xA3AE4C, DarkLeaf = 0x4C6B3A, Steel = 0x4E5A58;

    public static SceneObject Corner(bool lampsOn)
    {
        var street = Kit.Node("Street", Shown("Ground", Ground), Shown("Car", Car).At(7, -.2f, -1.5f).Turned(82), Shown("Wreck", Car).At(-9, -.2f, 1.6f).Turned(-70));
        street.Holding(Shown("House", House).At(3, 0, 16.5f), Shown("Shop", House).At(36, 0, 17), Shown("Yard", Trees));
        foreach (var (x, z, yaw) in new[] { (-8f, 5.8f, 0f), (12f, 5.8f, 0f), (2f, -6f, 180f) })
        {
            var post = Shown("Lamp", LampPost).At(x, .03f, z).Turned(yaw);
            street.Holding(post);
            if (lampsOn) post.Holding(LampLight());
        }
        return street;
    }

    public static SceneObject LampLight() =>
        Kit.Node("Light").At(0, 7.3f, -1.7f).With<Light>(light => (light.Range, light.Color, light.Intensity) = (13.5f, Color.Hex("FFD08A"), 2.05f));

    public static SceneObject Shown(string name, Action<MeshKit> shape) =>
        Kit.Node(name).With<Renderer>(renderer => renderer.Mesh = Mesh.Make(shape, seed: 3));

    static void Ground(MeshKit kit)
    {
        kit.Flat = true;
        kit.Ink(0x6B6A6A).Prism(-.6f, .4f, new(-60, -5), new(60, -5), new(60, 5), new(-60, 5));
        for (int i = -14; i < 14; i++) kit.Ink(0xCFC9BA, Surface.Paint).Box(i * 4 + 1, -.2f, 0, 1.9f, .02f, .24f);
        for (int i = 0; i < 14; i++) kit.Ink(kit.Pick(0x5B5B5D, 0x767472)).Patch(kit.Range(-30, 30), -.18f, kit.Range(-4, 4), kit.Range(.8f, 2.2f), kit.Range(.6f, 1.4f));
        foreach (int side in new[] { -1, 1 })
        {
            kit.Vary = .05f;
            kit.Ink(0xC2BAA9);
            for (int i = -30; i < 30; i++) kit.Ink(0xC2BAA9).Box(i * 2 + 1, -.3f, side * 5.2f, 1.96f, .36f, .4f);
            kit.Ink(0x77705F).Prism(-.3f, .3f, new(-60, side * 8.2f - 2.8f), new(60, side * 8.2f - 2.8f), new(60, side * 8.2f + 2.8f), new(-60, side * 8.2f + 2.8f));
            kit.Vary = .08f;
            for (int x = -36; x < 36; x++)
                for (int z = 0; z < 3; z++)
                    kit.Ink(0xA9A294).Box((x + .5f) * 5 / 3, 0, side * (6.3f + z * 1.8f), 1.62f, .03f, 1.75f);
            kit.Ink(0x6F6A44).Prism(-.3f, .29f, new(-60, side * 35f - 24), new(60, side * 35f - 24), new(60, side * 35f + 24), new(-60, side * 35f + 24));
        }
        kit.Vary = .08f;
        kit.Scatter(130, -35, -12, 35, 12, (x, z) => { if (MathF.Abs(MathF.Abs(z) - 5) < .6f || MathF.Abs(z) > 11) Grass(kit, x, z); });
        kit.Ink(0x55211C, Surface.Smooth).Patch(2, -.17f, -2, .5f, .3f);
        kit.Flat = false;
    }

    static void Grass(MeshKit kit, float x, float z)
    {
        for (int i = 0; i < 3; i++) kit.Ink(kit.Pick(Leaf, LightLeaf, 0x8C9443, DarkLeaf), Surface.Leaf).Tuft(x + kit.Range(-.4f, .4f), -.1f, z + kit.Range(-.3f, .3f), kit.Range(.4f, .8f));
    }

    public static void LampPost(MeshKit kit)
    {
        kit.Ink(Steel, Surface.Smooth).Lathe(0, 0, 0, 8, (.3f, 0), (.28f, .5f), (.12f, .6f), (.09f, 7.4f));
        kit.Tube(.07f, 5, new(0, 7.4f, 0), new(0, 7.8f, -.6f), new(0, 7.75f, -1.4f));
        kit.Box(0, 7.6f, -1.7f, .5f, .16f, .9f, .04f, bottom: true);
        kit.Ink(0xFFD08A, Surface.Glow).Box(0, 7.55f, -1.7f, .36f, .05f, .7f, bottom: true);
    }

    static void Trees(MeshKit kit)
    {
        foreach (var (x, z, height) in new[] { (-14f, 14f, 8.5f), (-22f, 9.5f, 7.5f), (14f, 9.3f, 7f), (-4f, -15f, 7f) }) Tree(kit, x, z, height);
        kit.Scatter(14, -30, 12, 6, 22, (x, z) =>
        {
            kit.Soft = .5f;
            kit.Ink(kit.Pick(Leaf, DarkLeaf), Surface.Leaf).Blob(new(x, .6f, z), new(kit.Range(.7f, 1.2f)));
            kit.Soft = 0;
        });
    }

    static void Tree(MeshKit kit, float x, float z, float height)
    {
        using var here = kit.At(x, 0, z, kit.Range(0, 360));
        kit.Ink(0x6E5843).Lathe(0, 0, 0, 7, (height * .075f, 0), (height * .045f, .5f), (height * .038f, height * .5f));
        kit.Soft = .55f;
        kit.Shade = p => .62f + .5f * Math.Clamp((p.Y - height * .45f) / (height * .55f), 0, 1);
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5 + kit.Range(-.3f, .3f));
            float away = i == 0 ? 0 : height * .21f, size = height * kit.Range(.17f, .23f);
            var middle = new Vector3(cos * away, i == 0 ? height * .83f : height * kit.Range(.58f, .72f), sin * away);
            kit.Ink(kit.Pick(Leaf, 0x7F9440, 0x5F7D3C), Surface.Leaf).Blob(middle, new(size * 1.1f, size * .85f, size * 1.1f), .13f);
        }
        kit.Soft = 0;
        kit.Shade = null;
    }

    static void House(MeshKit kit)
    {
        const float width = 15, depth = 10, storey = 4.6f;
        kit.Ink(0x97604A).Box(0, 0, 0, width, storey * 2, depth);
        kit.Ink(0xD8CBB2);
        foreach (float y in new[] { 0, storey, storey * 2 - .3f }) kit.Box(0, y, 0, width + .4f, .35f, depth + .4f, bottom: true);
        for (int floor = 0; floor < 2; floor++)
        {
            for (int i = -2; i <= 2; i++)
                if (floor > 0 || i != 0)
                    using (kit.At(i * 2.9f, floor * storey + 1.5f, -depth / 2)) Window(kit);
            for (int i = -1; i <= 1; i++)
                using (kit.At(-width / 2, floor * storey + 1.5f, i * 3.1f, yaw: 90)) Window(kit);
        }
        kit.Ink(0x3E6A70, Surface.Smooth).Box(0, 0, -depth / 2, 2, 3.6f, .3f);
        kit.Ink(0x6F7478, Surface.Worn).Gable(0, storey * 2, 0, width, 4, depth);
        for (int side = -1; side <= 1; side += 2)
            kit.Ink(0x97604A).Face(Vector3.Zero, new(side * width / 2, storey * 2, -depth / 2), new(side * width / 2, storey * 2, depth / 2), new(side * width / 2, storey * 2 + 4, 0));
    }

    static void Window(MeshKit kit)
    {
        kit.Ink(0xD9CFBB);
        kit.Box(0, -.16f, -.06f, 2.2f, .16f, .42f);
        kit.Box(0, 2.4f, -.05f, 2.0f, .2f, .3f, bottom: true);
        foreach (int side in new[] { -1, 1 }) kit.Box(side * .93f, 0, -.04f, .16f, 2.4f, .22f);
        kit.Ink(0x3F5661, Surface.Glass).Box(0, 0, .02f, 1.7f, 2.4f, .06f);
        kit.Ink(0xD9CFBB).Box(0, 0, -.03f, .09f, 2.4f, .1f).Box(0, 1.3f, -.03f, 1.7f, .09f, .1f);
    }

    public static void Car(MeshKit kit)
    {
        int paint = kit.Pick(0x7C9296, 0xB8A27A, 0x8A5148);
        kit.Ink(paint, Surface.Smooth).Box(0, .55f, 0, 3, .85f, 7.2f, .12f, .96f, .98f, bottom: true);
        kit.Ink(0x3F5661, Surface.Glass).Box(0, 1.4f, -.3f, 2.7f, .8f, 3.9f, topX: .82f, topZ: .66f);
        kit.Ink(paint, Surface.Smooth).Box(0, 2.15f, -.3f, 2.26f, .12f, 2.66f, .05f);
        foreach (int x in new[] { -1, 1 })
            foreach (float z in new[] { -2.3f, 2.3f })
                using (kit.At(x * 1.3f, .55f, z, roll: 90))
                {
                    kit.Ink(0x2B2C2E, Surface.Smooth).Lathe(0, -.2f, 0, 10, (.55f, 0), (.55f, .42f));
                    kit.Ink(0xA8A9A4, Surface.Smooth).Lathe(0, -.22f, 0, 8, (.3f, 0), (.3f, .46f));
                }
        kit.Ink(0xB7B4A8, Surface.Smooth).Box(0, .55f, 3.62f, 2.9f, .25f, .16f, bottom: true).Box(0, .55f, -3.62f, 2.9f, .25f, .16f, bottom: true);
        kit.Ink(0xF2E6C0, Surface.Smooth);
        foreach (int x in new[] { -1, 1 }) kit.Box(x * 1.1f, .95f, 3.58f, .5f, .28f, .08f, bottom: true);
    }
}
