namespace Gridhold;

/// <summary>The check-in's red dot: a gift is waiting. Opens the first day as soon as the player has the feature.</summary>
public sealed class CheckInPinHandler : Component
{
    public const string CHECK_IN_PIN_ID = "pin_check_in";

    private static UserCheckIn User => GameData.userData.userCheckIn;

    private static bool IsUnlocked => GlobalFeatureData.CheckIsUnlock(FeatureType.Check_In);

    public void Init()
    {
        if (!IsUnlocked)
        {
            EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
            return;
        }
        // The game was closed between the unlock and the first gift.
        if (User.canReceiveDay == 0) User.canReceiveDay = 1;
        CheckCheckInPin();
    }

    public void CheckCheckInPin() =>
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(CHECK_IN_PIN_ID, User.checkInDay < User.canReceiveDay));

    private void OnAction(ActionArgs args)
    {
        if (!IsUnlocked) return;
        if (args.action == ActionType.OnBackToLobby) CheckCheckInPin();
        User.canReceiveDay = 1;
        EventManager.StopListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }
}
