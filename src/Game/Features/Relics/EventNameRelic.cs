/*
 * Names the events that make the relic page redraw, and caps a relic's stars at 10.
 */
namespace Gridhold;

public static class EventNameRelic
{
    public const string EVENT_RELIC_REFRESH_UI = "EVENT_RELIC_REFRESH_UI";
    public const string EVENT_RELIC_REFRESH_INFO = "EVENT_RELIC_REFRESH_INFO";
    public const string EVENT_RELIC_REFRESH_STARUP = "EVENT_RELIC_REFRESH_STARUP";

    public const int RELIC_STAR_MAX = 10;
}
