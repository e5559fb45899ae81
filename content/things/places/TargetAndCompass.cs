using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>What shows the player where he goes, what he aims at, and where the story waits.</summary>
static class TargetAndCompass
{
    /// <summary>Stands on the ground for a place to go to, and five units above a thing or a person.</summary>
    [Template("Prefab/Other/ActionIcon")]
    static SceneObject Action() => Node("",
        Node("Projector").At(0, 5).Turned(0, pitch: 90)
            .With<Projector>(p => (p.Size, p.Reach, p.Color) = (1.3f, 12, Color.Hex("FFE2A0", .8f))),
        Sign("Locator_Ani", Signs.Arrow, 1.6f), Sign("Search_Ani", Signs.Eye), Sign("Vending_Ani", Signs.Vending), Sign("Box_Ani", Signs.Box),
        Sign("Save_Ani", Signs.Save), Sign("GetItem_Ani", Signs.Hand), Sign("Target_Ani", Signs.Crosshair), Sign("Trade_Ani", Signs.Trade),
        Sign("Bed_Ani", Signs.Bed), Sign("Ad_Ani", Signs.Coin), Sign("Off_Ani", Signs.Power));

    static SceneObject Sign(string name, Action<MeshKit> shape, float height = 0) => Signs.Floating(name, shape, new(0, height, 0));

    /// <summary>Where a shot from behind the barricade will go.</summary>
    [Template("Prefab/Other/AimUIBoss")]
    static SceneObject Aim() => Node("", Signs.Floating("Aim", Signs.Crosshair, default).Sized(.8f));

    static readonly Mesh arrow = Mesh.Make(kit =>
    {
        (kit.Flat, kit.Vary) = (true, 0);
        kit.Glowing(0xFFD27A).Face(new(0, -1, 0), new(0, .03f, 5), new(.8f, .03f, 2.3f), new(0, .03f, 3));
        kit.Face(new(0, -1, 0), new(0, .03f, 5), new(0, .03f, 3), new(-.8f, .03f, 2.3f));
    });

    static readonly Mesh ring = Mesh.Make(kit =>
    {
        (kit.Flat, kit.Vary) = (true, 0);
        kit.Glowing(0xE9E2CC);
        const int marks = 32;
        for (int mark = 0; mark < marks; mark++)
            using (kit.At(0, .02f, 0, yaw: mark * 360f / marks))
                kit.Face(new(0, -1, 0), new(-.03f, 0, 1.5f), new(.03f, 0, 1.5f),
                    new(.03f, 0, mark % 8 == 0 ? 1.28f : 1.4f), new(-.03f, 0, mark % 8 == 0 ? 1.28f : 1.4f));
    });

    /// <summary>Round the player's feet: an arrow toward the mission, and how far it is.</summary>
    [Template("Prefab/Other/CompassIcon")]
    static SceneObject Compass() => Node("",
        Node("Image").At(0, .15f).With<Renderer>(r => (r.Mesh, r.Material, r.OnTop) = (arrow, new("Compass"), true)),
        Node("Image_Back").At(0, .15f).With<Renderer>(r => (r.Mesh, r.Material, r.OnTop) = (ring, new("CompassBack"), true)),
        Node("TextObj", Node("Text").At(0, .2f, -2.2f).With<Renderer>().With<TextMesh>(t => (t.Size, t.Color) = (.6f, Color.Hex("FFE9B8")))));
}
