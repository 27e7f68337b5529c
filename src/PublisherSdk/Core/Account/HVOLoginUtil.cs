using System.Collections;

namespace Gridhold.PublisherSdk;

/// <summary>What one login waits for: its end at the latest, and a time that can be trusted.</summary>
public sealed class HVOLoginUtil
{
    private const int ASK_TIMES = 12;
    private const double ASK_PAUSE = 0.5;

    private Routine? timeOut;

    /// <summary>Acts after some seconds, in place of whatever was to be done at the end before.</summary>
    public void GetFBTimeOut(Action action, float second)
    {
        StopTimeOut();
        timeOut = HelvoSDK.GetInstance()?.StartRoutine(End(second, action));
    }

    public void StopTimeOut() => timeOut?.Stop();

    /// <summary>Tells whether the time is known, as soon as it is or when it has been waited for long enough.</summary>
    public void GetUtcTime(Action<bool> action)
    {
        if (HelvoSDK.UTGetUtcTime() > 0) action(true);
        else if (HelvoSDK.GetInstance() is { } facade) facade.StartRoutine(Ask(action));
        else action(false);
    }

    /// <summary>Counts only while the game runs: the provider's page may cover it for long.</summary>
    private static IEnumerator End(double seconds, Action action)
    {
        for (double left = seconds; left > 0; left -= GameTime.RealDelta) yield return null;
        action();
    }

    private static IEnumerator Ask(Action<bool> action)
    {
        var pause = Pause.Real(ASK_PAUSE);
        for (int i = 0; i < ASK_TIMES && HelvoSDK.UTGetUtcTime() < 1; i++) yield return pause;
        action(HelvoSDK.UTGetUtcTime() > 0);
    }
}
