/*
 * Gives callers one short method per log category, each passing its category, a level and the
 * uncombined pieces to Write. Write joins the pieces at once and posts the text if
 * HVUThread.MainOfWork holds a context, since a span can't be captured for later. Otherwise it
 * joins them only for a warning, an error or an active debug switch. Level -1 marks an ordinary
 * line; methods with a level parameter let the caller choose.
 */
namespace Gridhold.PublisherSdk;

/// <summary>A writer for each category. They take a line in pieces, which are only joined when somebody will read it.</summary>
public static partial class HVLog
{
    /// <summary>
    /// Arguments are evaluated before the call, so passing an interpolated string here would build
    /// it even with debugging off.
    /// </summary>
    public static void Log_Adjust(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Adjust, -1, pieces);

    public static void Log_DeepLink(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.DeepLink, -1, pieces);

    public static void Log_Firebase(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Firebase, -1, pieces);

    public static void Log_CloudStorage(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.CloudStorage, -1, pieces);

    public static void Log_AppleLogin(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.AppleLogin, -1, pieces);

    public static void Log_FBLogin(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.FBLogin, -1, pieces);

    public static void Log_Antiaddiction(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Antiaddiction, -1, pieces);

    public static void Log_Account(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Account, -1, pieces);

    public static void Log_Event(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Event, -1, pieces);

    public static void Log_Strategy(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Strategy, -1, pieces);

    /// <summary>Why something isn't offered.</summary>
    public static void Log_Strategy_1(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Strategy_1, -1, pieces);

    /// <summary>Details.</summary>
    public static void Log_Strategy_2(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Strategy_2, -1, pieces);

    public static void Log_Push(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Push, -1, pieces);

    public static void Log_Time(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Time, -1, pieces);

    public static void Log_Test(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Test, -1, pieces);

    public static void Log_Ranking(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Ranking, -1, pieces);

    public static void Log_Guild(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Guild, -1, pieces);

    public static void Log_Thread(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Thread, -1, pieces);

    /// <summary>
    /// Goes straight to Log.Warning without the debug switch, so it gets no line number or
    /// ModePrefix and isn't kept in HVUText.
    /// </summary>
    public static void Log_Warning(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Warning, -1, pieces);

    public static void Log_Error(params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Error, -1, pieces);

    /// <summary>
    /// Nothing is put between the two texts: "a" and "b" become "ab".
    /// </summary>
    public static void Log_Strategy_Separate(string text, string text2) => Log_Strategy(text, text2);

    /// <summary>
    /// HVUText highlights any level except -1, so 1 and 4 look alike there and 0 stands out too.
    /// </summary>
    public static void Log_Strategy_Color(int level, params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Strategy, level, pieces);

    public static void Log_AutoEvent(int level, params ReadOnlySpan<string?> pieces) => Write(Enum_Log.AutoEvent, level, pieces);

    public static void Log_ABTest(int level, params ReadOnlySpan<string?> pieces) => Write(Enum_Log.ABTest, level, pieces);

    public static void Log_Push_Color(int level, params ReadOnlySpan<string?> pieces) => Write(Enum_Log.Push, level, pieces);

    public static void Log_DynamicLevel(int level, params ReadOnlySpan<string?> pieces) => Write(Enum_Log.DynamicLevel, level, pieces);

    /// <summary>
    /// With no mode or prefix set, level 2 and pieces "a", null, "b" as the seventh line give "
    /// AutoCheckout 7: ab"; a null piece adds nothing.
    /// </summary>
    public static void Log_AutoCheckout(int level, params ReadOnlySpan<string?> pieces) => Write(Enum_Log.AutoCheckout, level, pieces);
}
