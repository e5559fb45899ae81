using Raylib_cs;

namespace Wick;

/// <summary>A place in the atlas for the picture of one model.</summary>
sealed record ModelPicture(Atlas Atlas, int Round, int X, int Y, int Width, int Height)
{
    /// <summary>The look of the model that it shows; 0 before it is drawn.</summary>
    public int Shown { get; set; }

    public bool Fits(Atlas atlas, int width, int height) => Atlas == atlas && Round == atlas.Models.Round && Width == width && Height == height;
}

/// <summary>Takes the pictures of 3D models for the interface, at twice their size so that the edges come out smooth.</summary>
sealed class ModelPictures(Atlas atlas, AtlasRoom room)
{
    /// <summary>So many are drawn: a full page of new models is spread over a few frames.</summary>
    const int InOneFrame = 8;

    static readonly Pen copy = new();
    static ShaderProgram? program;
    static uint large, largeColor, largeDepth, vertexArray, vertexBuffer;
    static int side, vertexRoom;
    static Vertex[] vertices = [];

    uint target;
    int left;

    /// <summary>Goes up whenever all pictures are forgotten, for want of room.</summary>
    public int Round { get; private set; }

    public void BeginFrame() => left = InOneFrame;

    /// <summary>Null, named once in the log, for a picture that is larger than the whole strip.</summary>
    public ModelPicture? Take(int width, int height)
    {
        if (!room.Place(width, height, out int x, out int y))
        {
            // What was recorded still shows the old ones.
            Ui.Flush();
            room.Clear();
            Round++;
            if (!room.Place(width, height, out x, out y))
            {
                Log.Once($"a preview of {width} x {height} pixels is too large for the atlas");
                return null;
            }
        }
        return new(atlas, Round, x, y, width, height);
    }

    /// <summary>Draws a model that has changed, unless this frame has drawn enough of them. False as long as there is nothing to show.</summary>
    /// <param name="size">What is seen of the space round the holder, in the model's units.</param>
    public bool Draw(ModelPicture picture, List<Renderer> parts, SceneObject holder, Vector2 size)
    {
        int look = Look(parts, holder);
        if (look == picture.Shown || left <= 0 || !Matrix4x4.Invert(holder.World, out var toHolder)) return picture.Shown != 0;
        left--;

        int width = picture.Width * 2, height = picture.Height * 2;
        Begin(width, height);
        var turn = Matrix4x4.CreateFromQuaternion(holder.LocalRotation) * Preview.Tilt;
        foreach (var part in parts) DrawPart(part, toHolder * turn, Matrix4x4.CreateScale(2 / size.X, 2 / size.Y, 0.25f));
        Rlgl.DisableDepthTest();
        Keep(picture, width, height);
        picture.Shown = look;
        return true;
    }

    /// <summary>A number that changes with everything that one could see of the model; never 0.</summary>
    static int Look(List<Renderer> parts, SceneObject holder)
    {
        HashCode look = new();
        look.Add(holder.LocalRotation);
        foreach (var part in parts)
        {
            look.Add(part.Mesh);
            look.Add(part.Material);
            if (part.Skinned)
                foreach (ref readonly var bone in part.Pose(out _)) look.Add(bone);
            for (var at = part.Object; at != holder && at != null; at = at.Parent)
            {
                look.Add(at.LocalPosition);
                look.Add(at.LocalRotation);
                look.Add(at.LocalScale);
            }
        }
        int number = look.ToHashCode();
        return number == 0 ? 1 : number;
    }

    static void Begin(int width, int height)
    {
        if (Math.Max(width, height) > side)
        {
            if (side > 0) Gl.Free(large, largeColor, largeDepth);
            side = Math.Max(512, (Math.Max(width, height) + 255) / 256 * 256);
            (largeColor, largeDepth) = (Gl.Texture(side, side, smooth: true), Gl.Depth(side, side));
            large = Gl.Target(largeDepth, largeColor);
        }
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableColorBlend();
        Rlgl.EnableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.ClearColor(0, 0, 0, 0);
        Gl.Into(large, width, height, clear: true);
    }

    static unsafe void DrawPart(Renderer part, Matrix4x4 fromWorld, Matrix4x4 toPicture)
    {
        var mesh = part.Mesh;
        int count = mesh.SeenTo;
        if (count == 0) return;
        if (count > vertexRoom)
        {
            if (vertexRoom > 0) Gl.FreeStreamed(vertexArray, vertexBuffer);
            vertexRoom = Math.Max(count * 3 / 2, 6000);
            (vertexArray, vertexBuffer) = Gl.Streamed(vertexRoom * Vertex.Size, fullVertex: true);
            vertices = new Vertex[vertexRoom];
        }
        var stands = part.Object.World;
        var bones = part.Skinned ? part.Pose(out stands) : default;
        for (int i = 0; i < count; i++)
        {
            var vertex = mesh.Vertices[mesh.Indices[i]];
            vertices[i] = bones.IsEmpty ? vertex : vertex.Posed(bones);
        }
        fixed (Vertex* first = vertices) Rlgl.UpdateVertexBuffer(vertexBuffer, first, count * Vertex.Size, 0);

        program ??= new("model.vert", "model.frag");
        program.Use();
        var place = stands * fromWorld;
        program.Set("place", place * toPicture);
        program.Set("turn", place);
        program.Set("tint", part.Material.Tint.Rgb);
        Rlgl.EnableVertexArray(vertexArray);
        Rlgl.DrawVertexArray(0, count);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Brings the large picture into the atlas at half its size.</summary>
    void Keep(ModelPicture picture, int width, int height)
    {
        if (target == 0) target = Gl.Target(0, atlas.Id);
        copy.Clear();
        copy.Goto(Matrix3x2.Identity, 1, new(0, 0, atlas.Width, atlas.Height));
        copy.Use(largeColor, side, side);
        // The card keeps pictures it has drawn upside down.
        copy.Quad(new(picture.X, picture.Y, picture.X + picture.Width, picture.Y + picture.Height), new(0, height, width, 0), Color.White);
        Gl.Into(target, atlas.Width, atlas.Height);
        Ui.Submit(copy, new(2f / atlas.Width, 2f / atlas.Height, -1, -1));
        Rlgl.EnableColorBlend();
    }

    public void Free()
    {
        if (target != 0) Gl.Free(target);
    }
}
