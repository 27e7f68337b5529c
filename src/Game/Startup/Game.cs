namespace Gridhold;

/// <summary>The game as a whole: which of its states it is in, how fast a battle runs, and how it starts anew.</summary>
public sealed partial class Game : Singleton<Game>
{
    public readonly StateMachine<GameStates> fsm = new();

    private bool isGameInit;

    public GameStates CurrentState => fsm.State;

    /// <summary>Changes the state. To run Home's entry again, go to <see cref="GameStates.Pause"/> first.</summary>
    public void OnChangeState(GameStates s)
    {
        fsm.ChangeState(s);
        Log.Info($"=== Game: change FSM: {s} ===");
    }

    /// <summary>Enters the first state once everything is loaded.</summary>
    public void OnStartGame()
    {
        Log.Info("=== Game: game started ===");
        if (GameData.userData.userProgress.isFirstGame) LevelControl.OnPlayLevel(LevelType.Normal, 0, 0, ChapterMode.Normal, null);
        else OnChangeState(GameStates.Home);
        UserMisc misc = GameData.userData.userMisc;
        if (misc.isNewDayLogin)
        {
            misc.isNewDayLogin = false;
            EventManager.TriggerEvent(EventNameAction.EVENT_ON_ACTION, new ActionArgs { action = ActionType.DailyLogin });
        }
        isGameInit = true;
    }

    /// <summary>The machine took the game to the background, or brought it back.</summary>
    public void OnPause(bool isPause)
    {
        if (!isGameInit) return;
        if (isPause) SwitchToBackend();
        else SwitchToFrontend();
    }

    /// <summary>The game may end after this: the present state is on the disk when it returns.</summary>
    public static void Save()
    {
        // Before the start is done there is nothing new, and after the call for a restart the files are ahead of the game.
        if (Exists && Instance.isGameInit && !LevelControl.IsStarting) GameData.OnSave();
        ReadWrite.Flush();
    }

    protected override void OnStart()
    {
        Log.Info("=== Game: start game ===");
        fsm.Handle(GameStates.Home, Home_Enter, Home_Exit);
        fsm.Handle(GameStates.Battle, Battle_Enter, Battle_Exit);
        fsm.Handle(GameStates.PawnBattle, PawnBattle_Enter, PawnBattle_Exit);
        OnChangeState(GameStates.Init);
        if (GameConfig.main.productMode == ProductMode.Release) GameConfig.main.debugTool = DebugTool.Off;
        InitManager.Instance.Init();
    }

    private static void SwitchToBackend()
    {
        if (TimeManager.Exists) TimeManager.Instance.SetTempAFK();
        Save();
        Log.Info("=== Game: switch to BACK end ===");
    }

    private static void SwitchToFrontend()
    {
        if (TimeManager.Exists) TimeManager.Instance.UpdateTempAFKTime();
        Log.Info("=== Game: back to FRONT end ===");
        if (EnergySystem.Exists) EnergySystem.Instance.OnApplyBackendTime();
        if (ExploreSystem.Exists) ExploreSystem.Instance.OnApplyBackendTime();
        if (TavernSystem.Exists) TavernSystem.Instance.OnApplyBackendTime();
        if (AFKSystem.Exists) AFKSystem.Instance.OnApplyBackendTime();
        // Some of these have saved before the others had counted their time.
        Save();
    }
}
