/*
 * Works out whether the market's red dot shows and sends the result as a pin event. The check runs
 * at Init, on the return to the lobby, and when MarketSystem calls it after a free purchase.
 */
namespace Gridhold;

/// <summary>The market's red dot: the day's gift is waiting.</summary>
public sealed class MarketPinHandler : Component
{
    public const string MARKET_PIN_ID = "pin_market";

    public void Init()
    {
        CheckMarketPin();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    public void CheckMarketPin()
    {
        // A purchase of any kind puts the slot's name into dictMarketSlot, so a missing key means
        // that today's gift is untouched.
        bool isWaiting = GlobalFeatureData.CheckIsUnlock(FeatureType.Market) && GameData.allMarket.dictMarketData.Values.Any(
            static slot => slot.isFirstFree && MarketSystem.IsOpen(slot) && !GameData.userData.userMarket.dictMarketSlot.ContainsKey(slot.marketName));
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(MARKET_PIN_ID, isWaiting));
    }

    private void OnAction(ActionArgs args)
    {
        if (args.action == ActionType.OnBackToLobby) CheckMarketPin();
    }
}
