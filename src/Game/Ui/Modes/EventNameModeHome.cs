/*
 * Names the events that ModeHomeControl raises and an activated UIModeHome hears.
 */
namespace Gridhold;

public static class EventNameModeHome
{
    public const string EVENT_HOME_ONSELECT_UI = "EVENT_HOME_ONSELECT_UI";
    public const string EVENT_HOME_HIDE_CURRENT_UI = "EVENT_HOME_HIDE_CURRENT_UI";
}
