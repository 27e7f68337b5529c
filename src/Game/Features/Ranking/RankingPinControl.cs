namespace Gridhold;

/// <summary>The red dots of the stage rewards. They are on the tabs of the rewards only; the home screen has none for them.</summary>
public sealed class RankingPinControl : Singleton<RankingPinControl>
{
    private const string RANKING_PIN_ID = "pin_ranking";

    public void Init() => EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);

    public static bool GetPinActive(RankingType type) => GameData.userData.userRanking.GetStages(type).Exists(static stage => !stage.isClaimed);

    protected override void OnDestroy() => EventManager.StopListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);

    private void OnAction(ActionArgs args)
    {
        if (args.action is not (ActionType.RankUpdate or ActionType.OnBackToLobby)) return;
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(RANKING_PIN_ID, false));
        EventManager.TriggerEvent(EventNameRanking.EVENT_RANKING_REFRESH_PIN);
    }
}
