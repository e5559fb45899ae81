using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>Stains on the ground: 1 to 3 red, 4 to 6 in the green of spitters.</summary>
static class Blood
{
    static readonly Shelf stains = Shelf.Drawn(number => number is >= 1 and <= 6 ? kit => Stain(kit, number <= 3 ? 0x4A1613 : 0x5E7A2A, (number - 1) % 3) : null);

    [Template("Prefab/Other/Blood_{n}")]
    static SceneObject? Make(int number)
    {
        if (stains[number] is not { } mesh) return null;
        bool pool = number % 3 == 1;
        return Node("", Node("Obj").At(0, .04f).With<Renderer>(r => r.Mesh = mesh).With<Spreading>(s => s.Seconds = pool ? 2.5f : .25f));
    }

    /// <param name="kind">A pool, a splash in one direction, scattered drops.</param>
    static void Stain(MeshKit kit, int color, int kind)
    {
        kit.Flat = true;
        kit.Smooth(color);
        switch (kind)
        {
            case 0:
                kit.Patch(0, 0, 0, .8f, .62f, 14, .3f);
                break;
            case 1:
                kit.Patch(0, 0, 0, .4f, .55f, 12, .35f).Patch(.1f, .002f, .7f, .16f, .3f, 9, .3f);
                break;
            default:
                kit.Patch(0, 0, 0, .34f, .3f, 10, .3f);
                break;
        }
        for (int drop = 0; drop < 5 + kind * 3; drop++)
        {
            var (sin, cos) = MathF.SinCos(kit.Range(0, MathF.Tau));
            float away = kit.Range(.55f, 1), size = kit.Range(.05f, .14f);
            kit.Smooth(color).Patch(cos * away, .003f, sin * away, size, size * kit.Range(.7f, 1.3f), 7, .2f);
        }
    }
}
