namespace Tallowmark.Content;

/// <summary>The trees of the city: a few of each kind, which stand everywhere, turned this way and that.</summary>
static class Trees
{
    const int Shapes = 2;

    static readonly float[] heights = [6.3f, 7.2f, 8.1f, 9];

    static readonly Mesh[]
        green = Grow((kit, height) => kit.Tree(height)),
        autumn = Grow((kit, height) => kit.Tree(height, autumn: true)),
        pines = Grow((kit, height) => kit.Pine(height * 1.25f));

    static Mesh[] Grow(Action<MeshKit, float> shape) =>
        [.. from height in heights from seed in Enumerable.Range(1, Shapes) select Mesh.Make(kit => shape(kit, height), seed)];

    /// <param name="luck">The same number gives the same tree.</param>
    public static Mesh Find(float height, bool pine, bool inAutumn, int luck)
    {
        int size = Math.Clamp((int)MathF.Round((height - heights[0]) / .9f), 0, heights.Length - 1);
        return (pine ? pines : inAutumn ? autumn : green)[size * Shapes + luck % Shapes];
    }
}
