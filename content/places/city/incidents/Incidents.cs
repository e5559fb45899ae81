namespace Tallowmark.Content;

/// <summary>
/// What one remembers a crossing by: one large story in one of its arms. It is planned in that arm, which goes to +z; the
/// road is 10 wide, the pavements end at 11, and from the crossing one sees as far as 20. Whatever is solid is only tried,
/// so doors, lamps and ways come first.
/// </summary>
static partial class Incidents
{
    /// <summary>So that most of it is seen from the crossing.</summary>
    const float Nearer = 4;

    /// <summary>In an arm away from the camera, where it hides nobody at the crossing.</summary>
    public static void Plan(Cell cell, Action<Cell> incident)
    {
        int arm = cell.District.TramRails ? 1 : cell.Random.Next(2);
        if (cell.IsClosed(arm)) arm = 1 - arm;
        using (cell.At(0, 0, arm * 90))
        using (cell.At(0, -Nearer))
        {
            incident(cell);
            using (cell.At(0, 14)) cell.Spare(9.8f, 13);
        }
    }

    /// <summary>Something that one walks round.</summary>
    static void Put(Cell cell, float x, float z, float yaw, Action<MeshKit> shape)
    {
        using var here = At(cell, x, z, yaw);
        cell.TryStand(Layer.Usable, shape);
    }

    /// <summary>Something flat or thin that one walks over.</summary>
    static void Lay(Cell cell, float x, float z, float yaw, Action<MeshKit> shape)
    {
        using var here = At(cell, x, z, yaw);
        cell.Draw(shape);
    }

    /// <summary>On the road or on the pavement, whichever is there.</summary>
    static Cell.Frame At(Cell cell, float x, float z, float yaw) => cell.At(x, z, yaw, MathF.Abs(x) < 5 ? Cell.Road : 0);
}
