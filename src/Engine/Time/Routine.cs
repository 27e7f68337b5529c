using System.Collections;

namespace Gridhold.Engine;

/// <summary>
/// Work stepped once each update until it ends. It belongs to a component and ends with it, or when its object is
/// deactivated. A step may yield null (next update), a <see cref="Pause"/>, a task or another routine's steps.
/// </summary>
public sealed class Routine
{
    private readonly Stack<IEnumerator> steps = new();
    private object? waitingFor;
    private double until;

    internal Routine(IEnumerator work) => steps.Push(work);

    public bool IsRunning => steps.Count > 0;

    public void Stop() => steps.Clear();

    internal void Update()
    {
        if (!IsOver()) return;
        waitingFor = null;
        while (steps.TryPeek(out IEnumerator? current))
        {
            if (!current.MoveNext())
            {
                // The step itself may have stopped the routine.
                if (steps.Count > 0 && ReferenceEquals(steps.Peek(), current)) steps.Pop();
                continue;
            }
            if (steps.Count == 0) return;
            if (current.Current is IEnumerator nested)
            {
                steps.Push(nested);
                continue;
            }
            waitingFor = current.Current;
            if (waitingFor is Pause pause) until = pause.Seconds + (pause.IsReal ? GameTime.RealNow : GameTime.Now);
            return;
        }
    }

    private bool IsOver() => waitingFor switch
    {
        Pause pause => (pause.IsReal ? GameTime.RealNow : GameTime.Now) + 1e-9 >= until,
        Task task => task.IsCompleted,
        Routine routine => !routine.IsRunning,
        _ => true,
    };
}
