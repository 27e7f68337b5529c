namespace Gridhold.PublisherSdk;

/// <summary>What the SDK decides and why, for those who set up its offers.</summary>
public static partial class HVLog
{
    public static void Log_Warning(params ReadOnlySpan<string?> pieces) => Log.Warning(string.Concat(pieces));

    public static void Log_Error(params ReadOnlySpan<string?> pieces) => Log.Error(string.Concat(pieces));
}
