namespace Wick;

/// <summary>The shadows of people and of things that move: in the sun, and in the light of the torch.</summary>
public sealed partial class WorldPicture
{
    Matrix4x4 peopleView, torchView;

    /// <summary>People as the sun sees them, in every frame; all that the torch meets, in every second one.</summary>
    void DrawShadowMaps()
    {
        if (shownHour.LongShadows) DrawPeopleMap();
        bool byTorch = torch.On && (frame & 1) == 0;
        if (byTorch) DrawTorchMap();

        // The software driver takes a target for unfinished until its pass's place in a list is used again, and whoever reads
        // it waits for everything under way, up to 6 ms: these two use such places.
        if (shownHour.LongShadows) return;
        foreach (uint target in tiny) Gl.Into(target, 16, 16, clear: true);
    }

    void DrawPeopleMap()
    {
        var (x, y) = sunMaps.Shown.Corner(focus);
        int inside = (SunMaps.Size - SmallMap) / 2;
        peopleView = sunMaps.Shown.Plane.Window(x + inside, y + inside, SmallMap, SmallMap);
        Gl.Into(intoPeopleMap, SmallMap, SmallMap, clear: true);
        DrawStandIns(peopleView, default);
    }

    void DrawTorchMap()
    {
        var from = torch.From - origin;
        const float sight = 1.35f, near = .3f, far = 40;
        torchView = Matrix4x4.CreateLookAtLeftHanded(from, from + torch.Way, Vector3.UnitY) * Perspective(sight, near, far);
        Gl.Into(intoTorchMap, SmallMap, SmallMap, clear: true);
        if (!torch.Shadows) return;
        var flat = Vector2.Normalize(new(torch.Way.X, torch.Way.Z));
        painter.PaintCone(torchView, torch.From, flat, torch.Shape.Z * .85f);
        DrawStandIns(torchView, torch.From);
    }

    static Matrix4x4 Perspective(float sight, float near, float far)
    {
        float scale = 1 / MathF.Tan(sight / 2);
        return new(scale, 0, 0, 0, 0, scale, 0, 0, 0, 0, (far + near) / (far - near), 1, 0, 0, -2 * far * near / (far - near), 0);
    }

    /// <param name="carrier">Whoever stands there holds the light and throws no shadow.</param>
    void DrawStandIns(in Matrix4x4 lightView, Vector3 carrier)
    {
        personDepth.Use().Set("view", lightView);
        foreach (var renderer in scenery.Alone)
        {
            if (!renderer.Skinned || !InSight(renderer.Object.Position, 26)) continue;
            var apart = renderer.Object.Position - carrier;
            if (apart.X * apart.X + apart.Z * apart.Z < 2) continue;
            if (Pose(renderer)) personDepth.SetBones(pose);
            else continue;
            foreach (ref readonly var part in standIn.Seen) standIn.Draw(part);
        }

        thingDepth.Use();
        foreach (var renderer in scenery.Alone)
        {
            if (renderer.Skinned || renderer.Still != null || !Casts(renderer.Mesh) || !InSight(renderer.Object.Position, 26)) continue;
            thingDepth.Set("view", FromOrigin(renderer.Object.World) * lightView);
            var cut = scenery.Meshes.Borrow(renderer.Mesh);
            foreach (ref readonly var part in cut.Casting) cut.Draw(part);
        }
    }

    /// <summary>Small things in a hand are not worth a shadow, and signs over a head have none.</summary>
    static bool Casts(Mesh mesh) => mesh.CastFrom < mesh.Indices.Length && (mesh.Max - mesh.Min).LengthSquared() >= 1;

    /// <summary>Where somebody's shadow can fall: joints, or corners, thrown along the sun onto the ground.</summary>
    void AddShadow(Renderer renderer)
    {
        if (renderer.Still != null || !InSight(renderer.Object.Position, 30)) return;
        var way = shownHour.SunWay / shownHour.SunWay.Y;
        Octagon outline = new();
        if (renderer.Skinned)
        {
            if (!Pose(renderer)) return;
            foreach (ref readonly var bone in pose.AsSpan()) Throw(bone.Translation);
        }
        else
        {
            if (!Casts(renderer.Mesh)) return;
            var world = FromOrigin(renderer.Object.World);
            for (int i = 0; i < 8; i++) Throw(Vector3.Transform(CornerOf(renderer.Mesh, i), world));
        }
        areas.Add(outline);

        void Throw(Vector3 point) => Take(ref outline, point - way * (point.Y + .2f), .45f);
    }

    static Vector3 CornerOf(Mesh mesh, int i) => new(
        (i & 1) == 0 ? mesh.Min.X : mesh.Max.X, (i & 2) == 0 ? mesh.Min.Y : mesh.Max.Y, (i & 4) == 0 ? mesh.Min.Z : mesh.Max.Z);
}
