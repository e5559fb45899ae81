namespace Tallowmark.Content;

/// <summary>The player's own body, in the clothes that they died in.</summary>
sealed class OwnBody : Component
{
    static readonly MeshStore bodies = new(People.Fallen);

    public static Mesh In(int clothes) => bodies[clothes]!;

    public void SetActiveObjNum(string id) =>
        Object.Need<Renderer>("Obj").Mesh = In(Use.GIDA(id).subinfo is [var worn] ? worn.index : GameData.FirstCostume);
}
