/*
 * Moves the player between home and battle by ordering the curtain, the map, BattleData and the
 * game state. OnPlayLevel runs PlayLevel through Start, which turns a failure into a return home
 * with a tip. OnQuitLevel undoes the same pieces through QuitLevel. BattleData must be filled
 * before the state changes, because entering Battle starts the fight.
 */
namespace Gridhold;

/// <summary>The one way from the home screen into battles and back.</summary>
public static partial class LevelControl
{
    public static void Init() { }

    /// <summary>
    /// The level name is built inside the lambda, so a failure there also reaches Start's catch.
    /// </summary>
    public static void OnPlayLevel(LevelType levelType, int chapterID, int levelID, ChapterMode chapterMode, Action? action) =>
        Start(() => PlayLevel(UtilityParse.GetLevelName(chapterID, levelID, levelType), chapterMode, action));

    public static void OnQuitLevel(bool needTransit) => QuitLevel(needTransit).Forget();

    public static void OnOpenLevelInfo(int chapterID, int levelID) =>
        PopupManager.Instance.OnPopup(new PopupLevelInfoArgs { target = "popup_level_info", chapterID = chapterID, levelID = levelID });

    private static async Task PlayLevel(string levelName, ChapterMode chapterMode, Action? action)
    {
        await TransitControl.OnTransit(null);
        await GameAssetsManager.Instance.InitBattle();
        // An unknown name throws here, which Start answers by going home.
        LevelAssetData level = GameData.allLevel.dictLevelData[levelName];
        await MapControl.Instance.OpenLevel(level, false);
        TransitControl.CloseTransit();
        BattleData.InitLevelData(level);
        BattleData.chapterMode = chapterMode;
        Game.Instance.OnChangeState(GameStates.Battle);
        action?.Invoke();
    }

    private static async Task QuitLevel(bool needTransit)
    {
        if (needTransit) await TransitControl.OnTransit(null);
        // The state change runs Battle_Exit, so BattleEnd finds the map and the user's battle data
        // already cleared.
        MapControl.Instance.Clear();
        BattleData.ClearUserBattleData();
        Game.Instance.OnChangeState(GameStates.Home);
        if (needTransit) TransitControl.CloseTransit();
    }

    /// <summary>A battle that can't start must leave the player at home, with the curtain up.</summary>
    private static async void Start(Func<Task> chain)
    {
        try
        {
            await chain();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "=== LevelControl: the battle can't start ===");
            TransitControl.CloseTransit();
            // A failed first game comes from Init and needs this change; a start from the home
            // screen is still in Home.
            if (Game.Instance.CurrentState != GameStates.Home) Game.Instance.OnChangeState(GameStates.Home);
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_battle_start_failed"));
        }
    }
}
