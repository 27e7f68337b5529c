/*
 * Names the events by which MarketSystem tells UIMarket what to redraw.
 */
namespace Gridhold;

public static class EventNameMarket
{
    public const string EVENT_MARKET_REFRESH_UI = "EVENT_MARKET_REFRESH_UI";
    public const string EVENT_MARKET_REFRESH_SLOT = "EVENT_MARKET_REFRESH_SLOT";
}
