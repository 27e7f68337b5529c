namespace Gridhold.Engine;

/// <summary>The text that was copied last. The window's host connects it to the system's.</summary>
public static class Clipboard
{
    private static string kept = "";

    public static Func<string> Read { get; set; } = static () => kept;

    public static Action<string> Write { get; set; } = static text => kept = text;

    public static string Text { get => Read(); set => Write(value); }
}
