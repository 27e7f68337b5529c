namespace Gridhold.PublisherSdk;

/// <summary>
/// What the SDK decides and why. Only with the debug switch on are these lines made at all; then they go to
/// <see cref="HVUText"/>, where the panels for developers find them, and to the log as far as the facade's switches let them.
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

    /// <summary>Whether lines of a category go to the log now.</summary>
    public static bool IsLog(Enum_Log tag) => HelvoSDK.UTGetGameDebug() && HelvoSDK.GetInstance()?.IsLogged(Mode ?? tag) != false;

    private static void SetMode(Enum_Log? mode) => (Mode, ModePrefix) = (mode, "");

    /// <param name="level">1 to 4 for lines that stand out, -1 for ordinary ones.</param>
    private static void Write(Enum_Log category, int level, params ReadOnlySpan<string?> pieces)
    {
        if (HVUThread.MainOfWork is { } main)
        {
            string text = string.Concat(pieces);
            main.Post(_ => Write(category, level, text), null);
            return;
        }
        // Faults are told to everybody, debug switch or not.
        if (category == Enum_Log.Error) Log.Error(string.Concat(pieces));
        else if (category == Enum_Log.Warning) Log.Warning(string.Concat(pieces));
        else if (HelvoSDK.UTGetGameDebug()) Keep(category, level, string.Concat(pieces));
    }

    private static void Keep(Enum_Log category, int level, string text)
    {
        // How much a line matters is nothing to search by.
        Enum_Log kind = category is Enum_Log.Strategy_1 or Enum_Log.Strategy_2 ? Enum_Log.Strategy : category;
        string tag = (Mode ?? kind).ToString();
        string line = $" {tag} {++lineCount}: {ModePrefix}{text}";
        HVUText.Instance.SetText(tag, line, level, m_NodeListName.Length > 0 ? m_NodeListName : m_NodeName);
        if (IsLog(category)) Log.Info(line);
    }
}
