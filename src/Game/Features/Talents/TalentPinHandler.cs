/*
 * Works out whether the talents' red dot shows and sends the answer as a pin event. Init checks
 * once and then listens, so the check runs again after a talent upgrade or a return to the lobby.
 */
namespace Gridhold;

/// <summary>The talents' red dot: there are coins for the next level, or a milestone waits.</summary>
public sealed class TalentPinHandler : Component
{
    public const string TALENT_PIN_ID = "pin_talent";

    public void Init()
    {
        CheckTalentPin();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    private static void CheckTalentPin()
    {
        // A locked feature gives no dot. Otherwise either reason is enough, and coins equal to the
        // cost count.
        bool isWaiting = GlobalFeatureData.CheckIsUnlock(FeatureType.Talent)
            && (TalentSystem.Instance.IsMilestoneReached()
                || ItemSystem.Instance.GetItemNum(ConstantItem.COIN) >= MetaFormula.GetTalentCost(GameData.userData.userTalent.advancedLevel));
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(TALENT_PIN_ID, isWaiting));
    }

    private void OnAction(ActionArgs args)
    {
        if (args.action is ActionType.TalentUpgrade or ActionType.OnBackToLobby) CheckTalentPin();
    }
}
