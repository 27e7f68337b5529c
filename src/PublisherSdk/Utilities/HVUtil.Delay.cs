using System.Collections;

namespace Gridhold.PublisherSdk;

public static partial class HVUtil
{
    /// <summary>Steps for a routine: waits some game time and then acts once.</summary>
    public static IEnumerator IE_DelayTimeFunc(float seconds, Action action)
    {
        yield return Pause.Game(seconds);
        action();
    }
}
