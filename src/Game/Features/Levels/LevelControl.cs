namespace Gridhold;

/// <summary>The one way from the home screen into battles and back.</summary>
public static partial class LevelControl
{
    private static bool isUnderWay;

    /// <summary>
    /// A battle is paid for and has no run yet. Who leaves the game now finds things as they were before.
    /// </summary>
    public static bool IsStarting => isUnderWay || (Game.Instance.CurrentState == GameStates.Battle && BattleSystem.Instance.Phase == BattlePhase.None);

    public static void Init() { }

    /// <param name="action">Runs when the battle has begun.</param>
    /// <param name="onFailed">Runs when it can't begin, so that whoever paid for it can have the price back.</param>
    public static void OnPlayLevel(LevelType levelType, int chapterID, int levelID, ChapterMode chapterMode, Action? action, Action? onFailed = null) =>
        Start(() => PlayLevel(UtilityParse.GetLevelName(chapterID, levelID, levelType), chapterMode, action), onFailed);

    public static void OnQuitLevel(bool needTransit) => QuitLevel(needTransit).Forget();

    public static void OnOpenLevelInfo(int chapterID, int levelID) =>
        PopupManager.Instance.OnPopup(new PopupLevelInfoArgs { target = "popup_level_info", chapterID = chapterID, levelID = levelID });

    private static async Task PlayLevel(string levelName, ChapterMode chapterMode, Action? action)
    {
        await TransitControl.OnTransit(null);
        await GameAssetsManager.Instance.InitBattle();
        LevelAssetData level = GameData.allLevel.dictLevelData[levelName];
        await MapControl.Instance.OpenLevel(level, false);
        TransitControl.CloseTransit();
        BattleData.InitLevelData(level, chapterMode);
        Game.Instance.OnChangeState(GameStates.Battle);
        action?.Invoke();
    }

    private static async Task QuitLevel(bool needTransit)
    {
        if (needTransit) await TransitControl.OnTransit(null);
        MapControl.Instance.Clear();
        // The battle's end is counted before its run is forgotten, so that one write holds both.
        Game.Instance.OnChangeState(GameStates.Pause);
        BattleData.ClearUserBattleData();
        Game.Instance.OnChangeState(GameStates.Home);
        if (needTransit) TransitControl.CloseTransit();
    }

    /// <summary>A battle that can't start must leave the player at home, with the curtain up.</summary>
    private static async void Start(Func<Task> chain, Action? onFailed = null)
    {
        if (Game.Instance.CurrentState is GameStates.Battle or GameStates.PawnBattle)
        {
            Log.Warning("=== LevelControl: a battle is under way already ===");
            onFailed?.Invoke();
            return;
        }
        if (BattleData.IsSandbox) SandboxBattleSystem.Instance.OnSandboxBattleEnd();
        // Home plays nothing more while the curtain falls.
        SequenceTaskSystem.Instance.OnLeaveHome();
        isUnderWay = true;
        try
        {
            await chain();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "=== LevelControl: the battle can't start ===");
            TransitControl.CloseTransit();
            MapControl.Instance.Clear();
            CameraManager.Instance.OnExitPawnBattle();
            if (Game.Instance.CurrentState != GameStates.Home) Game.Instance.OnChangeState(GameStates.Home);
            onFailed?.Invoke();
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_battle_start_failed"));
        }
        finally
        {
            isUnderWay = false;
        }
    }
}
