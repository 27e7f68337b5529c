/*
 * Names the events that HeaderControl raises for the top bar: its visibility, the profile, the
 * item numbers and the choice of counters.
 */
namespace Gridhold;

public static class EventNameHeader
{
    /// <summary>
    /// The text differs from the constant's name, so refer to the constant and don't type the text.
    /// </summary>
    public const string EVENT_HEADER_UPDATE_ITEM_NUM_UI = "EVENT_UPDATE_ITEM_NUM_UI";
    public const string EVENT_HEADER_SHOW_UI = "EVENT_HEADER_SHOW_UI";
    public const string EVENT_HEADER_HIDE_UI = "EVENT_HEADER_HIDE_UI";
    public const string EVENT_HEADER_INIT_UI = "EVENT_HEADER_INIT_UI";
    public const string EVENT_HEADER_REFRESH_PROFILE = "EVENT_HEADER_REFRESH_PROFILE";
    public const string EVENT_HEADER_SHOW_HIDE_HUB_UI = "EVENT_HEADER_SHOW_HIDE_HUB_UI";
    public const string EVENT_HEADER_REFRESH_POWER = "EVENT_HEADER_REFRESH_POWER";
}
