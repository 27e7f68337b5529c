using System.Collections;

namespace Gridhold.PublisherSdk;

/// <summary>Tells a tap on its button from holding it for a second.</summary>
public sealed class HVLongPressButton : Component
{
    private const double LongPressSeconds = 1;

    private Routine? hold;

    public UIEvent OnClick { get; set; } = new();

    public UIEvent OnLongPress { get; set; } = new();

    protected override void OnCreate()
    {
        Button button = GetComponent<Button>()!;
        button.OnPress.Add(() => hold = StartRoutine(Hold()));
        button.OnRelease.Add(() =>
        {
            if (hold?.IsRunning != true) return;
            hold.Stop();
            OnClick.Invoke();
        });
    }

    private IEnumerator Hold()
    {
        yield return Pause.Real(LongPressSeconds);
        OnLongPress.Invoke();
    }
}
