/*
 * Loads the template of each city cell and measures the loading, the making of its triangles and
 * the number of its colliders. Run collects one Cost for each cell, and Report then sorts them by
 * one value at a time to print the middle and the largest.
 */
using System.Diagnostics;
using Tallowmark.Content;

namespace Tallowmark.Bench;

/// <summary>What the cells cost: planning on a worker, triangles on another thread when they are needed, boxes to bump into.</summary>
static class CityBench
{
    /// <summary>Plan and Draw are milliseconds.</summary>
    readonly record struct Cost(int Number, double Plan, double Draw, int Triangles, int Colliders);

    public static void Run()
    {
        Tables.Load();
        Templates.AddAll(typeof(PersonAnimator).Assembly);
        List<Cost> cells = [];
        foreach (int number in BaseData.SmallMapNameList)
        {
            var clock = Stopwatch.StartNew();
            var template = Templates.Load("Prefab/Map/Map_" + number)!;
            double plan = clock.Elapsed.TotalMilliseconds;
            clock.Restart();
            int triangles = template.GetAllBelow<Renderer>(inactive: true).Sum(renderer => renderer.Mesh.Whole.Triangles);
            // Arguments are evaluated from left to right, so the clock is read before the
            // colliders are counted.
            cells.Add(new(number, plan, clock.Elapsed.TotalMilliseconds, triangles, template.GetAllBelow<Collider>(inactive: true).Count()));
        }
        // At least one cell must remain after this, because Report picks from the list by index.
        cells.RemoveAt(0); // it paid for the compiler
        Console.WriteLine($"{cells.Count} cells          middle   largest");
        Report("plan, ms", cell => cell.Plan);
        Report("triangles, ms", cell => cell.Draw);
        Report("triangles", cell => cell.Triangles);
        Report("colliders", cell => cell.Colliders);

        void Report(string what, Func<Cost, double> value)
        {
            // With an even number this is the upper of the two middle ones: of 10 cells, the
            // sixth.
            var sorted = cells.OrderBy(value).ToList();
            Console.WriteLine($"{what,-16}{value(sorted[sorted.Count / 2]),10:F0}{value(sorted[^1]),10:F0}  (cell {sorted[^1].Number})");
        }
    }
}
