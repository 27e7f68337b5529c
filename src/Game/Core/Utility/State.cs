namespace Gridhold.SimpleFSM;

/// <summary>One state of a small machine. Each step answers the state that follows, or none to stay.</summary>
public abstract class State<T>
{
    public abstract string StateName { get; }

    public virtual void EnterState(T context) { }

    /// <summary>Another state wants to take over.</summary>
    public virtual State<T>? InterruptState(T context, State<T> nextState) => null;

    public virtual State<T>? UpdateState(T context) => null;
}
