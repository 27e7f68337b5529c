/*
 * Names the events with which TooltipManager opens and closes UITooltip's bubble.
 */
namespace Gridhold;

public static class EventNameTooltip
{
    public const string EVENT_OPEN_UI = "EVENT_OPEN_UI";
    public const string EVENT_CLOSE_UI = "EVENT_CLOSE_UI";
}
