namespace Gridhold;

/// <summary>Battles of pawns.</summary>
public static partial class LevelControl
{
    /// <summary>Leads to the formation, from where the player starts the fight or leaves.</summary>
    public static void OnPlayPawnBattle(PawnBattleArgs pawnBattleArgs) => Start(() => PlayPawnBattle(pawnBattleArgs));

    /// <summary>Home, and back to the page that the fight was started from if nothing else is wanted.</summary>
    public static void OnQuitPawnBattle(bool returns = true)
    {
        MapControl.Instance.Clear();
        Game.Instance.OnChangeState(GameStates.Home);
        if (returns) Reopen(PawnBattleData.battleType).Forget();
    }

    private static async Task PlayPawnBattle(PawnBattleArgs args)
    {
        bool isDungeon = args.pawmBattleType == PawnBattleType.Dungeon;
        // Before the wait: the formation asks the cameras for the pawns' places.
        if (isDungeon) CameraManager.Instance.OnPrepareDungeonBattle();
        else CameraManager.Instance.OnPrepareArenaBattle();
        await TransitControl.OnTransit(null);
        DungeonSystem.Instance.CloseUI();
        await GameAssetsManager.Instance.InitBattle();
        if (isDungeon) await MapControl.Instance.OpenLevel(GameData.allLevel.dictLevelData[args.dungeonArgs.levelName], false);
        TransitControl.CloseTransit();
        PawnBattleData.InitLevelData(args);
        // A boss fights like no team: its level says more than a power would.
        if (isDungeon) PawnBattleSystem.Instance.OpenPawnEdit(args.dungeonArgs.dungeonName, 0);
        else PawnBattleSystem.Instance.OpenPawnEdit(PawnBattleData.EnemyTeam);
        Game.Instance.OnChangeState(GameStates.PawnBattle);
    }

    /// <summary>The page of the mode lies above that of the dungeons, which leads there.</summary>
    private static async Task Reopen(PawnBattleType mode)
    {
        if (mode == PawnBattleType.Dungeon) await DungeonSystem.Instance.Open(1);
        if (mode is not (PawnBattleType.Tower or PawnBattleType.Arena or PawnBattleType.Explore)) return;
        await DungeonSystem.Instance.Open(0);
        if (mode == PawnBattleType.Tower) TowerSystem.Instance.Open();
        else if (mode == PawnBattleType.Arena) ArenaSystem.Instance.Open();
        else ExploreSystem.Instance.Open();
    }
}
