/*
 * Pressing the button starts a routine that waits a second and then invokes OnLongPress. Releasing
 * it while the routine still runs stops the routine and invokes OnClick instead, so a single press
 * leads to one of the two events.
 */
using System.Collections;

namespace Gridhold.PublisherSdk;

/// <summary>Tells a tap on its button from holding it for a second.</summary>
public sealed class HVLongPressButton : Component
{
    private const double LongPressSeconds = 1;

    private Routine? hold;

    public UIEvent OnClick { get; set; } = new();

    public UIEvent OnLongPress { get; set; } = new();

    /// <summary>From now on only this action hears of taps.</summary>
    public void AddClickListener(Action action) => Replace(OnClick, action);

    public void AddLongPressListener(Action action) => Replace(OnLongPress, action);

    protected override void OnCreate()
    {
        Button button = GetComponent<Button>()!;
        button.OnPress.Add(() => hold = StartRoutine(Hold()));
        button.OnRelease.Add(() =>
        {
            // Once the second is over the routine has ended, so the release of a long press isn't
            // taken for a tap.
            if (hold?.IsRunning != true) return;
            hold.Stop();
            OnClick.Invoke();
        });
    }

    private static void Replace(UIEvent listeners, Action action)
    {
        // Clearing first also drops listeners that were added to the event directly.
        listeners.RemoveAll();
        listeners.Add(action);
    }

    private IEnumerator Hold()
    {
        yield return Pause.Real(LongPressSeconds);
        OnLongPress.Invoke();
    }
}
