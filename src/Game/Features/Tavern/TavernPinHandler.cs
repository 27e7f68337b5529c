/*
 * Reports whether the tavern needs its red dot: the feature is unlocked and at least one tavern
 * token is held. It checks at Init and on each return to the lobby, so tokens gained in between
 * don't change the dot before that.
 */
namespace Gridhold;

/// <summary>The tavern's red dot: a summon is waiting.</summary>
public sealed class TavernPinHandler : Component
{
    public const string TAVERN_PIN_ID = "pin_tavern";

    public void Init()
    {
        CheckTavernPin();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    private static void CheckTavernPin()
    {
        bool isWaiting = GlobalFeatureData.CheckIsUnlock(FeatureType.Tavern) && ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_TAVERN) >= 1;
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(TAVERN_PIN_ID, isWaiting));
    }

    private void OnAction(ActionArgs args)
    {
        if (args.action == ActionType.OnBackToLobby) CheckTavernPin();
    }
}
