/*
 * Raises a pin event that says whether one of the three harder modes has an unclaimed reward. Init
 * checks once and then listens, so the dot is worked out again at each return to the lobby.
 */
namespace Gridhold;

/// <summary>The red dot of the harder modes: a reward is waiting.</summary>
public sealed class ChallengePinHandler : Component
{
    public const string CHALLENGE_PIN_ID = "pin_challenge";

    private static readonly ChapterMode[] modes = [ChapterMode.Hard, ChapterMode.Hell, ChapterMode.Nightmare];

    public void Init()
    {
        CheckChallengePin();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    protected override void OnDestroy() => EventManager.StopListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);

    private static void CheckChallengePin()
    {
        // While the feature is locked the modes are not asked, and the dot is off.
        bool isWaiting = GlobalFeatureData.CheckIsUnlock(FeatureType.Challenge) && modes.Any(ChallengeSystem.Instance.HasReward);
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(CHALLENGE_PIN_ID, isWaiting));
    }

    private void OnAction(ActionArgs args)
    {
        if (args.action == ActionType.OnBackToLobby) CheckChallengePin();
    }
}
