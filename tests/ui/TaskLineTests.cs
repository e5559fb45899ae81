using SkiaSharp;

namespace Tallowmark.Tests;

/// <summary>The plate at the upper right, which says what to do next.</summary>
public class TaskLineTests
{
    /// <summary>In each language it keeps its full size of type, whatever one has read and done by then and wherever one stands.</summary>
    [Fact]
    public void Every_task_fits_its_plate()
    {
        // Letters of another font are wider, and some lines smaller.
        if (SKFontManager.Default.MatchFamily("NanumSquare") == null) return;
        TestGame.New();
        TestGame.ToPlay();
        var ui = TestGame.Ui;
        var line = ui.Object.Need<Label>("Root/BaseUI/TopRightUI/MissionSub/Label");
        var here = csManager.mapinfo[1, 1];
        string[] deeds = ["CityHallOpen", .. BaseData.MissionList.Keys.Select(task => Tale.FirstHalfOf((Mission)task)).Where(deed => deed != "")];
        string[] cells = [.. CityWays.Gates.Keys.Select(gate => gate.Cell).Distinct()];
        Random luck = new(1);
        HashSet<string> read = [], tooLong = [];
        foreach (var (task, row) in BaseData.MissionList)
        {
            GameData.MissionInit(task);
            var (x, z) = csUI.ReadCode(row.code.Split('_')[0])!.Value;
            var goal = csManager.CellId((csUI.MapCorner + x) / 100, (csUI.MapCorner + z) / 100);
            for (int life = 0; life < 50; life++)
            {
                Use.GJI().Clear();
                GameData.MBOpen.Clear();
                foreach (int paper in BaseData.JournalList.Keys)
                    if (luck.Next(2) == 0) Use.GJI()[$"{paper}"] = 1;
                foreach (var deed in deeds)
                    if (luck.Next(2) == 0) (char.IsDigit(deed[0]) ? Use.GJI() : GameData.MBOpen)[deed] = 1;
                (here.map_x, here.map_z) = csManager.CellPlace(luck.Next(2) == 0 ? goal : cells[luck.Next(cells.Length)]);
                for (BaseData.language = 0; BaseData.language <= BaseData.language_count; BaseData.language++)
                {
                    ui.PlayerMissionSubUpdate();
                    if (read.Add(line.Text) && (Shrinks(1) || Shrinks(1.5f))) tooLong.Add(line.Text);
                }
            }
        }
        BaseData.language = 0;
        Assert.True(tooLong.Count == 0, string.Join("\n\n", tooLong));

        bool Shrinks(float scale) => TextBlock.Of(line, scale).Pixels < line.FontSize * scale;
    }
}
