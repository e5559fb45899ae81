namespace Wick;

/// <summary>
/// The lights that stand still are part of the kept picture, at the strength they have on average; what flickers and what
/// moves shows among the effects. Each tile takes the nearest eight, so that none ever pops into a picture.
/// </summary>
sealed class Lamps
{
    public const int Most = 8;

    readonly List<(Vector3 At, float Range, Vector3 Color)> lit = [];

    // half a tile, and the lamp's height over what it lights
    const float Margin = 6;

    /// <summary>Takes note of those that are on now, in the place with this floor.</summary>
    public void Read(float floor)
    {
        lit.Clear();
        foreach (var light in Light.All)
            if (light.Kind == LightKind.Point && !light.Fleeting && light.Kept > .01f && Place.FloorOf(light.Object.Position.Y) == floor)
                lit.Add((light.Object.Position, light.Range, light.Radiance(light.Kept)));
    }

    /// <summary>
    /// Fills places (with their reach) and colours with the lamps that count most for what one sees at a point: roofs and
    /// walls before it, too. The rest is dark. Returns their number.
    /// </summary>
    public int Nearest(Vector3 point, Vector3 origin, Span<Vector4> places, Span<Vector3> colors)
    {
        Span<float> distances = stackalloc float[Most];
        int count = 0;
        foreach (var (at, range, color) in lit)
        {
            // from the line of sight, against the lamp's reach
            float right = Vector3.Dot(at - point, Camera.ViewRight), up = Vector3.Dot(at - point, Camera.ViewUp), reach = range + Margin;
            float far = (right * right + up * up) / (reach * reach);
            if (far > 1) continue;

            int i = count < Most ? count++ : Most;
            while (i > 0 && distances[i - 1] > far)
            {
                if (i < Most) (distances[i], places[i], colors[i]) = (distances[i - 1], places[i - 1], colors[i - 1]);
                i--;
            }
            if (i < Most) (distances[i], places[i], colors[i]) = (far, new(at - origin, range), color);
        }
        return count;
    }
}
