using System.Collections;

namespace Gridhold;

/// <summary>Calls back once each update with the share of the duration that has passed: first 0, last 1.</summary>
public sealed class WaitForLoop(float duration, Action<float> go) : IEnumerator
{
    private readonly IEnumerator steps = Steps(duration, go);

    public object? Current => steps.Current;

    public bool MoveNext() => steps.MoveNext();

    public void Reset() => steps.Reset();

    private static IEnumerator Steps(float duration, Action<float> go)
    {
        float time = 0f;
        go(0f);
        yield return null;
        while ((time += GameTime.Delta) < duration)
        {
            go(time / duration);
            yield return null;
        }
        go(1f);
    }
}
