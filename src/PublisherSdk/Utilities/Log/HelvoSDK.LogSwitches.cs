namespace Gridhold.PublisherSdk;

/// <summary>
/// What the program's log gets to see of the SDK's, while debugging. The template `helvo_sdk` can switch off what is too
/// much; the panels for developers show all of it.
/// </summary>
public sealed partial class HelvoSDK
{
    public bool m_IsLog = true;
    public bool m_IsStrategy = true, m_IsStrategy_1 = true, m_IsStrategy_2 = true;
    public bool m_IsAutoEvent = true, m_IsABTest = true, m_IsDynamicLevel = true;
    public bool m_IsEvent = true, m_IsPush = true, m_IsRaning = true, m_IsGuild = true;

    internal bool IsLogged(Enum_Log category) => m_IsLog && category switch
    {
        Enum_Log.Strategy => m_IsStrategy,
        Enum_Log.Strategy_1 => m_IsStrategy_1,
        Enum_Log.Strategy_2 => m_IsStrategy_2,
        Enum_Log.AutoEvent => m_IsAutoEvent,
        Enum_Log.ABTest => m_IsABTest,
        Enum_Log.DynamicLevel => m_IsDynamicLevel,
        Enum_Log.Event => m_IsEvent,
        Enum_Log.Push => m_IsPush,
        Enum_Log.Ranking => m_IsRaning,
        Enum_Log.Guild => m_IsGuild,
        _ => true,
    };
}
