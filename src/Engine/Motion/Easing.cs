namespace Gridhold.Engine;

/// <summary>The progress curves behind <see cref="Ease"/>.</summary>
public static class Easing
{
    /// <summary>How far the back eases swing past their goal when nothing else is said.</summary>
    public const float DefaultOvershoot = 1.70158f;

    /// <summary>Progress at the time <paramref name="t"/> of 0 to 1. Back and elastic eases leave that range on their way.</summary>
    public static float Evaluate(Ease ease, float t, float overshoot = DefaultOvershoot)
    {
        if (t <= 0f) return 0f;
        if (t >= 1f) return 1f;
        if (ease == Ease.Linear) return t;
        // Every family is written once as its "in" form; "out" is the same backwards, "in-out" half of each.
        int index = (int)ease - 1;
        int family = index / 3;
        return (index % 3) switch
        {
            0 => In(family, t, overshoot),
            1 => 1f - In(family, 1f - t, overshoot),
            _ when t < 0.5f => In(family, t * 2f, overshoot * 1.525f) / 2f,
            _ => 1f - (In(family, 2f - (t * 2f), overshoot * 1.525f) / 2f),
        };
    }

    private static float In(int family, float t, float overshoot) => family switch
    {
        0 => 1f - MathF.Cos(t * MathF.PI / 2f),
        1 => t * t,
        2 => t * t * t,
        3 => t * t * t * t,
        4 => t * t * t * t * t,
        5 => MathF.Pow(2f, 10f * (t - 1f)) - (0.0009765625f * (1f - t)),
        6 => 1f - MathF.Sqrt(1f - (t * t)),
        7 => t * t * (((overshoot + 1f) * t) - overshoot),
        8 => -MathF.Pow(2f, 10f * (t - 1f)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f),
        _ => 1f - Bounce(1f - t),
    };

    private static float Bounce(float t)
    {
        const float strength = 7.5625f;
        const float length = 2.75f;
        (float middle, float height) = t switch
        {
            < 1f / length => (0f, 0f),
            < 2f / length => (1.5f / length, 0.75f),
            < 2.5f / length => (2.25f / length, 0.9375f),
            _ => (2.625f / length, 0.984375f),
        };
        t -= middle;
        return (strength * t * t) + height;
    }
}
