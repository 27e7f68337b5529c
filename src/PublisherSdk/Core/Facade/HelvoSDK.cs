using System.Collections;

namespace Gridhold.PublisherSdk;

/// <summary>
/// The publisher's services, as the game and the SDK's own parts reach them. There is one in the program; it stays when the
/// game starts anew, and runs all of the SDK's waits.
/// </summary>
public sealed partial class HelvoSDK : Component
{
    private SceneObject? loading;
    private HVUIAdLoading? adLoading;

    /// <summary>Reaches the analytics through a plug-in beside the game instead of the native part. It must be known at the start.</summary>
    public bool m_IsShellFirebase;

    /// <summary>The one there is, or none before it has been created.</summary>
    public static HelvoSDK? GetInstance() => State.Instance.Facade;

    /// <summary>Covers the screen while something takes its time.</summary>
    public static void ShellLoading(bool isShow) => GetInstance()?.loading?.Active = isShow;

    public static bool ShellIsLoading() => GetInstance()?.loading?.Active == true;

    /// <summary>Covers the screen while an ad is fetched; see <see cref="HVUIAdLoading.ShowUI"/>.</summary>
    public void ShellAdLoading(bool isShow, bool isAutoClose, Action? action) => adLoading?.ShowUI(isShow, isAutoClose, action);

    public bool ShellIsAdLoading() => adLoading?.Object.Active == true;

    /// <summary>Does something after real seconds; at once when there is nothing yet that could wait.</summary>
    public static void After(double seconds, Action action)
    {
        if (GetInstance() is { } facade) facade.StartRoutine(Wait(seconds, action));
        else action();
    }

    protected override void OnCreate()
    {
        if (State.Instance.Facade is not null) return;
        State.Instance.Facade = this;
        Object.OutlivesScene = true;
        loading = Object.Find("loading");
        adLoading = Object.Find("ad_loading")?.GetComponent<HVUIAdLoading>();
    }

    protected override void OnUpdate()
    {
        if (GetInstance() != this) return;
        MistplayTimeTrackingAdjust.Instance.Update();
        HVDEvent.Instance.UpdateFrame();
    }

    private static IEnumerator Wait(double seconds, Action action)
    {
        yield return Pause.Real(seconds);
        action();
    }
}
