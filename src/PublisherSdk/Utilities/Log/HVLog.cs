namespace Gridhold.PublisherSdk;

/// <summary>
/// What the SDK decides and why. Only with the debug switch on are these lines made at all; then they go to the log and to
/// <see cref="HVUText"/>, where the panels for developers find them.
/// </summary>
public static partial class HVLog
{
    private static int lineCount;

    /// <summary>The node that is being resolved; its lines are kept under its name.</summary>
    public static string m_NodeName { get; set; } = "";

    /// <summary>The list of nodes that is being resolved. It wins over the single node.</summary>
    public static string m_NodeListName { get; set; } = "";

    /// <summary>While set, the name of the list stays.</summary>
    public static bool m_IsLockNode { get; set; }

    /// <summary>Names the rule or level that the lines of a mode are about.</summary>
    public static string ModePrefix { get; set; } = "";

    /// <summary>While one of these works, all lines count as its own.</summary>
    private static Enum_Log? Mode { get; set; }

    public static void SetStartAutoEvent(bool isStart) => SetMode(isStart ? Enum_Log.AutoEvent : null);

    public static void SetStartABTest(bool isStart) => SetMode(isStart ? Enum_Log.ABTest : null);

    public static void SetStartDynamicLevel(bool isStart) => SetMode(isStart ? Enum_Log.DynamicLevel : null);

    /// <summary>Faults are told to everybody, debug switch or not.</summary>
    public static void Log_Warning(params ReadOnlySpan<string?> pieces) => Log.Warning(string.Concat(pieces));

    public static void Log_Error(params ReadOnlySpan<string?> pieces) => Log.Error(string.Concat(pieces));

    private static void SetMode(Enum_Log? mode) => (Mode, ModePrefix) = (mode, "");

    /// <param name="level">1 to 4 for lines that stand out, -1 for ordinary ones.</param>
    private static void Write(Enum_Log category, int level, ReadOnlySpan<string?> pieces)
    {
        if (!HelvoSDK.UTGetGameDebug()) return;
        string tag = (Mode ?? category).ToString();
        string line = $" {tag} {++lineCount}: {ModePrefix}{string.Concat(pieces)}";
        HVUText.Instance.SetText(tag, line, level, m_NodeListName.Length > 0 ? m_NodeListName : m_NodeName);
        Log.Info(line);
    }
}
