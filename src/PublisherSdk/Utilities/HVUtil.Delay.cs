using System.Collections;

namespace Gridhold.PublisherSdk;

public static partial class HVUtil
{
    /// <summary>Steps for a routine: waits and then acts once, also while the game stands still.</summary>
    public static IEnumerator IE_DelayTimeFunc(float seconds, Action action)
    {
        yield return Pause.Real(seconds);
        action();
    }
}
