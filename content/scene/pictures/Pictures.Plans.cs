using SkiaSharp;
using static Tallowmark.Content.Palette;
using static Wick.SketchKit;

namespace Tallowmark.Content;

/// <summary>The plan of the bomb, which is a puzzle of nine pieces, and the map of the Lamp Line.</summary>
static partial class Pictures
{
    public static readonly Texture Bomb = new(330, 330, PaintBomb);

    /// <summary>The piece that isn't there.</summary>
    public static readonly Texture Gap = new(106, 106, c => c.Line(Cut(4, 4, 98, 98, 10), Mute.Fade(0.6f), 2));

    const int MapSide = 1573;

    /// <summary>The whole map; a window of 0.3 by 0.3 of it is seen, with a station in its middle.</summary>
    public static readonly Texture LampLine = new(MapSide, MapSide, PaintLine);

    static void PaintBomb(SKCanvas c)
    {
        c.Fill(Path($"M0 0 H330 V330 H0Z"), Color.Hex("32566B"), Color.Hex("233F50"));
        for (int i = 1; i < 15; i++) c.Line(Path($"M{22 * i} 0 V330 M0 {22 * i} H330"), Chalk.Fade(0.07f), 1);
        c.Line(Cut(10, 10, 310, 310, 12), Chalk.Fade(0.5f), 2);
        // Three charges, a clock, wires, and a hand that points out what one mustn't cut.
        foreach (float y in new[] { 150f, 188, 226 })
        {
            c.Fill(Cut(44, y, 220, 34, 8), Color.Hex("B4503C"), Color.Hex("7A3024"));
            c.Fill(Path($"M84 {y} H92 V{y + 34} H84Z M216 {y} H224 V{y + 34} H216Z"), Tallow);
        }
        c.Fill(Cut(112, 120, 96, 76, 12), Color.Hex("1B2421"));
        c.Fill(Cut(122, 130, 76, 40, 6), Color.Hex("0C1110"));
        c.Line(Path($"M132 138 V162 M144 138 H154 V150 H144 V162 H154 M172 138 H182 V162 H172Z"), Bad, 4);
        c.Fill(Path($"M161 144 H165 V148 H161Z M161 154 H165 V158 H161Z"), Bad);
        c.Line(Path($"M132 120 V84 L72 62 V150"), Flame, 5);
        c.Line(Path($"M160 120 V48 H246 V150"), Good, 5);
        c.Line(Path($"M188 120 L214 92 L286 104 V240 H264"), Mind, 5);
        c.Line(Path($"M30 290 H180 M30 304 H130"), Chalk.Fade(0.7f), 4);
        c.Line(Cut(252, 270, 48, 36, 8), Chalk, 3);
        c.Line(Path($"M264 288 L274 298 L290 278"), Chalk, 4);
    }

    static readonly Color[] lines = [Bad, Mind, Flame];

    static void PaintLine(SKCanvas c)
    {
        c.Fill(Path($"M0 0 H{MapSide} V{MapSide} H0Z"), Color.Hex("1D2926"), Color.Hex("161F1D"));
        Blocks(c);
        var stations = BaseData.SubwayList.Values.OrderBy(station => station.index).GroupBy(station => station.type);
        foreach (var line in stations)
        {
            var stops = line.Select(station => new SKPoint((station.map_offset[0] + 0.15f) * MapSide, (1 - station.map_offset[1] - 0.15f) * MapSide)).ToArray();
            var color = lines[(line.Key - 1) % lines.Length];
            for (int i = 1; i < stops.Length; i++) c.Line(Track(stops[i - 1], stops[i]), color, 11);
            foreach (var stop in stops)
            {
                c.Fill(Cut(stop.X - 15, stop.Y - 15, 30, 30, 9), Soot);
                c.Fill(Cut(stop.X - 11, stop.Y - 11, 22, 22, 6), Tallow);
                c.Fill(Cut(stop.X - 6, stop.Y - 6, 12, 12, 3), color);
            }
        }
    }

    /// <summary>Straight on, then slanting: as maps of railways have it.</summary>
    static SKPath Track(SKPoint from, SKPoint to)
    {
        float x = to.X - from.X, y = to.Y - from.Y, slant = Math.Min(MathF.Abs(x), MathF.Abs(y));
        SKPoint bend = new(to.X - MathF.CopySign(slant, x), to.Y - MathF.CopySign(slant, y));
        return Path($"M{from.X} {from.Y} L{bend.X} {bend.Y} L{to.X} {to.Y}");
    }

    /// <summary>The streets above, very faint, and the river.</summary>
    static void Blocks(SKCanvas c)
    {
        Random luck = new(2);
        for (int x = 20; x < MapSide; x += 78)
            for (int y = 20; y < MapSide; y += 78)
                c.Fill(Cut(x, y, 50 + luck.Next(16), 50 + luck.Next(16), 7), Tallow.Fade(0.025f + 0.025f * luck.NextSingle()));
        c.Line(Path($"M0 900 L240 860 L430 980 L700 930 L960 1060 L1573 990"), Color.Hex("2F4C52"), 58);
    }
}
