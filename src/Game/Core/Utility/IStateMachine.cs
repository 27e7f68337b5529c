namespace Gridhold.SimpleFSM;

/// <summary>Something that is in one <see cref="State{T}"/> at a time.</summary>
public interface IStateMachine<T>
{
    State<T> m_currentState { get; }

    void GoToState(State<T> nextState);

    void UpdateState();
}
