/*
 * Listens for the player's actions on the event bus and passes those in a fixed set on to
 * GameData.OnSave. Init subscribes it, and OnSave can also be called directly.
 */
namespace Gridhold;

/// <summary>Saves after whatever the player wouldn't want to do again.</summary>
public sealed class GameSaver : Singleton<GameSaver>
{
    /// <summary>
    /// An action that isn't listed here triggers no save by itself, so a new kind that must be kept
    /// belongs in this set.
    /// </summary>
    private static readonly HashSet<ActionType> savingActions =
    [
        ActionType.Login, ActionType.ChangeProfile, ActionType.IAPComplete, ActionType.CompleteOpeningBattle, ActionType.Register,
        ActionType.UseItem, ActionType.OpenDebugger, ActionType.ItemReward, ActionType.SummonGearSuccess, ActionType.GearUpgrade,
        ActionType.GearUpdate, ActionType.TalentUpgrade, ActionType.ArenaUpdate, ActionType.ExploreUpdate, ActionType.RankUpdate,
        ActionType.TaskClaimed, ActionType.FundClaimed, ActionType.ChallengeClaimed, ActionType.MarketBuy, ActionType.ShopBuy,
        ActionType.BattleBaseUnlock, ActionType.RelicUpgrade, ActionType.RelicUnlock, ActionType.EnergyBuy, ActionType.TavernRefresh,
        ActionType.UpdatePromo, ActionType.UpdateActivity, ActionType.RankingLike, ActionType.LevelStart, ActionType.LevelRewardClaimed,
        ActionType.UnlockChapter, ActionType.DungeonStart, ActionType.ArenaStart, ActionType.TowerStart, ActionType.OnSeqTaskComplete,
    ];

    /// <summary>
    /// Needs a living EventManager, or the subscription is silently dropped. Call it once: each
    /// call adds a listener, and two would save twice per action.
    /// </summary>
    public void Init() => EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnActionSave);

    public void OnActionSave(ActionArgs e)
    {
        if (savingActions.Contains(e.action)) OnSave();
    }

    public void OnSave() => GameData.OnSave();
}
