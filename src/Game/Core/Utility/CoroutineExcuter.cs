using System.Collections;

namespace Gridhold;

/// <summary>Runs one routine at a time on a component: the next one ends the one before.</summary>
public sealed class CoroutineExcuter(Component initiator)
{
    private Routine? current;

    public void Excute(IEnumerator routine)
    {
        current?.Stop();
        current = initiator.StartRoutine(routine);
    }

    public void Abort() => current?.Stop();
}
