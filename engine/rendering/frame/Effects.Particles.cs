namespace Wick;

/// <summary>How each look of a particle is drawn. Those with a shape are made of facets, as everything else in the world is.</summary>
sealed partial class Effects
{
    readonly record struct Facet(Vector3 A, Vector3 B, Vector3 C, Vector3 Light);

    // Where the light comes from in the picture: the sun stands to the left of the camera.
    static readonly Vector3 sunny = Vector3.Normalize(-Camera.ViewRight * .5f + Camera.ViewUp * .8f + Camera.Eye * .35f);

    /// <summary>Balls as the camera sees them, in several turns: small ones with few facets, large ones with many.</summary>
    static readonly Facet[][] small = [.. Enumerable.Range(1, 8).Select(seed => Ball(seed, 0))], large = [.. Enumerable.Range(1, 8).Select(seed => Ball(seed, 1))];

    static Facet[] Ball(int seed, int detail)
    {
        var mesh = Mesh.Make(kit => kit.Blob(default, Vector3.One, .09f, detail), seed);
        var facets = new List<Facet>();
        for (int i = 0; i < mesh.Indices.Length; i += 3)
        {
            var (a, b, c) = (Corner(i), Corner(i + 1), Corner(i + 2));
            var normal = Vector3.Normalize(a + b + c);
            if (Vector3.Dot(normal, Camera.Eye) > -.05f) facets.Add(new(a, b, c, new Vector3(Light(a), Light(b), Light(c)) * .65f + new Vector3(Light(normal) * .35f)));
        }
        return [.. facets];

        Vector3 Corner(int i) => mesh.Vertices[mesh.Indices[i]].Position;

        // bright above, hardly dark below: smoke lets light through
        static float Light(Vector3 way) => .92f + .17f * Vector3.Dot(Vector3.Normalize(way), sunny);
    }

    void Add(Particles particles)
    {
        var tint = Color.White;
        if (particles.Object.Get<Renderer>() is { } picture)
        {
            if (!picture.Enabled) return;
            tint = picture.Tint;
        }
        foreach (ref readonly var grain in particles.Living)
        {
            if (!Near(grain.Place)) continue;
            float t = grain.Age / grain.Life, size = grain.Size * (1 + (particles.Growth - 1) * t) / 2;
            var color = Color.Lerp(grain.Color, particles.EndColor ?? grain.Color.Fade(0), t) * tint;
            switch (particles.Look)
            {
                case ParticleLook.Glow:
                    SoftDisc(grain.Place, size, Glow(color));
                    break;
                case ParticleLook.Cloud:
                    // it fades in: a cloud that pops up whole looks like a ball
                    SoftDisc(grain.Place, size, Paint(color.Fade(color.A * MathF.Min(1, t * 6)), daylight));
                    break;
                case ParticleLook.Streak:
                    // drops shine in lightning
                    color = color.Fade(color.A * (1 + 3 * Ui.Flash));
                    Strip(grain.Place, grain.Place - grain.Speed * .035f, size * 2, Glow(color), Glow(color.Fade(color.A * .3f)));
                    break;
                case ParticleLook.Chip:
                    Splinter(grain, size, color.Fade(MathF.Min(1, color.A * 4)));
                    break;
                case ParticleLook.Puff:
                    Puff(grain, particles.Growth, particles.Burns ? 1 : MathF.Max(daylight, .5f),
                        Color.Lerp(grain.Color, particles.EndColor ?? grain.Color, t).Fade(grain.Color.A) * tint, t);
                    break;
                case ParticleLook.Flash:
                    Flash(grain, t);
                    break;
            }
        }
    }

    void Puff(in Particles.Grain grain, float growth, float light, Color color, float t)
    {
        float swell = 1 - MathF.Pow(1 - MathF.Min(1, t / .5f), 2), shrink = t < .4f ? 1 : 1 - .95f * MathF.Pow((t - .4f) / .6f, 1.6f);
        float radius = grain.Size / 2 * (1 + (growth - 1) * swell) * shrink;
        color = color.Fade(color.A * MathF.Min(.94f, (1 - t) * 5));
        var at = grain.Place + Camera.Eye * radius;
        foreach (ref readonly var facet in (radius > .28f ? large : small)[(int)(grain.Life * 997) & 7].AsSpan())
        {
            if (count > Most - 3) return;
            Point(at + facet.A * radius, 0, 0, Solid, Paint(color, light * facet.Light.X));
            Point(at + facet.B * radius, 0, 0, Solid, Paint(color, light * facet.Light.Y));
            Point(at + facet.C * radius, 0, 0, Solid, Paint(color, light * facet.Light.Z));
        }
    }

    /// <summary>Bent along its middle, so that it glitters as it tumbles; many small ones, few large.</summary>
    void Splinter(in Particles.Grain grain, float size, Color color)
    {
        float odd = grain.Life * 611 % 1;
        size *= .7f + 1.5f * odd * odd * odd;
        var (sin, cos) = MathF.SinCos(grain.Life * 50 + grain.Age * 9);
        var (along, across) = ((right * cos + up * sin) * size * (1.1f + odd), (up * cos - right * sin) * size * .75f);
        // at night most of it is seen in the light of a torch
        float light = MathF.Max(daylight, .6f), glint = .2f * MathF.Sin(grain.Age * 23 + odd * 9);
        Triangle(grain.Place - along, grain.Place + along * .8f, grain.Place + across, Paint(color, light * (1.12f + glint)));
        Triangle(grain.Place - along, grain.Place + along * .8f, grain.Place - across * .8f, Paint(color, light * (.74f - glint)));
    }

    // Angle and length of the tongues of a muzzle's fire.
    static readonly (float Angle, float Length)[] tongues = [(0, 1), (36, .56f), (78, .4f), (130, .2f), (180, .14f), (230, .2f), (282, .4f), (324, .56f)];

    void Flash(in Particles.Grain grain, float t)
    {
        var way = Vector3.Normalize(grain.Speed);
        var along = way - Camera.Eye * Vector3.Dot(way, Camera.Eye);
        float seen = along.Length();
        along = seen > .05f ? along / seen : up;
        var across = Vector3.Cross(along, Camera.Eye);
        float length = grain.Size * (1 - .35f * t), middle = .1f * length, luck = grain.Life * 9000;
        var at = grain.Place + Camera.Eye * .4f;
        Star(1, new(.97f, .5f, .1f));
        Star(.74f, new(1, .8f, .28f));
        Star(.5f, new(1, .98f, .88f));

        void Star(float part, Color color)
        {
            uint paint = Paint(color, 1);
            var centre = at + along * middle;
            for (int i = 0; i < tongues.Length; i++)
            {
                var (angle, reach) = tongues[i];
                float before = (angle + tongues[(i + tongues.Length - 1) % tongues.Length].Angle - (i == 0 ? 360 : 0)) / 2,
                    after = (angle + tongues[(i + 1) % tongues.Length].Angle + (i == tongues.Length - 1 ? 360 : 0)) / 2;
                float odd = 1 + .35f * MathF.Sin(luck + i * 2.4f);
                var tip = Out(angle, reach * odd);
                Triangle(centre, Out(before, .17f), tip, paint);
                Triangle(centre, tip, Out(after, .17f), paint);
            }

            Vector3 Out(float degrees, float reach)
            {
                var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
                return centre + (along * (cos * (.5f + .5f * seen)) + across * sin) * (reach * length * part);
            }
        }
    }

    void Triangle(Vector3 a, Vector3 b, Vector3 c, uint color)
    {
        if (count > Most - 3) return;
        Point(a, 0, 0, Solid, color);
        Point(b, 0, 0, Solid, color);
        Point(c, 0, 0, Solid, color);
    }
}
