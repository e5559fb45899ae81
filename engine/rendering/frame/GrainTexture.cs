namespace Wick;

/// <summary>The one texture of the world: red has broad blotches, green fine speckle, blue cracks. It repeats without a seam.</summary>
static class GrainTexture
{
    const int Size = 256;

    public static uint Make()
    {
        var random = new Random(5);
        var noise = new float[6][];
        for (int octave = 0; octave < noise.Length; octave++)
        {
            int n = 4 << octave;
            noise[octave] = new float[n * n];
            for (int i = 0; i < n * n; i++) noise[octave][i] = random.NextSingle();
        }
        // cracks run half way between neighbouring points
        var stones = new Vector2[36];
        for (int i = 0; i < stones.Length; i++) stones[i] = new((i % 6 + random.NextSingle()) / 6, (i / 6 + random.NextSingle()) / 6);

        var pixels = new byte[Size * Size * 4];
        for (int y = 0; y < Size; y++)
            for (int x = 0; x < Size; x++)
            {
                float u = (float)x / Size, v = (float)y / Size;
                float blotch = At(0, u, v) * .45f + At(1, u, v) * .28f + At(2, u, v) * .17f + At(3, u, v) * .1f;
                float speckle = At(4, u, v) * .35f + At(5, u, v) * .4f + random.NextSingle() * .25f;
                var bent = new Vector2(
                    u + (At(2, u, v) - .5f) * .05f + (At(4, u, v) - .5f) * .012f,
                    v + (At(2, v, u) - .5f) * .05f + (At(4, v, u) - .5f) * .012f);
                float crack = Math.Clamp(1 - Edge(bent) / .009f, 0, 1) * Math.Clamp((blotch - .45f) * 8, 0, 1);

                int i = (y * Size + x) * 4;
                pixels[i] = Byte((blotch - .5f) * 1.8f + .5f);
                pixels[i + 1] = Byte((speckle - .5f) * 1.5f + .5f);
                pixels[i + 2] = Byte(crack);
                pixels[i + 3] = 255;
            }
        return Gl.Texture(Size, Size, smooth: true, repeat: true, pixels);

        float At(int octave, float x, float y)
        {
            int n = 4 << octave;
            (x, y) = (x * n, y * n);
            int i = (int)x, j = (int)y;
            float fx = x - i, fy = y - j;
            fx = Blend.Ease(fx);
            fy = Blend.Ease(fy);
            var grid = noise[octave];
            float Point(int a, int b) => grid[b % n * n + a % n];
            return (Point(i, j) * (1 - fx) + Point(i + 1, j) * fx) * (1 - fy) + (Point(i, j + 1) * (1 - fx) + Point(i + 1, j + 1) * fx) * fy;
        }

        float Edge(Vector2 at)
        {
            float nearest = 9, second = 9;
            foreach (var stone in stones)
            {
                float dx = MathF.Abs(stone.X - at.X), dy = MathF.Abs(stone.Y - at.Y);
                dx = MathF.Min(dx, 1 - dx);
                dy = MathF.Min(dy, 1 - dy);
                float far = MathF.Sqrt(dx * dx + dy * dy);
                if (far < nearest) (nearest, second) = (far, nearest);
                else if (far < second) second = far;
            }
            return second - nearest;
        }
    }

    static byte Byte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255);
}
