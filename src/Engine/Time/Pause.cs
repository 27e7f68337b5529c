namespace Gridhold.Engine;

/// <summary>What a routine yields to wait a while.</summary>
public sealed record Pause(double Seconds, bool IsReal = false)
{
    public static Pause Game(double seconds) => new(seconds);

    public static Pause Real(double seconds) => new(seconds, true);
}
