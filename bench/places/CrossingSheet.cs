using SkiaSharp;
using Tallowmark.Content;

namespace Tallowmark.Bench;

/// <summary>Crossings of the real map, drawn by chance, in one sheet: could one say of each where it is?</summary>
static class CrossingSheet
{
    const int Width = 480, Height = 270;

    /// <param name="cells">How many by chance, or places such as 2626,3041.</param>
    public static int Run(string cells, string hour, string file, int columns)
    {
        if (!GameWindow.Open("crossings")) return 1;
        Tables.Load();
        Templates.AddAll(typeof(PersonAnimator).Assembly);
        string[] all = [.. BaseData.MapList.Where(cell => cell.Value.mapnum is > 100 and < 1000).Select(cell => cell.Key).Order()];
        string[] drawn = cells.Length < 4 ? [.. new Random(7).GetItems(all, int.Parse(cells))] : [.. cells.Split(',').Select(place => $"1500{place[..2]}1500{place[2..]}")];

        using var sheet = SKSurface.Create(new SKImageInfo(Width * columns, Height * ((drawn.Length + columns - 1) / columns)));
        using SKFont font = new(SKTypeface.Default, 15);
        using SKPaint white = new() { Color = SKColors.White, IsAntialias = true }, dark = new() { Color = new SKColor(0, 0, 0, 150) };
        for (int i = 0; i < drawn.Length; i++)
        {
            CityView.Take(drawn[i], hour, default, 22, file, frames: 8);
            using var picture = SKImage.FromEncodedData(file);
            int x = i % columns * Width, y = i / columns * Height;
            sheet.Canvas.DrawImage(picture, SKRect.Create(x, y, Width, Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            sheet.Canvas.DrawRect(x, y, 92, 19, dark);
            sheet.Canvas.DrawText($"{drawn[i][4..6]}, {drawn[i][10..]}: {BaseData.MapList[drawn[i]].mapnum}", x + 4, y + 14, SKTextAlign.Left, font, white);
        }
        GameWindow.Close();
        using var image = sheet.Snapshot();
        using var data = image.Encode();
        File.WriteAllBytes(file, data.ToArray());
        return 0;
    }
}
