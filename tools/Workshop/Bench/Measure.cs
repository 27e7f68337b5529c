namespace Gridhold.Workshop;

/// <summary>Measures something that must not get worse. `bench` runs every class derived from this.</summary>
public abstract class Measure
{
    /// <summary>What all its figures' names begin with, such as "battle".</summary>
    public abstract string Name { get; }

    /// <param name="figure">Takes a figure's name, its value and its unit.</param>
    public abstract void Run(Action<string, double, string> figure);

    /// <summary>The value that the given share of all values doesn't exceed; 0.5 is the median.</summary>
    protected static double Percentile(List<double> values, double share)
    {
        double[] sorted = [.. values.Order()];
        return sorted.Length == 0 ? 0 : sorted[Math.Min(sorted.Length - 1, (int)(share * sorted.Length))];
    }
}
