namespace Wick;

sealed partial class Effects
{
    static readonly Vector3 right = Camera.ViewRight, up = Camera.ViewUp;

    // what is farther from the middle of the picture can't be in it
    const float Sight = 40;

    Ambience hour;
    Vector3 focus;
    float daylight;

    /// <summary>Gathers all that is near the middle of the picture.</summary>
    public void Collect(Vector3 origin, Vector3 focus, in Ambience hour, List<Renderer> alone, Torch torch)
    {
        (this.origin, this.focus, this.hour) = (origin, focus, hour);
        count = 0;
        daylight = MathF.Max(1 - .72f * hour.Night, Ui.Flash);

        foreach (var renderer in alone)
            if (renderer.Skinned && Near(renderer.Object.Position))
                Quad(renderer.Object.Position + new Vector3(0, .05f, 0), new(.85f, 0, 0),
                    new(0, 0, .85f), Paint(Color.Black.Fade(.55f), 1));
        foreach (var light in Light.All)
        {
            Add(light);
            if (light.Kind == LightKind.Spot && light != torch.Source && Near(light.Object.Position)) AddLamp(light);
        }
        if (torch.On) Cone(torch.From, torch.Way, torch.Color * .0875f);
        below = count;
        foreach (var particles in Particles.All)
            if (particles.Count > 0) Add(particles);
        foreach (var line in LineStrip.All)
            for (int i = 1; i < line.Points.Length; i++)
                if (Near(line.Points[i]) || Near(line.Points[i - 1]))
                    Strip(line.Points[i - 1], line.Points[i], line.Width, Glow(line.Color), Glow(line.EndColor ?? line.Color));
        foreach (var trail in Trail.All) Add(trail);
        Upload();
    }

    void Cone(Vector3 from, Vector3 way, Vector3 color) =>
        Shaft(from, way, Vector3.Normalize(Vector3.Cross(way, Camera.Eye)), 13, 6.2f, 0, Glow(color * (.25f + .75f * hour.Night)));

    /// <summary>A lamp that throws no shadows: its cone in the air, and a pool of light where that meets the ground.</summary>
    void AddLamp(Light light)
    {
        Vector3 from = light.Object.Position, way = light.Object.Forward, color = light.Radiance(light.Intensity);
        Cone(from, way, color * .04f);
        SoftDisc(from, .5f, Glow(color * .2f));
        Vector3 ahead = Vector3.Normalize(way with { Y = 0 }), side = new(ahead.Z, 0, -ahead.X), pool = from + ahead * light.Range * .8f;
        Quad(pool with { Y = origin.Y + .12f }, side * light.Range * .45f, ahead * light.Range * .75f, Glow(color * (.09f * hour.Night)));
    }

    bool Near(Vector3 point) =>
        MathF.Abs(point.X - focus.X) < Sight && MathF.Abs(point.Z - focus.Z) < Sight && MathF.Abs(point.Y - focus.Y) < Place.Apart / 2;

    void Add(Light light)
    {
        var at = light.Object.Position;
        if (light.Kind != LightKind.Point || light.Object.Layer == Layer.Ui || !Near(at)) return;
        var color = light.Radiance(light.Intensity);

        // the kept picture knows only lamps that stand still: the others light the ground by a disc
        if (light.Fleeting)
        {
            float reach = light.Range * .7f, height = MathF.Max(0, at.Y - origin.Y);
            Quad(new(at.X, origin.Y + .12f, at.Z), new(reach, 0, 0), new(0, 0, reach), Glow(color * (.055f / (1 + height * .2f))));
        }
        if (!light.Halo) return;
        float inAir = .25f + .75f * MathF.Max(hour.Night, hour.Wet);
        SoftDisc(at + new Vector3(0, .35f, 0), light.Range * .24f, Glow(color * (.18f * inAir)));
        bool high = at.Y - origin.Y > 5;
        if (high && hour.Night > .5f) Shaft(at + new Vector3(0, .35f, 0), -Vector3.UnitY, right, 7.6f, 4.2f, .1f, Glow(color * (.083f * hour.Night)));
    }

    /// <summary>Drawn nearer to the eye, where it looks the same but no ground cuts off its lower half.</summary>
    void SoftDisc(Vector3 at, float radius, uint color) => Quad(at + Camera.Eye * radius, right * radius, up * radius, color);

    void Add(Trail trail)
    {
        var edges = trail.Edges;
        for (int i = 1; i < edges.Count; i++)
        {
            var (old, young) = (edges[i - 1], edges[i]);
            if (old.Strength > 0 || young.Strength > 0) Band(Inner(old), old.High, Inner(young), young.High, Fading(old), Fading(young));
        }

        float Age(Trail.Edge edge) => (float)((Time.Game - edge.Time) / Trail.Life);
        Vector3 Inner(Trail.Edge edge) => Vector3.Lerp(edge.Low, edge.High, .9f * Age(edge));
        uint Fading(Trail.Edge edge) => Glow(Color.White.Fade(.5f * edge.Strength * (1 - Age(edge))));
    }
}
