namespace Gridhold.Engine;

/// <summary>A value that may change while a sound lasts, by the points it passes.</summary>
internal sealed class Glide
{
    private readonly (float Time, float Value)[] points;
    private readonly bool isRatio;

    /// <param name="points">Times below 0 are spread evenly between their neighbours.</param>
    /// <param name="isRatio">Runs from 100 over 200 to 400 rather than over 250, as the ear hears pitch.</param>
    public Glide((float Time, float Value)[] points, bool isRatio)
    {
        this.points = points;
        this.isRatio = isRatio && Array.TrueForAll(points, static point => point.Value > 0f);
    }

    public static Glide Constant(float value) => new([(0f, value)], isRatio: false);

    /// <param name="time">Seconds since the start.</param>
    /// <param name="length">The whole length, at which the last point without a time is passed.</param>
    public float At(float time, float length)
    {
        if (points.Length == 1) return points[0].Value;
        int next = 1;
        while (next < points.Length - 1 && TimeOf(next, length) <= time) next++;
        (float from, float to) = (TimeOf(next - 1, length), TimeOf(next, length));
        float share = to <= from ? 1f : Math.Clamp((time - from) / (to - from), 0f, 1f);
        (float start, float end) = (points[next - 1].Value, points[next].Value);
        return isRatio ? start * MathF.Pow(end / start, share) : start + ((end - start) * share);
    }

    private float TimeOf(int index, float length)
    {
        if (points[index].Time >= 0f) return points[index].Time;
        if (index == 0) return 0f;
        int last = index;
        while (last < points.Length - 1 && points[last].Time < 0f) last++;
        float end = points[last].Time >= 0f ? points[last].Time : length;
        float start = TimeOf(index - 1, length);
        return start + ((end - start) / (last - index + 1));
    }
}
