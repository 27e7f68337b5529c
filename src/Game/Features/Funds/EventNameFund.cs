namespace Gridhold;

public static class EventNameFund
{
    public const string EVENT_FUND_REFRESH_UI = "EVENT_FUND_REFRESH_UI";
    public const string EVENT_FUND_CLOSE_UI = "EVENT_FUND_CLOSE_UI";
    public const string EVENT_FUND_REFRESH_PIN = "EVENT_FUND_REFRESH_PIN";

    /// <summary>The open fund has changed.</summary>
    public const string EVENT_FUND_REFRESH_POPUP = "EVENT_FUND_REFRESH_POPUP";

    /// <summary>Rewards are shown, which popups would cover.</summary>
    public const string EVENT_FUND_CLOSE_POPUP = "EVENT_FUND_CLOSE_POPUP";
}
