/*
 * Opens the match page, announces it, waits three times for one second and closes it again by
 * event.
 */
namespace Gridhold;

/// <summary>Shows the search for an opponent. Nothing searches yet.</summary>
public sealed class MatchSystem : Singleton<MatchSystem>
{
    private const int SECONDS = 3;

    public void Init() { }

    public void OnMatch() => Show().Forget();

    public void CloseUI() => EventManager.TriggerEvent(EventNameMatch.EVENT_MATCH_CLOSE_UI);

    private async Task Show()
    {
        Log.Info("=== MatchSystem: OnMatch ===");
        await UIMain.Instance.OpenUI("match", UIPageType.Overlay);
        // Sent after the page is open, because UIMatch listens only from its OnCreate on.
        EventManager.TriggerEvent(EventNameMatch.EVENT_MATCH_OPEN_UI, new UIMatchArgs());
        for (int second = 1; second <= SECONDS; second++)
        {
            Log.Info($"=== MatchSystem: OnMatch {second} ===");
            await Delay.Game(1);
        }
        CloseUI();
    }
}
