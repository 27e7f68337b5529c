namespace Gridhold;

/// <summary>Remembers a state and runs what leaving and entering states bring with them.</summary>
public sealed class StateMachine<T> where T : struct, Enum
{
    private readonly Dictionary<T, (Action Enter, Action Exit)> handlers = [];

    public T State { get; private set; }

    public T LastState { get; private set; }

    public void Handle(T state, Action enter, Action exit) => handlers[state] = (enter, exit);

    /// <summary>Leaves the old state, then enters the new one. A change to the current state is none.</summary>
    public void ChangeState(T state)
    {
        if (EqualityComparer<T>.Default.Equals(state, State)) return;
        if (handlers.TryGetValue(State, out var before)) before.Exit();
        (LastState, State) = (State, state);
        if (handlers.TryGetValue(state, out var after)) after.Enter();
    }
}
