/*
 * Holds the settings page's event keys, whose values differ from their constants' names.
 */
namespace Gridhold;

public static class EventNameSetting
{
    public const string EVENT_SETTING_REFRESH_UI = "OnRefreshSettingUI";
    public const string EVENT_SETTING_CLOSE_UI = "OnCloseSettingUI";
}
