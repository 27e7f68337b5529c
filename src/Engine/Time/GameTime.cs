namespace Gridhold.Engine;

/// <summary>The clock readings of the current frame. Only the host advances them; nothing else reads a clock.</summary>
public static class GameTime
{
    /// <summary>Length of one update.</summary>
    public const float Step = 1f / 60f;

    /// <summary>Length of one physics step.</summary>
    public const float FixedStep = 0.02f;

    /// <summary>How fast game time runs against real time; 0 stops it.</summary>
    public static float Scale { get; set; } = 1f;

    /// <summary>Game seconds of this update (scaled).</summary>
    public static float Delta { get; private set; }

    /// <summary>Real seconds of this update.</summary>
    public static float RealDelta { get; private set; }

    /// <summary>Game seconds since the start (scaled).</summary>
    public static double Now { get; private set; }

    /// <summary>Real seconds since the start. Goes on in the background and across a restart of the game.</summary>
    public static double RealNow { get; private set; }

    /// <summary>Number of updates so far.</summary>
    public static long Frame { get; private set; }

    internal static void Advance(float real)
    {
        RealDelta = real;
        Delta = real * Scale;
        Now += Delta;
        RealNow += real;
        Frame++;
    }

    /// <summary>Lets real time pass without an update, as while the machine sleeps or a player waits for hours.</summary>
    internal static void Skip(double real) => RealNow += real;

    internal static void Reset()
    {
        Scale = 1f;
        Delta = RealDelta = 0f;
        Now = RealNow = 0;
        Frame = 0;
    }
}
