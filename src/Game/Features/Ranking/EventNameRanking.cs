/*
 * Event names shared by those who trigger and those who listen, so that both use the same string.
 */
namespace Gridhold;

public static class EventNameRanking
{
    public const string EVENT_RANKING_INIT = "EVENT_RANKING_INIT";
    public const string EVENT_RANKING_REFRESH_UI = "EVENT_RANKING_REFRESH_UI";
    public const string EVENT_RANKING_REFRESH_PIN = "EVENT_RANKING_REFRESH_PIN";
}
