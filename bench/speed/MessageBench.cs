/*
 * Times messages sent by method name to a component, then an engine step before and after 10,000
 * things are put under a hidden node. Print and Step both rely on Time, which gives the mean of
 * many calls, loop and delegate included.
 */
using System.Diagnostics;

namespace Tallowmark.Bench;

/// <summary>What a message costs, and what ten thousand things cost that wait in the pool.</summary>
static class MessageBench
{
    public static void Run()
    {
        Engine.Reset();
        var target = Kit.Node("target").With<Other>().With<Ear>();
        target.Parent = Engine.Root;
        // Made once, so that the array's allocation isn't part of the message's time.
        object[] hit = ["Gun", 40f];
        Print("message", () => target.Send("Hear"));
        Print("message with a number", () => target.Send("HearNumber", 1f));
        Print("message with values", () => target.Send("HearValues", hit));
        // An int goes as an object to a method that takes a float.
        Print("message whose number must be converted", () => target.Send<object>("HearNumber", 1));

        // Must come before the pool is filled, as it is the figure to compare with.
        double empty = Step();
        var pool = Kit.Node("pool").Hidden();
        pool.Parent = Engine.Root;
        for (int i = 0; i < 10_000; i++) Kit.Node("thing", Kit.Node("model").With<Renderer>()).With<Ear>().With<BoxCollider>().With<AudioSource>().Parent = pool;
        Console.WriteLine($"step: {empty:f2} µs alone, {Step():f2} µs with 10,000 sleeping things");
    }

    static void Print(string what, Action send)
    {
        // The first round warms up the code and its result is thrown away; the second is printed,
        // microseconds times 1000 as nanoseconds.
        Time(send, 2_000_000);
        Console.WriteLine($"{what}: {Time(send, 2_000_000) * 1000:f0} ns");
    }

    static double Step()
    {
        Time(() => Engine.Step(1 / 60f), 20_000);
        return Time(() => Engine.Step(1 / 60f), 20_000);
    }

    /// <summary>Microseconds of one call.</summary>
    static double Time(Action call, int times)
    {
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < times; i++) call();
        return Stopwatch.GetElapsedTime(start).TotalMicroseconds / times;
    }

    class Other : Component { }

    class Ear : Component
    {
        float heard;

        protected override void Frame() => heard = 0;

        /// <summary>
        /// The Hear methods are found by the names in the Send calls, so rename both together.
        /// </summary>
        void Hear() => heard++;

        void HearNumber(float number) => heard += number;

        void HearValues(object[] values) => heard += values.Length;
    }
}
