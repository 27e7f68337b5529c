/*
 * Builds iterators that wait and then invoke an optional callback; none of their code runs until
 * something steps through them.
 */
using System.Collections;

namespace Gridhold;

/// <summary>Waits that an object runs on itself, and that end with it.</summary>
public static class TimerTick
{
    /// <summary>On game time.</summary>
    public static IEnumerator Start(float duration, Action? callback) => Start(duration, false, callback);

    public static IEnumerator Start(float duration, bool repeat, Action? callback)
    {
        // With repeat the loop has no end of its own, so the routine has to be stopped from
        // outside.
        do
        {
            yield return Pause.Game(duration);
            callback?.Invoke();
        }
        while (repeat);
    }

    public static IEnumerator StartRealtime(float time, Action? callback)
    {
        // Zero or less skips the wait, so the callback comes within the first step.
        if (time > 0) yield return Pause.Real(time);
        callback?.Invoke();
    }

    public static IEnumerator NextFrame(Action? callback)
    {
        yield return null;
        callback?.Invoke();
    }
}
