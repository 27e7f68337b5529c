namespace Gridhold;

/// <summary>The game as a whole, and the state it is in.</summary>
public sealed class Game : Singleton<Game>
{
    public GameStates CurrentState { get; private set; } = GameStates.Init;

    public void OnChangeState(GameStates state)
    {
        if (state != CurrentState)
        {
            if (CurrentState == GameStates.Battle) BattleSystem.Instance.BattleEnd();
            CurrentState = state;
            if (state == GameStates.Battle) BattleSystem.Instance.BattleStart().Forget();
        }
        Log.Info($"=== Game: change FSM: {state} ===");
    }
}
