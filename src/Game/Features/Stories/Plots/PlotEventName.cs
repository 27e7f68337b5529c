/*
 * Names the events by which PlotSystem tells UIPlot of a conversation's start, lines, reward and
 * end.
 */
namespace Gridhold;

public static class PlotEventName
{
    public const string EVENT_ON_PLOT_UI = "EVENT_ON_PLOT_UI";
    public const string EVENT_ON_PLOT_NEXT_STEP_UI = "EVENT_ON_PLOT_NEXT_STEP_UI";
    public const string EVENT_ON_PLOT_END_UI = "EVENT_ON_PLOT_END_UI";
    public const string EVENT_ON_PLOT_LOBBY_REWARD_UI = "EVENT_ON_PLOT_LOBBY_REWARD_UI";
}
