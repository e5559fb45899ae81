using System.Text;
using System.Text.RegularExpressions;
using Raylib_cs;

namespace Wick;

/// <summary>A program on the graphics card, made from two files of the folder shaders.</summary>
sealed unsafe partial class ShaderProgram
{
    const int Float1 = 0, Float2 = 1, Float3 = 2, Float4 = 3, Int1 = 4;

    readonly uint id;
    readonly Dictionary<string, int> places = [];
    readonly Vector4[] rows = new Vector4[48];

    /// <param name="defines">Words that the files test, parted by blanks; a value follows after "=".</param>
    public ShaderProgram(string vertexFile, string fragmentFile, string defines = "")
    {
        var head = new StringBuilder("#version 330\n");
        foreach (var word in defines.Split(' ', StringSplitOptions.RemoveEmptyEntries)) head.Append($"#define {word.Replace('=', ' ')}\n");
        var (corners, pixels) = (Read(vertexFile), Read(fragmentFile));
        if (Gl.Software && vertexFile is "screen.vert" or "area.vert") HandOver(ref corners, ref pixels);
        fixed (byte* vertex = Encoding.UTF8.GetBytes(head + corners + "\0"), fragment = Encoding.UTF8.GetBytes(head + pixels + "\0"))
            id = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
        if (id == 0 || id == Rlgl.GetShaderIdDefault()) throw new InvalidOperationException($"the graphics driver refuses {vertexFile} with {fragmentFile} {defines}");
    }

    static string Read(string file)
    {
        using var stream = typeof(ShaderProgram).Assembly.GetManifestResourceStream(file) ?? throw new InvalidOperationException($"no shader {file}");
        var text = new StringBuilder();
        foreach (var line in new StreamReader(stream).ReadToEnd().Split('\n'))
            text.Append(line.StartsWith("#include") ? Read(line.Split('"')[1]) : line).Append('\n');
        return text.ToString();
    }

    /// <summary>
    /// The software driver reads a value anew for each pixel, but takes what a corner hands over only once: where corners are few,
    /// they pass on all values. These are more than a graphics card promises to take, and it wouldn't gain from them.
    /// </summary>
    static void HandOver(ref string corners, ref string pixels)
    {
        StringBuilder declared = new(), handed = new();
        pixels = SingleValues().Replace(pixels, found =>
        {
            var type = found.Groups[1].Value;
            foreach (var name in found.Groups[2].Value.Split(", "))
            {
                declared.Append($"uniform {type} from_{name}; flat out {type} {name};\n");
                handed.Append($"{name} = from_{name};\n");
            }
            return "flat in " + found.Value["uniform ".Length..];
        });
        corners = corners.Replace("void main() {", $"{declared}void main() {{\n{handed}");
    }

    [GeneratedRegex(@"^uniform (float|int|vec\d|mat4) ([\w, ]+);", RegexOptions.Multiline)]
    private static partial Regex SingleValues();

    public ShaderProgram Use()
    {
        Rlgl.EnableShader(id);
        return this;
    }

    int At(string name)
    {
        if (places.TryGetValue(name, out int place)) return place;
        place = Find(name);
        return places[name] = place >= 0 ? place : Find("from_" + name);
    }

    int Find(string name)
    {
        fixed (byte* text = Encoding.UTF8.GetBytes(name + "\0")) return Rlgl.GetLocationUniform(id, (sbyte*)text);
    }

    public void Set(string name, float value) => Rlgl.SetUniform(At(name), &value, Float1, 1);
    public void Set(string name, Vector2 value) => Rlgl.SetUniform(At(name), &value, Float2, 1);
    public void Set(string name, Vector3 value) => Rlgl.SetUniform(At(name), &value, Float3, 1);
    public void Set(string name, Vector4 value) => Rlgl.SetUniform(At(name), &value, Float4, 1);
    public void Set(string name, int value) => Rlgl.SetUniform(At(name), &value, Int1, 1);

    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values) Rlgl.SetUniform(At(name), first, Float4, values.Length);
    }

    public void Set(string name, ReadOnlySpan<Vector3> values)
    {
        fixed (Vector3* first = values) Rlgl.SetUniform(At(name), first, Float3, values.Length);
    }

    public void Set(string name, in Matrix4x4 value) => Rlgl.SetUniformMatrix(At(name), Matrix4x4.Transpose(value));

    /// <summary>The pose of a person: three rows of each matrix are all that a rigid part needs.</summary>
    public void SetBones(ReadOnlySpan<Matrix4x4> bones)
    {
        for (int i = 0; i < bones.Length; i++)
        {
            ref readonly var b = ref bones[i];
            rows[i * 3] = new(b.M11, b.M21, b.M31, b.M41);
            rows[i * 3 + 1] = new(b.M12, b.M22, b.M32, b.M42);
            rows[i * 3 + 2] = new(b.M13, b.M23, b.M33, b.M43);
        }
        Set("bones", rows.AsSpan(0, bones.Length * 3));
    }
}
