/*
 * Sends the backdrop's events to UIBackground and remembers the theme last asked for, so the same
 * picture isn't assigned twice in a row. The memory is static and outlives the page; after Reset
 * the next refresh goes out whatever its theme.
 */
namespace Gridhold;

/// <summary>The picture behind the home pages.</summary>
public static class UIBackgroundControl
{
    private static string? currentThemeName;

    public static void OnShowUIBackground() => EventManager.TriggerEvent(UIBackgroundEventName.UI_BG_SHOW, new UIBackgroundArgs());

    public static void OnHideUIBackground() => EventManager.TriggerEvent(UIBackgroundEventName.UI_BG_HIDE, new UIBackgroundArgs());

    /// <summary>No theme is shown yet.</summary>
    public static void Reset() => currentThemeName = null;

    public static void OnRefreshUIBackground(string themeName)
    {
        if (themeName == currentThemeName) return;
        currentThemeName = themeName;
        EventManager.TriggerEvent(UIBackgroundEventName.UI_BG_REFRESH, new UIBackgroundArgs { themeName = themeName });
    }
}
