/*
 * Turns a few timed keys into a smooth function of time. All slopes are worked out once in the
 * constructor, so Evaluate only looks for the stretch around the given time and blends its two
 * ends with a cubic. Parse is the way in from text and checks that times rise; the constructor
 * takes points as they come. Nothing changes after construction, so one curve can serve many
 * users.
 */
using System.Globalization;

namespace Gridhold.Engine;

/// <summary>A smooth line through keys, written as <c>"0:0 0.5:1.2 1:1"</c> (time:value).</summary>
public sealed class Curve
{
    private readonly (float Time, float Value, float Slope)[] keys;

    /// <summary>
    /// Points must already rise in time: Rise divides by the gap between neighbours, and Evaluate
    /// takes the first key later than the time asked for.
    /// </summary>
    public Curve(params ReadOnlySpan<(float Time, float Value)> points)
    {
        keys = new (float, float, float)[points.Length];
        for (int i = 0; i < points.Length; i++)
        {
            (float time, float value) = points[i];
            keys[i] = (time, value, Slope(points, i));
        }
    }

    /// <summary>From 0 to 1 in a straight line.</summary>
    public static Curve Linear { get; } = new((0f, 0f), (1f, 1f));

    public static Curve Constant(float value) => new((0f, value));

    public static Curve Parse(string text)
    {
        string[] parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var points = new (float, float)[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            string[] pair = parts[i].Split(':');
            if (pair.Length > 2) throw new FormatException($"\"{parts[i]}\" is no key of a curve (time:value)");
            float value = float.Parse(pair[^1], CultureInfo.InvariantCulture);
            // A key without a time takes its index as time, so "2 5" reads as 0:2 1:5.
            points[i] = (pair.Length == 2 ? float.Parse(pair[0], CultureInfo.InvariantCulture) : i, value);
            if (i > 0 && points[i].Item1 <= points[i - 1].Item1) throw new FormatException("The keys of a curve must rise in time");
        }
        return new Curve(points);
    }

    /// <summary>The value at a time; before the first and after the last key it stays theirs. Without keys it is 1 throughout.</summary>
    public float Evaluate(float time)
    {
        if (keys.Length == 0) return 1f;
        if (time <= keys[0].Time) return keys[0].Value;
        for (int i = 1; i < keys.Length; i++)
        {
            if (time >= keys[i].Time) continue;
            (float start, float from, float leave) = keys[i - 1];
            (float end, float to, float arrive) = keys[i];
            // Slopes are per unit of time while t runs from 0 to 1, so the cubic below multiplies
            // them by the span.
            float span = end - start;
            float t = (time - start) / span;
            float t2 = t * t;
            float t3 = t2 * t;
            return (((2f * t3) - (3f * t2) + 1f) * from) + ((t3 - (2f * t2) + t) * span * leave)
                + (((3f * t2) - (2f * t3)) * to) + ((t3 - t2) * span * arrive);
        }
        return keys[^1].Value;
    }

    /// <summary>Flat at peaks, so that the line never swings past a key.</summary>
    private static float Slope(ReadOnlySpan<(float Time, float Value)> points, int i)
    {
        if (points.Length < 2) return 0f;
        if (i == 0) return Rise(points[0], points[1]);
        if (i == points.Length - 1) return Rise(points[i - 1], points[i]);
        float before = Rise(points[i - 1], points[i]);
        float after = Rise(points[i], points[i + 1]);
        // The harmonic mean leans to the gentler side: rises of 1 and 3 give 2 * 1 * 3 / 4 = 1.5.
        // A turn or a level side gives 0, which also keeps the divisor from being zero.
        return before * after <= 0f ? 0f : 2f * before * after / (before + after);
    }

    private static float Rise((float Time, float Value) a, (float Time, float Value) b) => (b.Value - a.Value) / (b.Time - a.Time);
}
