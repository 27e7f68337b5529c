/*
 * Init publishes the dot's state once and then again after a return to the lobby or a claimed
 * level reward; HandbookSystem also calls the check when it changes states.
 */
namespace Gridhold;

/// <summary>The handbook's red dot: an enemy was met, and its gems wait.</summary>
public sealed class HandbookPinHandler : Component
{
    public const string HANDBOOK_PIN_ID = "pin_handbook";

    public void Init()
    {
        CheckHandbookPin();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    public void CheckHandbookPin()
    {
        // One unit in state SEEN is enough to light the dot.
        bool isWaiting = GameData.userData.userBio.dictBioData.ContainsValue(BioSystem.SEEN);
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(HANDBOOK_PIN_ID, isWaiting));
    }

    private void OnAction(ActionArgs args)
    {
        if (args.action is ActionType.OnBackToLobby or ActionType.LevelRewardClaimed) CheckHandbookPin();
    }
}
