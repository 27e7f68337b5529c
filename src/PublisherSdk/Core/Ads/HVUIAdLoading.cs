namespace Gridhold.PublisherSdk;

/// <summary>Covers the screen while an ad is fetched, so that nothing is tapped meanwhile.</summary>
public sealed class HVUIAdLoading : Component
{
    private const double PATIENCE = 5, FAREWELL = 0.5;

    private int shown;

    /// <summary>Hides it in a moment, unless somebody shows it again.</summary>
    public void ShowUI() => Hide(FAREWELL, null);

    public void OnClickClose() => ShowUI(false, false, null);

    /// <summary>Shows or hides it. With auto-close it goes after a few seconds by itself, and only then runs the action.</summary>
    public void ShowUI(bool isShow, bool isAutoClose, Action? action)
    {
        shown++;
        Object.Active = isShow;
        if (isShow && isAutoClose) Hide(PATIENCE, action);
    }

    private void Hide(double seconds, Action? action)
    {
        int now = ++shown;
        HelvoSDK.After(seconds, () =>
        {
            // Whoever shows or hides it meanwhile decides anew.
            if (now != shown) return;
            OnClickClose();
            action?.Invoke();
        });
    }
}
