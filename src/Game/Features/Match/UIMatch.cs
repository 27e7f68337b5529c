/*
 * Logs when the match page is opened and closes it when MatchSystem says so, listening from
 * creation to destruction.
 */
namespace Gridhold;

public sealed class UIMatchArgs : UIBaseArgs;

public sealed class UIMatch : UIBase
{
    protected override void OnCreate()
    {
        EventManager.StartListening<UIMatchArgs>(EventNameMatch.EVENT_MATCH_OPEN_UI, OnOpen);
        EventManager.StartListening<EventArgs>(EventNameMatch.EVENT_MATCH_CLOSE_UI, OnClose);
    }

    /// <summary>
    /// Takes back both subscriptions, so that a destroyed page is not called for a later match.
    /// </summary>
    protected override void OnDestroy()
    {
        EventManager.StopListening<UIMatchArgs>(EventNameMatch.EVENT_MATCH_OPEN_UI, OnOpen);
        EventManager.StopListening<EventArgs>(EventNameMatch.EVENT_MATCH_CLOSE_UI, OnClose);
    }

    private static void OnOpen(UIMatchArgs args) => Log.Info("=== UIMatch: OnOpen ===");

    /// <summary>
    /// The argument goes unread, as MatchSystem raises this event without one.
    /// </summary>
    private void OnClose(EventArgs? args) => CloseUI();
}
