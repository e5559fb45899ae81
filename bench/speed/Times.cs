namespace Tallowmark.Bench;

/// <summary>Milliseconds of many frames, and what one asks of them.</summary>
sealed class Times
{
    readonly List<double> all = [];
    bool sorted;

    public void Add(double milliseconds)
    {
        all.Add(milliseconds);
        sorted = false;
    }

    public double Average => all.Average();
    public double Median => At(.5);
    public double Ninetynine => At(.99);
    public double Worst => all.Count == 0 ? 0 : At(1);

    double At(double share)
    {
        if (!sorted) all.Sort();
        sorted = true;
        return all[Math.Min(all.Count - 1, (int)(all.Count * share))];
    }
}
