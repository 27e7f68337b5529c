namespace Gridhold.Engine;

/// <summary>Faults in authored files. Each is told once, with its place, and the game goes on.</summary>
public static class ContentFaults
{
    private static readonly HashSet<string> told = [];

    public static void Report(string file, int line, string message)
    {
        string text = $"{file}({line}): {message}";
        if (told.Add(text)) Log.Error(text);
    }

    /// <summary>Forgets what was told, so that a second look tells it again.</summary>
    public static void Reset() => told.Clear();
}
