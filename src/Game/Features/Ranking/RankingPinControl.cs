/*
 * Works out from the stage list whether ranking rewards are waiting, and passes it on by events.
 * After RankUpdate or OnBackToLobby, OnAction sends the state of the global dot and then a
 * refresh, on which PopupRankReward asks GetPinActive for its tabs.
 */
namespace Gridhold;

/// <summary>The red dots of the stage rewards: on the way to them from the home screen, and on their tabs.</summary>
public sealed class RankingPinControl : Singleton<RankingPinControl>
{
    private const string RANKING_PIN_ID = "pin_ranking";

    public void Init() => EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);

    public static bool GetPinActive(RankingType type) => GameData.userData.userRanking.GetStages(type).Exists(static stage => !stage.isClaimed);

    public static bool IsGlobalPinActive() => GetPinActive(RankingType.Power) || GetPinActive(RankingType.Chapter);

    protected override void OnDestroy()
    {
        EventManager.StopListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
        base.OnDestroy();
    }

    private void OnAction(ActionArgs args)
    {
        if (args.action is not (ActionType.RankUpdate or ActionType.OnBackToLobby)) return;
        // Open stages light this dot only once the ranking feature is unlocked; the refresh below
        // goes out regardless.
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(RANKING_PIN_ID, GlobalFeatureData.CheckIsUnlock(FeatureType.Ranking) && IsGlobalPinActive()));
        EventManager.TriggerEvent(EventNameRanking.EVENT_RANKING_REFRESH_PIN);
    }
}
