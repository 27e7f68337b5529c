namespace Gridhold.Engine;

/// <summary>The log. A fault is written here and the game goes on, so tests fail on every error they don't expect.</summary>
public static class Log
{
    /// <summary>Every line as it is written.</summary>
    public static event Action<LogLevel, string>? Written;

    /// <summary>Lines below this level are dropped.</summary>
    public static LogLevel Threshold { get; set; } = LogLevel.Info;

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>Writes a fault with what was being done when it happened.</summary>
    public static void Exception(Exception exception, string during) =>
        Write(LogLevel.Error, $"{during}: {exception}");

    private static void Write(LogLevel level, string text)
    {
        if (level >= Threshold) Written?.Invoke(level, text);
    }
}
