namespace Wick;

/// <summary>
/// The lights that stand still are part of the kept picture, at the strength they have on average; what flickers and what
/// moves shows among the effects. Each tile takes the nearest eight, so that none ever pops into a picture.
/// </summary>
static class Lamps
{
    public const int Most = 8;

    // half a tile, and the lamp's height over what it lights
    const float Margin = 6;

    /// <summary>
    /// Fills places (with their reach) and colours with the lamps that count most for what one sees at a point: roofs and
    /// walls before it, too. The rest is dark. Returns their number.
    /// </summary>
    public static int Nearest(Vector3 point, Vector3 origin, Span<Vector4> places, Span<Vector3> colors)
    {
        Span<float> distances = stackalloc float[Most];
        int count = 0;
        foreach (var light in Light.All)
        {
            if (light.Kind != LightKind.Point || light.Fleeting || light.Kept <= .01f) continue;
            var at = light.Object.Position;
            if (Place.FloorOf(at.Y) != origin.Y) continue;
            // from the line of sight, against the lamp's reach
            float right = Vector3.Dot(at - point, Camera.ViewRight), up = Vector3.Dot(at - point, Camera.ViewUp), reach = light.Range + Margin;
            float far = (right * right + up * up) / (reach * reach);
            if (far > 1) continue;

            int i = count < Most ? count++ : Most;
            while (i > 0 && distances[i - 1] > far)
            {
                if (i < Most) (distances[i], places[i], colors[i]) = (distances[i - 1], places[i - 1], colors[i - 1]);
                i--;
            }
            if (i < Most) (distances[i], places[i], colors[i]) = (far, new(at - origin, light.Range), light.Radiance(light.Kept));
        }
        return count;
    }
}
