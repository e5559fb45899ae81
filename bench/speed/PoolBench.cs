/*
 * Fills the object pool the way a loading scene would and times each frame until it is done. Init
 * counts as frame 0, and engine steps follow until the Answer component hears LoadingEnd. Then
 * come the frame times, the number of pooled things and the memory they hold.
 */
using System.Diagnostics;
using Tallowmark.Content;

namespace Tallowmark.Bench;

/// <summary>What filling the pool costs, in frames that somebody watches, and what it keeps.</summary>
static class PoolBench
{
    public static void Run()
    {
        Templates.AddAll(typeof(MainScene).Assembly);
        Materials.Add();
        Content.Sounds.Add();
        Tables.Load();
        var bank = Kit.Node("Bank").With<csBank>();
        var answer = Kit.Node("Manager").With<Answer>();
        Kit.Node("Scene", bank, answer).SetParent(Engine.Root);
        // Has to be set before Init, so that the bank finds a manager to report to.
        csManager.obj_this = answer;
        // Taken after tables, materials and sounds are loaded, so the difference printed later
        // leaves them out.
        long before = GC.GetTotalMemory(true);

        List<double> frames = [];
        var clock = Stopwatch.StartNew();
        bank.Send(nameof(csBank.Init));
        frames.Add(clock.Elapsed.TotalMilliseconds);
        while (!answer.Get<Answer>()!.Given)
        {
            clock.Restart();
            Engine.Step(1 / 60f);
            frames.Add(clock.Elapsed.TotalMilliseconds);
            // the threads beside the game have the rest of the frame
            Thread.Sleep(Math.Max(0, 16 - (int)clock.ElapsedMilliseconds));
        }
        Console.WriteLine($"{frames.Sum():F0} ms of work in {frames.Count} frames, the longest {frames.Max():F0} ms, {frames.Count(f => f > 16)} over 16 ms");
        Console.WriteLine($"{csBank.Obj_Bank.Sum(queue => queue.Value.Count)} things in {csBank.Obj_Bank.Count} queues, "
            + $"{(GC.GetTotalMemory(true) - before) / 1048576} MB kept, {Environment.WorkingSet / 1048576} MB in all");
        // Frames get their numbers before the sorting, so each of the eight slowest still shows
        // when it came.
        foreach (var (ms, frame) in frames.Select((ms, frame) => (ms, frame)).OrderByDescending(f => f.ms).Take(8)) Console.WriteLine($"  frame {frame}: {ms:F1} ms");
    }

    sealed class Answer : Component
    {
        public bool Given;

        /// <summary>
        /// Called by its name through a message; the loop in Run has no other way to end.
        /// </summary>
        void LoadingEnd() => Given = true;
    }
}
