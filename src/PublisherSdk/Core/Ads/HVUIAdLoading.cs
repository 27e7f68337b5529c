namespace Gridhold.PublisherSdk;

/// <summary>Covers the screen while an ad is fetched, so that nothing is tapped meanwhile.</summary>
public sealed class HVUIAdLoading : Component
{
    private const double PATIENCE = 5;

    private int shown;

    /// <summary>Shows or hides it. With auto-close it goes after a few seconds by itself, and only then runs the action.</summary>
    public void ShowUI(bool isShow, bool isAutoClose, Action? action)
    {
        int now = ++shown;
        Object.Active = isShow;
        if (!isShow || !isAutoClose) return;
        HelvoSDK.After(PATIENCE, () =>
        {
            // Whoever shows or hides it meanwhile decides anew.
            if (now != shown) return;
            ShowUI(false, false, null);
            action?.Invoke();
        });
    }
}
