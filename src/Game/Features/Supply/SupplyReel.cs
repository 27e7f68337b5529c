namespace Gridhold;

/// <summary>
/// How a reel moves: fast, then slower, until the chosen icon crosses the line, where it swings in. Everything is reckoned
/// from the distance to the line, so that the length of a frame can't change what comes to stand there.
/// </summary>
public sealed class SupplyReel
{
    /// <summary>Of the swing to the line.</summary>
    private const float SmoothTime = 0.3f;

    /// <summary>How far an icon may overshoot the line, in icons.</summary>
    private const float MaxOvershoot = 0.2f;

    private const float Near = 0.1f;

    private readonly float[] heights;
    private readonly float iconHeight;
    private readonly float line;

    private Motion motion;
    private int selectIndex;
    private float elapsed;
    private float duration;
    private float distance;
    private float velocity;

    /// <param name="heights">Where the icons stand at rest, one <paramref name="iconHeight"/> apart.</param>
    /// <param name="line">Where an icon stands when it is chosen.</param>
    public SupplyReel(IEnumerable<float> heights, float iconHeight, float line)
    {
        this.heights = [.. heights];
        this.iconHeight = iconHeight;
        this.line = line;
    }

    private enum Motion
    {
        None,
        Fast,
        Braking,
        Cruising,
        Settling,
    }

    public float initialSpeed { get; init; } = 8000f;

    public float minSpeed { get; init; } = 1000f;

    public IReadOnlyList<float> Heights => heights;

    public bool IsMoving => motion != Motion.None;

    private float Lap => iconHeight * heights.Length;

    /// <param name="duration">Seconds until it slows by itself; -1 is until it is told to.</param>
    public void StartScroll(int selectIndex, float duration)
    {
        (this.selectIndex, this.duration, elapsed) = (selectIndex, duration < 0f ? float.MaxValue : duration, 0f);
        motion = Motion.Fast;
    }

    /// <param name="duration">Seconds that it takes to slow down.</param>
    public void StartSlowScroll(float duration)
    {
        (this.duration, elapsed) = (duration, 0f);
        motion = duration > 0f ? Motion.Braking : Motion.Cruising;
    }

    /// <summary>Moves on. True in the step in which the chosen icon has reached the line.</summary>
    public bool Advance(float seconds)
    {
        elapsed += seconds;
        switch (motion)
        {
            case Motion.Fast:
                Shift(-initialSpeed * seconds);
                if (elapsed >= duration) StartSlowScroll(0f);
                break;
            case Motion.Braking:
                float s = Math.Clamp(elapsed / duration, 0f, 1f);
                Shift(-float.Lerp(initialSpeed, minSpeed, s * s * (3f - (2f * s))) * seconds);
                if (elapsed >= duration) motion = Motion.Cruising;
                break;
            case Motion.Cruising:
                return Cruise(minSpeed * seconds);
            case Motion.Settling:
                Settle(seconds);
                break;
        }
        return false;
    }

    private bool Cruise(float way)
    {
        float left = heights[selectIndex] - line;
        if (left < 0f) left += Lap;
        if (way < left)
        {
            Shift(-way);
            return false;
        }
        float beyond = Math.Min(way - left, MaxOvershoot * iconHeight);
        Shift(-left - beyond);
        (distance, velocity, motion) = (-beyond, 0f, Motion.Settling);
        return true;
    }

    /// <summary>A critically damped spring, solved exactly.</summary>
    private void Settle(float seconds)
    {
        const float omega = 2f / SmoothTime;
        float pull = (velocity + (omega * distance)) * seconds;
        float decay = MathF.Exp(-omega * seconds);
        float next = (distance + pull) * decay;
        velocity = (velocity - (omega * pull)) * decay;
        if (MathF.Abs(next) <= Near) (next, motion) = (0f, Motion.None);
        Shift(next - distance);
        distance = next;
        if (motion == Motion.None) heights[selectIndex] = line;
    }

    /// <summary>What leaves the window below comes in again above.</summary>
    private void Shift(float way)
    {
        float bottom = -iconHeight * (heights.Length / 2);
        for (int i = 0; i < heights.Length; i++)
        {
            float above = (heights[i] + way - bottom) % Lap;
            heights[i] = bottom + (above < 0f ? above + Lap : above);
        }
    }
}
