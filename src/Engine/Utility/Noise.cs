namespace Gridhold.Engine;

/// <summary>Gradient noise: random, yet neighbouring points are alike.</summary>
public static class Noise
{
    /// <summary>A value about 0 to 1, and 0.5 wherever both coordinates are whole.</summary>
    public static float At(float x, float y)
    {
        int left = (int)MathF.Floor(x);
        int bottom = (int)MathF.Floor(y);
        float dx = x - left;
        float dy = y - bottom;
        float low = Mix(Slope(left, bottom, dx, dy), Slope(left + 1, bottom, dx - 1, dy), dx);
        float high = Mix(Slope(left, bottom + 1, dx, dy - 1), Slope(left + 1, bottom + 1, dx - 1, dy - 1), dx);
        // A corner's slope reaches at most the root of 2 at the far side of a cell, which the blend halves.
        return 0.5f + (Mix(low, high, dy) * 0.7071f);
    }

    private static float Mix(float a, float b, float t) => a + ((b - a) * t * t * t * ((t * ((t * 6) - 15)) + 10));

    private static float Slope(int x, int y, float dx, float dy)
    {
        uint hash = ((uint)x * 0x9E3779B1) ^ ((uint)y * 0x85EBCA77);
        hash = (hash ^ (hash >> 15)) * 0x2C1B3C6D;
        (float sin, float cos) = MathF.SinCos((hash >> 8) * (MathF.Tau / (1 << 24)));
        return (cos * dx) + (sin * dy);
    }
}
